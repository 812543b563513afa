import { findAd } from '@sandbox/ads/ads';
import { toCurrentAd } from '@sandbox/ads/toCurrentAd';
import { origin } from '@sandbox/kit/origin';
import type { Member } from '@sandbox/members/Member';
import { findMember } from '@sandbox/members/members';
import { toPlatformMember } from '@sandbox/members/toPlatformMember';
import { type Booking, isAccepted } from './bookings';

/** The service's form of a booking, as one of its parties gets it. They reach each other once it is accepted. */
export function toWireBooking(booking: Booking, viewer: Member) {
  const { adUuid, landlordUuid, tenantUuid, declineReason, tenantEmail, tenantPhoneNumber, ...fields } = booking;
  const ad = findAd(adUuid);
  const isGuest = viewer.uuid === tenantUuid;

  function partyOf(uuid: string) {
    const member = findMember(uuid);
    return (
      member && { ...toPlatformMember(member, viewer), ...(isAccepted(booking) && { cellphone: member.cellphone }) }
    );
  }

  return {
    ...fields,
    classified: ad && ad.status !== 'deleted' ? toCurrentAd(ad, viewer) : undefined,
    landlord: partyOf(landlordUuid),
    tenant: partyOf(tenantUuid),
    tenantFullname: `${booking.tenantFirstname} ${booking.tenantLastname}`,
    ...((isGuest || isAccepted(booking)) && { tenantEmail, tenantPhoneNumber }),
    declineReason: isGuest ? undefined : declineReason,
    receiptUrl: isGuest && booking.approvedAt ? `${origin()}/receipts/${booking.uuid}` : undefined,
  };
}
