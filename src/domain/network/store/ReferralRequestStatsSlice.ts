import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

export interface ReferralRequestStats {
  maxMotivatedRequests: number;
  nbRemainingMotivatedRequests: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getReferralRequestStats: ReferralRequestStats;
  }
}

type State = { error?: string; statusType: StatusType; item?: ReferralRequestStats };

const initialState: State = { statusType: 'IDLE' };

const { pending, resolved, rejected } = request<State>({ clearedBy: ['RESOLVED'] });

/** How many motivated requests the member may send, and may still send. */
export const ReferralRequestStatsSlice = createSlice({
  name: 'ReferralRequestStats',
  initialState,
  reducers: {
    requestReferralRequestStats: pending(),
    requestSuccess: resolved((state, stats: ReferralRequestStats) => {
      state.item = stats;
    }),
    requestFailure: rejected((text: string) => text),
    clear: () => initialState,
  },
  selectors: { ...fieldsOf<State>()('error', 'statusType'), stats: (state) => state.item },
});

export const ReferralRequestStatsSelectors = ReferralRequestStatsSlice.selectors;
