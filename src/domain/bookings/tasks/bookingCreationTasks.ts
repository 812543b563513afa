import type { UnknownAction } from '@reduxjs/toolkit';
import type { Violation } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { computeError } from '@/domain/classified/model/violations/computeError';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import { fromThisScreen } from '@/navigation/fromThisScreen';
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
const DRAFT_TOAST = 'booking draft';
const INVITE_TOAST = 'booking invitation';
const failure = toldFailure(actions.setBookingError, 'detail', DRAFT_TOAST);

function* createBooking(platform: PlatformClient, { payload }: Action<'createBookingRequest'>) {
  const { classifiedUuid, startedAt, endedAt, origin } = payload;
  const isStillHere = fromThisScreen();
  yield* askAgain(DRAFT_TOAST, () => platform.createBooking({ classifiedUuid, startedAt, endedAt }), {
    success: (answer) => [hold(answer), isStillHere() && navigateToBookingCreationFlow(origin)],
    failure,
  });
}

function* getCreationBooking(platform: PlatformClient, { payload }: Action<'getBookingRequest'>) {
  yield* askAgain(DRAFT_TOAST, () => platform.getBooking({ uuid: payload.bookingUuid }), {
    success: hold,
    failure: (error, status) =>
      status === 404 ? actions.setBookingError({ error, notFoundError: true }) : failure(error),
  });
}

/** The first step shows these itself: under its one field, and in a sheet. */
const isShownByForm = ({ propertyPath, type }: Violation) =>
  propertyPath === 'tenantMessage' || computeError(type) === 'PERIOD_NO_MORE_AVAILABLE';

function* updateBooking(platform: PlatformClient, { payload }: Action<'updateBookingRequest'>) {
  const isStillHere = fromThisScreen();
  yield* askAgain(DRAFT_TOAST, () => platform.updateBooking(toBookingResponse(payload.booking)), {
    success: (answer) => [hold(answer), isStillHere() && navigateToNextStep({ step: PAYMENT_STEP })],
    failure: (error) => (error?.violations?.some(isShownByForm) ? actions.setBookingError({ error }) : failure(error)),
  });
}

/** One worker for all the flow's requests, so that a late answer never replaces the booking that is being paid. */
export function* requestDraft(platform: PlatformClient, action: UnknownAction) {
  if (actions.createBookingRequest.match(action)) yield* createBooking(platform, action);
  else if (actions.getBookingRequest.match(action)) yield* getCreationBooking(platform, action);
  else if (actions.updateBookingRequest.match(action)) yield* updateBooking(platform, action);
}

export function* createBookingInvite(
  platform: PlatformClient,
  { payload: { classifiedId, start, end, tenantId } }: ReturnType<typeof invites.createBookingInviteRequest>,
) {
  yield* askAgain(INVITE_TOAST, () => platform.createBookingInvite({ classifiedId, start, end, tenantId }), {
    success: () => [
      BookingSlice.actions.listBookingsRequest({ filters: { classifiedUuid: classifiedId } }),
      invites.setBookingInviteSuccess({ tenantId }),
      ToastSlice.actions.pushValidation({ message: { text: calendarModalT('inviteBookingModal.inviteSuccess') } }),
    ],
    failure: toldFailure(({ error }) => invites.setBookingInviteError({ tenantId, error }), 'detail', INVITE_TOAST),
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
