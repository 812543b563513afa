import type { PayloadAction } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import { withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { PlatformClient } from '@/services/platform/platformClient';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { methodTypeOf, trackedProviderOf, type SignInMethod } from '../../model/SignInMethod';
import { LoginSlice } from '../../store/LoginSlice';
import { orFailure } from '../orFailure';
import { getKratosSessionToken } from './getKratosSessionToken';
import { renewStoredPassword } from './renewStoredPassword';
import { setCurrentUserProfile } from './setCurrentUserProfile';
import { SIGN_IN_TOAST, signInFailure } from './signInFailure';
import { unlessCancelled } from './unlessCancelled';

const { setAuthenticationMethod, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;

/** Stores a session and its member, and says whether that went well. */
function* openSession(platform: PlatformClient, identity: IdentityClient, method: SignInMethod) {
  const sessionToken = yield* orFailure(getKratosSessionToken(identity, method), signInFailure);
  if (!sessionToken) return false;
  yield* put(setSessionToken({ sessionToken }));
  return yield* setCurrentUserProfile(platform, identity);
}

/** The sign-in: from a password or a provider, through the second factor, to the member's first screen. */
export function* kratosLogin(
  platform: PlatformClient,
  identity: IdentityClient,
  { payload: method }: PayloadAction<SignInMethod>,
) {
  yield* put(withdrawFailure(SIGN_IN_TOAST));
  // No request of this sign-in may carry an older session.
  yield* put(setSessionToken({}));

  const isOpen = yield* unlessCancelled(openSession(platform, identity, method));
  // A cancel may come while the member loads, with the token stored already.
  if (isOpen === undefined) yield* put(setSessionToken({}));
  if (!isOpen) return;

  const methodType = methodTypeOf(method);
  yield* put(setAuthenticationMethod(methodType));
  trackQvlEvent('login succeeded', { provider: trackedProviderOf(methodType) });
  yield* put(LoginSlice.actions.success());
  yield* put(setLoggedIn());
  // A member may have other flags than a visitor.
  yield* getFeatureFlagBlocking();
  if ('password' in method) yield* renewStoredPassword(identity, method.password, method.email);
}
