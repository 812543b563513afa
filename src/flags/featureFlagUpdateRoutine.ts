import { call, select, take } from 'typed-redux-saga';
import { appStateSagaEventEmitter } from './appStateSagaEventEmitter';
import { featureFlagSelectors } from './FeatureFlagSlice';
import { getDateNow } from './getDateNow';
import { getFeatureFlagBlocking } from './getFeatureFlagBlocking';

export const MINUTES_BEFORE_UPDATING_FEATURE_FLAGS = 10;

/** Refreshes stale flags on each return to the foreground, once a first download has succeeded. */
export function* featureFlagUpdateRoutine() {
  const appStates = yield* call(appStateSagaEventEmitter);
  try {
    while (true) {
      if ((yield* take(appStates)) !== 'active') continue;
      const now = getDateNow();
      const lastSuccess = (yield* select(featureFlagSelectors.lastSuccessTimestamp)) ?? now;
      if (now > lastSuccess + MINUTES_BEFORE_UPDATING_FEATURE_FLAGS * 60_000) yield* call(getFeatureFlagBlocking);
    }
  } finally {
    appStates.close();
  }
}
