import { currentBookings } from '@sandbox/bookings/bookings';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { memberUuid } from '@sandbox/members/members';

/** What each stage reads in the older account and in the readiness. */
export const STAGES = {
  none: { status: 'none', readiness: 'account_required', requirements: [] },
  incomplete: { status: 'uncompleted', readiness: 'account_incomplete', requirements: ['identity', 'iban'] },
  missingIban: { status: 'uncompleted', readiness: 'account_missing_iban', requirements: ['iban'] },
  // Only the older flow has words for it.
  inVerification: { status: 'pending', readiness: 'account_incompatible', requirements: [] },
  enabled: { status: 'enabled', readiness: 'account_ready', requirements: [] },
} as const;

export type Holder = Record<
  'firstName' | 'lastName' | 'email' | 'birthDate' | 'street' | 'zip' | 'city' | 'country',
  string
>;

export interface PayoutAccount {
  stage: keyof typeof STAGES;
  isOlderFlow?: boolean;
  withoutNames?: boolean;
  /** As the identity form gave it. */
  holder?: Holder;
  /** Opens the onboarding page, which has no session, until that has ended. */
  onboardingKey?: string;
}

/** By the member's uuid. */
export const payoutAccounts = seeded(
  () => new Map<string, PayoutAccount>([[memberUuid('host'), { stage: 'missingIban' }]]),
);

export function payoutAccountOf(uuid: string) {
  if (!payoutAccounts.has(uuid)) payoutAccounts.set(uuid, { stage: 'none' });
  return payoutAccounts.get(uuid)!;
}

/** The deposits that should have reached the host by now. */
export const amountWaiting100 = (uuid: string) =>
  currentBookings()
    .filter(
      ({ landlordUuid, status, payLandlordAt }) =>
        landlordUuid === uuid && status === 'approved' && payLandlordAt! < daysAgo(0),
    )
    .reduce((sum, { paymentSummary }) => sum + (paymentSummary?.depositAmount100 ?? 0), 0);
