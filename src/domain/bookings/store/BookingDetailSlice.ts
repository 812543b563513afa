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

type BookingKey = { booking: PartialBooking };

/** The answer to a question that was asked before the last decision may come after that one's. */
export const isNewerThan = (storedBooking: Partial<Booking> | undefined, { uuid, updatedAt }: Booking) =>
  storedBooking?.uuid === uuid && Date.parse(updatedAt) < Date.parse(storedBooking.updatedAt ?? '');

export interface BookingRefusal {
  declineType: DeclineType;
  isPeriodUnavailable?: boolean;
  declineReason?: string;
}

const idleActions = { approveStatus: 'IDLE', cancelStatus: 'IDLE', declineStatus: 'IDLE' } as const;
const initialState: BookingDetail = { bookingStatus: 'IDLE', ...idleActions };

const statusRequest = (status: StatusName) => request<BookingDetail>({ status, clearedBy: ['PENDING'] });
const loadRequest = statusRequest('bookingStatus');

type DecisionFailure = { uuid: string; error: Problem };
type DecisionAnswer = { booking: Booking } | DecisionFailure;

/** A decision outlives its screen: another booking, open by then, must take neither it nor its answer for its own. */
function decisionRequest(status: StatusName) {
  const fields = { status, clearedBy: ['PENDING' as const] };
  // A new payout account approves its booking by itself, wherever the host is by then.
  const { pending } = requestAt(
    (state: BookingDetail, { booking }: BookingKey) =>
      !state.openedUuid || state.booking?.uuid === booking.uuid ? [state] : [],
    fields,
  );
  const { resolved, rejected } = requestAt((state: BookingDetail, answer: DecisionAnswer) => {
    const uuid = 'booking' in answer ? answer.booking.uuid : answer.uuid;
    return state.openedUuid === uuid ? [state] : [];
  }, fields);
  return {
    pending: <Payload extends BookingKey>() =>
      pending<Payload>((state, { booking }) => {
        state.openedUuid = booking.uuid;
      }),
    resolved: resolved((state, { booking }: { booking: Booking }) => {
      state.booking = booking;
    }),
    rejected: rejected<DecisionFailure>(({ error }) => error),
  };
}
const approvalRequest = decisionRequest('approveStatus');
const cancellationRequest = decisionRequest('cancelStatus');
const declineRequest = decisionRequest('declineStatus');

/** The booking that is open, and what its host or guest does with it. */
export const BookingDetailSlice = createSlice({
  name: 'BookingDetail',
  initialState,
  reducers: {
    getBookingRequest: loadRequest.pending((state, { booking }: BookingKey) => {
      // Read again while its host or guest decides, it still waits for that answer.
      const isDecided = Object.keys(idleActions).some(
        (status) => state[status as keyof typeof idleActions] === 'PENDING',
      );
      if (state.openedUuid !== booking.uuid || !isDecided) Object.assign(state, idleActions);
      state.openedUuid = booking.uuid;
    }),
    getBookingSuccess: loadRequest.resolved((state, { booking }: { booking: Booking }) => {
      if (!isNewerThan(state.booking, booking)) state.booking = booking;
    }),
    getBookingError: loadRequest.rejected(),

    approveBookingRequest: approvalRequest.pending<BookingKey>(),
    approveBookingSuccess: approvalRequest.resolved,
    approveBookingError: approvalRequest.rejected,

    cancelBookingRequest: cancellationRequest.pending<BookingKey>(),
    cancelBookingSuccess: cancellationRequest.resolved,
    cancelBookingError: cancellationRequest.rejected,

    declineBookingRequest: declineRequest.pending<BookingKey & BookingRefusal>(),
    declineBookingSuccess: declineRequest.resolved,
    declineBookingError: declineRequest.rejected,

    clearStatus(state) {
      Object.assign(state, idleActions, { bookingStatus: 'IDLE' });
    },
  },
  selectors: fieldsOf<BookingDetail>()(
    'booking',
    'openedUuid',
    'bookingStatus',
    'approveStatus',
    'cancelStatus',
    'declineStatus',
    'error',
  ),
});

export const BookingDetailSelectors = BookingDetailSlice.selectors;
