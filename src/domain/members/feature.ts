/*
 * Declares the members feature: which slices hold its state, which task answers which action, and
 * what runs at sign-in and after the first screen. An action dispatched by a screen reaches its
 * task through `bindings`, most of which also name the service concerned, `platform` or
 * `membership`. Bindings made with `latestFor` take a key from the action as well, so that
 * requests about different members or forms are told apart. At sign-in no request is made for the
 * member's own profile: `holdOwnProfile` fills the entry from the record already in the store.
 */
import { select } from 'typed-redux-saga';
import { by, every, latest, latestFor } from '@/core/bindings';
import { composite } from '@/core/composite';
import { feature } from '@/core/feature';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { putAll } from '@/core/putAll';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { BlockUserSlice } from './store/BlockUserSlice';
import { DeleteAccountSlice } from './store/DeleteAccountSlice';
import { MembersSlice } from './store/MembersSlice';
import { MemberStatisticsSlice } from './store/MemberStatisticsSlice';
import { OwnRecordSlice } from './store/OwnRecordSlice';
import { ProfileDetailsSlice } from './store/ProfileDetailsSlice';
import type { ProfileEntries } from './store/ProfileEntry';
import { ProfileInfoSlice } from './store/ProfileInfoSlice';
import { SearchMemberSlice } from './store/SearchMemberSlice';
import { UserProfileSlice } from './store/UserProfileSlice';
import { UserShowBookingRulesSlice } from './store/UserShowBookingRulesSlice';
import { blockUser } from './tasks/blockUser';
import { changeProfilePic } from './tasks/changeProfilePic';
import { confirmDeletion, deleteAccount } from './tasks/deleteAccount';
import { getCommonFriends, getSponsees, getSponsors } from './tasks/memberLists';
import { fetchMemberStatistics, getCurrentMember, getMember, getProfileInfo } from './tasks/membershipMembers';
import { getUserProfile, getUserShowBookingRules, searchUser } from './tasks/platformMembers';
import { refreshAfterAbsence, refreshOwnRecord } from './tasks/refreshOwnRecord';
import { updateProfileDetails } from './tasks/updateProfileDetails';

/**
 * `userProfileSuccess` and `addProfileUsage` have no binding below: `holdOwnProfile` puts them
 * itself.
 */
const {
  requestUserProfile,
  userProfileSuccess,
  addProfileUsage,
  requestSponsors,
  requestSponsees,
  requestCommonFriends,
} = UserProfileSlice.actions;
const { bookingRulesRequest } = UserShowBookingRulesSlice.actions;
const { requestMember, requestCurrentMember, uploadProfilePic, deleteProfilePic } = MembersSlice.actions;

/**
 * The key must be a field that the action's payload carries. Blocking a user has its identifier
 * one level deeper, in `payload.user.uuid`, and so spells out its own function.
 */
const byVanity = by('vanity');
const byMemberId = by('memberId');

/**
 * The member's own profile opens without a request, be it by the link that started the application. It stays in use: the
 * menu reads their ads there, and loads nothing.
 */
function* holdOwnProfile() {
  // A sign-in stores the whole record.
  const user = (yield* select(CurrentUserSelectors.currentUser)) as User | undefined;
  // The record comes first and the usage second, both for the same vanity. `useMemberList` pairs
  // its usage with a `clearUserProfile` when it unmounts; nothing here does, which is what keeps
  // this entry held. Without a user or a vanity there is no entry to address, and nothing is put.
  if (user?.vanity) yield* putAll([userProfileSuccess({ user }), addProfileUsage({ vanity: user.vanity })]);
}

/**
 * `UserProfileSlice` and `UserShowBookingRulesSlice` are composed under the single name
 * `userProfile` and share the `ProfileEntries` type, so a change to an entry's shape concerns
 * both. Uploading and deleting a picture also share one binding, and `changeProfilePic` answers
 * either action. Account deletion takes two steps: `confirmDeletion` is bound to the success
 * action, not to the request.
 */
export const members = feature({
  slices: [
    composite('userProfile', {} as ProfileEntries, UserProfileSlice, UserShowBookingRulesSlice),
    MembersSlice,
    ProfileInfoSlice,
    MemberStatisticsSlice,
    BlockUserSlice,
    DeleteAccountSlice,
    ProfileDetailsSlice,
    OwnRecordSlice,
    SearchMemberSlice,
  ],
  bindings: [
    latestFor(requestUserProfile, byVanity, getUserProfile, 'platform'),
    latestFor(requestSponsors, byVanity, getSponsors, 'platform'),
    latestFor(requestSponsees, byVanity, getSponsees, 'platform'),
    latestFor(requestCommonFriends, byVanity, getCommonFriends, 'platform'),
    latestFor(bookingRulesRequest, byVanity, getUserShowBookingRules, 'platform'),
    latestFor(requestMember, byMemberId, getMember, 'membership'),
    latest(requestCurrentMember, getCurrentMember, 'membership'),
    latest([uploadProfilePic, deleteProfilePic], changeProfilePic, 'membership'),
    every(ProfileInfoSlice.actions.requestProfileInfo, getProfileInfo, 'membership'),
    latestFor(MemberStatisticsSlice.actions.request, byMemberId, fetchMemberStatistics, 'platform'),
    latestFor(BlockUserSlice.actions.requestBlockUser, ({ payload }) => payload.user.uuid, blockUser, 'platform'),
    latest(DeleteAccountSlice.actions.requestDeleteAccount, deleteAccount, 'platform'),
    latest(DeleteAccountSlice.actions.successDeleteAccount, confirmDeletion),
    latestFor(ProfileDetailsSlice.actions.update, by('formId'), updateProfileDetails, 'platform'),
    latest(OwnRecordSlice.actions.refreshOwnRecord, refreshOwnRecord, 'platform'),
    latest(SearchMemberSlice.actions.request, searchUser, 'platform'),
  ],
  // `void` drops what `onLongAbsence` returns, so this hook gives nothing back to its caller.
  afterFirstScreen: () => void onLongAbsence(refreshAfterAbsence),
  onSignIn: holdOwnProfile,
});
