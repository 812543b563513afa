import { put, select, spawn } from 'typed-redux-saga';
import { markAppAsReadyAction, SessionStateSelectors } from '@/core/session/SessionStateSlice';
import { initAnalyticsSaga } from '@/tracking/initAnalyticsSaga';

/** A feature with something of its own to stop binds its worker to `logoutSuccess` too. */
export function* afterLogout() {
  yield* spawn(initAnalyticsSaga);
  // A start that was waiting for the network ends here, or the device would keep the session and save no later one.
  if (!(yield* select(SessionStateSelectors.isReady))) yield* put(markAppAsReadyAction());
}
