import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { getNavigationType } from '@/ui/focus/navigationType';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { selectHomeLocation } from '../tasks/homeLists';

/** Counts the visits of the feed, and lets each return to it end the search that went before. */
export function useFeedVisits(isStarted: boolean) {
  const dispatch = useDispatch();
  const location = useTypedSelector(selectHomeLocation);
  const place = location?.locationValue;
  const name = place?.name || (place?.provider === 'qvl' ? place.rawInfos?.displayName : undefined);

  const trackView = () => trackQvlEvent('page viewed - general', { page: 'home', search_localisation: `${!!name}` });

  const isInFrontNow = useIsInFrontNow();
  const hasBeenAway = useRef(!isInFrontNow());
  useWhileFocus(
    () => {},
    () => void (hasBeenAway.current = true),
  );

  useDidFocus(() => {
    if (getNavigationType() !== NavigationActions.BACK) trackView();
    // As the application opens, the only search there can be is that of a link on its way to the results.
    if (hasBeenAway.current) dispatch(ClassifiedFiltersSlice.actions.resetActiveFilter());
  });

  useUpdate(() => {
    if (isStarted) trackView();
  }, [name, location?.radius]);
}
