import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Booking, PartialBooking, StayNights } from '../model/booking/Booking';

interface BookingCreation {
  booking?: Booking;
  error?: Problem;
  notFoundError?: boolean;
  statusType: StatusType;
}

const initialState: BookingCreation = { statusType: 'IDLE' };
const { pending, resolved, isPending } = request<BookingCreation>();

function forgetNotFound(state: BookingCreation) {
  state.notFoundError = undefined;
}

/** The one draft of the guest's request flow. */
export const BookingCreationSlice = createSlice({
  name: 'BookingCreation',
  initialState,
  reducers: {
    createBookingRequest: pending<StayNights & { classifiedUuid: string; origin?: string }>(forgetNotFound),
    getBookingRequest: pending<{ bookingUuid: string }>((state) => {
      state.booking = state.notFoundError = undefined;
    }),
    updateBookingRequest: pending<{ booking: PartialBooking }>(forgetNotFound),
    setBookingSuccess: resolved((state, { booking }: { booking: Booking }) => {
      state.booking = booking;
    }),
    setBookingError(state, { payload }: PayloadAction<Pick<BookingCreation, 'error' | 'notFoundError'>>) {
      state.statusType = 'REJECTED';
      state.error = payload.error;
      state.notFoundError = payload.notFoundError;
    },
    clearBooking: () => initialState,
  },
  selectors: {
    ...fieldsOf<BookingCreation>()('booking', 'error', 'notFoundError', 'statusType'),
    isFetching: isPending,
  },
});

export const BookingCreationSelectors = BookingCreationSlice.selectors;
