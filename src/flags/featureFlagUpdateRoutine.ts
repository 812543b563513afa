import { AppState, type AppStateStatus } from 'react-native';
import { eventChannel } from 'redux-saga';
import { call, select, take } from 'typed-redux-saga';
import { featureFlagSelectors } from './FeatureFlagSlice';
import { getDateNow } from './getDateNow';
import { getFeatureFlagBlocking } from './getFeatureFlagBlocking';

const MINUTES_BEFORE_UPDATING_FEATURE_FLAGS = 10;

/** Each new state of the application. Unbuffered: a state that nobody waits for is dropped. */
const appStateSagaEventEmitter = () =>
  eventChannel<AppStateStatus>((emit) => {
    const subscription = AppState.addEventListener('change', emit);
    // A browser without the visibility API hands back no subscription.
    return () => subscription?.remove();
  });

/** On each return to the foreground: refreshes flags that are stale, and asks again for a list that never came. */
export function* featureFlagUpdateRoutine() {
  const appStates = yield* call(appStateSagaEventEmitter);
  try {
    while (true) {
      if ((yield* take(appStates)) !== 'active') continue;
      const now = getDateNow();
      const lastSuccess = (yield* select(featureFlagSelectors.lastSuccessTimestamp)) ?? now;
      const isStale = now > lastSuccess + MINUTES_BEFORE_UPDATING_FEATURE_FLAGS * 60_000;
      if (isStale || (yield* select(featureFlagSelectors.isListMissing))) yield* call(getFeatureFlagBlocking);
    }
  } finally {
    appStates.close();
  }
}
