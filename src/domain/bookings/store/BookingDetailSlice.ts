import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Booking, PartialBooking } from '../model/booking/Booking';
import type { DeclineType } from '../model/booking/DeclineType';

type StatusName = 'bookingStatus' | 'approveStatus' | 'cancelStatus' | 'declineStatus';

interface BookingDetail extends Record<StatusName, StatusType> {
  /** While another one loads, still the one that was open before. */
  booking?: Booking;
  /** The booking that was opened, or decided on, last. */
  openedUuid?: string;
  /** Of whichever request failed last. */
  error?: Problem;
}

type About = { booking: PartialBooking };

/** The answer to a question that was asked before the last decision may come after that one's. */
export const isOlderThan = (held: Partial<Booking> | undefined, { uuid, updatedAt }: Booking) =>
  held?.uuid === uuid && Date.parse(updatedAt) < Date.parse(held.updatedAt ?? '');

export interface Refusal {
  declineType: DeclineType;
  isPeriodUnavailable?: boolean;
  declineReason?: string;
}

const noAction = { approveStatus: 'IDLE', cancelStatus: 'IDLE', declineStatus: 'IDLE' } as const;
const initialState: BookingDetail = { bookingStatus: 'IDLE', ...noAction };

const requestOf = (status: StatusName) => request<BookingDetail>({ status, clearedBy: ['PENDING'] });
const load = requestOf('bookingStatus');

type Refused = { uuid: string; error: Problem };
type Answer = { booking: Booking } | Refused;

/** A decision outlives its screen: another booking, open by then, must take neither it nor its answer for its own. */
function decisionOf(status: StatusName) {
  const fields = { status, clearedBy: ['PENDING' as const] };
  // A new payout account approves its booking by itself, wherever the host is by then.
  const { pending } = requestAt(
    (state: BookingDetail, { booking }: About) =>
      !state.openedUuid || state.booking?.uuid === booking.uuid ? [state] : [],
    fields,
  );
  const { resolved, rejected } = requestAt((state: BookingDetail, answer: Answer) => {
    const uuid = 'booking' in answer ? answer.booking.uuid : answer.uuid;
    return state.openedUuid === uuid ? [state] : [];
  }, fields);
  return {
    pending: <Payload extends About>() =>
      pending<Payload>((state, { booking }) => {
        state.openedUuid = booking.uuid;
      }),
    resolved: resolved((state, { booking }: { booking: Booking }) => {
      state.booking = booking;
    }),
    rejected: rejected<Refused>(({ error }) => error),
  };
}
const approval = decisionOf('approveStatus');
const cancellation = decisionOf('cancelStatus');
const refusal = decisionOf('declineStatus');

/** The booking that is open, and what its host or guest does with it. */
export const BookingDetailSlice = createSlice({
  name: 'BookingDetail',
  initialState,
  reducers: {
    getBookingRequest: load.pending((state, { booking }: About) => {
      // Read again while its host or guest decides, it still waits for that answer.
      const isDecided = Object.keys(noAction).some((status) => state[status as keyof typeof noAction] === 'PENDING');
      if (state.openedUuid !== booking.uuid || !isDecided) Object.assign(state, noAction);
      state.openedUuid = booking.uuid;
    }),
    getBookingSuccess: load.resolved((state, { booking }: { booking: Booking }) => {
      if (!isOlderThan(state.booking, booking)) state.booking = booking;
    }),
    getBookingError: load.rejected(),

    approveBookingRequest: approval.pending<About>(),
    approveBookingSuccess: approval.resolved,
    approveBookingError: approval.rejected,

    cancelBookingRequest: cancellation.pending<About>(),
    cancelBookingSuccess: cancellation.resolved,
    cancelBookingError: cancellation.rejected,

    declineBookingRequest: refusal.pending<About & Refusal>(),
    declineBookingSuccess: refusal.resolved,
    declineBookingError: refusal.rejected,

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
