import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import { textRequest } from '@/domain/network/store/textRequest';

export interface SponsorshipLimitCount {
  limit: number;
  count: number;
}

type State = { sponsorshipLimitCount?: SponsorshipLimitCount; statusText: string; statusType: StatusType };

const initialState: State = { statusText: '', statusType: 'IDLE' };

const { pending, resolved, rejected, isPending } = textRequest<State>();

/** How many newcomers the member may sponsor in a month, and has sponsored in this one. */
export const SponsorshipLimitCountSlice = createSlice({
  name: 'SponsorshipLimitCount',
  initialState,
  reducers: {
    /** `isSilent` for a reading that the member didn't ask for. */
    request: pending<{ isSilent: boolean } | undefined>(),
    success: resolved((state, figures: SponsorshipLimitCount) => {
      state.sponsorshipLimitCount = figures;
    }),
    error: rejected(),
  },
  selectors: { ...fieldsOf<State>()('sponsorshipLimitCount'), isFetching: isPending },
});

export const SponsorshipLimitCountSelectors = SponsorshipLimitCountSlice.selectors;
