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

type State = { error?: string; statusType: StatusType; askedFor?: string };
type RequestKey = Pick<SentRequest, 'requestedTo'>;

const initialState: State = { statusType: 'IDLE' };

const { pending, resolved, rejected, isPendingFor } = request<State, RequestKey>({
  ownerOf: ({ requestedTo }) => requestedTo,
});

/** The sending of a sponsorship request with a motivation. */
export const ReferralRequestSlice = createSlice({
  name: 'ReferralRequest',
  initialState,
  reducers: {
    /** `requestedTo` is the other member's uuid. */
    requestReferralRequest: pending<RequestKey & { motivation: string; vanity: string }>(),
    requestSuccess: resolved<SentRequest>(),
    requestFailure: rejected(),
  },
  selectors: {
    ...fieldsOf<State>()('error', 'statusType'),
    isFetching: (state, requestedTo?: string) => isPendingFor(state, requestedTo),
  },
});

export const ReferralRequestSelectors = ReferralRequestSlice.selectors;
