import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { dayOf, departureOf } from '@/core/stayDays';
import { oneOf } from '@/core/wireEnum';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import type { Booking, BookingResponse } from './Booking';
import { normalizeBookingPriceDetails, toBookingPriceDetailsResponse } from './BookingPriceDetails';
import { BookingResponseStatus, normalizeBookingStatus, toBookingStatusResponse } from './BookingStatus';
import { normalizeBookingDeclineType, toBookingDeclineType } from './DeclineType';

const { UNKNOWN: _, ...KNOWN_STATUSES } = BookingResponseStatus;
const knownStatusOf = oneOf(KNOWN_STATUSES);

/** The service may have statuses that are younger than this client: the steps taken tell where such a booking stands. */
function statusOf({ status, canceledAt, declinedAt, paidAt, approvedAt }: BookingResponse) {
  const knownStatus = knownStatusOf(status);
  if (knownStatus) return knownStatus;
  if (canceledAt) return 'canceled';
  if (declinedAt) return 'declined';
  if (paidAt) return 'paid';
  return approvedAt ? 'approved' : 'sent';
}

export function normalizeBooking(booking: BookingResponse): Booking {
  const { classified, paymentSummary, payLandlordAt, endedAt: lastNight } = booking;
  const startedAt = booking.startedAt && dayOf(booking.startedAt);
  const endedAt = lastNight && isValid(parseISO(lastNight)) ? departureOf(lastNight) : lastNight;
  return {
    ...booking,
    startedAt,
    endedAt,
    ...(payLandlordAt && { payLandlordAt: dayOf(payLandlordAt) }),
    status: normalizeBookingStatus(statusOf(booking), startedAt, endedAt),
    declineType: normalizeBookingDeclineType(booking.declineType),
    classified: classified ? normalizeNewClassifiedResponse(classified) : undefined,
    landlord: normalizeUser(booking.landlord),
    tenant: normalizeUser(booking.tenant),
    paymentSummary: paymentSummary ? normalizeBookingPriceDetails(paymentSummary) : undefined,
  };
}

export const normalizeBookingList = (bookings: readonly BookingResponse[]) => bookings.map(normalizeBooking);

/** Dates go as they are given: who sends `endedAt` makes it the last night first. */
export function toBookingResponse<Given extends Partial<Booking>>(booking: Given) {
  const { classified, landlord, tenant, paymentSummary, status, declineType, ...rest } = booking;
  return {
    ...rest,
    status: toBookingStatusResponse(status),
    declineType: toBookingDeclineType(declineType),
    ...(paymentSummary && { paymentSummary: toBookingPriceDetailsResponse(paymentSummary) }),
  };
}
