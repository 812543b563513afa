import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { isDirectAcceptance, isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { usePressOnceKnown, type Known } from '@/ui/hooks/useKnown';
import type { OpenSheet } from './sheets/ModalManager';
import { useShownBooking } from './useShownBooking';

/** Approves the request if the host can be paid, and otherwise opens the sheet that asks for what is missing. */
export function useApproval(open: OpenSheet, payout: Known) {
  const dispatch = useDispatch();
  const { booking } = useShownBooking();
  const isApproving = useTypedSelector(BookingDetailSelectors.approveStatus) === 'PENDING';
  const isEnabled = useTypedSelector(StripeAccountSelectors.stripeAccount)?.status === 'enabled';
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const isReadinessLost = useTypedSelector(StripeIbanAccountSelectors.status) === 'REJECTED';
  const isIbanOptional = useFeatureFlag(NewFeaturesEnum.VACATION_RENTAL_NEW_APPROVAL_WORKFLOW_NO_IBAN)?.isUsed;

  function approve() {
    if (booking.status !== 'sent') return;
    const goesByReadiness = isIbanOptional && !isOldWorkflowRequired(readiness);
    const canBePaid = goesByReadiness ? isDirectAcceptance(readiness) || (isReadinessLost && isEnabled) : isEnabled;
    if (canBePaid) dispatch(BookingDetailSlice.actions.approveBookingRequest({ booking }));
    else open(goesByReadiness ? 'identity' : 'payout');
  }
  const { press, isWaiting, giveUp } = usePressOnceKnown(payout, approve);
  return { approve: () => !isApproving && press(), isApproving: isApproving || isWaiting, giveUp };
}
