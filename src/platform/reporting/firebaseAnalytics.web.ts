import type * as phone from './firebaseAnalytics';

// The Firebase project only knows the phone applications.
export const firebaseAnalytics: typeof phone.firebaseAnalytics = {
  logEvent() {},
  logScreenView() {},
};
