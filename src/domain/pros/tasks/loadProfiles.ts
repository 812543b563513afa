/*
 * Loads a single profile or a member's list and stores the result through the profile slice. Each
 * loader takes a snapshot of the state before it asks, and compares it with the current state when
 * the answer comes, so a slow reading doesn't overwrite a save made meanwhile. A loaded profile
 * also sets off requests for its member and its subscription.
 */
import { put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { normalizeProProfile } from '@/domain/members/model/pro/ProProfileResponse';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { SubscriptionSlice } from '@/domain/payments/store/SubscriptionSlice';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { isSavedSince } from '../store/profile/profileProSelectors';
import { proProfileSlice } from '../store/proProfileSlice';

const profile = proProfileSlice.actions;

export function* getProProfile(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof profile.requestProfilePro>,
) {
  // The whole state is kept, since it is never changed in place and so still shows how things
  // stood before the request.
  const formerState = yield* select((state: RootState) => state);
  const failure = (error = unknownProblem()) => profile.profileProFailure({ proProfileId, error });

  yield* ask(() => platform.getProProfile({ id: proProfileId }), {
    failure,
    success(body) {
      // An answer without a record is passed on as a failure, so that the request doesn't stay
      // pending.
      if (!body?.id) return failure();
      // It is kept under its id: one that isn't the requested id would leave the request waiting for ever.
      const loadedProfile = { ...normalizeProProfile(body), id: proProfileId };
      const { memberId, activeSubscriptionId } = loadedProfile;
      // After a save in between, only the id is passed on: that resolves the request, and the
      // merge leaves the newer fields alone. The two follow-up requests are replaced by false when
      // their id is missing.
      return [
        profile.profileProSuccess(
          isSavedSince(formerState, storeAccess.getState(), proProfileId) ? { id: proProfileId } : loadedProfile,
        ),
        !!memberId && UserProfileSlice.actions.requestUserProfile({ vanity: memberId }),
        !!activeSubscriptionId && SubscriptionSlice.actions.getSubscriptionRequest({ activeSubscriptionId }),
      ];
    },
  });
}

/** The member's own follow their record when that is read again. */
export function* refreshOwnProfiles() {
  // Without a signed-in member there is no list to ask for, and nothing is dispatched.
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  if (memberId) yield* put(profile.requestProProfileList({ memberId }));
}

export function* getProProfileList(
  platform: PlatformClient,
  { payload: { memberId } }: ReturnType<typeof profile.requestProProfileList>,
) {
  const formerState = yield* select((state: RootState) => state);
  // Decided by who was signed in when the request began, not when the answer arrives.
  const isOwn = memberId === CurrentUserSelectors.userUuid(formerState);

  // One page of at most ten is read, so `list` isn't complete for a member with more.
  yield* ask(() => platform.getProProfileList({ itemsPerPage: 10, page: 1, memberIds: [memberId] }), {
    needsBody: true,
    failure: (error = unknownProblem()) => profile.proProfileListFailure({ memberId, error }),
    success(body) {
      // The first profile is also stored as a record of its own, which spares a second request.
      // Ids are gathered with `flatMap` so that a profile without one is dropped: ids 'a', none
      // and 'b' give ['a', 'b'].
      const list = body.map(normalizeProProfile);
      return [
        profile.proProfileListSuccess(list, memberId),
        !isSavedSince(formerState, storeAccess.getState(), list[0]?.id) && profile.profileProSuccess(list[0]),
        isOwn && CurrentUserSlice.actions.setProProfileUuidList(list.flatMap(({ id }) => id ?? [])),
      ];
    },
  });
}
