/*
 * Holds the member's credit balance with the status and error of its loading. A request marks the
 * loading, then a success stores the value or a failure its message.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { CreditBalance } from '../model/Plan';

type Failure = { message?: string };

interface Credits {
  /**
   * Undefined until a first success, which is not the same as a balance of zero.
   */
  value?: CreditBalance;
  statusType: StatusType;
  error?: Failure;
}

const initialState: Credits = { statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Credits>();

export const MemberCreditsSlice = createSlice({
  name: 'MemberCredits',
  initialState,
  reducers: {
    getMemberCreditsRequest: pending(),
    getMemberCreditsRequestSuccess: resolved((state, { value }: { value: CreditBalance }) => {
      state.value = value;
    }),
    getMemberCreditsRequestFailure: rejected((failure: Failure) => failure),
  },
  selectors: { ...fieldsOf<Credits>()('value', 'error'), status: (state) => state.statusType },
});

export const MemberCreditsSelectors = MemberCreditsSlice.selectors;
