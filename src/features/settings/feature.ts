import { latest, outlivingLogout } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { displayForceUpdate } from './InAppUpdate/updateActions';
import { handleForceUpdate, handleInAppUpdate } from './InAppUpdate/updateTasks';
import {
  checkInternalVersionUpdate,
  getLatestInternalVersionIndex,
} from './InternalVersion/getLatestInternalVersionIndex';
import { InternalVersionUpdateSlice } from './InternalVersion/InternalVersionUpdateSlice';
import { askReviewApp } from './StoreReview/askReviewApp';

export const settingsFeature = feature({
  slices: [InternalVersionUpdateSlice],
  bindings: [
    latest(ReviewAppSlice.actions.askFlagDisplayModal, askReviewApp),
    latest(displayForceUpdate, handleForceUpdate),
    // It is about no member, and a start with an expired session logs out at once.
    outlivingLogout(
      latest(InternalVersionUpdateSlice.actions.requestIndex, getLatestInternalVersionIndex, 'internalVersion'),
    ),
  ],
  requestsAtStart: checkInternalVersionUpdate,
  afterFirstScreen: handleInAppUpdate,
  screens: {
    SETTINGS: () => import('./ProfileTab/ProfileTabScreen'),
    MAIN_MENU_PROFILE_SCREEN: () => import('./ProfileTab/MainMenuProfileScreen'),
    HELP: () => import('./Help/HelpScreen'),
    ABOUT_SCREEN: () => import('./About/AboutScreen'),
    MANDATORY_UPDATE_SCREEN: () => import('./InAppUpdate/MandatoryUpdateScreen'),
    SUPPORT_MESSAGE: () => import('./SupportMessage/SupportMessageScreen'),
  },
  // An overlay is mounted at start: `import()` would only add a download that can fail.
  overlays: {
    storeReview: () => require('./StoreReview/StoreReviewModalView'),
    internalVersionUpdater: () => require('./InternalVersion/InternalVersionUpdaterView'),
    inAppUpdate: () => require('./InAppUpdate/InAppUpdateBottomSheet'),
  },
});
