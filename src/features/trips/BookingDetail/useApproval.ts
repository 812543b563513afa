import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingDetailSelectors, BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { isDirectAcceptance, isOldWorkflowRequired } from '@/domain/payments/model/payoutReadiness';
import { StripeAccountSelectors } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSelectors } from '@/domain/payments/store/StripeIbanAccountSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import type { OpenSheet } from './sheets/ModalManager';
import { useShownBooking } from './useShownBooking';

/** Approves the request if the host can be paid, and otherwise opens the sheet that asks for what is missing. */
export function useApproval(open: OpenSheet) {
  const dispatch = useDispatch();
  const { booking } = useShownBooking();
  const isApproving = useTypedSelector(BookingDetailSelectors.approveStatus) === 'PENDING';
  const account = useTypedSelector(StripeAccountSelectors.stripeAccount);
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const isIbanOptional = useFeatureFlag(NewFeaturesEnum.VACATION_RENTAL_NEW_APPROVAL_WORKFLOW_NO_IBAN)?.isUsed;

  function approve() {
    if (isApproving || booking.status !== 'sent') return;
    const goesByReadiness = isIbanOptional && readiness && !isOldWorkflowRequired(readiness);
    const canBePaid = goesByReadiness ? isDirectAcceptance(readiness) : account?.status === 'enabled';
    if (canBePaid) dispatch(BookingDetailSlice.actions.approveBookingRequest({ booking }));
    else open(goesByReadiness ? 'identity' : 'payout');
  }
  return { approve, isApproving };
}
