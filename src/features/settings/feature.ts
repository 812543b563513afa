import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { askReviewApp } from './StoreReview/askReviewApp';

export const settingsFeature = feature({
  bindings: [latest(ReviewAppSlice.actions.askFlagDisplayModal, askReviewApp)],
  screens: { SUPPORT_MESSAGE: () => import('./SupportMessage/SupportMessageScreen') },
  // An overlay is mounted at start: `import()` would only add a download that can fail.
  overlays: { storeReview: () => require('./StoreReview/StoreReviewModalView') },
});
