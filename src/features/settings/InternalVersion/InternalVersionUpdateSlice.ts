import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface InternalVersionIndex {
  result: { commitHash?: string };
}

interface InternalVersionUpdate {
  item?: InternalVersionIndex;
  statusType: StatusType;
  error?: string;
}

const initialState: InternalVersionUpdate = { statusType: 'IDLE' };

const { pending, resolved, rejected } = request<InternalVersionUpdate>();

export const InternalVersionUpdateSlice = createSlice({
  name: 'InternalVersionUpdateReducer',
  initialState,
  reducers: {
    requestIndex: pending((state) => {
      state.item = undefined;
    }),
    indexRequestSuccess: resolved((state, item: InternalVersionIndex) => {
      state.item = item;
    }),
    indexRequestFailure: rejected((text: string) => text),
  },
  selectors: fieldsOf<InternalVersionUpdate>()('item', 'statusType', 'error'),
});

export const InternalVersionUpdateSelectors = InternalVersionUpdateSlice.selectors;
