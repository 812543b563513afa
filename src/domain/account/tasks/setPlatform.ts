import { put, take } from 'typed-redux-saga';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';

const { actions } = DevConfigSlice;
const { logoutRequest, logoutSuccess } = CurrentUserSlice.actions;

/** Signs out of the environment in use, then enters the chosen one: neither ever sees the other's session. */
export function* setPlatform({ payload }: ReturnType<typeof actions.setPlatform>) {
  if (payload.logout === false) return;
  yield* put(logoutRequest());
  yield* take(logoutSuccess.type);
  yield* put(actions.setPlatform({ ...payload, logout: false }));
}
