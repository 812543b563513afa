/*
 * Connects the prompts to the store and chooses between them. One id ties together the creation
 * request, the status read back and the giving up.
 */
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors, StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { useStableId } from '@/ui/hooks/useStableId';
import { BottomSheetStripe } from './BottomSheetStripe';
import { BottomSheetStripeNew } from './BottomSheetStripeNew';
import type { PayoutPromptProps } from './creationButton';

/** Invites a host to open or complete their payout account. The screen loads the account and the readiness. */
export function StripeAccountModal(sheet: Pick<PayoutPromptProps, 'isVisible' | 'onClose'>) {
  const dispatch = useDispatch();
  const [promptId] = useStableId();
  // Read by id, so a creation started from another prompt does not make this button load.
  const createStatus = useTypedSelector((state) => StripeAccountSelectors.createStatus(state, promptId));
  const stripeAccount = useTypedSelector(StripeAccountSelectors.stripeAccount);
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const onCreateStripeAccount = () => dispatch(StripeAccountSlice.actions.createStripeAccountRequest({ promptId }));
  // Closing by any route also gives up this prompt's creation, before the owner hides the sheet.
  function onClose() {
    dispatch(StripeAccountSlice.actions.giveUpCreation({ promptId }));
    sheet.onClose();
  }
  const prompt = { isVisible: sheet.isVisible, onClose, createStatus, onCreateStripeAccount };

  // An unknown readiness falls to the older sheet, so an answer that comes while the prompt is
  // open can swap the sheets.
  return readiness && !isOldWorkflowRequired(readiness) ? (
    <BottomSheetStripeNew {...prompt} stripeAccountStatus={readiness} />
  ) : (
    <BottomSheetStripe {...prompt} stripeAccount={stripeAccount} />
  );
}
