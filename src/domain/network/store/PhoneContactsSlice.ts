import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface State {
  /** The address book's ids of the contacts who are members. */
  data: string[];
  error?: string;
  /** Of the last upload that succeeded, in milliseconds. */
  lastSyncDate?: number;
  statusType: StatusType;
}

const initialState: State = { data: [], statusType: 'IDLE' };

const { pending, resolved, isPending } = request<State>();

export const PhoneContactsSlice = createSlice({
  name: 'PhoneContacts',
  initialState,
  reducers: {
    /** Uploads again if the last upload is a week old. */
    check() {},
    request: pending((state) => {
      state.data = [];
    }),
    success: resolved((state, upload: { lastSyncDate: number; alreadyMemberRecordID: string[] }) => {
      state.data = upload.alreadyMemberRecordID;
      state.lastSyncDate = upload.lastSyncDate;
    }),
    failure(state, { payload }: PayloadAction<{ error: string }>) {
      state.data = [];
      state.error = payload.error;
      state.statusType = 'REJECTED';
    },
    reset: ({ lastSyncDate }) => ({ ...initialState, lastSyncDate }),
  },
  selectors: { ...fieldsOf<State>()('data', 'error', 'lastSyncDate', 'statusType'), isFetching: isPending },
});

export const PhoneContactsSelectors = PhoneContactsSlice.selectors;
