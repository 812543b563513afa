/*
 * Follows the one request that deletes the signed-in member's account, from asking to success or
 * refusal. The reason travels in the action for whoever sends the request, and isn't kept in the
 * state.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface DeletionReason {
  reason: 'multiple_account' | 'too_many_emails' | 'other';
  /** Sent with "other" alone. */
  details?: string;
}

const initialState = { statusText: '', statusType: 'IDLE' as StatusType };

/**
 * The failure's text is kept in `statusText`, which is '' rather than undefined when there is
 * none.
 */
const { pending, resolved, rejected, isPending } = request<typeof initialState>({ error: 'statusText', none: '' });

export const DeleteAccountSlice = createSlice({
  name: 'deleteAccount',
  initialState,
  reducers: {
    requestDeleteAccount: pending<DeletionReason>(),
    successDeleteAccount: resolved(),
    failureDeleteAccount: rejected((text: string) => text),
  },
  selectors: { ...fieldsOf<typeof initialState>()('statusText', 'statusType'), isFetching: isPending },
});

export const DeleteAccountSelectors = DeleteAccountSlice.selectors;
