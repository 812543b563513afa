import { put } from 'typed-redux-saga';
import { ask } from '../ask';
import { ToastSlice } from './ToastSlice';

/**
 * `ask`, for what a member tries again after a failure. An error stays until it is dismissed: that of the last attempt,
 * shown under this id, would contradict this one's success.
 */
export function* askAgain<Data>(uuid: string, ...[send, outcome]: Parameters<typeof ask<Data>>) {
  yield* put(ToastSlice.actions.removeMessage({ uuid }));
  yield* ask(send, outcome);
}
