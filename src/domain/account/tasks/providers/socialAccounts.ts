import { call } from 'typed-redux-saga';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import type { FacebookAccessToken } from '@/platform/signIn/signInKits';
import type { PlatformClient } from '@/services/platform/platformClient';
import { forceDataOr } from '../../model/forceDataOr';
import { Refusal } from '../../model/Refusal';
import { getAppleUserData } from './getAppleUserData';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    oAuthLink: { appVanity: string; accountsSessionToken: string };
    updateUser: PlatformMember;
  }
}

interface Profile {
  firstName?: string;
  lastName?: string;
  birthdate?: string;
}

function* oAuthGetAndUpdateProfile(platform: PlatformClient, link: object, profile: Profile) {
  const auth = forceDataOr(yield* call(() => platform.oAuthLink(link)));
  // The new session isn't stored yet.
  const headers = { 'x-session-token': auth.accountsSessionToken };
  const user = forceDataOr(yield* call(platform.updateUser, headers, { vanity: auth.appVanity, ...profile }));
  return { auth, user };
}

/** Has the platform make a member of an Apple account, then names them: as they typed, else as Apple knows them. */
export function* getAppleSignupResponse(
  platform: PlatformClient,
  { locale }: { locale: string },
  typedProfile: Profile,
) {
  const { authorizationCode, fullName } = yield* call(getAppleUserData);
  if (!authorizationCode) throw new Refusal('apple login failed');

  const profile = {
    firstName: typedProfile.firstName || fullName?.givenName || undefined,
    lastName: typedProfile.lastName || fullName?.familyName || undefined,
    birthdate: typedProfile.birthdate || undefined,
  };
  return yield* oAuthGetAndUpdateProfile(platform, { authorizationCode, provider: 'apple', locale }, profile);
}

/** Gives the platform the member's Facebook account, then reads the member with it. */
export function* getFacebookConnectResponse(
  platform: PlatformClient,
  { accessToken }: FacebookAccessToken,
  vanity: string,
) {
  const auth = forceDataOr(yield* call(() => platform.oAuthLink({ accessToken, provider: 'facebook' })));
  const user = forceDataOr(yield* call(platform.getUser, {}, { vanity }));
  return { auth, user };
}
