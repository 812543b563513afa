import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizePlanResponseList } from '../model/Plan';
import { CancelSubscriptionSlice } from '../store/CancelSubscriptionSlice';
import { MemberCreditsSlice } from '../store/MemberCreditsSlice';
import { PlansSlice } from '../store/PlansSlice';
import { SubscriptionSlice } from '../store/SubscriptionSlice';

const plans = PlansSlice.actions;
const subscription = SubscriptionSlice.actions;
const cancellation = CancelSubscriptionSlice.actions;
const credits = MemberCreditsSlice.actions;

export function* getPlans(platform: PlatformClient) {
  yield* ask(() => platform.getPlans({}), {
    needsBody: true,
    success: (items) => plans.getPlansSuccess(normalizePlanResponseList(items)),
    failure: (error = unknownProblem()) => plans.getPlansFailure({ error }),
  });
}

export function* getSubscription(
  platform: PlatformClient,
  { payload: { activeSubscriptionId } }: ReturnType<typeof subscription.getSubscriptionRequest>,
) {
  yield* ask(() => platform.getSubscription({ activeSubscriptionId }), {
    needsBody: true,
    success: (found) => subscription.getSubscriptionSuccess(found),
    failure: (error = unknownProblem()) => subscription.getSubscriptionFailure({ error }),
  });
}

export function* cancelSubscription(
  platform: PlatformClient,
  { payload: { activeSubscriptionId } }: ReturnType<typeof cancellation.cancelSubscriptionRequest>,
) {
  yield* ask(() => platform.cancelSubscription({ activeSubscriptionId }), {
    success: () => [
      cancellation.cancelSubscriptionSuccess(),
      subscription.getSubscriptionRequest({ activeSubscriptionId }),
    ],
    failure: (error) => cancellation.cancelSubscriptionFailure({ error }),
  });
}

export function* getMemberCredits(platform: PlatformClient) {
  const memberId = yield* select(CurrentUserSelectors.userUuid);
  if (!memberId) return;
  yield* ask(() => platform.getCredits({ memberId }), {
    success: (value) => credits.getMemberCreditsRequestSuccess({ value }),
    failure: (problem) => credits.getMemberCreditsRequestFailure({ message: problem?.detail }),
  });
}
