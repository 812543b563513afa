import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { dayOf, departureOf } from '@/core/stayDays';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import type { Booking, BookingResponse } from './Booking';
import { normalizeBookingPriceDetails, toBookingPriceDetailsResponse } from './BookingPriceDetails';
import { normalizeBookingStatus, toBookingStatusResponse } from './BookingStatus';
import { normalizeBookingDeclineType, toBookingDeclineType } from './DeclineType';

export function normalizeBooking(booking: BookingResponse): Booking {
  const { classified, paymentSummary, payLandlordAt, endedAt: lastNight } = booking;
  const startedAt = booking.startedAt && dayOf(booking.startedAt);
  const endedAt = lastNight && isValid(parseISO(lastNight)) ? departureOf(lastNight) : lastNight;
  return {
    ...booking,
    startedAt,
    endedAt,
    ...(payLandlordAt && { payLandlordAt: dayOf(payLandlordAt) }),
    status: normalizeBookingStatus(booking.status, startedAt, endedAt),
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
  const { classified, landlord, tenant, paymentSummary, status, declineType, ...kept } = booking;
  return {
    ...kept,
    status: toBookingStatusResponse(status),
    declineType: toBookingDeclineType(declineType),
    ...(paymentSummary && { paymentSummary: toBookingPriceDetailsResponse(paymentSummary) }),
  };
}
