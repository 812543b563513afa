import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface OwnRecordState {
  statusType: StatusType;
  error?: string;
}

const initialState: OwnRecordState = { statusType: 'IDLE' };
const { pending, resolved, rejected } = request<OwnRecordState>();

/**
 * The member's own record, read again: it may have been changed on the site, or on another phone. What is read goes
 * where a save puts it, and their professional profiles are read with it.
 */
export const OwnRecordSlice = createSlice({
  name: 'OwnRecord',
  initialState,
  reducers: { refreshOwnRecord: pending(), success: resolved(), failure: rejected() },
  selectors: fieldsOf<OwnRecordState>()('statusType'),
});

export const OwnRecordSelectors = OwnRecordSlice.selectors;
