import type { RootState } from '@/core/storeAccess';
import { isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';

/** Whether a host has still to complete the account that they are paid into: nobody is asked to before that is known. */
export function lacksIban(state: RootState) {
  const readiness = StripeIbanAccountSelectors.stripeAccountStatus(state);
  if (!isOldWorkflowRequired(readiness)) return readiness && readiness !== 'account_ready';
  const account = StripeAccountSelectors.stripeAccount(state);
  return account && account.status !== 'enabled';
}
