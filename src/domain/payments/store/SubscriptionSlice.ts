import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ActiveSubscription } from '../model/Plan';

interface Subscription {
  subscription?: ActiveSubscription;
  statusType: StatusType;
  error?: Problem;
}

const initialState: Subscription = { statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Subscription>();

/** One subscription at a time, whichever profile's was loaded last. */
export const SubscriptionSlice = createSlice({
  name: 'Subscription',
  initialState,
  reducers: {
    getSubscriptionRequest: pending<{ activeSubscriptionId: string }>(),
    getSubscriptionSuccess: resolved((state, subscription: ActiveSubscription) => {
      state.subscription = subscription;
    }),
    getSubscriptionFailure: rejected(),
  },
  selectors: fieldsOf<Subscription>()('subscription', 'error', 'statusType'),
});

export const SubscriptionSelectors = SubscriptionSlice.selectors;
