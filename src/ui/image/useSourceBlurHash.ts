import { useEffect, useMemo, useState } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { buildImageUrl } from './buildImageUrl';
import { fetchBlurhash } from './fetchBlurhash';
import { isValidRemoteImage, type PictureSource } from './imageSources';
import { useSourceKey } from './useSourceKey';

type Placeholder = { blurhash: string };

const placeholderCache = new Map<string, Placeholder>();

const waiting: (() => unknown)[] = [];

/** Lists ask first when they are drawn, and draw the answers of a frame together: each drawing costs its share. */
function inNextFrame(step: () => unknown) {
  if (waiting.push(step) === 1) requestAnimationFrame(() => waiting.splice(0).forEach((next) => next()));
}

interface Options {
  prefix?: string;
  /** Asked when the answer comes: if the picture was faster, the answer only fills the cache. */
  isStillWanted?(): boolean;
}

export function useSourceBlurHash(source: PictureSource, { prefix, isStillWanted }: Options = {}) {
  const key = useSourceKey(source, prefix);
  const uri = isValidRemoteImage(source) ? source.uri : undefined;
  const cached = useMemo(() => (key ? placeholderCache.get(key) : undefined), [key]);
  const [fetched, setFetched] = useState<{ key: string; placeholder: Placeholder }>();

  const showPlaceholder = useEffectEvent((answer: NonNullable<typeof fetched>) => {
    if (answer.key === key && (isStillWanted?.() ?? true)) setFetched(answer);
  });

  useEffect(() => {
    const url = uri && buildImageUrl(uri, { provider: 'twicpics', output: 'blurhash' }, prefix);
    if (!key || !url || cached) return;
    inNextFrame(async () => {
      const blurhash = await fetchBlurhash(url);
      if (!blurhash) return;
      const placeholder = { blurhash };
      placeholderCache.set(key, placeholder);
      inNextFrame(() => showPlaceholder({ key, placeholder }));
    });
  }, [key, uri, prefix, cached]);

  return cached ?? (fetched?.key === key ? fetched?.placeholder : undefined);
}
