import { createSelector } from '@reduxjs/toolkit';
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
const earliest =
  (field: DateField): Order =>
  ({ [field]: a }, { [field]: b }) =>
    !a || !b || a === b ? 0 : a < b ? -1 : 1;

const latest =
  (...fields: DateField[]): Order =>
  (a, b) =>
    fields.reduce((order, field) => order || earliest(field)(b, a), 0);

const { isExpiredInvitation, isInvitation } = BookingStatusHelper;

/** An invitation whose time has run out stays, behind those that wait for an answer. */
const liveFirst: Order = (a, b) =>
  Number(isExpiredInvitation(a)) - Number(isExpiredInvitation(b)) ||
  (isExpiredInvitation(a) ? latest : earliest)('inviteExpiresAt')(a, b);

const ANSWERED = {
  UPCOMING: earliest('startedAt'),
  IN_PROGRESS: earliest('startedAt'),
  FINISHED: latest('endedAt'),
  CANCELED: latest('canceledAt', 'declinedAt', 'expiredAt'),
};
const HOST_ORDERS = { INVITE: latest('inviteExpiresAt'), SENT: earliest('expiredAt'), ...ANSWERED };
const GUEST_ORDERS = {
  INVITE: liveFirst,
  DRAFT: latest('createdAt'),
  SENT: latest('sentAt'),
  ...ANSWERED,
};

const belongsTo = (tab: TripListStatusType, booking: Booking) =>
  TripListStatus[tab].includes(booking.status) && isInvitation(booking) === (tab === 'INVITE');

const sortedInto =
  <Tab extends TripListStatusType>(orders: Record<Tab, Order>) =>
  (bookings: Booking[]) =>
    Object.fromEntries(
      (Object.keys(orders) as Tab[]).map((tab) => [
        tab,
        bookings.filter((booking) => belongsTo(tab, booking)).sort(orders[tab]),
      ]),
    ) as ByTab<Tab>;

export const selectBookingsByStatus = createSelector([BookingSelectors.myBookings], sortedInto(HOST_ORDERS));
export const selectTripsByStatus = createSelector([TripSelectors.trips], sortedInto(GUEST_ORDERS));

const isWorthShowing = (booking: Booking) => !isExpiredInvitation(booking);

export const mostRelevantBookingTab = (held: ByTab<BookingListStatusType>) =>
  (['SENT', 'IN_PROGRESS', 'INVITE', 'UPCOMING'] as const).find((tab) => held[tab].some(isWorthShowing)) ?? 'SENT';

/** A draft counts only while no request waits for its answer. */
export const mostRelevantTripTab = (held: ByTab<TripListStatusType>) =>
  (['IN_PROGRESS', 'INVITE', 'DRAFT', 'UPCOMING', 'SENT'] as const).find(
    (tab) => held[tab].some(isWorthShowing) && !(tab === 'DRAFT' && held.SENT.length),
  ) ?? 'INVITE';
