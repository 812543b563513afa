/*
 * Saves changes to the signed-in member's profile and stores the record that the platform sends
 * back. The answer passes `requireMember` before it can count as a success, and `storeOwnRecord`
 * then writes it to both places that show the member. The refresh of the own record uses the same
 * two helpers, so a change to either affects both tasks.
 */
import { put, select } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { handleLanguage } from '@/i18n/handleLanguage';
import { routeInFront } from '@/navigation/routeInFront';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeUser, type PlatformMember } from '../model/normalizeUser';
import { ProfileDetailsSlice } from '../store/ProfileDetailsSlice';
import { UserProfileSlice } from '../store/UserProfileSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    updateUser: PlatformMember;
  }
}

const { update, success, failure } = ProfileDetailsSlice.actions;

/** What is no member, a hotel's page for one, must not be merged into the signed-in one. */
export const requireMember = (answer: ApiResponse<PlatformMember>): ApiResponse<PlatformMember> =>
  answer.ok && !answer.data?.vanity ? { ok: false, problem: 'UNKNOWN_ERROR', status: answer.status } : answer;

/** Forms and payments go by one record, the member's profile shows another. */
export function* storeOwnRecord(user: User) {
  yield* handleLanguage(user.locale);
  yield* put(CurrentUserSlice.actions.setProfile(user));
  yield* put(UserProfileSlice.actions.userProfileSuccess({ user }));
}

export function* updateProfileDetails(platform: PlatformClient, { payload }: ReturnType<typeof update>) {
  const { user: changes, formId } = payload;
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  const headers = { 'Content-Type': changes.imageUrl ? 'application/ld+json' : 'application/json' };
  // `vanity` comes last, so it wins over one in `changes`. An HTML page with status 200 comes out
  // as a failure with that same status, and takes the failure path below.
  const send = async () => requireMember(await platform.updateUser(headers, { ...changes, vanity }));
  // The success handler is a plain function and cannot run a saga, so it leaves the member here
  // for the step after the request.
  let savedUser: User | undefined;

  yield* askAndTell({ toast: 'profile save', field: 'message' }, send, {
    // The form has a banner of its own.
    isShown: () => !!formId && routeInFront()?.key === formId,
    failure: (_problem, _status, error) => failure({ formId, error }),
    success(member) {
      savedUser = normalizeUser(member);
      return success({ formId });
    },
  });
  // Still undefined after a failure, which leaves the stored record untouched.
  if (savedUser) yield* storeOwnRecord(savedUser);
}
