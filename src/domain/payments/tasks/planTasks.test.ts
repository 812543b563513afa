import { logger } from '@/core/logger';
import type { User } from '@/core/member/User';
import { PLANS_ENUM } from '@/domain/members/model/pro/plans';
import { activeSubscriptionOf } from '@sandbox/payments/subscriptions';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { payments } from '../feature';
import { CancelSubscriptionSlice } from '../store/CancelSubscriptionSlice';
import { MemberCreditsSlice } from '../store/MemberCreditsSlice';
import { PlansSlice } from '../store/PlansSlice';
import { SubscriptionSlice } from '../store/SubscriptionSlice';

const sandbox = withSandbox();
const plans = PlansSlice.actions;
const subscription = SubscriptionSlice.actions;
const { cancelSubscriptionRequest, cancelSubscriptionFailure } = CancelSubscriptionSlice.actions;
const credits = MemberCreditsSlice.actions;

const planId = PLANS_ENUM.PROFESSIONAL_PROFILE__REALESTATE__2021_11_MONTHLY_5880;
const hers = { activeSubscriptionId: activeSubscriptionOf(profileIdOf('professional'))!.id };

test('plans load after a sign-in, and stay when an answer has no body', async () => {
  const { run } = await signedInStore(sandbox);
  const [afterSignIn] = payments.requestsAfterSignIn!({} as User);
  const { items } = (await run(afterSignIn, plans.getPlansSuccess)).Plans;
  expect(items.find(({ id }) => id === planId)?.prices[0]).toMatchObject({ type: 'taxFree', amount: 4900 });

  await sandbox.control('faults', { path: '/v2/plans', status: 204 });
  expect((await run(plans.getPlansRequest(), plans.getPlansFailure)).Plans).toMatchObject({
    items,
    statusType: 'REJECTED',
    error: { type: 'Unknown error', detail: 'Une erreur inconnue est survenue…' },
  });
});

test('a cancellation reloads the subscription, and refusals keep it', async () => {
  const { run, actions } = await signedInStore(sandbox, 'professional');
  const cancelled = await run(cancelSubscriptionRequest(hers), subscription.getSubscriptionSuccess);
  expect(cancelled.CancelSubscription.statusType).toBe('RESOLVED');
  expect(cancelled.Subscription.subscription).toMatchObject({ planId, askedToCancelAt: expect.any(String) });
  expect((await sandbox.requests('/v2/subscriptions/'))[0].query).toMatchObject(hers);

  const again = await run(cancelSubscriptionRequest(hers), cancelSubscriptionFailure);
  expect(again.CancelSubscription.error?.detail).toBe('Cet abonnement est déjà résilié.');
  expect(actions.some(subscription.getSubscriptionRequest.match)).toBe(false);

  const unknown = subscription.getSubscriptionRequest({ activeSubscriptionId: 'unknown' });
  expect((await run(unknown, subscription.getSubscriptionFailure)).Subscription).toMatchObject({
    subscription: cancelled.Subscription.subscription,
    error: { detail: 'Cet abonnement n’existe pas.' },
  });
});

test('credits load, and stay when an answer has no body', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  await run(credits.getMemberCreditsRequest(), credits.getMemberCreditsRequestSuccess);
  await sandbox.control('faults', { path: '/credits', status: 204 });
  expect((await run(credits.getMemberCreditsRequest(), credits.getMemberCreditsRequestFailure)).MemberCredits).toEqual({
    value: { balance: 2 },
    statusType: 'REJECTED',
    error: { message: 'The server returns a response with HTTP code 200 but no data' },
  });
});

test('an exception leaves no cancellation pending', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  const platform = { cancelSubscription: () => Promise.reject(new Error('broken')) };
  const { run } = await signedInStore(sandbox, 'professional', { platform });
  const state = await run(cancelSubscriptionRequest(hers), cancelSubscriptionFailure);
  expect(state.CancelSubscription.statusType).toBe('REJECTED');
});
