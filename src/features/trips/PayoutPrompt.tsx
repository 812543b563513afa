import { useTypedSelector } from '@/core/useTypedSelector';
import { StripeAccountModal } from '@/domain/payments/components/prompt/StripeAccountModal';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { useUpdate } from '@/ui/hooks/useUpdate';

/** The prompt waits under the account's pages. A host who comes back with their IBAN given isn't asked for it again. */
export function PayoutPrompt({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const isReady = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus) === 'account_ready';
  useUpdate(() => {
    if (isReady) onClose();
  }, [isReady]);
  return <StripeAccountModal isVisible={isVisible} onClose={onClose} />;
}
