import { randomUUID } from 'node:crypto';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { profileIdOf } from '@sandbox/pros/profiles';
import { type Plan, plans } from './plans';

/** A professional profile's subscription to a plan. */
export interface Subscription {
  id: string;
  profileId: string;
  planId: string;
  /** How many property ads it keeps online. */
  adVolume: number;
  status: 'active' | 'ended';
  startAt: string;
  /** These two once its owner has cancelled it: it runs until its next anniversary. */
  askedToCancelAt?: string;
  endAt?: string;
}

const running = (profileId: string, plan: Plan, days: number, adVolume = plan.adVolume ?? 0) =>
  ({ profileId, planId: plan.id, adVolume, status: 'active', startAt: daysAgo(days) }) as const;

export const subscriptions = seeded((): Subscription[] => [
  { id: uuidOf('subscription professional'), ...running(profileIdOf('professional'), plans.essential, 800) },
  // So small that her second ad meets the quota.
  { id: uuidOf('subscription proCustomPlan'), ...running(profileIdOf('proCustomPlan'), plans.custom, 200, 1) },
]);

export const activeSubscriptionOf = (profileId: string | undefined) =>
  subscriptions.find((one) => one.profileId === profileId && one.status === 'active');

export function endSubscriptionOf(profileId: string) {
  const subscription = activeSubscriptionOf(profileId);
  if (subscription) Object.assign(subscription, { status: 'ended', endAt: daysAgo(0) });
}

/** For the pages where a plan is paid for. It takes the place of the one that runs. */
export function subscribe(profileId: string, plan: Plan, adVolume?: number) {
  endSubscriptionOf(profileId);
  subscriptions.push({ id: randomUUID(), ...running(profileId, plan, 0, adVolume) });
}
