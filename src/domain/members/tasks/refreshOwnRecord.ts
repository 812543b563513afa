import { call, put, race, select, take } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeUser } from '../model/normalizeUser';
import { MembersSelectors, MembersSlice } from '../store/MembersSlice';
import { OwnRecordSlice } from '../store/OwnRecordSlice';
import { ProfileDetailsSelectors, ProfileDetailsSlice } from '../store/ProfileDetailsSlice';
import { storeOwnRecord, requireMember } from './updateProfileDetails';

const { success, failure } = OwnRecordSlice.actions;
const { update, ...saveOutcomes } = ProfileDetailsSlice.actions;
const { uploadProfilePic, deleteProfilePic, updateProfilePicSuccess, updateProfilePicFailure } = MembersSlice.actions;

const SAVE_ACTIONS = [update.type, uploadProfilePic.type, deleteProfilePic.type];
const SAVE_OUTCOMES = [
  saveOutcomes.success,
  saveOutcomes.failure,
  updateProfilePicSuccess,
  updateProfilePicFailure,
].map(({ type }) => type);
const isSaving = (state: RootState) =>
  ProfileDetailsSelectors.isSaving(state) || MembersSelectors.profilePicUpdateStatus(state) === 'PENDING';

// Left out of the answer, they have been emptied: merged as it comes, it would keep the old ones.
const EMPTIED_FIELDS: Partial<User> = {
  ...{ civility: undefined, greetings: undefined, birthdate: undefined, description: undefined },
  ...{ street: undefined, zip: undefined, city: undefined, latitude: undefined, longitude: undefined },
  ...{ twitter: undefined, webpage: undefined, viadeo: undefined, isPriorityTenant: false },
};

function* readRecord(platform: PlatformClient) {
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';
  let user: User | undefined;

  yield* ask(async () => requireMember(await platform.getUser({ appToken, appVanity: vanity }, { vanity })), {
    failure: (problem) => failure({ error: failureText(problem) }),
    success(member) {
      user = { ...EMPTIED_FIELDS, ...normalizeUser(member) };
      return [];
    },
  });
  return user;
}

/** Forms and payments go by the record, which the site, another phone or the member's sponsors may have changed. */
export function refreshAfterAbsence() {
  const isSignedIn = !!CurrentUserSelectors.userVanity(storeAccess.getState());
  if (isSignedIn) storeAccess.dispatch(OwnRecordSlice.actions.refreshOwnRecord());
}

/** An answer that was asked for before a save would undo it on screen: it is dropped, and asked for again after it. */
export function* refreshOwnRecord(platform: PlatformClient) {
  while (true) {
    while (yield* select(isSaving)) yield* take(SAVE_OUTCOMES);
    const { user, isOutdated } = yield* race({ user: call(readRecord, platform), isOutdated: take(SAVE_ACTIONS) });
    if (isOutdated) continue;
    if (!user) return;
    yield* storeOwnRecord(user);
    yield* put(success());
    return;
  }
}
