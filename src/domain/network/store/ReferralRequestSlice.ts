import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface SentRequest {
  id: string;
  requestedTo: string;
  requestedBy: string;
  motivation: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    referralRequest: SentRequest;
  }
}

type State = { error?: string; statusType: StatusType };

const initialState: State = { statusType: 'IDLE' };

const { pending, resolved, rejected, isPending } = request<State>({ clearedBy: [] });

/** The sending of a sponsorship request with a motivation. */
export const ReferralRequestSlice = createSlice({
  name: 'ReferralRequest',
  initialState,
  reducers: {
    requestReferralRequest: pending<{ motivation: string; vanity: string; uuid: string }>(),
    requestSuccess: resolved<SentRequest>(),
    requestFailure: rejected((text: string) => text),
    clear: () => initialState,
  },
  selectors: { ...fieldsOf<State>()('error', 'statusType'), isFetching: isPending },
});

export const ReferralRequestSelectors = ReferralRequestSlice.selectors;
