import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Booking, PartialBooking } from '../model/booking/Booking';
import type { DeclineType } from '../model/booking/DeclineType';

type StatusName = 'bookingStatus' | 'approveStatus' | 'cancelStatus' | 'declineStatus';

interface BookingDetail extends Record<StatusName, StatusType> {
  /** While another one loads, still the one that was open before. */
  booking?: Booking;
  openedUuid?: string;
  /** Of whichever request failed last. */
  error?: Problem;
}

type About = { booking: PartialBooking };

export interface Refusal {
  declineType: DeclineType;
  isPeriodUnavailable?: boolean;
  declineReason?: string;
}

const noAction = { approveStatus: 'IDLE', cancelStatus: 'IDLE', declineStatus: 'IDLE' } as const;
const initialState: BookingDetail = { bookingStatus: 'IDLE', ...noAction };

const requestOf = (status: StatusName) => request<BookingDetail>({ status, clearedBy: ['PENDING'] });
const load = requestOf('bookingStatus');
const approval = requestOf('approveStatus');
const cancellation = requestOf('cancelStatus');
const refusal = requestOf('declineStatus');

/** The answer to an action may come after another booking was opened, whose screen it would empty. */
function holdIfOpen(state: BookingDetail, { booking }: { booking: Booking }) {
  if (!state.openedUuid || state.openedUuid === booking.uuid) state.booking = booking;
}

/** The booking that is open, and what its host or guest does with it. */
export const BookingDetailSlice = createSlice({
  name: 'BookingDetail',
  initialState,
  reducers: {
    getBookingRequest: load.pending((state, { booking }: About) => {
      Object.assign(state, noAction, { openedUuid: booking.uuid });
    }),
    getBookingSuccess: load.resolved((state, { booking }: { booking: Booking }) => {
      state.booking = booking;
    }),
    getBookingError: load.rejected(),

    approveBookingRequest: approval.pending<About>(),
    approveBookingSuccess: approval.resolved(holdIfOpen),
    approveBookingError: approval.rejected(),

    cancelBookingRequest: cancellation.pending<About>(),
    cancelBookingSuccess: cancellation.resolved(holdIfOpen),
    cancelBookingError: cancellation.rejected(),

    declineBookingRequest: refusal.pending<About & Refusal>(),
    declineBookingSuccess: refusal.resolved(holdIfOpen),
    declineBookingError: refusal.rejected(),

    clearStatus(state) {
      Object.assign(state, noAction, { bookingStatus: 'IDLE' });
    },
  },
  selectors: fieldsOf<BookingDetail>()(
    'booking',
    'bookingStatus',
    'approveStatus',
    'cancelStatus',
    'declineStatus',
    'error',
  ),
});

export const BookingDetailSelectors = BookingDetailSlice.selectors;
