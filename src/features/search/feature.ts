/*
 * Declares what the search feature adds to the app: a slice, a reaction to failed saves of a
 * search, its screens and an overlay. Screens are given as functions around `import()`, so their
 * modules load on demand, while the tutorial overlay is required synchronously when its function
 * is called.
 */
import { every } from '@/core/bindings';
import { feature } from '@/core/feature';
import { SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { TutorialSlice } from './store/TutorialSlice';
import { tellFailedSave } from './tasks/tellFailedSave';

export const searchFeature = feature({
  slices: [TutorialSlice],
  bindings: [every(SavedSearchSlice.actions.saveSearchFailure, tellFailedSave)],
  screens: {
    SEARCH_SCREEN: () => import('./Search/SearchScreen'),
    SEARCH_CLASSIFIED_LIST_SCREEN: () => import('./SearchClassifiedList/SearchClassifiedListScreen'),
    CLASSIFIED_MAP_SCREEN: () => import('./ClassifiedMap/ClassifiedMapScreen'),
    SEARCH_FILTERS_SCREEN: () => import('./SearchFilters/SearchFiltersScreen'),
    SAVE_SEARCH_POPUP: () => import('./SaveSearchPopUp/SaveSearchPopUp'),
    SAVE_SEARCH_POPUP_SUCCESS: () => import('./SaveSearchPopUp/SaveSearchPopUpSuccess'),
  },
  overlays: { tutorial: () => require('./Tutorial/TutorialScreen') },
});
