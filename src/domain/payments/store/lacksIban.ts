import type { RootState } from '@/core/storeAccess';
import { isOldWorkflowRequired } from '../model/payoutReadiness';
import { StripeAccountSelectors } from './StripeAccountSlice';
import { StripeIbanAccountSelectors } from './StripeIbanAccountSlice';

/** Whether a host has still to complete the account that they are paid into: nobody is asked to before that is known. */
export function lacksIban(state: RootState) {
  const readiness = StripeIbanAccountSelectors.stripeAccountStatus(state);
  if (!isOldWorkflowRequired(readiness)) return readiness && readiness !== 'account_ready';
  const account = StripeAccountSelectors.stripeAccount(state);
  return account && account.status !== 'enabled';
}
