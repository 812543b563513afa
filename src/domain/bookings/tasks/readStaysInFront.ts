import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { routeInFront } from '@/navigation/routeInFront';
import type { RouteParams } from '@/navigation/RouteParams';
import { BookingDetailSlice } from '../store/BookingDetailSlice';
import { BookingSlice } from '../store/BookingSlice';
import { TripSlice } from '../store/TripSlice';

/**
 * For a return after an absence: reads the list of stays or the stay in front again, and nothing elsewhere. What is held
 * stays shown meanwhile, and when it fails.
 */
export function readStaysInFront() {
  const { name = '', params } = routeInFront() ?? {};
  const uuid = CurrentUserSelectors.userUuid(storeAccess.getState());
  if (!uuid) return;
  if (name.startsWith('BOOKING_LIST')) {
    storeAccess.dispatch(BookingSlice.actions.listBookingsRequest({ filters: { landlordUuid: uuid } }));
  } else if (name.startsWith('TRIP_LIST')) {
    storeAccess.dispatch(TripSlice.actions.listTripsRequest({ filters: { tenantUuid: uuid } }));
  } else if (name === 'BOOKING_DETAIL') {
    const { initialBooking } = params as RouteParams['BOOKING_DETAIL'];
    if (initialBooking?.uuid)
      storeAccess.dispatch(BookingDetailSlice.actions.getBookingRequest({ booking: initialBooking }));
  }
}
