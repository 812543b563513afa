import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent as useLatestCallback } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedSearchLinkHelper } from '@/domain/search/model/saved/ClassifiedSearchLinkHelper';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { useOnNavigate } from '@/navigation/useOnNavigate';
import { withoutPastDates } from '../model/withoutPastDates';

const { fromUrl, toClassifiedSearch } = ClassifiedSearchLinkHelper;

/**
 * Runs the search of each link that leads to this screen, also of the same link twice.
 * False until the one that opened it has been read: the results in the store are still those of another search.
 */
export function useSearchPath(route: 'SEARCH_CLASSIFIED_LIST_SCREEN' | 'CLASSIFIED_MAP_SCREEN') {
  const dispatch = useDispatch();
  const config = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const [isReady, setIsReady] = useState(!useNavigationParam(route, 'searchPath'));

  const run = useLatestCallback((path: string) => {
    const search = toClassifiedSearch(fromUrl(path, config), config);
    dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(withoutPastDates(search)));
    setIsReady(true);
  });
  useOnNavigate(route, (params) => params?.searchPath && run(params.searchPath));

  return isReady;
}
