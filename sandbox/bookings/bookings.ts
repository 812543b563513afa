import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { uuidOf } from '@sandbox/kit/uuidOf';

/** A booking as the sandbox holds it. Days are "yyyy-MM-dd", times ISO in UTC, so both compare as texts. */
export interface Booking {
  uuid: string;
  status: 'draft' | 'sent' | 'approved' | 'paid' | 'canceled' | 'declined' | 'expired';
  adUuid: string;
  landlordUuid: string;
  tenantUuid: string;
  /** The first and the last night. */
  startedAt: string;
  endedAt: string;
  /** In the service's form, fixed when the booking is made. */
  paymentSummary?: { depositAmount100: number; depositTotalAmount100: number; totalAmount100: number };

  createdAt: string;
  updatedAt: string;
  inviteExpiresAt?: string;
  sentAt?: string;
  expiredAt?: string;
  approvedAt?: string;
  payLandlordAt?: string;
  paidAt?: string;
  canceledAt?: string;
  declinedAt?: string;
  declineType?: string;
  declineReason?: string;

  tenantFirstname?: string;
  tenantLastname?: string;
  tenantEmail?: string;
  tenantPhoneNumber?: string;
  tenantMessage?: string;
  /** From the moment the host knows of it. */
  conversationId?: string;
}

export const bookings = seeded<Booking[]>(() => []);

/** The uuid of a seeded booking. */
export const bookingUuid = (name: string) => uuidOf(`booking ${name}`);

export const isAccepted = ({ status }: Booking) => status === 'approved' || status === 'paid';

export const isOpenInvitation = ({ status, inviteExpiresAt = '' }: Booking) =>
  status === 'draft' && inviteExpiresAt > daysAgo(0);

const isOverdue = ({ status, expiredAt = '' }: Booking) => status === 'sent' && expiredAt <= daysAgo(0);

/** There is no clock: requests expire when somebody looks. */
export function currentBookings() {
  for (const booking of bookings.filter(isOverdue)) {
    Object.assign(booking, { status: 'expired', updatedAt: booking.expiredAt });
  }
  return bookings;
}

export const findBooking = (uuid: string | undefined) => currentBookings().find((booking) => booking.uuid === uuid);

const holdsItsNights = (booking: Booking) =>
  isAccepted(booking) || isOpenInvitation(booking) || (booking.status === 'sent' && !isOverdue(booking));

/** The booking that has taken this night of a rental. */
export const takerOf = (adUuid: string, night: string) =>
  bookings.find(
    (booking) =>
      booking.adUuid === adUuid && booking.startedAt <= night && night <= booking.endedAt && holdsItsNights(booking),
  );
