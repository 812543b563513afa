import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { v4 as uuid } from 'uuid';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProfileBookmark } from '../model/ProfileBookmark';

interface Bookmarks {
  items: ProfileBookmark[];
  /** The list has come once. Until then, a professional who isn't in it may be bookmarked all the same. */
  isHeld?: boolean;
  /** Of the last request of any kind. */
  statusType: StatusType;
  error?: Problem;
}

type ProfileKey = { profileId: string };
type BookmarkKey = { profileBookmark: ProfileBookmark };
type Failure<About> = PayloadAction<About & { error?: Problem }>;

const initialState: Bookmarks = { items: [], statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Bookmarks>({ clearedBy: ['PENDING'] });

const isBookmarkOf = (profileId: string) => (bookmark: ProfileBookmark) => bookmark.profile.profileId === profileId;
const isPlaceholder = ({ profile }: ProfileBookmark) => !profile.title && !profile.firstName && !profile.lastName;

function removeBookmark(state: Bookmarks, { profileBookmark }: BookmarkKey) {
  state.items = state.items.filter(({ id }) => id !== profileBookmark.id);
}

/** The list changes at the press of a heart, and is put right by the answer. */
export const ProfileBookmarksSlice = createSlice({
  name: 'ProfileBookmarks',
  initialState,
  reducers: {
    getProfileBookmarksRequest: pending<{ memberId: string }>(),
    getProfileBookmarksSuccess: resolved((state, { items }: { items: ProfileBookmark[] }) => {
      // The service may have answered before it was told of a heart that was just pressed.
      const awaited = state.items.filter(
        (held) => isPlaceholder(held) && !items.some(isBookmarkOf(held.profile.profileId)),
      );
      state.items = [...items, ...awaited];
      state.isHeld = true;
    }),
    getProfileBookmarksFailure: rejected(),

    createProfileBookmarkRequest: {
      prepare: (payload: ProfileKey) => ({ payload, meta: { placeholderId: uuid() } }),
      reducer(state, action: PayloadAction<ProfileKey, string, { placeholderId: string }>) {
        pending<ProfileKey>()(state, action);
        const profile = { profileId: action.payload.profileId, title: '', avatarUrl: '', firstName: '', lastName: '' };
        state.items.push({ id: action.meta.placeholderId, profile });
      },
    },
    createProfileBookmarkSuccess: resolved(
      (state, { profileBookmarkItem: created }: { profileBookmarkItem: ProfileBookmark }) => {
        state.items = state.items.map((held) => (isBookmarkOf(created.profile.profileId)(held) ? created : held));
      },
    ),
    createProfileBookmarkFailure(state, action: Failure<ProfileKey>) {
      rejected()(state, action);
      state.items = state.items.filter((held) => !isBookmarkOf(action.payload.profileId)(held));
    },

    removeProfileBookmarkRequest: pending(removeBookmark),
    removeProfileBookmarkSuccess: resolved(removeBookmark),
    removeProfileBookmarkFailure(state, action: Failure<BookmarkKey>) {
      rejected()(state, action);
      const { profileBookmark } = action.payload;
      // A list that was loaded meanwhile has already brought it back, and so has another press on the heart.
      const position = state.items.findIndex(isBookmarkOf(profileBookmark.profile.profileId));
      state.items[position < 0 ? state.items.length : position] = profileBookmark;
    },

    resetProfileBookmarks: () => initialState,
  },
  selectors: {
    ...fieldsOf<Bookmarks>()('items', 'isHeld', 'error'),
    status: (state) => state.statusType,
    ofProfile: (state, profileId: string) => state.items.find(isBookmarkOf(profileId)),
  },
});

export const ProfileBookmarksSelectors = ProfileBookmarksSlice.selectors;
