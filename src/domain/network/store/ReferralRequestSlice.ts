import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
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

type State = { error?: string; statusType: StatusType; requestedTo?: string };

const initialState: State = { statusType: 'IDLE' };

const { pending, isPending } = request<State>({ clearedBy: [] });
// A request outlives its screen: that of another member must not take the late answer for its own.
const { resolved, rejected } = requestAt(
  (state: State, answer: Pick<SentRequest, 'requestedTo'>) => (state.requestedTo === answer.requestedTo ? [state] : []),
  { clearedBy: [] },
);

/** The sending of a sponsorship request with a motivation. */
export const ReferralRequestSlice = createSlice({
  name: 'ReferralRequest',
  initialState,
  reducers: {
    requestReferralRequest: pending((state, { uuid }: { motivation: string; vanity: string; uuid: string }) => {
      state.requestedTo = uuid;
    }),
    requestSuccess: resolved<SentRequest>(),
    requestFailure: rejected(({ error }: Pick<SentRequest, 'requestedTo'> & { error: string }) => error),
    clear: () => initialState,
  },
  selectors: { ...fieldsOf<State>()('error', 'statusType'), isFetching: isPending },
});

export const ReferralRequestSelectors = ReferralRequestSlice.selectors;
