/*
 * Holds the profiles being viewed, with their lists of sponsors, sponsees and common friends, each
 * part having its own loading state. Opening a profile counts a use, and closing it releases that
 * use and ages the unused entries until they are dropped. The list reducers are built by
 * `startPage`, `storePage` and `markFailed`, which differ by the name of the part they write. The
 * state is shared with `UserShowBookingRulesSlice`, which writes to the same entries.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { mergeStateDeepRight } from '@/core/merge';
import { loadedPage, loadingPage, withPage } from '@/core/paging';
import type { RootState } from '@/core/storeAccess';
import { addUsage, releaseUsage } from '@/core/usageCount';
import { MembersSlice } from './MembersSlice';
import { STATUS_TYPE, type Pagination, type ProfileEntries, type ProfileEntry } from './ProfileEntry';

/** An entry that no screen uses is dropped once so many more profiles have been closed. */
const USER_PROFILE_LIST_CACHE_SIZE = 3;

export type ListName = 'sponsors' | 'sponsees' | 'commonFriends';
type Part = 'user' | ListName;
type ProfileAction<Fields = unknown> = PayloadAction<{ vanity: string } & Fields>;
type ListRequest = ProfileAction<{ pagination?: Pick<Pagination, 'page' | 'perPage'> }>;

/**
 * The undefined `statusType` is there on purpose: assigned over a part, it wipes how the previous
 * request ended.
 */
const LOADING = { isFetching: true, statusText: '', statusType: undefined };
const LOADED = { isFetching: false, statusText: '', statusType: STATUS_TYPE.SUCCESS };

/**
 * Creates the entry and the part when missing, so it belongs in reducers alone. Selectors go
 * through `selectPart`, which adds nothing.
 */
const partOf = <Name extends Part>(entries: ProfileEntries, key: string, name: Name) =>
  (entryIn(entries, key)[name] ??= {}) as NonNullable<ProfileEntry[Name]>;

function storeUser(entries: ProfileEntries, key: string, user: User, statusType?: STATUS_TYPE) {
  const userPart = partOf(entries, key, 'user');
  // `statusType` comes after `LOADED` and so replaces its success. Without one, as from
  // `initUserProfile`, the record is held with no request marked as succeeded.
  Object.assign(userPart, LOADED, { statusType, item: mergeStateDeepRight(userPart.item, user) });
}

function countUse(entries: ProfileEntries, { payload }: ProfileAction) {
  addUsage(entries, payload.vanity);
}

const startPage =
  (name: ListName) =>
  (entries: ProfileEntries, { payload: { vanity, pagination } }: ListRequest) => {
    // For a first page this sets `isFetching`, for a later one `isFetchingNext`.
    const loading = loadingPage(pagination?.page);
    // The order counts: `loading` corrects the `isFetching` of `LOADING`. For page 2 it becomes
    // false, so the `&&` gives false, which `Object.assign` skips, and the items stay. For page 1
    // they are emptied.
    Object.assign(partOf(entries, vanity, name), LOADING, loading, loading.isFetching && { items: [] }, pagination);
  };

const storePage =
  <Name extends ListName>(name: Name, defaults?: Pagination) =>
  (entries: ProfileEntries, { payload }: ProfileAction<Record<Name, User[]> & { pagination: Pagination }>) => {
    const list = partOf<ListName>(entries, payload.vanity, name);
    // Page 1 replaces the list and later pages are appended: [x] held and [y] answered for page 2
    // give [x, y].
    const items = withPage<User>(list.items, payload[name], payload.pagination.page);
    // The answer's pagination comes last, so its `nbResults` wins over a default. Sponsors
    // answered without a count get 0.
    Object.assign(list, LOADED, loadedPage, { items }, defaults, payload.pagination);
  };

const markFailed =
  (name: Part, settled: object = loadedPage) =>
  (entries: ProfileEntries, { payload: { vanity, error } }: ProfileAction<{ error: string }>) => {
    // What was loaded before is left alone, so a failed second page still shows the first. The
    // user part passes its own `settled`, as it has no next page to stop.
    Object.assign(partOf(entries, vanity, name), settled, { statusText: error, statusType: STATUS_TYPE.ERROR });
  };

