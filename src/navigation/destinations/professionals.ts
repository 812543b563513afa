import { destination } from '../destination';
import type { RouteParams } from '../RouteParams';

type Profile = { proProfileId: string };

declare module '../RouteParams' {
  interface RouteParams {
    PRO_PROFILE_EDITION: Partial<Profile> & { shouldOpenDeactivateModal?: boolean; fieldToFocus?: string };
    PRO_PROFILE_SUCCESS_SCREEN: Profile;
    PRO_PROFILE_MANAGE_REVIEW: Profile;
    PRO_PROFILE_ADD_REVIEW_SCREEN: Profile;
    PRO_PROFILE_MENU: Partial<Profile>;
    PRO_PROFILE_ALL_REVIEW_LIST: Profile;
    FIND_MEMBER_PRO_PROFILE_SCREEN: Profile;
    CURRENT_USER_PRO_PROFILE_RELATIVES_LIST: Profile;
    INVOICES_LIST_SCREEN: Profile;
    PRO_PROFILE_CLASSIFIEDS_LIST: Profile & { ownerId: string };
  }
}

const withProfileId = { params: (proProfileId: string) => ({ proProfileId }) };

export const navigateToProProfileEdition = destination('PRO_PROFILE_EDITION', {
  params: ({ shouldOpenDeactivateModal, proProfileId, fieldToFocus }: RouteParams['PRO_PROFILE_EDITION'] = {}) => ({
    shouldOpenDeactivateModal,
    proProfileId,
    fieldToFocus,
  }),
});

export const navigateToProProfileMenuScreen = destination('PRO_PROFILE_MENU', {
  params: ({ proProfileId }: Partial<Profile> = {}) => ({ proProfileId }),
});

export const navigateToProProfileCreationSuccessScreen = destination('PRO_PROFILE_SUCCESS_SCREEN', withProfileId);

export const navigateToProProfileManageReviewScreen = destination('PRO_PROFILE_MANAGE_REVIEW', withProfileId);

export const navigateToProProfileAddReviewScreen = destination('PRO_PROFILE_ADD_REVIEW_SCREEN', {
  ...withProfileId,
  key: ({ proProfileId }) => proProfileId,
});

export const navigateToProProfileAllReviewList = destination('PRO_PROFILE_ALL_REVIEW_LIST', withProfileId);

export const navigateToFindMemberProProfileScreen = destination('FIND_MEMBER_PRO_PROFILE_SCREEN', withProfileId);

export const navigateToProProfileAllRelativesList = destination('CURRENT_USER_PRO_PROFILE_RELATIVES_LIST', {
  ...withProfileId,
  by: 'push',
});

export const navigateToInvoicesListScreen = destination('INVOICES_LIST_SCREEN', withProfileId);

export const navigateToProProfileClassifiedList = destination('PRO_PROFILE_CLASSIFIEDS_LIST', { params: 'asGiven' });

export const navigateToProProfileLandingPageWebScreen = destination('PRO_PROFILE_LANDING_PAGE_SCREEN');

export const navigateToProOnboardingScreen = destination('PRO_CREATION_SCREEN');

export const navigateToProOnboardingInformationScreen = destination('PRO_CREATION_INFORMATION_SCREEN');

export const navigateToProOnboardingLocationScreen = destination('PRO_CREATION_LOCATION_SCREEN');

export const navigateToProProfileBookmarksScreen = destination('PRO_PROFILE_BOOKMARKS_SCREEN');
