import { call, put, select } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { serverTextOf } from '@/services/answers/serverTextOf';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { PlatformClient } from '@/services/platform/platformClient';
import { apiT } from '@/services/texts';
import { dataOf } from '../../model/dataOf';
import { needsSecondFactor, SECOND_FACTOR_REQUIRED } from '../../model/needsSecondFactor';
import { Refusal } from '../../model/Refusal';
import { LoginSlice } from '../../store/LoginSlice';
import { orFailure } from '../orFailure';
import { signInFailure } from './signInFailure';

const { setProfile, setSessionToken } = CurrentUserSlice.actions;

/** The member who owns the stored session. The identity server may know none. */
export function* readSessionMember(platform: PlatformClient, identity: IdentityClient) {
  const sessionToken = yield* select(CurrentUserSelectors.sessionToken);
  const session = yield* call(identity.whoAmI, { 'X-Session-Token': sessionToken });
  if (needsSecondFactor(session)) throw new Refusal(SECOND_FACTOR_REQUIRED);

  const uuid = dataOf(session).identity.metadata_public?.uuid;
  if (typeof uuid !== 'string') return undefined;

  const member = yield* call(() => platform.getUser({}, { vanity: uuid }));
  if (!member.ok) throw new Refusal(serverTextOf(member.data?.message));
  if (!member.data?.vanity) throw new Refusal(apiT('errors.noData'));
  return member.data;
}

function* loadProfile(platform: PlatformClient, identity: IdentityClient) {
  const member = yield* readSessionMember(platform, identity);
  if (member) yield* put(setProfile(normalizeUser(member)));
  return true;
}

// The session of a password recovery may still owe its second factor, and is needed to set the new password.
const failure = (text: string) =>
  text === SECOND_FACTOR_REQUIRED ? LoginSlice.actions.failure(text) : [setSessionToken({}), ...signInFailure(text)];

/** Loads the member who owns the stored session, and says whether that went well. */
export function* setCurrentUserProfile(platform: PlatformClient, identity: IdentityClient) {
  return !!(yield* orFailure(loadProfile(platform, identity), failure));
}