/** The members whose profiles are, or lately were, on screen. */
export const UserProfileSlice = createSlice({
  name: 'userProfile',
  initialState: {} as ProfileEntries,
  reducers: {
    initUserProfile(entries, { payload: { user } }: PayloadAction<{ user: User }>) {
      // Stores a record that the caller already has, without counting a use.
      storeUser(entries, user.vanity, user);
    },
    /** The vanity may be a uuid. Counts as a use. */
    requestUserProfile(entries, action: ProfileAction) {
      countUse(entries, action);
      // A record already held stays visible while it is loaded again.
      Object.assign(partOf(entries, action.payload.vanity, 'user'), LOADING);
    },
    userProfileSuccess(entries, { payload }: PayloadAction<{ user: User; vanityOrUuid?: string }>) {
      // The key must be the one that was requested. If a profile was asked for by uuid and stored
      // under its vanity, the entry under the uuid would stay in loading.
      storeUser(entries, payload.vanityOrUuid ?? payload.user.vanity, payload.user, STATUS_TYPE.SUCCESS);
    },
    userProfileFailure: markFailed('user', { isFetching: false }),

    addProfileUsage: countUse,
    /** Ends one use of this entry, and ages all that are unused. */
    clearUserProfile(entries, { payload }: ProfileAction) {
      // With a size of 3, an entry closed at 0 goes to -1 and -2 with the next two closings, and
      // is dropped at the third.
      releaseUsage(entries, payload.vanity, USER_PROFILE_LIST_CACHE_SIZE);
    },

    requestSponsors: startPage('sponsors'),
    sponsorsSuccess: storePage('sponsors', { nbResults: 0 }),
    sponsorsFailure: markFailed('sponsors'),

    requestSponsees: startPage('sponsees'),
    sponseesSuccess: storePage('sponsees'),
    sponseesFailure: markFailed('sponsees'),

    /** Whichever page is asked for, the list stays as it is until the answer. */
    requestCommonFriends(entries, { payload }: ListRequest) {
      Object.assign(partOf(entries, payload.vanity, 'commonFriends'), LOADING);
    },
    commonFriendsSuccess: storePage('commonFriends'),
    commonFriendsFailure: markFailed('commonFriends'),
  },
  // A held profile isn't loaded again, and would keep the former picture.
  extraReducers: (builder) =>
    builder.addCase(MembersSlice.actions.updateProfilePicSuccess, (entries, { payload }) => {
      // The membership record's `id` is compared with the `uuid` of the viewed user: both identify
      // the same member.
      const { id, pictureUrl, isDefaultPicture } = payload.currentMember;
      for (const { user } of Object.values(entries)) {
        // The search goes on after a match, because one member can be held twice, under their
        // vanity and under their uuid.
        if (!user?.item || user.item.uuid !== id) continue;
        Object.assign(user.item, { picture: pictureUrl, face: pictureUrl, hasPicture: !isDefaultPicture });
      }
    }),
});

/**
 * Lets a caller that has a `ListName` pick the matching request without a switch.
 */
export const LIST_REQUESTS = {
  sponsors: UserProfileSlice.actions.requestSponsors,
  sponsees: UserProfileSlice.actions.requestSponsees,
  commonFriends: UserProfileSlice.actions.requestCommonFriends,
};

/**
 * These selectors take the root state. Without a key, or for a profile that isn't held, they give
 * undefined.
 */
const selectPart =
  <Name extends Part>(name: Name) =>
  ({ userProfile }: RootState, key?: string): ProfileEntry[Name] =>
    key ? userProfile[key]?.[name] : undefined;

const sponsors = selectPart('sponsors');

export const UserProfileSelectors = {
  state: (state: RootState) => state.userProfile,
  user: selectPart('user'),
  sponsors,
  sponsees: selectPart('sponsees'),
  commonFriends: selectPart('commonFriends'),
  // Undefined as long as `userVanity` gives no vanity.
  currentUserSponsors: (state: RootState) => sponsors(state, CurrentUserSelectors.userVanity(state)),
};
