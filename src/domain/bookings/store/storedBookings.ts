import { isAnyOf, type ActionReducerMapBuilder, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import type { StatusType } from '@/core/StatusType';
import type { Booking } from '../model/booking/Booking';
import { BookingDetailSlice, isNewerThan } from './BookingDetailSlice';

/** Every booking that a list has brought since the sign-in. The one status follows the last answer. */
export interface StoredBookings {
  byId: Record<string, Booking>;
  /** The member's whole list has come: before, what is held is some of it, and can't be counted. */
  isWhole?: boolean;
  error?: Problem;
  statusType: StatusType;
}

export function storeBookings({ byId }: StoredBookings, { bookings }: { bookings: Booking[] }) {
  for (const booking of bookings) {
    const storedBooking = entryIn(byId, booking.uuid);
    if (isNewerThan(storedBooking, booking)) continue;
    Object.assign(storedBooking, mergeStateDeepRight(storedBooking, booking));
  }
}

export const storeBooking = (state: StoredBookings, { payload }: PayloadAction<{ booking: Booking }>) =>
  storeBookings(state, { bookings: [payload.booking] });

const { getBookingSuccess, approveBookingSuccess, cancelBookingSuccess } = BookingDetailSlice.actions;

/** A booking that its screen has found changed is changed in the lists that hold it: the member goes back to them. */
export const followBookingDetail = <State extends StoredBookings>(builder: ActionReducerMapBuilder<State>) =>
  builder.addMatcher(isAnyOf(getBookingSuccess, approveBookingSuccess, cancelBookingSuccess), (state, action) => {
    if (state.byId[action.payload.booking.uuid]) storeBooking(state, action);
  });
