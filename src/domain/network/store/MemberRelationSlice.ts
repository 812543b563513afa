import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import type { MemberRelation } from '../model/MemberRelation';
import { textRequest } from './textRequest';

interface State {
  memberRelation?: MemberRelation;
  statusText: string;
  statusType: StatusType;
  /** The HTTP status of the last failure. A later success leaves it. */
  errorCode?: number;
}

const initialState: State = { statusText: '', statusType: 'IDLE' };

const { pending, resolved } = textRequest<State>();

/** The one relation that was last asked for. */
export const MemberRelationSlice = createSlice({
  name: 'MemberRelation',
  initialState,
  reducers: {
    /** With the other member's uuid. */
    requestMemberRelation: pending<string>(),
    memberRelationSuccess: resolved((state, relation: MemberRelation) => {
      state.memberRelation = relation;
    }),
    memberRelationFailure(state, { payload }: PayloadAction<{ message: string; errorCode?: number }>) {
      state.errorCode = payload.errorCode;
      state.statusText = payload.message;
      state.statusType = 'REJECTED';
    },
    clear: () => initialState,
  },
  selectors: fieldsOf<State>()('memberRelation', 'statusText', 'statusType', 'errorCode'),
});

export const MemberRelationSelectors = MemberRelationSlice.selectors;
