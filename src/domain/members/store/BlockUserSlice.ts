/*
 * Tracks each request to block a member, in an entry of its own, so that several can run side by
 * side. A request creates or reuses the entry under the member's uuid, and its success or failure
 * settles that same entry.
 */
import { createSlice } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import type { User } from '@/core/member/User';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

type Blocks = Record<string, { status?: StatusType; error?: string }>;
type BlockPayload = { user: Pick<User, 'uuid' | 'fullName'> };

const blockRequest = requestAt((blocks: Blocks, { user }: BlockPayload) => [entryIn(blocks, user.uuid)], {
  status: 'status',
});
/**
 * The outcome carries a bare `userId` where the request carried the user. It must equal that
 * user's uuid, or the status lands on another entry.
 */
const blockOutcome = requestAt((blocks: Blocks, { userId }: { userId: string }) => [entryIn(blocks, userId)], {
  status: 'status',
});

/** The blocks asked for since the sign-in, by the blocked member's uuid. */
export const BlockUserSlice = createSlice({
  name: 'BlockUserReducer',
  initialState: {} as Blocks,
  reducers: {
    requestBlockUser: blockRequest.pending(),
    blockUserSuccess: blockOutcome.resolved(),
    blockUserFailure: blockOutcome.rejected(),
  },
  selectors: {
    status: (blocks, uuid?: string) => (uuid ? blocks[uuid]?.status : undefined),
    error: (blocks, uuid?: string) => (uuid ? blocks[uuid]?.error : undefined),
  },
});

export const BlockUserSelectors = BlockUserSlice.selectors;
