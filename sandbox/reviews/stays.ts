import { departureOf } from '@/core/stayDays';
import { bookingUuid, findBooking, isAccepted } from '@sandbox/bookings/bookings';

export const HOUSE = 'maison-de-famille-a-deux-pas-de-l-ocean';
export const CHALET = 'chalet-au-pied-des-pistes';

/** The member's finished stays at the host's, among the seeded bookings. */
export type StayName = 'unreviewed' | 'reviewedByTenant' | 'reviewedByBoth' | 'tooOld';

export const stayUuid: (name: StayName) => string = bookingUuid;

/** What reviews need to know of an accepted booking. Here `endedAt` is the departure. */
export function findStay(uuid: string | undefined) {
  const booking = findBooking(uuid);
  if (!booking || !isAccepted(booking)) return undefined;
  const { adUuid, tenantUuid, landlordUuid } = booking;
  return { uuid: booking.uuid, adUuid, tenantUuid, landlordUuid, endedAt: departureOf(booking.endedAt) };
}
