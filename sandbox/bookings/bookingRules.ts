import type { Ad } from '@sandbox/ads/Ad';
import { findAd } from '@sandbox/ads/ads';
import { dayAfter, daysUntil } from '@sandbox/calendars/calendars';
import { isDay } from '@sandbox/kit/isDay';
import { problem, type Violations } from '@sandbox/kit/problem';
import type { Member } from '@sandbox/members/Member';
import { type Booking, findBooking, takerOf } from './bookings';

export type Nights = Pick<Booking, 'startedAt' | 'endedAt'>;

const LONGEST_STAY_NIGHTS = 365;
const PERIOD_TAKEN = 'urn:uuid:5e7e329a-0a84-4e3c-8079-0874beb558e4';

/** Members are shown the title of some refusals and the detail of others, so both say it. */
export const refusal = (status: 403 | 404 | 409 | 422, text: string, violations?: Violations) =>
  problem(status, text, { violations, fields: { title: text } });

/** A host knows nothing of a guest's draft. */
export const isKnownTo = (booking: Booking, { uuid }: Member) =>
  booking.tenantUuid === uuid ||
  (booking.landlordUuid === uuid && (booking.status !== 'draft' || !!booking.inviteExpiresAt));

/** The booking that a request is about: 404 when there is none, 403 when it is somebody else's. */
export function askedBooking(uuid: string | undefined, member: Member) {
  const booking = findBooking(uuid);
  if (!booking) throw refusal(404, 'Cette réservation n’existe pas.');
  if (!isKnownTo(booking, member)) throw refusal(403, 'Cette réservation n’est pas la vôtre.');
  return booking;
}

export function bookableRental(uuid: string | undefined) {
  const ad = findAd(uuid);
  if (ad?.category !== 'vacations__rentals' || ad.status !== 'published') {
    throw refusal(404, 'Cette location n’est plus proposée.');
  }
  if (!ad.secureBookingActivated) throw refusal(422, 'Cette location ne se réserve pas en ligne.');
  if (ad.isBlockedUntilMessagesAnswered) throw refusal(409, 'Cette annonce est en pause.');
  return ad;
}

export function nightsOf(first: unknown, last: unknown): Nights {
  if (isDay(first) && isDay(last) && first <= last && last < dayAfter(first, LONGEST_STAY_NIGHTS)) {
    return { startedAt: first, endedAt: last };
  }
  throw refusal(422, 'Ces dates ne sont pas valides.');
}

/** Given a booking, the nights that it holds itself count as free. */
export function demandFreeNights(ad: Ad, stay: Nights & { uuid?: string }) {
  const isFree = daysUntil(ad, stay.startedAt, dayAfter(stay.endedAt)).every(
    ({ date, isOpen }) => isOpen && [undefined, stay.uuid].includes(takerOf(ad.uuid, date)?.uuid),
  );
  const text = 'Ces dates ne sont plus disponibles.';
  if (!isFree) throw refusal(422, text, { startedAt: { text, type: PERIOD_TAKEN } });
}

/** What a draft must still be when its guest fills it in, and when they pay. */
export function demandSendable(booking: Booking) {
  if (booking.status !== 'draft') throw refusal(409, 'Cette demande a déjà été envoyée.');
  if (booking.inviteExpiresAt && Date.parse(booking.inviteExpiresAt) <= Date.now()) {
    throw refusal(409, 'Cette invitation a expiré.');
  }
  const ad = bookableRental(booking.adUuid);
  demandFreeNights(ad, booking);
  return ad;
}
