import { call, put, select } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { handleLanguage } from '@/i18n/handleLanguage';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeUser, type PlatformMember } from '../model/normalizeUser';
import { ProfileDetailsSlice, type ProfileChanges } from '../store/ProfileDetailsSlice';
import { UserProfileSlice } from '../store/UserProfileSlice';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    updateUser: PlatformMember;
  }
}

const { update, success, failure } = ProfileDetailsSlice.actions;

/** Gives the saved record, or dispatches the failure. */
function* save(platform: PlatformClient, changes: ProfileChanges) {
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  const headers = { 'Content-Type': changes.imageUrl ? 'application/ld+json' : 'application/json' };
  try {
    const answer = yield* call(() => platform.updateUser(headers, { ...changes, vanity }));
    // What is no member, a hotel's page for one, must not be merged into the signed-in one.
    if (answer.ok && answer.data?.vanity) return normalizeUser(answer.data);
    yield* put(failure({ error: failureText(answer.ok ? undefined : answer.data) }));
  } catch (error) {
    yield* put(failure({ error: failureText(undefined) }));
    throw error;
  }
}

export function* updateProfileDetails(platform: PlatformClient, { payload }: ReturnType<typeof update>) {
  const user = yield* save(platform, payload.user);
  if (!user) return;
  yield* put(success());
  yield* handleLanguage(user.locale);
  yield* put(CurrentUserSlice.actions.setProfile(user));
  yield* put(UserProfileSlice.actions.userProfileSuccess({ user }));
}
