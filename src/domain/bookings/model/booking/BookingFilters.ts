import { subDays } from 'date-fns/subDays';
import { calendarDate } from '@/core/stayDays';
import type { Booking } from './Booking';
import { BookingStatusHelper, toBookingStatusResponse, type BookingStatus } from './BookingStatus';

export interface BookingFilters {
  status?: BookingStatus[];
  landlordUuid?: string | string[];
  tenantUuid?: string | string[];
  classifiedUuid?: string | string[];
  conversationId?: string | string[];
  /** Passed to the service as it is. */
  [other: string]: unknown;
}

/** The service doesn't split stays by date, and its `endedAt` is the last night: who leaves today slept yesterday. */
function dateBoundsOf(statuses: BookingStatus[]) {
  const now = new Date();
  const [today, yesterday] = [now, subDays(now, 1)].map(calendarDate);
  if (statuses.some(BookingStatusHelper.isUpcoming)) return { 'startedAt[strictly_after]': today };
  if (statuses.some(BookingStatusHelper.isInProgress)) {
    return { 'startedAt[before]': today, 'endedAt[after]': yesterday };
  }
  return statuses.some(BookingStatusHelper.isFinished) ? { 'endedAt[strictly_before]': yesterday } : {};
}

export const toBookingFiltersResponse = ({ status = [], ...others }: BookingFilters) => ({
  status: [...new Set(status.map(toBookingStatusResponse))],
  ...dateBoundsOf(status),
  ...others,
});

export function isCurrentBookingsFilter(booking: Booking, filters: BookingFilters) {
  const bookingFields: Record<string, string | undefined> = {
    classifiedUuid: booking.classified?.uuid,
    landlordUuid: booking.landlord?.uuid,
    tenantUuid: booking.tenant?.uuid,
    status: booking.status,
    conversationId: booking.conversationId,
  };
  return Object.entries(filters).every(([key, wantedValue]) =>
    Object.hasOwn(bookingFields, key)
      ? !!wantedValue && [wantedValue].flat().includes(bookingFields[key]!)
      : wantedValue === booking[key as keyof Booking],
  );
}
