/*
 * Reads saved searches from the store in two ways: which of them matches the current filters, and
 * whether the list can be used yet. Neither hook fetches on mount; a request leaves only through
 * retry.
 */
import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { SavedSearchSelectors, SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import type { Known } from '@/ui/hooks/useKnown';
import { findSavedSearch } from '../model/findSavedSearch';

/** The one that stands for the current search. */
export function useSavedSearch() {
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const config = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const savedSearches = useTypedSelector(SavedSearchSelectors.list);
  // Comparing builds queries, so it is redone only when one of these three references changes.
  return useMemo(() => findSavedSearch(savedSearches, search, config), [savedSearches, search, config]);
}

/** The sign-in asks for them, and so does the list of results as it opens. */
export function useSavedSearchesKnown(): Known {
  const dispatch = useDispatch();
  const isHeld = useTypedSelector(SavedSearchSelectors.isHeld);
  const status = useTypedSelector(SavedSearchSelectors.statusType);
  // A list already held wins over a REJECTED status. Without one, any status but REJECTED reads as
  // PENDING, so also before a first request.
  return {
    status: isHeld ? 'RESOLVED' : status === 'REJECTED' ? 'REJECTED' : 'PENDING',
    retry: () => dispatch(SavedSearchSlice.actions.getSavedSearchListRequest()),
  };
}
