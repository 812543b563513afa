import { destination } from '../destination';
import { PendingMember } from '../guards';
import type { RouteParams } from '../RouteParams';

type Results = { searchPath?: string; shouldOpenVacationRentalSearchWorkflow?: boolean };

declare module '../RouteParams' {
  interface RouteParams {
    /** The parameter names a saved search whose alert is to be switched off. */
    SEARCH_SCREEN: { notificationIDToDisabled?: string };
    SEARCH_CLASSIFIED_LIST_SCREEN: Results;
    CLASSIFIED_MAP_SCREEN: Results;
    PRO_PROFILE_SEARCH: { notificationIDToDisabled?: string; source?: string };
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
