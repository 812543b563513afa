import { firstFor, latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import { followHeartPresses, getProfileBookmarks, pressedProfileId } from './tasks/profileBookmarks';

const { getProfileBookmarksRequest, createProfileBookmarkRequest, removeProfileBookmarkRequest } =
  ProfileBookmarksSlice.actions;

export const prosFeature = feature({
  bindings: [
    latest(getProfileBookmarksRequest, getProfileBookmarks, 'platform'),
    firstFor(
      [createProfileBookmarkRequest, removeProfileBookmarkRequest],
      pressedProfileId,
      followHeartPresses,
      'platform',
    ),
  ],
  requestsAfterSignIn: ({ uuid }) => (uuid ? [getProfileBookmarksRequest({ memberId: uuid })] : []),
  screens: {
    JOB_LIST_SCREEN: () => import('./jobs/JobListModal'),
    PRO_PROFILE_EDITION: () => import('./ProProfileEdition/ProProfileEditionScreen'),
    PRO_CREATION_INFORMATION_SCREEN: () => import('./ProOnboarding/ProOnboardingInformationScreen'),
    PRO_CREATION_LOCATION_SCREEN: () => import('./ProOnboarding/ProOnboardingLocationScreen'),
    PRO_PROFILE_SUCCESS_SCREEN: () => import('./ProCreationSuccess/ProProfileCreationSuccessScreen'),
    PRO_PROFILE_PUBLIC: () => import('./ProProfilePublic/ProProfilePublicScreen'),
    PRO_PROFILE_SEARCH: () => import('./ProSearch/ProSearchScreen'),
    PRO_PROFILE_BOOKMARKS_SCREEN: () => import('./ProBookmarks/ProProfileBookmarksScreen'),
    PRO_PROFILE_LANDING_PAGE_SCREEN: () => import('./WebPages/ProProfileLandingPageScreen'),
    PRO_PROFILE_PLAN_WEBVIEW_SCREEN: () => import('./WebPages/ProProfilePlanWebviewScreen'),
    PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN: () => import('./WebPages/ProProfilePlanScoutWebviewScreen'),
    PRO_UPSELL_WEBVIEW: () => import('./WebPages/ProUpsellWebview'),
    BUY_SUBSCRIPTION: () => import('./WebPages/BuySubscriptionWebview'),
  },
  hosts: { PRO_CREATION_SCREEN: () => import('./ProOnboarding/ProOnboardingScreen') },
});
