import type { PayloadAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NavigationActions } from '@/navigation/actions';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { SignInMethod } from '../../model/SignInMethod';
import { LoginSlice } from '../../store/LoginSlice';
import { TotpSelectors, TotpSlice } from '../../store/TotpSlice';
import { getKratosSessionToken } from './getKratosSessionToken';
import { orFailure } from '../orFailure';
import { signInToast } from './signInToast';
import { unlessCancelled } from './unlessCancelled';

const failure = (text: string) => [LoginSlice.actions.failure(text), signInToast.show(text)];

/** A signed-in member confirms who they are. Their session stays in place until a fresh one replaces it. */
export function* refreshLogin(identity: IdentityClient, { payload: method }: PayloadAction<SignInMethod>) {
  yield* put(signInToast.remove());
  yield* put(TotpSlice.actions.reset());

  const sessionToken = yield* orFailure(unlessCancelled(getKratosSessionToken(identity, method)), failure);
  if (!sessionToken) return;

  // Whoever waits for the success knows nothing of a code screen on top of their own.
  if ((yield* select(TotpSelectors.statusType)) === 'RESOLVED') yield* put(NavigationActions.back());
  yield* put(CurrentUserSlice.actions.setSessionToken({ sessionToken }));
  yield* put(LoginSlice.actions.refreshSuccess());
}
