/*
 * Three sagas read from the platform: a member's profile, the booking rules and a member search.
 * Each hands `ask` a request with a failure and a success handler, and those handlers return
 * actions for the slice whose request started the saga. A profile answer can also change the
 * signed-in member's own record, when it turns out to be about them.
 */
import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeUser, type PlatformMember } from '../model/normalizeUser';
import { USER_STATUS } from '../model/userStatus';
import type { BookingRules } from '../store/ProfileEntry';
import { SearchMemberSlice } from '../store/SearchMemberSlice';
import { UserProfileSlice } from '../store/UserProfileSlice';
import { UserShowBookingRulesSlice } from '../store/UserShowBookingRulesSlice';

/**
 * Declaration merging: these entries join the shared `Answers` interface and replace nothing in
 * it.
 */
declare module '@/services/catalogue/Answers' {
  interface Answers {
    getUserShowBookingRules: BookingRules;
    searchMembers: PlatformMember[];
  }
}

const profile = UserProfileSlice.actions;
const rules = UserShowBookingRulesSlice.actions;
const search = SearchMemberSlice.actions;

/** Nothing else tells a newcomer's record that their third sponsor has agreed: they would stay pending until a restart. */
const becomeMember = ({ status, role, isPending, verified, verifiedAt, memberStatus, nbSponsors }: User) =>
  CurrentUserSlice.actions.updateProfile({ status, role, isPending, verified, verifiedAt, memberStatus, nbSponsors });

export function* getUserProfile(platform: PlatformClient, { payload }: ReturnType<typeof profile.requestUserProfile>) {
  const { vanity } = payload;
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const appVanity = yield* select(CurrentUserSelectors.userVanity);
  const ownUuid = yield* select(CurrentUserSelectors.userUuid);
  // Read before the request goes out, so that the answer is compared with the record as it stood
  // when it was asked for.
  const wasPending = !!(yield* select(CurrentUserSelectors.currentUser))?.isPending;
  // `problem` is optional because an answer without a vanity ends here too, and brings no problem
  // with it.
  const failure = (problem?: Problem) => profile.userProfileFailure({ vanity, error: failureText(problem) });

  yield* ask(() => platform.getUser({ appToken, appVanity }, { vanity }), {
    failure,
    success(member) {
      // A hotel's network answers with a page of its own.
      if (!member?.vanity) return failure();
      const user = normalizeUser(member);
      // Either identifier is enough. The check on `user.uuid` matters: if both uuids were missing,
      // `undefined === undefined` would take a stranger for the signed-in member.
      const isOwn = user.vanity === appVanity || (!!user.uuid && user.uuid === ownUuid);
      // For another member's profile this gives one action and twice `false`.
      return [
        profile.userProfileSuccess({ user, vanityOrUuid: vanity }),
        isOwn && CurrentUserSlice.actions.setTenantPack(!!user.isPriorityTenant),
        isOwn && wasPending && user.status === USER_STATUS.VERIFIED && becomeMember(user),
      ];
    },
  });
}

export function* getUserShowBookingRules(
  platform: PlatformClient,
  { payload: { vanity } }: ReturnType<typeof rules.bookingRulesRequest>,
) {
  // Without a vanity there is no entry to file the rules under, so nothing is sent and neither
  // outcome is dispatched.
  if (!vanity) return;
  // The request itself carries no vanity; it only goes along into the outcome actions.
  yield* ask(() => platform.getUserShowBookingRules(), {
    failure: (problem) => rules.bookingRulesFailure({ vanity, error: failureText(problem) }),
    success: ({ shouldSeeNewBookingRulesModal, closestSubscriptionExpiringDate }) =>
      rules.bookingRulesSuccess({ vanity, shouldSeeNewBookingRulesModal, closestSubscriptionExpiringDate }),
  });
}

export function* searchUser(platform: PlatformClient, { payload }: ReturnType<typeof search.request>) {
  const failure = (problem?: Problem) => search.requestFailure(failureText(problem));
  yield* ask(() => platform.searchMembers(payload), {
    failure,
    // An empty array is a successful search that found nobody; anything that is no array counts as
    // a failure.
    success: (found) => (Array.isArray(found) ? search.requestSuccess(found) : failure()),
  });
}
