import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import { isWithMember, type MemberRelation } from '../model/MemberRelation';
import { textRequest } from './textRequest';

interface State {
  items?: MemberRelation[];
  statusText: string;
  statusType: StatusType;
}

const initialState: State = { statusText: '', statusType: 'IDLE' };

const { pending, resolved, rejected } = textRequest<State>();

/** The member's motivated requests that await their answer. */
export const SentMotivatedRequestsSlice = createSlice({
  name: 'SentMotivatedRequests',
  initialState,
  reducers: {
    requestSentMotivatedRequests: pending(),
    requestSuccess: resolved((state, items: MemberRelation[]) => {
      state.items = items.filter(isWithMember);
    }),
    requestFailure: rejected((text: string) => text),
    clear: () => initialState,
  },
  selectors: fieldsOf<State>()('items', 'statusText', 'statusType'),
});

export const SentMotivatedRequestsSelectors = SentMotivatedRequestsSlice.selectors;
