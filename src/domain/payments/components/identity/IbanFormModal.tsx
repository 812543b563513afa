/*
 * Connects the identity form of a payout account to the store. The form starts from what the
 * service knows of the host; on validation the typed values are laid over it, so they win wherever
 * both have a field, and the request leaves with the booking. The outcome comes back through the
 * creation status and error in the slice.
 */
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { PartialBooking } from '@/domain/bookings/model/booking/Booking';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { StripeIbanAccountSelectors, StripeIbanAccountSlice } from '../../store/StripeIbanAccountSlice';
import { BottomSheetIbanInformation } from './BottomSheetIbanInformation';

const { createStripeIbanAccountRequest } = StripeIbanAccountSlice.actions;

interface Props {
  /** Approved once the account is open. */
  booking?: PartialBooking;
  isVisible: boolean;
  setVisibility(isVisible: boolean): void;
}

/** Asks a host who accepts a request for the identity that their payout account needs. Nothing until the readiness is held. */
export function IbanFormModal({ booking, isVisible, setVisibility }: Props) {
  const dispatch = useDispatch();
  const known = useTypedSelector(StripeIbanAccountSelectors.member);
  const allowedCountryCodes = useTypedSelector(StripeIbanAccountSelectors.allowedCountryCodes);
  const createError = useTypedSelector(StripeIbanAccountSelectors.createError);
  const createStatus = useTypedSelector(StripeIbanAccountSelectors.createStatus);
  // The status lives in the store, not in this form, so a hidden one ignores the success and a
  // failure leaves the form open with its error.
  useOutcome(createStatus, { resolved: () => isVisible && setVisibility(false) });

  // Comes after the hooks, which React needs in the same order at each render.
  if (!booking || !known) return null;
  return (
    <BottomSheetIbanInformation
      isVisible={isVisible}
      onClose={() => setVisibility(false)}
      knownMemberInfo={known}
      allowedCountriesCode={allowedCountryCodes}
      errorMessage={createError}
      isLoading={createStatus === 'PENDING'}
      onValidate={(values) => dispatch(createStripeIbanAccountRequest({ member: { ...known, ...values }, booking }))}
    />
  );
}
