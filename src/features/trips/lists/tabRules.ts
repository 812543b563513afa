import { createSelector } from '@reduxjs/toolkit';
import { isAfter } from 'date-fns/isAfter';
import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import {
  BookingStatusHelper,
  TripListStatus,
  type BookingListStatusType,
  type TripListStatusType,
} from '@/domain/bookings/model/booking/BookingStatus';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import { TripSelectors } from '@/domain/bookings/store/TripSlice';

type DateField = Extract<keyof Booking, `${string}At`>;
type Order = (a: Booking, b: Booking) => number;
export type ByTab<Tab extends string> = Record<Tab, Booking[]>;

/** ISO texts sort as their dates do. Where either lacks the date, the two tie. */
const earliestFirst =
  (field: DateField): Order =>
  ({ [field]: a }, { [field]: b }) =>
    !a || !b || a === b ? 0 : a < b ? -1 : 1;

const latestFirst =
  (...fields: DateField[]): Order =>
  (a, b) =>
    fields.reduce((order, field) => order || earliestFirst(field)(b, a), 0);

const { isExpiredInvitation, isInvitation, isPastDraft } = BookingStatusHelper;

/** An invitation whose time has run out stays, behind those that wait for an answer. */
const liveFirst: Order = (a, b) =>
  Number(isExpiredInvitation(a)) - Number(isExpiredInvitation(b)) ||
  (isExpiredInvitation(a) ? latestFirst : earliestFirst)('inviteExpiresAt')(a, b);

const COMMON_ORDERS = {
  UPCOMING: earliestFirst('startedAt'),
  IN_PROGRESS: earliestFirst('startedAt'),
  FINISHED: latestFirst('endedAt'),
  CANCELED: latestFirst('canceledAt', 'declinedAt', 'expiredAt'),
};
const HOST_ORDERS = { INVITE: latestFirst('inviteExpiresAt'), SENT: earliestFirst('expiredAt'), ...COMMON_ORDERS };
const GUEST_ORDERS = {
  INVITE: liveFirst,
  DRAFT: latestFirst('createdAt'),
  SENT: latestFirst('sentAt'),
  ...COMMON_ORDERS,
};

const belongsTo = (tab: TripListStatusType, booking: Booking) =>
  TripListStatus[tab].includes(booking.status) && isInvitation(booking) === (tab === 'INVITE');

const groupIntoTabs =
  <Tab extends TripListStatusType>(orders: Record<Tab, Order>) =>
  (bookings: Booking[]) =>
    Object.fromEntries(
      (Object.keys(orders) as Tab[]).map((tab) => [
        tab,
        bookings.filter((booking) => belongsTo(tab, booking)).sort(orders[tab]),
      ]),
    ) as ByTab<Tab>;

const dateOf = (sent?: string) => parseISO(sent ?? '');

const isSameStay = (a: Booking, b: Booking) =>
  !!a.classified?.uuid &&
  a.classified.uuid === b.classified?.uuid &&
  (['startedAt', 'endedAt'] as const).every((bound) => isSameDay(dateOf(a[bound]), dateOf(b[bound])));

/**
 * Each press on "book" makes a draft. One whose stay was then asked for with another leaves nothing to finish; one that
 * is younger than that request is a new try, such as after a refusal.
 */
const isSuperseded = (draft: Booking, trips: Booking[]) =>
  belongsTo('DRAFT', draft) &&
  trips.some(
    (trip) => trip !== draft && isSameStay(trip, draft) && isAfter(dateOf(trip.sentAt), dateOf(draft.createdAt)),
  );

const groupTrips = groupIntoTabs(GUEST_ORDERS);

export const selectBookingsByStatus = createSelector([BookingSelectors.myBookings], groupIntoTabs(HOST_ORDERS));
export const selectTripsByStatus = createSelector([TripSelectors.trips], (trips) =>
  groupTrips(trips.filter((trip) => !isSuperseded(trip, trips))),
);

const isWorthShowing = (booking: Booking) => !isExpiredInvitation(booking);

export const mostRelevantBookingTab = (bookingsByTab: ByTab<BookingListStatusType>) =>
  (['SENT', 'IN_PROGRESS', 'INVITE', 'UPCOMING'] as const).find((tab) => bookingsByTab[tab].some(isWorthShowing)) ??
  'SENT';

/** What a guest can no longer ask for. */
export const isExpiredTrip = (booking: Booking, now?: number) =>
  isExpiredInvitation(booking, now) || isPastDraft(booking, now);

/** A draft counts only while no request waits for its answer. */
export const mostRelevantTripTab = (bookingsByTab: ByTab<TripListStatusType>) =>
  (['IN_PROGRESS', 'INVITE', 'DRAFT', 'UPCOMING', 'SENT'] as const).find(
    (tab) => bookingsByTab[tab].some((trip) => !isExpiredTrip(trip)) && !(tab === 'DRAFT' && bookingsByTab.SENT.length),
  ) ?? 'INVITE';
