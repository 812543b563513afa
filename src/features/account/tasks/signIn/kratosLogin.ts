import type { PayloadAction } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { PlatformClient } from '@/services/platform/platformClient';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { CREDENTIALS_LEAKED } from '../../model/CREDENTIALS_LEAKED';
import { methodTypeOf, trackedProviderOf, type SignInMethod } from '../../model/SignInMethod';
import { LoginSlice } from '../../store/LoginSlice';
import { getKratosSessionToken } from './getKratosSessionToken';
import { orFailure } from '../orFailure';
import { setCurrentUserProfile } from './setCurrentUserProfile';
import { signInToast } from './signInToast';
import { unlessCancelled } from './unlessCancelled';

const { setAuthenticationMethod, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;

// For a leaked password the screen shows a card of its own.
const failure = (text: string) => [
  LoginSlice.actions.failure(text),
  text !== CREDENTIALS_LEAKED && signInToast.show(text),
];

/** The sign-in: from a password or a provider, through the second factor, to the member's first screen. */
export function* kratosLogin(
  platform: PlatformClient,
  identity: IdentityClient,
  { payload: method }: PayloadAction<SignInMethod>,
) {
  yield* put(signInToast.remove());
  // No request of this sign-in may carry an older session.
  yield* put(setSessionToken({}));

  const sessionToken = yield* orFailure(unlessCancelled(getKratosSessionToken(identity, method)), failure);
  if (!sessionToken) return;

  yield* put(setSessionToken({ sessionToken }));
  if (!(yield* setCurrentUserProfile(platform, identity))) return;

  const methodType = methodTypeOf(method);
  yield* put(setAuthenticationMethod(methodType));
  trackQvlEvent('login succeeded', { provider: trackedProviderOf(methodType) });
  yield* put(LoginSlice.actions.success());
  yield* put(setLoggedIn());
  // A member may have other flags than a visitor.
  yield* getFeatureFlagBlocking();
}
