import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAndTell, tellFailure, type FailureToast } from '@/services/answers/askAndTell';
import { unknownProblem } from '@/services/answers/unknownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { toBookingFiltersResponse, type BookingFilters } from '../model/booking/BookingFilters';
import { normalizeBookingPriceDetails } from '../model/booking/BookingPriceDetails';
import { BookingListStatus } from '../model/booking/BookingStatus';
import { normalizeBookingList } from '../model/booking/normalizeBooking';
import { BookingSlice } from '../store/BookingSlice';
import { TripSlice } from '../store/TripSlice';

const { actions } = BookingSlice;
const trips = TripSlice.actions;
const PRICE_TOAST: FailureToast = { toast: 'price of a stay', field: 'title' };

type ListAction = { payload: { filters: BookingFilters } };

const fetchBookings = (platform: PlatformClient, filters: BookingFilters) => () =>
  platform.listBookings(toBookingFiltersResponse(filters));

export function* fetchPendingBookingRequest(platform: PlatformClient) {
  const landlordUuid = yield* select(CurrentUserSelectors.userUuid);
  if (!landlordUuid) return;
  yield* ask(fetchBookings(platform, { landlordUuid, status: BookingListStatus.SENT }), {
    success: (list) => actions.pendingRequestSucceed({ bookings: normalizeBookingList(list) }),
    failure(problem) {
      if (problem?.detail) logger.error(problem.detail);
      return actions.pendingRequestError();
    },
  });
}

export function* listBookings(platform: PlatformClient, { payload: { filters } }: ListAction) {
  yield* ask(fetchBookings(platform, filters), {
    success: (list) => actions.listBookingsSuccess({ filters, bookings: normalizeBookingList(list) }),
    failure: (error = unknownProblem()) => actions.listBookingsError({ filters, error }),
  });
}

export function* listTrips(platform: PlatformClient, { payload: { filters } }: ListAction) {
  yield* ask(fetchBookings(platform, filters), {
    success: (list) => trips.listTripsSuccess({ bookings: normalizeBookingList(list) }),
    failure: (error = unknownProblem()) => trips.listTripsError({ error }),
  });
}

export function* getPriceDetails(
  platform: PlatformClient,
  { payload: { classified, startedAt, endedAt } }: ReturnType<typeof actions.getPriceDetailsRequest>,
) {
  const failure = (error = unknownProblem()) => actions.getPriceDetailsError({ error });
  yield* askAndTell(
    PRICE_TOAST,
    () => platform.getBookingPriceDetails({ classifiedUuid: classified.uuid, startedAt, endedAt }),
    {
      success: ([summary]) =>
        summary
          ? actions.getPriceDetailsSuccess({ priceDetails: normalizeBookingPriceDetails(summary) })
          : [failure(), tellFailure(PRICE_TOAST)],
      failure,
    },
  );
}
