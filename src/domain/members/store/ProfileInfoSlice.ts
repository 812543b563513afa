/*
 * Keeps a short summary for each member, with the status and error of the request that loads it.
 * The request, its success and its failure must all carry the same `id`, which finds the entry
 * they share. Entries appear on the first request and stay, so several cards can read the same
 * one.
 */
import { createSlice } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ProfileInfo } from '../model/ProfileInfo';

interface Entry {
  status?: StatusType;
  error?: string;
  profileInfo?: ProfileInfo;
}

interface ProfileInfos {
  profileInfoById: Record<string, Entry>;
}

type ProfileKey = { id: string };

const initialState: ProfileInfos = { profileInfoById: {} };

const { pending, resolved, rejected } = requestAt(
  ({ profileInfoById }: ProfileInfos, { id }: ProfileKey) => [entryIn(profileInfoById, id)],
  { status: 'status' },
);

/**
 * Only reads: a member who was never asked for gives undefined, and gets no entry.
 */
const entryOf = ({ profileInfoById }: ProfileInfos, { id }: ProfileKey): Entry | undefined => profileInfoById[id];

/** The summaries that profile cards show, by member id. */
export const ProfileInfoSlice = createSlice({
  name: 'ProfileInfo',
  initialState,
  reducers: {
    /** Nobody needs to be told that a member who `mayHaveLeft` isn't there any more. */
    requestProfileInfo: pending<ProfileKey & { mayHaveLeft?: boolean }>(),
    requestProfileInfoSuccess: resolved((entry, { profileInfo }: ProfileKey & { profileInfo: ProfileInfo }) => {
      // The held summary stays readable during a new request, and fields that the new answer
      // leaves out keep their values.
      entry.profileInfo = mergeStateDeepRight(entry.profileInfo, profileInfo);
    }),
    requestProfileInfoFailure: rejected(),
  },
  selectors: {
    requestProfileInfoStatus: (state, key: ProfileKey) => entryOf(state, key)?.status,
    requestProfileInfoError: (state, key: ProfileKey) => entryOf(state, key)?.error,
    profileInfo: (state, key: ProfileKey) => entryOf(state, key)?.profileInfo,
    // The whole map, for callers that look up several members at once. Its entries hold the status
    // and error beside the summary.
    profileInfoById: (state) => state.profileInfoById,
  },
});

export const ProfileInfoSelectors = ProfileInfoSlice.selectors;
