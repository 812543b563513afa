import { feature } from '@/core/feature';

export const searchFeature = feature({
  screens: { SEARCH_FILTERS_SCREEN: () => import('./SearchFilters/SearchFiltersScreen') },
});
