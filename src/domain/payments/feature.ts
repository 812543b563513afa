/*
 * Gathers the payments domain for the app: its slices, and the bindings that tie each request
 * action to the task that answers it. Each binding names 'platform' as its last argument. Most are
 * bound with latest; the creation of an IBAN account is bound with latestFor, keyed by the
 * booking's uuid, because each such request belongs to one booking.
 */
import { latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CancelSubscriptionSlice } from './store/CancelSubscriptionSlice';
import { MemberCreditsSlice } from './store/MemberCreditsSlice';
import { PlansSlice } from './store/PlansSlice';
import { StripeAccountSlice } from './store/StripeAccountSlice';
import { StripeIbanAccountSlice } from './store/StripeIbanAccountSlice';
import { SubscriptionSlice } from './store/SubscriptionSlice';
import {
  createStripeAccount,
  createStripeIbanAccount,
  getStripeAccount,
  getStripeIbanAccountValidationStatus,
} from './tasks/payoutTasks';
import { cancelSubscription, getMemberCredits, getPlans, getSubscription } from './tasks/planTasks';

const { getPlansRequest } = PlansSlice.actions;
/**
 * Two slices with close names: this one holds the payout account itself, the next what a host
 * still has to provide.
 */
const account = StripeAccountSlice.actions;
const readiness = StripeIbanAccountSlice.actions;

export const payments = feature({
  slices: [
    PlansSlice,
    SubscriptionSlice,
    CancelSubscriptionSlice,
    MemberCreditsSlice,
    StripeAccountSlice,
    StripeIbanAccountSlice,
  ],
  bindings: [
    latest(getPlansRequest, getPlans, 'platform'),
    latest(SubscriptionSlice.actions.getSubscriptionRequest, getSubscription, 'platform'),
    latest(CancelSubscriptionSlice.actions.cancelSubscriptionRequest, cancelSubscription, 'platform'),
    latest(MemberCreditsSlice.actions.getMemberCreditsRequest, getMemberCredits, 'platform'),
    latest(account.createStripeAccountRequest, createStripeAccount, 'platform'),
    latest(account.getStripeAccountRequest, getStripeAccount, 'platform'),
    latest(readiness.getStripeIbanAccountRequest, getStripeIbanAccountValidationStatus, 'platform'),
    latestFor(
      readiness.createStripeIbanAccountRequest,
      ({ payload }) => payload.booking.uuid,
      createStripeIbanAccount,
      'platform',
    ),
  ],
  // Only the plans are asked for here; the other requests wait until something dispatches them.
  requestsAfterSignIn: () => [getPlansRequest()],
});
