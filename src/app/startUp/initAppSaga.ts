import { call, delay, put, race, select, spawn } from 'typed-redux-saga';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { featureFlagUpdateRoutine } from '@/flags/featureFlagUpdateRoutine';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToAuthentificationLandingAction } from '@/navigation/destinations/authentication';
import { device } from '@/platform/device';
import { loadFonts } from '@/theme/loadFonts';
import { initAnalyticsSaga } from '@/tracking/initAnalyticsSaga';
import { resetSessionStateFromSnapshotAction } from '../snapshot/persistentGlobalSlice';
import { getSnapshotFromStorage } from '../snapshot/snapshotStorage';

export const FEATURE_FLAG_BLOCKING_TIMEOUT = 3000;

/** The addresses of the identity server and the microservices aren't stored: they follow the environment's name. */
function* handlePlatform() {
  const { envName, platformUrl, user, password } = yield* select(DevConfigSelectors.devConfig);
  yield* put(DevConfigSlice.actions.setPlatform({ envName, platformUrl, user, password, logout: false }));
}

function* initAppNotLogged(fonts: Promise<void>) {
  yield* race([call(getFeatureFlagBlocking), delay(FEATURE_FLAG_BLOCKING_TIMEOUT)]);
  yield* call(() => fonts);
  yield* put(navigateToAuthentificationLandingAction());
  yield* put(markAppAsReadyAction());
}

/** From the splash to the first screen. */
export function* initAppSaga() {
  // Fonts load beside everything else, and are awaited just before the first screen so that no text jumps.
  const fonts = loadFonts();
  yield* call(changeLanguage, device.getLocale());

  const snapshot = yield* call(getSnapshotFromStorage);
  if (snapshot) {
    yield* put(resetSessionStateFromSnapshotAction(snapshot));
    yield* put(FeatureFlagSlice.actions.useDownloadedFeatureFlagCache());
    yield* call(handlePlatform);
    yield* spawn(initAnalyticsSaga);
  }

  yield* call(initAppNotLogged, fonts);
  if (!snapshot) yield* spawn(initAnalyticsSaga);
  yield* spawn(featureFlagUpdateRoutine);
}
