/*
 * Links the identity sheet to the store for one booking request. It picks the identity to start
 * from, and on validation either approves the booking directly or asks for an account to be
 * created with the booking attached. The creation's status and error return through selectors
 * keyed by the booking, and success closes the sheet.
 */
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { PartialBooking } from '@/domain/bookings/model/booking/Booking';
import { BookingDetailSlice } from '@/domain/bookings/store/BookingDetailSlice';
import { isDirectAcceptance, type PayoutIdentity, type PayoutMember } from '@/domain/payments/model/payoutReadiness';
import { StripeIbanAccountSelectors, StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { BottomSheetIbanInformation } from './BottomSheetIbanInformation';

const { createStripeIbanAccountRequest } = StripeIbanAccountSlice.actions;

interface Props {
  /** Approved once the account is open. */
  booking?: PartialBooking;
  /**
   * Held by the parent; this component only asks for changes through `setVisibility`.
   */
  isVisible: boolean;
  setVisibility(isVisible: boolean): void;
}

/** The readiness may come without the identity that the service knows. */
const payoutMemberFrom = ({
  uuid = '',
  firstName,
  lastName,
  email,
  birthdate,
  street,
  zip,
  city,
  country,
}: Partial<User>): PayoutMember => ({
  uuid,
  firstName,
  lastName,
  email,
  birthdate,
  address: street,
  postalCode: zip,
  city,
  country,
});

/** Asks a host who accepts a request for the identity that their payout account needs. Nothing until the readiness is held. */
export function IbanFormModal({ booking, isVisible, setVisibility }: Props) {
  const dispatch = useDispatch();
  const readiness = useTypedSelector(StripeIbanAccountSelectors.stripeAccountStatus);
  const member = useTypedSelector(StripeIbanAccountSelectors.member);
  const user = useTypedSelector(CurrentUserSelectors.currentUser);
  const allowedCountryCodes = useTypedSelector(StripeIbanAccountSelectors.allowedCountryCodes);
  // Looked up by booking, so a failure on one request isn't shown on another.
  const createError = useTypedSelector((state) => StripeIbanAccountSelectors.createError(state, booking?.uuid));
  const createStatus = useTypedSelector((state) => StripeIbanAccountSelectors.createStatus(state, booking?.uuid));
  // Must stay above the early return, like the other hooks, so that their order is the same on
  // each render.
  useOutcome(createStatus, { resolved: () => isVisible && setVisibility(false) });

  // The sheet reads the known member only when first drawn, so drawing it too early would fix
  // incomplete defaults.
  if (!booking || !readiness || !user?.uuid) return null;
  // The service's member is taken whole; gaps in it aren't filled from the user.
  const knownMember = member ?? payoutMemberFrom(user);

  function accept(values: Omit<PayoutIdentity, 'uuid'>) {
    // The check above doesn't narrow `booking` inside a hoisted function, hence this one.
    if (!booking) return;
    // The account may have been opened for another request while this form was being filled in.
    if (isDirectAcceptance(readiness)) {
      // No creation is started on this path, so no outcome would close the sheet.
      setVisibility(false);
      dispatch(BookingDetailSlice.actions.approveBookingRequest({ booking }));
    } else dispatch(createStripeIbanAccountRequest({ member: { ...knownMember, ...values }, booking }));
  }

  // While the creation is pending the sheet stays open, so an error appears beside the values
  // already entered.
  return (
    <BottomSheetIbanInformation
      isVisible={isVisible}
      onClose={() => setVisibility(false)}
      knownMemberInfo={knownMember}
      allowedCountriesCode={allowedCountryCodes}
      errorMessage={createError}
      isLoading={createStatus === 'PENDING'}
      onValidate={accept}
    />
  );
}
