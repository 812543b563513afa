import type { Action } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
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
import type { BookingResponseStatus } from '../model/booking/BookingStatus';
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

/**
 * A refusal is followed by a look at the booking. After an answer that was lost, it stands as it was asked for: that is
 * the answer. Or the other party was faster, and the screen still offers the old choices.
 */
function* sendDecision(
  platform: PlatformClient,
  { uuid }: PartialBooking,
  wantedStatus: BookingResponseStatus,
  send: () => Promise<ApiResponse<BookingResponse>>,
  outcome: {
    success: (answer: BookingResponse) => Next;
    rejected: (payload: { uuid: string; error: Problem }) => Action;
  },
) {
  let refused: BookingResponse | undefined;
  async function sendAndLook() {
    const answer = await send();
    const { ok, status = 0 } = answer;
    if (ok || status < 400 || status >= 500) return answer;
    const current = await platform.getBooking({ uuid });
    if (current.ok && current.data?.status === wantedStatus) return current;
    refused = current.ok ? current.data : undefined;
    return answer;
  }

  yield* askAndTell({ toast: `booking ${uuid}`, field: 'title', duration: BRIEF_MS }, sendAndLook, {
    success: outcome.success,
    failure: (error = unknownProblem()) => outcome.rejected({ uuid, error }),
  });
  const { booking, bookingStatus } = yield* select((state) => state.BookingDetail);
  if (refused && booking?.uuid === uuid && bookingStatus !== 'PENDING') {
    yield* put(actions.getBookingSuccess({ booking: normalizeBooking(refused) }));
  }
}

export function* approveBooking(platform: PlatformClient, { payload }: BookingAction) {
  const { uuid } = payload.booking;
  yield* sendDecision(platform, payload.booking, 'approved', () => platform.approveBooking({ uuid }), {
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
  const { uuid } = payload.booking;
  yield* sendDecision(platform, payload.booking, 'canceled', () => platform.cancelBooking({ uuid }), {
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

  yield* sendDecision(platform, payload.booking, 'declined', () => platform.declineBooking(body), {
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
