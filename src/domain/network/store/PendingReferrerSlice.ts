import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { User } from '@/core/member/User';
import type { StatusType } from '@/core/StatusType';
import { textRequest } from './textRequest';

const initialState = { items: [] as User[], statusText: '', statusType: 'IDLE' as StatusType };
type State = typeof initialState;

const { pending, resolved, rejected, isPending } = textRequest<State>();

/** The members who were asked to sponsor the signed-in member, and haven't answered. */
export const PendingReferrerSlice = createSlice({
  name: 'PendingReferrers',
  initialState,
  reducers: {
    requestPendingReferrers: pending(),
    pendingReferrersSuccess: resolved((state, items: User[]) => {
      state.items = items;
    }),
    pendingReferrersFailure: rejected((text: string) => text),
  },
  selectors: { ...fieldsOf<State>()('items', 'statusText', 'statusType'), isFetching: isPending },
});

export const PendingReferrerSelectors = PendingReferrerSlice.selectors;
