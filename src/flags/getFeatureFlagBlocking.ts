import { put, take } from 'typed-redux-saga';
import { FeatureFlagSlice } from './FeatureFlagSlice';

const { requestFeatureFlag, requestFeatureFlagSuccess, requestFeatureFlagFailed } = FeatureFlagSlice.actions;

/** Asks for the flags and waits for the outcome. Cancelling it only ends the wait: the download goes on. */
export function* getFeatureFlagBlocking(action?: { payload?: { isBackground?: boolean } }) {
  yield* put(requestFeatureFlag({ isBackground: action?.payload?.isBackground }));
  yield* take([requestFeatureFlagSuccess.type, requestFeatureFlagFailed.type]);
}
