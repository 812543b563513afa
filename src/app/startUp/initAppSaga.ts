import { all, call, delay, getContext, put, race, select, spawn } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import type { Clients } from '@/core/bindings';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { putAll } from '@/core/putAll';
import { markAppAsReadyAction, SessionStateSlice } from '@/core/session/SessionStateSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { featureFlagUpdateRoutine } from '@/flags/featureFlagUpdateRoutine';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import { changeLanguage } from '@/i18n/changeLanguage';
import { handleLanguage } from '@/i18n/handleLanguage';
import { initialDeeplinkUrl } from '@/links/initialDeeplinkUrl';
import { navigateToAuthentificationLandingAction } from '@/navigation/destinations/authentication';
import { device } from '@/platform/device/device';
import { startupReports } from '@/platform/reporting/onceStarted';
import { clearCookies } from '@/platform/web/cookies';
import { loadFonts } from '@/theme/loadFonts';
import { initAnalyticsSaga } from '@/tracking/initAnalyticsSaga';
import { resetSessionStateFromSnapshotAction } from '../snapshot/persistentGlobalSlice';
import { getSnapshotFromStorage } from '../snapshot/snapshotStorage';
import { loadScreens } from './loadScreens';
import { openPendingDestinations } from './openPendingDestinations';
import { rowsOfFeatures } from './rowsOfFeatures';
import { tryReconnectUser } from './tryReconnectUser';
import { untilDrawn } from './untilDrawn';

const FEATURE_FLAG_BLOCKING_TIMEOUT = 3000;

/** The addresses of the identity server and the microservices aren't stored: they follow the environment's name. */
function* handlePlatform() {
  const { envName, platformUrl, user, password } = yield* select(DevConfigSelectors.devConfig);
  yield* put(DevConfigSlice.actions.setPlatform({ envName, platformUrl, user, password, logout: false }));
}

function* putRequests(kind: 'requestsAtStart' | 'requestsAfterRestore') {
  for (const requestsOf of yield* rowsOfFeatures(kind)) yield* putAll(requestsOf());
}

function* restoreSnapshot(snapshot: Snapshot) {
  yield* put(resetSessionStateFromSnapshotAction(snapshot));
  yield* put(FeatureFlagSlice.actions.useDownloadedFeatureFlagCache());
  yield* putRequests('requestsAfterRestore');
  yield* handlePlatform();
  // A member's language is applied at the reconnection, but whoever turns this on is signed out.
  if (yield* select(DevConfigSelectors.isPseudoLocaleUsed)) yield* handleLanguage();
}

function* initAppNotLogged() {
  const hasNavigated = yield* openPendingDestinations('visitor');
  if (!hasNavigated) yield* loadScreens('AUTHENTICATION_LANDING');
  yield* race([call(getFeatureFlagBlocking), delay(FEATURE_FLAG_BLOCKING_TIMEOUT)]);
  yield* call(loadFonts);
  if (!hasNavigated) yield* put(navigateToAuthentificationLandingAction());
  yield* put(markAppAsReadyAction());
}

/** It waits for the fonts, so that no text jumps. */
function* openFirstScreen() {
  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;
  if (!isOnboarding && !(yield* select(CurrentUserSelectors.hasCredentials))) return yield* initAppNotLogged();

  if (!isOnboarding) yield* loadScreens('MAIN_MENU_NAVIGATOR', 'CLASSIFIEDS', 'HOME_CLASSIFIEDS_LIST');
  yield* call(loadFonts);
  yield* tryReconnectUser();
}

/** From the splash to the first screen. */
export function* initAppSaga() {
  startupReports.hold();
  yield* call(changeLanguage, device.getLocale());

  const { snapshot } = yield* all({
    snapshot: call(getSnapshotFromStorage),
    cookies: attempt(clearCookies),
    link: attempt(initialDeeplinkUrl.readLaunchLink),
  });
  yield* putRequests('requestsAtStart');
  if (snapshot) {
    yield* restoreSnapshot(snapshot);
    yield* spawn(initAnalyticsSaga);
  }

  yield* openFirstScreen();
  yield* put(SessionStateSlice.actions.setFirstScreen());
  yield* call(untilDrawn);
  startupReports.release();
  if (!snapshot) yield* spawn(initAnalyticsSaga);
  yield* spawn(featureFlagUpdateRoutine);
  const clients = yield* getContext<Clients>('clients');
  for (const worker of yield* rowsOfFeatures('afterFirstScreen')) yield* spawn(worker, clients);
}
