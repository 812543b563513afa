/*
 * Keeps the records of members by id, and apart from them the signed-in member's own record with
 * the state of their picture. Requests mark an entry, and answers are merged into the record it
 * holds. A picture change goes to `unsavedPicture` first, which the `currentMember` selector lays
 * over the record until the save is answered. That selector is memoized, so it returns the same
 * object until the record or the unsaved picture changes.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PictureToUpload } from '@/services/upload/UploadCareSlice';
import type { MembershipMember } from '../model/MembershipMember';

interface MemberEntry {
  status?: StatusType;
  error?: string;
  member?: MembershipMember;
}

interface OwnEntry extends MemberEntry {
  /**
   * Separate from `status`, so that saving a picture doesn't make the record itself look as if it
   * were loading.
   */
  profilePicUpdateStatus?: StatusType;
  profilePicUpdateError?: string;
  /** Shown in place of the record's picture while it is being saved. The record is untouched: a refusal just drops this. */
  unsavedPicture?: Pick<MembershipMember, 'pictureUrl' | 'isDefaultPicture'>;
}

interface Members {
  memberById: Record<string, MemberEntry>;
  currentMember: OwnEntry;
}

type MemberKey = { memberId: string };
type OwnMember = { currentMember: MembershipMember };

const initialState: Members = { memberById: {}, currentMember: { status: 'IDLE' } };

/**
 * The own record has one fixed place, so no key is needed. The array is the form in which
 * `requestAt` takes its entries.
 */
const ownEntry = ({ currentMember }: Members) => [currentMember];
const memberRequest = requestAt(({ memberById }: Members, { memberId }: MemberKey) => [entryIn(memberById, memberId)], {
  status: 'status',
});
const ownRequest = requestAt<Members, OwnEntry, unknown, void>(ownEntry, { status: 'status', clearedBy: [] });
const pictureRequest = requestAt<Members, OwnEntry, unknown, void>(ownEntry, {
  status: 'profilePicUpdateStatus',
  clearedBy: [],
});

/**
 * Merging keeps the fields that a later, shorter answer leaves out. On the first answer there is
 * nothing held yet.
 */
function storeMember(entry: MemberEntry, member: MembershipMember) {
  entry.member = mergeStateDeepRight(entry.member, member);
}

/**
 * The return type admits the undefined that a plain lookup in a `Record` hides: nothing is held
 * before the first request. Unlike `entryIn`, this adds no entry, so selectors can use it.
 */
const entryOf = ({ memberById }: Members, { memberId }: MemberKey): MemberEntry | undefined => memberById[memberId];

/** Members as the membership service knows them. */
export const MembersSlice = createSlice({
  name: 'Members',
  initialState,
  reducers: {
    requestMember: memberRequest.pending(),
    requestMemberSuccess: memberRequest.resolved((entry, { member }: MemberKey & { member: MembershipMember }) =>
      storeMember(entry, member),
    ),
    requestMemberFailure: memberRequest.rejected(),

    requestCurrentMember: ownRequest.pending(),
    requestCurrentMemberSuccess: ownRequest.resolved((entry, { currentMember }: OwnMember) =>
      storeMember(entry, currentMember),
    ),
    requestCurrentMemberFailure: ownRequest.rejected(),
    clearCurrentMember(state) {
      // Replaces the whole entry, so the picture's status, error and unsaved value go with the
      // record. Later reducers write to Immer drafts, which leaves the shared initial object
      // unchanged.
      state.currentMember = initialState.currentMember;
    },

    uploadProfilePic: pictureRequest.pending((entry, { image }: { image: PictureToUpload }) => {
      // The picked image shows at once by its path, before the service has answered.
      entry.unsavedPicture = { pictureUrl: image.path, isDefaultPicture: false };
    }),
    deleteProfilePic: pictureRequest.pending((entry) => {
      // An empty address has to be written out: were `pictureUrl` left out, the record's own
      // picture would still show through.
      entry.unsavedPicture = { pictureUrl: '', isDefaultPicture: true };
    }),
    updateProfilePicSuccess: pictureRequest.resolved((entry, { currentMember }: OwnMember) => {
      // `UserProfileSlice` listens to this action too, and copies the new picture into the
      // profiles it holds.
      storeMember(entry, currentMember);
      // Left in place, this would go on covering the saved picture, since the selector spreads it
      // last.
      entry.unsavedPicture = undefined;
    }),
    updateProfilePicFailure({ currentMember }, { payload }: PayloadAction<{ error: string }>) {
      currentMember.profilePicUpdateStatus = 'REJECTED';
      currentMember.profilePicUpdateError = payload.error;
      // With the overlay gone, the selector shows the record's former picture again.
      currentMember.unsavedPicture = undefined;
    },
  },
  selectors: {
    // A member not yet asked for has no status at all, whereas the own record starts at 'IDLE'.
    requestMemberStatus: (state, key: MemberKey) => entryOf(state, key)?.status,
    requestMemberError: (state, key: MemberKey) => entryOf(state, key)?.error,
    member: (state, key: MemberKey) => entryOf(state, key)?.member,

    requestCurrentMemberStatus: ({ currentMember }) => currentMember.status,
    requestCurrentMemberError: ({ currentMember }) => currentMember.error,
    currentMember: createSelector(
      [(state: Members) => state.currentMember.member, (state: Members) => state.currentMember.unsavedPicture],
      (member, unsavedPicture): MembershipMember | undefined => member && { ...member, ...unsavedPicture },
    ),
    // Undefined until a picture is first uploaded or deleted.
    profilePicUpdateStatus: ({ currentMember }) => currentMember.profilePicUpdateStatus,
    profilePicUpdateError: ({ currentMember }) => currentMember.profilePicUpdateError,
  },
});

export const MembersSelectors = MembersSlice.selectors;
