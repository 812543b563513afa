import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';

type Results = {
  searchPath?: string;
  shouldOpenVacationRentalSearchWorkflow?: boolean;
  /** For tracking only, like the category of the home screen's shortcut. */
  origin?: string;
  originTopCategory?: string;
};

declare module '../RouteParams' {
  interface RouteParams {
    /** The parameter names a saved search whose alert is to be switched off. */
    SEARCH_SCREEN: { notificationIDToDisabled?: string };
    SEARCH_CLASSIFIED_LIST_SCREEN: Results;
    CLASSIFIED_MAP_SCREEN: Results;
    PRO_PROFILE_SEARCH: { notificationIDToDisabled?: string; source?: string };
    /** Without filters the screen edits those of the current search. */
    SEARCH_FILTERS_SCREEN: { filters?: Refined<'ActiveFilters', object> };
    SAVE_SEARCH_POPUP_SUCCESS: { hasTooManyResult?: boolean };
  }
}

export const navigateToSearchClassifiedsAction = destination('SEARCH_SCREEN', {
  params: ({ notificationIDToDisabled }: RouteParams['SEARCH_SCREEN'] = {}) => ({ notificationIDToDisabled }),
});

export const navigateToSearchClassifiedListAction = destination('SEARCH_CLASSIFIED_LIST_SCREEN', {
  params: (params: Results = {}) => params,
  guard: PendingMember,
});

export const navigateToClassifiedMapScreen = destination('CLASSIFIED_MAP_SCREEN', {
  params: (params: Results = {}) => params,
});

export const navigateToProProfileSearch = destination('PRO_PROFILE_SEARCH', {
  params: ({ notificationIDToDisabled, source }: RouteParams['PRO_PROFILE_SEARCH'] = {}) => ({
    notificationIDToDisabled,
    source,
  }),
});

export const navigateToFiltersAction = destination('SEARCH_FILTERS_SCREEN', {
  params: ({ filters }: RouteParams['SEARCH_FILTERS_SCREEN'] = {}) => ({ filters }),
});

export const openSaveSearchPopUp = destination('SAVE_SEARCH_POPUP', { key: 'saveSearch' });
