import type { StatusType } from '@/core/StatusType';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import type { ButtonProps } from '@/ui/button/Button';

/** What both sheets take. Neither closes after a creation: the onboarding page comes over it. */
export interface PayoutPromptProps {
  isVisible: boolean;
  onClose(): void;
  createStatus: StatusType;
  onCreateStripeAccount(): void;
}

export const creationButton = (
  text: string,
  { createStatus, onCreateStripeAccount }: PayoutPromptProps,
): ButtonProps => ({
  text,
  isLoading: createStatus === 'PENDING',
  isDisabled: createStatus === 'PENDING',
  onPress() {
    trackQvlEvent('vacation booking - onboarding CTA');
    onCreateStripeAccount();
  },
});
