import type { PayloadAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NavigationActions } from '@/navigation/actions';
import { withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { SignInMethod } from '../../model/SignInMethod';
import { LoginSlice } from '../../store/LoginSlice';
import { TotpSelectors, TotpSlice } from '../../store/TotpSlice';
import { orFailure } from '../orFailure';
import { getKratosSessionToken } from './getKratosSessionToken';
import { renewStoredPassword } from './renewStoredPassword';
import { SIGN_IN_TOAST, signInFailure } from './signInFailure';
import { unlessCancelled } from './unlessCancelled';

/** A signed-in member confirms who they are. Their session stays in place until a fresh one replaces it. */
export function* refreshLogin(identity: IdentityClient, { payload: method }: PayloadAction<SignInMethod>) {
  yield* put(withdrawFailure(SIGN_IN_TOAST));
  yield* put(TotpSlice.actions.reset());

  const sessionToken = yield* orFailure(unlessCancelled(getKratosSessionToken(identity, method)), signInFailure);
  if (!sessionToken) return;

  // Whoever waits for the success knows nothing of a code screen on top of their own.
  if ((yield* select(TotpSelectors.statusType)) === 'RESOLVED') yield* put(NavigationActions.back());
  yield* put(CurrentUserSlice.actions.setSessionToken({ sessionToken }));
  yield* put(LoginSlice.actions.refreshSuccess());
  if ('password' in method) yield* renewStoredPassword(identity, method.password, method.email);
}
