import { openConversation, postMessage } from '@sandbox/messaging/conversations';
import type { Booking } from './bookings';

const inFrench = new Intl.DateTimeFormat('fr', { dateStyle: 'long', timeZone: 'UTC' });
const dayOf = (day: string, plus = 0) => inFrench.format(Date.parse(day) + plus * 86_400_000).replace(/^1 /, '1er ');

/** Brings an invitation or a request into the conversation of its guest and host. `at` dates a seed's. */
export function tellOfBooking(booking: Booking, at?: string) {
  const { adUuid, tenantUuid, landlordUuid, sentAt, startedAt, endedAt, tenantMessage } = booking;
  const conversation = openConversation({ between: [tenantUuid, landlordUuid], adUuid, flag: 'booking_request', at });
  const stay = `du ${dayOf(startedAt)} au ${dayOf(endedAt, 1)}`;
  const text = sentAt ? `Demande de réservation ${stay}.` : `Invitation à réserver ${stay}.`;
  postMessage(conversation, sentAt ? tenantUuid : landlordUuid, { text, isSystemMessage: true, at });
  if (sentAt && tenantMessage) postMessage(conversation, tenantUuid, { text: tenantMessage, at });
  return conversation;
}
