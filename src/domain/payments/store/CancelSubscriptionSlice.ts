/*
 * Tracks the request to cancel a subscription: its status and, after a failure, the problem. The
 * id travels in the request's payload and is not a field of the state.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface Cancellation {
  statusType: StatusType;
  error?: Problem;
}

/**
 * With no cancellation asked for yet, the status is 'IDLE' and there is no error.
 */
const initialState: Cancellation = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<Cancellation>();

export const CancelSubscriptionSlice = createSlice({
  name: 'CancelSubscription',
  initialState,
  reducers: {
    cancelSubscriptionRequest: pending<{ activeSubscriptionId: string }>(),
    cancelSubscriptionSuccess: resolved(),
    cancelSubscriptionFailure: rejected(),
  },
  selectors: { error: (state) => state.error, isFetching: isPending, status: (state) => state.statusType },
});

/** @public */
export const CancelSubscriptionSelectors = CancelSubscriptionSlice.selectors;
