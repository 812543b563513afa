import { put } from 'typed-redux-saga';
import { every, first, latest } from '@/core/bindings';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearSnapshotRequest, listenPersistentStateChange, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { initApp, terminateApp } from '@/core/session/bootstrapActions';
import { markAppAsReadyAction, SessionStateSlice } from '@/core/session/SessionStateSlice';
import { untilLogout } from '@/core/session/untilLogout';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { OauthAppleSlice } from '@/domain/account/store/OauthAppleSlice';
import { OauthFacebookSlice } from '@/domain/account/store/OauthFacebookSlice';
import { SignupSlice } from '@/domain/account/store/SignupSlice';
import { observeState } from '../snapshot/observeState';
import { savePersistentStateDiff } from '../snapshot/savePersistentStateDiff';
import { replaceUnreadSnapshotSaga, saveSnapshotSaga } from '../snapshot/saveSnapshotSaga';
import { clearSnapshot } from '../snapshot/snapshotStorage';
import { afterLogout } from './afterLogout';
import { afterUserConnected } from './afterUserConnected';
import { initAppSaga, runRoutines } from './initAppSaga';
import { memberLanded, redirectLoggedIn } from './redirectLoggedIn';
import { tryReconnectUser } from './tryReconnectUser';

const { logoutSuccess, reconnectSuccess, setLoggedIn, tryReconnectRequest } = CurrentUserSlice.actions;

/** The success of each way in but a start's. */
const signInSuccesses = [
  LoginSlice.actions.success,
  SignupSlice.actions.success,
  OauthAppleSlice.actions.success,
  OauthFacebookSlice.actions.success,
];

/** Nothing is saved before this: a start that fails half way must leave the stored snapshot as it was. */
function* onApplicationReady() {
  yield* put(listenPersistentStateChange());
}

/** These workers read the rows of all features, so they can't be rows of one. */
export const startUpBindings = [
  latest([initApp, terminateApp], initAppSaga),
  // A member may use the home for long before their start has ended, as that exchanges an older token.
  first([memberLanded, SessionStateSlice.actions.setFirstScreen], runRoutines),
  latest(tryReconnectRequest, tryReconnectUser),
  latest([reconnectSuccess, ...signInSuccesses], untilLogout(afterUserConnected)),
  latest(setLoggedIn, untilLogout(redirectLoggedIn)),
  latest(logoutSuccess, afterLogout),

  latest(markAppAsReadyAction, onApplicationReady),
  first(listenPersistentStateChange, observeState),
  // Not with the next burst: whoever closes the application at once would find the former session at the next start.
  every([...signInSuccesses, logoutSuccess], savePersistentStateDiff),
  every(PersistentSlice.actions.persistProperties, saveSnapshotSaga),
  every([reconnectSuccess, ...signInSuccesses, setLoggedIn, logoutSuccess], replaceUnreadSnapshotSaga),
  every(clearSnapshotRequest, clearSnapshot),
];
