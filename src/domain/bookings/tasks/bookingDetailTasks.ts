import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { Next } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { navigateToChangeCalendarDefault } from '@/navigation/destinations/classifiedDetail';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { BookingResponse, PartialBooking } from '../model/booking/Booking';
import type { DeclineType } from '../model/booking/DeclineType';
import { normalizeBooking } from '../model/booking/normalizeBooking';
import { BookingDetailSlice, type BookingRefusal } from '../store/BookingDetailSlice';
import { BookingSlice } from '../store/BookingSlice';
import { TripSlice } from '../store/TripSlice';
import { bookingCancelT, bookingDeclineT, bookingDetailT } from '../texts';
import { isOnPageOf } from './isOnPageOf';

const { actions } = BookingDetailSlice;
const { setBooking } = BookingSlice.actions;

/** Over another booking's page, it would be taken for that one's. */
const confirmOnPage = (booking: { uuid: string }, message: { title?: string; text: string }) =>
  isOnPageOf(booking) && ToastSlice.actions.pushValidation({ message });

/** After these, the host is led to the settings that were wrong. */
const WRONG_SETTINGS: DeclineType[] = ['price_error', 'min_night_rule_error'];

type BookingAction<Fields = unknown> = { payload: { booking: PartialBooking } & Fields };

export function* getBooking(platform: PlatformClient, { payload }: BookingAction) {
  yield* ask(() => platform.getBooking({ uuid: payload.booking.uuid }), {
    success: (answer) => actions.getBookingSuccess({ booking: normalizeBooking(answer) }),
    failure: (error = unknownProblem()) => actions.getBookingError({ error }),
  });
}

/** Where a refused booking stands: the other party may have been faster, and its screen still offers the old choices. */
function* reloadBooking(platform: PlatformClient, { uuid }: PartialBooking) {
  const answer = yield* call(() => platform.getBooking({ uuid }));
  const { booking, bookingStatus } = yield* select((state) => state.BookingDetail);
  const isOpen = booking?.uuid === uuid && bookingStatus !== 'PENDING';
  if (answer.ok && answer.data && isOpen) {
    yield* put(actions.getBookingSuccess({ booking: normalizeBooking(answer.data) }));
  }
}

function* sendDecision(
  platform: PlatformClient,
  booking: PartialBooking,
  send: () => Promise<ApiResponse<BookingResponse>>,
  outcome: {
    success: (answer: BookingResponse) => Next;
    rejected: (payload: { uuid: string; error: Problem }) => Action;
  },
) {
  let isRefused = false;
  yield* askAndTell({ toast: `booking ${booking.uuid}`, field: 'title', duration: BRIEF_MS }, send, {
    success: outcome.success,
    failure(error = unknownProblem(), status = 0) {
      isRefused = status >= 400 && status < 500;
      return outcome.rejected({ uuid: booking.uuid, error });
    },
  });
  if (isRefused) yield* reloadBooking(platform, booking);
}

export function* approveBooking(platform: PlatformClient, { payload }: BookingAction) {
  yield* sendDecision(platform, payload.booking, () => platform.approveBooking({ uuid: payload.booking.uuid }), {
    success(answer) {
      const booking = normalizeBooking(answer);
      return [
        actions.approveBookingSuccess({ booking }),
        setBooking({ booking }),
        confirmOnPage(booking, { text: bookingDetailT('successApprove') }),
      ];
    },
    rejected: actions.approveBookingError,
  });
}

export function* cancelBooking(platform: PlatformClient, { payload }: BookingAction) {
  const memberUuid = yield* select(CurrentUserSelectors.userUuid);
  yield* sendDecision(platform, payload.booking, () => platform.cancelBooking({ uuid: payload.booking.uuid }), {
    success(answer) {
      const booking = normalizeBooking(answer);
      const isHost = memberUuid === (payload.booking.landlord ?? booking.landlord)?.uuid;
      return [
        actions.cancelBookingSuccess({ booking }),
        isHost ? setBooking({ booking }) : TripSlice.actions.setTrip({ booking }),
        confirmOnPage(booking, { title: bookingCancelT('successTitle'), text: bookingCancelT('successMessage') }),
      ];
    },
    rejected: actions.cancelBookingError,
  });
}

export function* declineBooking(platform: PlatformClient, { payload }: BookingAction<BookingRefusal>) {
  const { declineType, declineReason, isPeriodUnavailable } = payload;
  const isStillHere = fromThisScreen();
  const markPeriodAsUnavailable = declineType === 'calendar_not_up_to_date' ? isPeriodUnavailable : undefined;
  const body = { declineType, declineReason, uuid: payload.booking.uuid, markPeriodAsUnavailable };

  yield* sendDecision(platform, payload.booking, () => platform.declineBooking(body), {
    success(answer) {
      const booking = normalizeBooking(answer);
      const ad = { uuid: answer.classified?.uuid ?? '', slug: answer.classified?.slug ?? '' };
      const message = { title: bookingDeclineT('toast.success.title'), text: bookingDeclineT('toast.success.message') };
      return [
        actions.declineBookingSuccess({ booking }),
        confirmOnPage(booking, message),
        WRONG_SETTINGS.includes(declineType) && isStillHere() && navigateToChangeCalendarDefault(ad),
      ];
    },
    rejected: actions.declineBookingError,
  });
}
