import type { UnknownAction } from '@reduxjs/toolkit';
import type { Violation } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { dayOf } from '@/core/stayDays';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { computeError } from '@/domain/classified/model/violations/computeError';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { BookingResponse } from '../model/booking/Booking';
import { toBookingFiltersResponse } from '../model/booking/BookingFilters';
import { normalizeBooking, toBookingResponse } from '../model/booking/normalizeBooking';
import { BookingCreationSlice } from '../store/BookingCreationSlice';
import { BookingSlice } from '../store/BookingSlice';
import { BookingInvitesSlice } from '../store/rlx/BookingInvitesSlice';
import { calendarModalT } from '../texts';

const { actions } = BookingCreationSlice;
const invites = BookingInvitesSlice.actions;

type ActionOf<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const PAYMENT_STEP = 1;

// They cover the buttons that would try again.
const DRAFT_TOAST = { toast: 'booking draft', field: 'detail', duration: BRIEF_MS } as const;
const INVITATION_TOAST = { toast: 'booking invitation', field: 'detail', duration: BRIEF_MS } as const;

const storeDraft = (answer: BookingResponse, askerId?: string) =>
  actions.setBookingSuccess({ booking: normalizeBooking(answer), askerId });

function* createBooking(platform: PlatformClient, { payload }: ActionOf<'createBookingRequest'>) {
  const { classifiedUuid, startedAt, endedAt, origin, askerId } = payload;
  const isStillHere = fromThisScreen();
  yield* askAndTell(DRAFT_TOAST, () => platform.createBooking({ classifiedUuid, startedAt, endedAt }), {
    success: (answer) => [storeDraft(answer, askerId), isStillHere() && navigateToBookingCreationFlow(origin)],
    failure: (error) => actions.setBookingError({ error, askerId }),
  });
}

function* getCreationBooking(platform: PlatformClient, { payload }: ActionOf<'getBookingRequest'>) {
  yield* askAndTell(DRAFT_TOAST, () => platform.getBooking({ uuid: payload.bookingUuid }), {
    success: (answer) => storeDraft(answer),
    failure: (error, status) => actions.setBookingError({ error, notFoundError: status === 404 || undefined }),
    isShown: (_, status) => status === 404,
  });
}

/** The first step shows these itself: under its one field, and in a sheet. */
const isShownByForm = ({ propertyPath, type }: Violation) =>
  propertyPath === 'tenantMessage' || computeError(type) === 'PERIOD_NO_MORE_AVAILABLE';

function* updateBooking(platform: PlatformClient, { payload }: ActionOf<'updateBookingRequest'>) {
  const isStillHere = fromThisScreen();
  yield* askAndTell(DRAFT_TOAST, () => platform.updateBooking(toBookingResponse(payload.booking)), {
    success: (answer) => [storeDraft(answer), isStillHere() && navigateToNextStep({ step: PAYMENT_STEP })],
    failure: (error) => actions.setBookingError({ error }),
    isShown: (error) => !!error?.violations?.some(isShownByForm),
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
  const filters = { classifiedUuid: classifiedId };
  const readBookings = BookingSlice.actions.listBookingsRequest({ filters });
  const isThisInvitation = ({ inviteExpiresAt, tenant, startedAt, endedAt }: BookingResponse) =>
    Date.parse(inviteExpiresAt ?? '') > Date.now() &&
    tenant?.uuid === tenantId &&
    dayOf(startedAt) === start &&
    dayOf(endedAt) === end;

  /** After an answer that was lost, the invitation itself holds its dates, for which a second one is refused. */
  async function inviteOrFind() {
    const answer = await platform.createBookingInvite({ classifiedId, start, end, tenantId });
    if (answer.problem !== 'CLIENT_ERROR') return answer;
    const current = await platform.listBookings(toBookingFiltersResponse(filters));
    return current.ok && current.data?.some(isThisInvitation) ? current : answer;
  }
  yield* askAndTell(INVITATION_TOAST, inviteOrFind, {
    success: () => [
      readBookings,
      invites.setBookingInviteSuccess({ classifiedId, tenantId }),
      ToastSlice.actions.pushValidation({ message: { text: calendarModalT('inviteBookingModal.inviteSuccess') } }),
    ],
    // Unless the service refuses, the dates may be held for the guest all the same.
    failure: (error, status = 500) => [
      invites.setBookingInviteError({ classifiedId, tenantId, error }),
      status >= 500 && readBookings,
    ],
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
