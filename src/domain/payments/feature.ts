import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CancelSubscriptionSlice } from './store/CancelSubscriptionSlice';
import { MemberCreditsSlice } from './store/MemberCreditsSlice';
import { PlansSlice } from './store/PlansSlice';
import { SubscriptionSlice } from './store/SubscriptionSlice';
import { cancelSubscription, getMemberCredits, getPlans, getSubscription } from './tasks/planTasks';

const { getPlansRequest } = PlansSlice.actions;

export const payments = feature({
  slices: [PlansSlice, SubscriptionSlice, CancelSubscriptionSlice, MemberCreditsSlice],
  bindings: [
    latest(getPlansRequest, getPlans, 'platform'),
    latest(SubscriptionSlice.actions.getSubscriptionRequest, getSubscription, 'platform'),
    latest(CancelSubscriptionSlice.actions.cancelSubscriptionRequest, cancelSubscription, 'platform'),
    latest(MemberCreditsSlice.actions.getMemberCreditsRequest, getMemberCredits, 'platform'),
  ],
  requestsAfterSignIn: () => [getPlansRequest()],
});
