import { all, call, put, race, select, spawn, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { disconnectAtStart } from '@/domain/account/tasks/appDisconnect';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { navigateToNoConnectionScreen } from '@/navigation/destinations/application';
import { redirectToLoginScreen } from '@/navigation/destinations/authentication';
import { navigateToImportContactsScreen } from '@/navigation/destinations/onboarding';
import { openPendingDestinations } from './openPendingDestinations';
import { memberLanded } from './redirectLoggedIn';
import { untilDrawn } from './untilDrawn';

const { logoutSuccess, reconnectRequest, reconnectSuccess, reconnectFailure } = CurrentUserSlice.actions;

/** These starts don't wait for the flags: what they download, once the first screen stands, serves the next start. */
function* renewFlags() {
  yield* call(untilDrawn);
  yield* put(FeatureFlagSlice.actions.requestFeatureFlag({ isBackground: true }));
}

function* initAppReconnectionSuccessfull() {
  // No screen has opened for a newcomer. An onboarding that was left half way starts over.
  if ((yield* select(CurrentUserSelectors.isOnboarded)) === false) yield* put(navigateToImportContactsScreen());
  yield* put(markAppAsReadyAction());
  yield* spawn(renewFlags);
}

function* initAppReconnectionFailedBadCredentials() {
  yield* disconnectAtStart();
  if (!(yield* openPendingDestinations('visitor'))) yield* put(redirectToLoginScreen({ hasBackButton: false }));
  yield* put(markAppAsReadyAction());
  yield* spawn(renewFlags);
}

/** Not ready, so nothing is saved: the stored session stays as it is until a retry gets an answer. */
function* initAppReconnectionFailed() {
  yield* put(navigateToNoConnectionScreen());
}

/** Checks the stored session, and opens the screen that fits the outcome. */
export function* tryReconnectUser() {
  yield* put(reconnectRequest());
  // The first screen may open before or after the success. Whatever waits for a ready application must come above it.
  const { success, failure } = yield* race({
    success: all([take(reconnectSuccess.type), take(memberLanded.type)]),
    failure: take(reconnectFailure.match),
    // It drops the reconnection, whose outcome would then never come.
    logout: take(logoutSuccess.type),
  });

  if (success) yield* initAppReconnectionSuccessfull();
  else if (failure?.payload.problem === 'CLIENT_ERROR') yield* initAppReconnectionFailedBadCredentials();
  else if (failure) yield* initAppReconnectionFailed();
}
