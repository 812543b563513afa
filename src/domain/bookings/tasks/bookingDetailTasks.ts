import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { navigateToChangeCalendarDefault } from '@/navigation/destinations/classifiedDetail';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { PartialBooking } from '../model/booking/Booking';
import type { DeclineType } from '../model/booking/DeclineType';
import { normalizeBooking } from '../model/booking/normalizeBooking';
import { BookingDetailSlice, type Refusal } from '../store/BookingDetailSlice';
import { BookingSlice } from '../store/BookingSlice';
import { TripSlice } from '../store/TripSlice';
import { bookingCancelT, bookingDeclineT, bookingDetailT } from '../texts';
import { toldFailure } from './toldFailure';

const { actions } = BookingDetailSlice;
const { setBooking } = BookingSlice.actions;
const { pushValidation } = ToastSlice.actions;

/** After these, the host is led to the settings that were wrong. */
const WRONG_DEFAULTS: DeclineType[] = ['price_error', 'min_night_rule_error'];

type About<Fields = unknown> = { payload: { booking: PartialBooking } & Fields };

export function* getBooking(platform: PlatformClient, { payload }: About) {
  yield* ask(() => platform.getBooking({ uuid: payload.booking.uuid }), {
    success: (answer) => actions.getBookingSuccess({ booking: normalizeBooking(answer) }),
    failure: (error = unknownProblem()) => actions.getBookingError({ error }),
  });
}

export function* approveBooking(platform: PlatformClient, { payload }: About) {
  yield* ask(() => platform.approveBooking({ uuid: payload.booking.uuid }), {
    success(answer) {
      const booking = normalizeBooking(answer);
      return [
        actions.approveBookingSuccess({ booking }),
        setBooking({ booking }),
        pushValidation({ message: { text: bookingDetailT('successApprove') } }),
      ];
    },
    failure: toldFailure(actions.approveBookingError, 'title'),
  });
}

export function* cancelBooking(platform: PlatformClient, { payload }: About) {
  const memberUuid = yield* select(CurrentUserSelectors.userUuid);
  yield* ask(() => platform.cancelBooking({ uuid: payload.booking.uuid }), {
    success(answer) {
      const booking = normalizeBooking(answer);
      const isHost = memberUuid === (payload.booking.landlord ?? booking.landlord)?.uuid;
      return [
        actions.cancelBookingSuccess({ booking }),
        isHost ? setBooking({ booking }) : TripSlice.actions.setTrip({ booking }),
        pushValidation({ message: { title: bookingCancelT('successTitle'), text: bookingCancelT('successMessage') } }),
      ];
    },
    failure: toldFailure(actions.cancelBookingError, 'title'),
  });
}

export function* declineBooking(platform: PlatformClient, { payload }: About<Refusal>) {
  const { declineType, declineReason, isPeriodUnavailable } = payload;
  const markPeriodAsUnavailable = declineType === 'calendar_not_up_to_date' ? isPeriodUnavailable : undefined;
  const body = { declineType, declineReason, uuid: payload.booking.uuid, markPeriodAsUnavailable };

  yield* ask(() => platform.declineBooking(body), {
    success(answer) {
      const ad = { uuid: answer.classified?.uuid ?? '', slug: answer.classified?.slug ?? '' };
      const message = { title: bookingDeclineT('toast.success.title'), text: bookingDeclineT('toast.success.message') };
      return [
        actions.declineBookingSuccess({ booking: normalizeBooking(answer) }),
        pushValidation({ message }),
        WRONG_DEFAULTS.includes(declineType) && navigateToChangeCalendarDefault(ad),
      ];
    },
    failure: toldFailure(actions.declineBookingError, 'title'),
  });
}
