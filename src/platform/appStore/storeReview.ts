import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The system's own rating dialog. It decides by itself whether to show, and never tells. */
export const storeReview = {
  isAvailable: () => isAvailableAsync(),
  request: () => requestReview(),
};
