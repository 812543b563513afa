import { call, race, take } from 'typed-redux-saga';
import { CurrentUserSlice } from '../member/CurrentUserSlice';

/** The same worker, dropped at a logout: for those whose late answer would bring the member's data back. */
export const untilLogout = <Args extends unknown[]>(worker: (...args: Args) => void) =>
  function* (...args: Args) {
    yield* race([call(() => worker(...args)), take(CurrentUserSlice.actions.logoutSuccess.type)]);
  };
