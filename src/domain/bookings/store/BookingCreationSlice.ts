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
  askedFor?: string;
}

/** The calendar or the button outside the flow that asks for a draft. The flow's own requests name none. */
interface AskerKey {
  askerId?: string;
}

type CreationFailure = AskerKey & Pick<BookingCreation, 'error' | 'notFoundError'>;

const initialState: BookingCreation = { statusType: 'IDLE' };
// A guest who waits for one rental's draft may go on to another's calendar, or to the same one's again.
const { pending, resolved, rejected, isPending, statusFor, isPendingFor } = request<BookingCreation, AskerKey>({
  ownerOf: ({ askerId }) => askerId,
});
const rejectCreation = rejected();

function forgetNotFound(state: BookingCreation) {
  state.notFoundError = undefined;
}

/** The one draft of the guest's request flow. */
export const BookingCreationSlice = createSlice({
  name: 'BookingCreation',
  initialState,
  reducers: {
    createBookingRequest: pending<AskerKey & StayNights & { classifiedUuid: string; origin?: string }>(forgetNotFound),
    getBookingRequest: pending<AskerKey & { bookingUuid: string }>((state) => {
      state.booking = state.notFoundError = undefined;
    }),
    updateBookingRequest: pending<AskerKey & { booking: PartialBooking }>(forgetNotFound),
    setBookingSuccess: resolved((state, { booking }: AskerKey & { booking: Booking }) => {
      state.booking = booking;
    }),
    setBookingError(state, action: PayloadAction<CreationFailure>) {
      rejectCreation(state, action);
      state.notFoundError = action.payload.notFoundError;
    },
    clearBooking: () => initialState,
  },
  selectors: {
    ...fieldsOf<BookingCreation>()('booking', 'error', 'notFoundError', 'statusType'),
    /** The flow itself waits for its booking. */
    isFetching: (state) => isPending(state) && !state.askedFor,
    statusFor,
    isPendingFor,
  },
});

export const BookingCreationSelectors = BookingCreationSlice.selectors;
