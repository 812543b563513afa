import { call, race, take } from 'typed-redux-saga';
import { CurrentUserSlice } from '../member/CurrentUserSlice';

/** The same worker, dropped at a logout. A binding that hands over a client does that by itself. */
export const untilLogout = <Args extends unknown[]>(worker: (...args: Args) => void) =>
  function* (...args: Args) {
    yield* race([call(() => worker(...args)), take(CurrentUserSlice.actions.logoutSuccess.type)]);
  };
