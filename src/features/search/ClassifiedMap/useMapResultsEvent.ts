import { useEffect, useRef } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { selectSearchedStay } from '@/domain/classified-cards/components/rental/selectSearchedStay';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { resultsTracking } from '../model/resultsTracking';

/** Once for each search that the member sees on the map. */
export function useMapResultsEvent(search: ActiveFilters) {
  const totalItems = useTypedSelector(SearchClassifiedsSelectors.totalItems);
  const searchId = useTypedSelector(SearchClassifiedsSelectors.searchId);
  const isFirstPage = useTypedSelector((state) => SearchClassifiedsSelectors.currentPage(state) === 1);
  const stay = useTypedSelector(selectSearchedStay);
  const origin = useNavigationParam('CLASSIFIED_MAP_SCREEN', 'origin');
  const originTopCategory = useNavigationParam('CLASSIFIED_MAP_SCREEN', 'originTopCategory');

  const recordedId = useRef<string>(undefined);
  const record = useEffectEvent((id: string) => {
    // A later page may come under an id of its own, and is no new search.
    if (id === recordedId.current || (recordedId.current && !isFirstPage)) return;
    recordedId.current = id;
    trackQvlEvent('search - ad search results page viewed', {
      ...resultsTracking(search, { totalItems, searchId, origin, originTopCategory }),
      search_discount: search.vacations_discount ? 'special_offers' : undefined,
      search_price_min: search.vacations_rentals_weekly_price?.min,
      search_price_max: search.vacations_rentals_weekly_price?.max,
      search_dates_nb_nights: stay?.nights,
    });
  });

  const isInFront = useIsInFront();
  useEffect(() => {
    if (searchId && isInFront) record(searchId);
  }, [searchId, isInFront]);
}
