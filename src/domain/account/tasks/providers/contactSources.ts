import type { PayloadAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { GoogleConnectSlice } from '../../store/GoogleConnectSlice';
import { OauthFacebookSlice } from '../../store/OauthFacebookSlice';
import { orFailure } from '../orFailure';
import { getFacebookUserData } from './getFacebookUserData';
import { getFacebookConnectResponse } from './socialAccounts';

const facebook = OauthFacebookSlice.actions;
const google = GoogleConnectSlice.actions;

function* connectFacebook(platform: PlatformClient) {
  const vanity = yield* select(CurrentUserSelectors.userVanity);
  const authData = yield* call(getFacebookUserData);
  yield* put(facebook.authDataSuccess({ authData }));

  const { user } = yield* getFacebookConnectResponse(platform, authData, vanity ?? '');
  yield* put(CurrentUserSlice.actions.updateProfile({ facebookId: user.facebookId }));
  yield* put(facebook.success());
}

/** Lets the platform find the member's Facebook friends. It gives no way to sign in: that is `linkOIDC`. */
export function* oAuthLink(platform: PlatformClient) {
  yield* orFailure(connectFacebook(platform), (error) => facebook.failure({ error }));
}

/** Lets the platform read the member's Google contacts, with the token that a link has brought. */
export function* connectGoogle(platform: PlatformClient, { payload: oauthToken }: PayloadAction<string>) {
  yield* ask(() => platform.googleConnect({ oauthToken }), {
    needsBody: true,
    success: () => google.success(),
    failure: (problem) => google.failure(failureText(problem)),
  });
}
