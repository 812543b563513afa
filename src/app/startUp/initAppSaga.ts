import { all, call, delay, getContext, put, race, select, spawn } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import type { Clients } from '@/core/bindings';
import { DevConfigSelectors, DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { PersistentSelectors } from '@/core/persistence/PersistentSlice';
import { putAll } from '@/core/putAll';
import { terminateApp, type initApp } from '@/core/session/bootstrapActions';
import { markAppAsReadyAction, SessionStateSlice } from '@/core/session/SessionStateSlice';
import { InAppUpdateSelectors } from '@/core/update/InAppUpdateSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { featureFlagUpdateRoutine } from '@/flags/featureFlagUpdateRoutine';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import { changeLanguage } from '@/i18n/changeLanguage';
import { handleLanguage } from '@/i18n/handleLanguage';
import { initialDeeplinkUrl } from '@/links/initialDeeplinkUrl';
import { navigateToMandatoryUpdateScreen } from '@/navigation/destinations/application';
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

function* applySnapshot() {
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
  // A required update outlives the root view, and lets no other screen open.
  if (yield* select(InAppUpdateSelectors.isUpdateRequired)) {
    yield* put(navigateToMandatoryUpdateScreen());
    return yield* put(markAppAsReadyAction());
  }

  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;
  if (!isOnboarding && !(yield* select(CurrentUserSelectors.hasCredentials))) return yield* initAppNotLogged();

  if (!isOnboarding) yield* loadScreens('MAIN_MENU_NAVIGATOR', 'CLASSIFIEDS', 'HOME_CLASSIFIEDS_LIST');
  yield* call(loadFonts);
  yield* tryReconnectUser();
}

/** From the splash to the first screen. A root view that goes takes its start with it. */
export function* initAppSaga(action: ReturnType<typeof initApp | typeof terminateApp>) {
  if (terminateApp.match(action)) return startupReports.release();
  startupReports.hold();
  yield* call(changeLanguage, device.getLocale());

  // The store of a process that has outlived its root view is ahead of the device.
  const isRestored = '_version' in (yield* select(PersistentSelectors.all));
  const { snapshot } = yield* all({
    snapshot: isRestored ? select(PersistentSelectors.all) : call(getSnapshotFromStorage),
    cookies: attempt(clearCookies),
    link: attempt(initialDeeplinkUrl.readLaunchLink),
  });
  yield* putRequests('requestsAtStart');
  if (snapshot) {
    if (!isRestored) yield* put(resetSessionStateFromSnapshotAction(snapshot));
    yield* applySnapshot();
    yield* spawn(initAnalyticsSaga);
  }

  yield* openFirstScreen();
  yield* put(SessionStateSlice.actions.setFirstScreen());
  yield* call(untilDrawn);
  startupReports.release();
  if (!snapshot) yield* spawn(initAnalyticsSaga);
}

/** What goes on until the process ends, whatever becomes of its root view. */
export function* runRoutines() {
  yield* call(untilDrawn);
  const clients = yield* getContext<Clients>('clients');
  for (const worker of yield* rowsOfFeatures('afterFirstScreen')) yield* spawn(worker, clients);
  yield* call(featureFlagUpdateRoutine);
}
