import type { Violation } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { computeError } from '@/domain/classified/model/violations/computeError';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { BookingResponse } from '../model/booking/Booking';
import { normalizeBooking, toBookingResponse } from '../model/booking/normalizeBooking';
import { BookingCreationSlice } from '../store/BookingCreationSlice';
import { BookingSlice } from '../store/BookingSlice';
import { BookingInvitesSlice } from '../store/rlx/BookingInvitesSlice';
import { calendarModalT } from '../texts';
import { toldFailure } from './toldFailure';

const { actions } = BookingCreationSlice;
const invites = BookingInvitesSlice.actions;

type Action<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const PAYMENT_STEP = 1;

const hold = (answer: BookingResponse) => actions.setBookingSuccess({ booking: normalizeBooking(answer) });
const failure = toldFailure(actions.setBookingError, 'detail');

export function* createBooking(platform: PlatformClient, { payload }: Action<'createBookingRequest'>) {
  const { classifiedUuid, startedAt, endedAt, origin } = payload;
  yield* ask(() => platform.createBooking({ classifiedUuid, startedAt, endedAt }), {
    success: (answer) => [hold(answer), navigateToBookingCreationFlow(origin)],
    failure,
  });
}

export function* getCreationBooking(platform: PlatformClient, { payload }: Action<'getBookingRequest'>) {
  yield* ask(() => platform.getBooking({ uuid: payload.bookingUuid }), {
    success: hold,
    failure: (error, status) =>
      status === 404 ? actions.setBookingError({ error, notFoundError: true }) : failure(error),
  });
}

/** The first step shows these itself: under its one field, and in a sheet. */
const isShownByForm = ({ propertyPath, type }: Violation) =>
  propertyPath === 'tenantMessage' || computeError(type) === 'PERIOD_NO_MORE_AVAILABLE';

export function* updateBooking(platform: PlatformClient, { payload }: Action<'updateBookingRequest'>) {
  yield* ask(() => platform.updateBooking(toBookingResponse(payload.booking)), {
    success: (answer) => [hold(answer), navigateToNextStep({ step: PAYMENT_STEP })],
    failure: (error) => (error?.violations?.some(isShownByForm) ? actions.setBookingError({ error }) : failure(error)),
  });
}

export function* createBookingInvite(
  platform: PlatformClient,
  { payload: { classifiedId, start, end, tenantId } }: ReturnType<typeof invites.createBookingInviteRequest>,
) {
  yield* ask(() => platform.createBookingInvite({ classifiedId, start, end, tenantId }), {
    success: () => [
      BookingSlice.actions.listBookingsRequest({ filters: { classifiedUuid: classifiedId } }),
      invites.setBookingInviteSuccess(),
      ToastSlice.actions.pushValidation({ message: { text: calendarModalT('inviteBookingModal.inviteSuccess') } }),
    ],
    failure: toldFailure(invites.setBookingInviteError, 'detail'),
  });
}

export function* fetchPendingBookingInvites(platform: PlatformClient) {
  yield* ask(() => platform.getPendingBookingInvites(), {
    success: (list) => invites.fetchPendingBookingInvitesSuccess(list),
    failure(problem) {
      logger.error('The pending invitations did not load', problem);
      return invites.fetchPendingBookingInvitesError();
    },
  });
}
