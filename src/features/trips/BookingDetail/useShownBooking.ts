import { useBookingContext } from '@/domain/bookings/components/BookingContext';
import { BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';

/** The booking as the member reads it. For the parts of the detail's page, which is drawn only once there is one. */
export function useShownBooking() {
  const booking = useBookingContext().booking!;
  const isHost = !!useClassifiedContext().isMyClassified;
  const otherParty = isHost ? booking.tenant : booking.landlord;
  const { countryCode, number } = otherParty?.phone ?? {};
  return {
    booking,
    isHost,
    isAccepted: BookingStatusHelper.isApproved(booking.status) || BookingStatusHelper.isPaid(booking.status),
    side: isHost ? ('landlord' as const) : ('tenant' as const),
    otherParty,
    otherPhone: number && (countryCode ? `+${countryCode}${number}` : number),
  };
}
