/*
 * Waits until its screen is in front and page 1 of the current filters has resolved, then
 * dispatches one save request for them. The effect runs again whenever a dependency changes, and a
 * ref that outlives renders tells it which filters it has already dealt with.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { RecentSearchSlice } from '@/domain/search/store/RecentSearchSlice';
import { useIsInFront } from '@/ui/focus/useIsInFront';

const { paged, currentPage } = SearchClassifiedsSelectors;

/** Adds the search to the recent ones as its first page shows. Once: a heart or a refresh makes no new search. */
export function useRecentSearch(isWorthKeeping: boolean) {
  const dispatch = useDispatch();
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const hasFirstPage = useTypedSelector((state) => paged(state).status === 'RESOLVED' && currentPage(state) === 1);
  const isShown = useIsInFront() && hasFirstPage;
  const lastShown = useRef<ActiveFilters>(undefined);

  useEffect(() => {
    // Compared by reference: an equal search in a new object counts as another one.
    if (!isShown || lastShown.current === search) return;
    // Noted before the worth is checked, so a flag that turns true later does not save this
    // search.
    lastShown.current = search;
    if (isWorthKeeping) dispatch(RecentSearchSlice.actions.saveRecentSearchRequest({ search }));
  }, [isShown, search, isWorthKeeping, dispatch]);
}
