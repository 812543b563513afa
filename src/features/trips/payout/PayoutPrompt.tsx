import { useEffect } from 'react';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { StripeAccountModal } from './prompt/StripeAccountModal';

/**
 * The prompt waits under the account's pages. A host who comes back with their IBAN given isn't asked for it again, nor is
 * one whom a link brings here before it is known what their account lacks.
 */
export function PayoutPrompt({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const hasAccount = !!useTypedSelector(StripeAccountSelectors.stripeAccount);
  const isKnown = hasAccount || (!!readiness && !isOldWorkflowRequired(readiness));

  const isNeedless = isVisible && readiness === 'account_ready';
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isNeedless) close();
  }, [isNeedless]);
  return <StripeAccountModal isVisible={isVisible && isKnown && !isNeedless} onClose={onClose} />;
}
