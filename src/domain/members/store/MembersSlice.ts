import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PictureToUpload } from '@/services/upload/UploadCareSlice';
import type { MembershipMember } from '../model/MembershipMember';

interface Entry {
  status?: StatusType;
  error?: string;
  member?: MembershipMember;
}

interface OwnEntry extends Entry {
  profilePicUpdateStatus?: StatusType;
  profilePicUpdateError?: string;
  /** Shown in place of the record's picture while it is being saved. The record is untouched: a refusal just drops this. */
  unsavedPicture?: Pick<MembershipMember, 'pictureUrl' | 'isDefaultPicture'>;
}

interface Members {
  memberById: Record<string, Entry>;
  currentMember: OwnEntry;
}

type ById = { memberId: string };
type Own = { currentMember: MembershipMember };

const initialState: Members = { memberById: {}, currentMember: { status: 'IDLE' } };

const ownEntry = ({ currentMember }: Members) => [currentMember];
const anyone = requestAt(({ memberById }: Members, { memberId }: ById) => [entryIn(memberById, memberId)], {
  status: 'status',
});
const own = requestAt<Members, OwnEntry, unknown, void>(ownEntry, { status: 'status', clearedBy: [] });
const picture = requestAt<Members, OwnEntry, unknown, void>(ownEntry, {
  status: 'profilePicUpdateStatus',
  clearedBy: [],
});

function store(entry: Entry, member: MembershipMember) {
  entry.member = mergeStateDeepRight(entry.member, member);
}

const entryOf = ({ memberById }: Members, { memberId }: ById): Entry | undefined => memberById[memberId];

/** Members as the membership service knows them. */
export const MembersSlice = createSlice({
  name: 'Members',
  initialState,
  reducers: {
    requestMember: anyone.pending(),
    requestMemberSuccess: anyone.resolved((entry, { member }: ById & { member: MembershipMember }) =>
      store(entry, member),
    ),
    requestMemberFailure: anyone.rejected(),

    requestCurrentMember: own.pending(),
    requestCurrentMemberSuccess: own.resolved((entry, { currentMember }: Own) => store(entry, currentMember)),
    requestCurrentMemberFailure: own.rejected(),
    clearCurrentMember(state) {
      state.currentMember = initialState.currentMember;
    },

    uploadProfilePic: picture.pending((entry, { image }: { image: PictureToUpload }) => {
      entry.unsavedPicture = { pictureUrl: image.path, isDefaultPicture: false };
    }),
    deleteProfilePic: picture.pending((entry) => {
      entry.unsavedPicture = { pictureUrl: '', isDefaultPicture: true };
    }),
    updateProfilePicSuccess: picture.resolved((entry, { currentMember }: Own) => {
      store(entry, currentMember);
      entry.unsavedPicture = undefined;
    }),
    updateProfilePicFailure({ currentMember }, { payload }: PayloadAction<{ error: string }>) {
      currentMember.profilePicUpdateStatus = 'REJECTED';
      currentMember.profilePicUpdateError = payload.error;
      currentMember.unsavedPicture = undefined;
    },
  },
  selectors: {
    requestMemberStatus: (state, key: ById) => entryOf(state, key)?.status,
    requestMemberError: (state, key: ById) => entryOf(state, key)?.error,
    member: (state, key: ById) => entryOf(state, key)?.member,

    requestCurrentMemberStatus: ({ currentMember }) => currentMember.status,
    requestCurrentMemberError: ({ currentMember }) => currentMember.error,
    currentMember: createSelector(
      [(state: Members) => state.currentMember.member, (state: Members) => state.currentMember.unsavedPicture],
      (member, unsavedPicture): MembershipMember | undefined => member && { ...member, ...unsavedPicture },
    ),
    profilePicUpdateStatus: ({ currentMember }) => currentMember.profilePicUpdateStatus,
    profilePicUpdateError: ({ currentMember }) => currentMember.profilePicUpdateError,
  },
});

export const MembersSelectors = MembersSlice.selectors;
