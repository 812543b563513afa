import { useEffect, useRef, useState } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { NothingFound } from '../../geocoding/GeocodingResult';
import { GeolocationServiceGoogle } from '../../geocoding/GeolocationServiceGoogle';
import { GeolocationServiceQVLLocation } from '../../geocoding/GeolocationServiceQVLLocation';
import type { Geocoding } from '../../geocoding/placeAt';
import type { AutoCompleteType } from '../../model/Google';
import type { Prediction } from '../../model/Prediction';

interface Options extends Geocoding {
  /** The pause in the typing after which the text is asked for, in milliseconds. */
  debounceDelay?: number;
  /** The longest that a change waits while the typing goes on. */
  debounceMaxWait?: number;
  sessionToken?: string;
  autoCompleteType?: AutoCompleteType;
}

interface Search {
  suggestions: Prediction[];
  /** The latest: an answer counts only while its own request stands here. */
  request?: { input: string; outcome?: 'answered' | 'failed' };
}

const NO_SEARCH: Search = { suggestions: [] };

const suggest = (input: string, { provider, searchTypes, sessionToken, autoCompleteType }: Options) =>
  provider === 'google'
    ? GeolocationServiceGoogle.autoComplete({ input, sessionToken, types: searchTypes?.google, autoCompleteType })
    : GeolocationServiceQVLLocation.autoComplete({ input, types: searchTypes?.qvl });

/** The places suggested for what is being typed. The text found at first isn't asked for; a lost answer keeps the list. */
export function useAutoComplete(text = '', options: Options = {}) {
  const { debounceDelay = 400, debounceMaxWait = 1000 } = options;
  const [search, setSearch] = useState(NO_SEARCH);
  const [firstText] = useState(text);
  const [hasChanged, setHasChanged] = useState(false);
  if (!hasChanged && text !== firstText) setHasChanged(true);
  if (!text && search !== NO_SEARCH) setSearch(NO_SEARCH);

  async function ask() {
    const request = { input: text };
    setSearch(({ suggestions }) => ({ suggestions, request }));
    const result = await suggest(text, options);
    // No such place: the former one's suggestions would be taken for it.
    const found = result.ok ? result.value : result.error instanceof NothingFound ? [] : undefined;
    const outcome = found ? 'answered' : 'failed';
    setSearch((latest) =>
      latest.request === request
        ? { suggestions: found ?? latest.suggestions, request: { ...request, outcome } }
        : latest,
    );
  }

  const isAsked = text === search.request?.input;
  const waitingSince = useRef<number>(undefined);
  const endWait = useEffectEvent(() => {
    waitingSince.current = undefined;
    if (text && !isAsked) void ask();
  });
  useEffect(() => {
    if (!text) waitingSince.current = undefined;
    if (!text || !hasChanged) return;
    waitingSince.current ??= Date.now();
    const timer = setTimeout(endWait, Math.min(debounceDelay, waitingSince.current + debounceMaxWait - Date.now()));
    return () => clearTimeout(timer);
  }, [text, hasChanged, debounceDelay, debounceMaxWait]);

  const outcome = isAsked ? search.request?.outcome : undefined;
  return {
    state: search.suggestions,
    isLoading: hasChanged && !!text && !outcome,
    /** The suggestions are those for the present text. */
    isAnswered: outcome === 'answered',
    /** Given when the geocoder failed on the present text. */
    retry: outcome === 'failed' ? ask : undefined,
  };
}
