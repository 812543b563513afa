import { isVacationRental } from '@/core/isVacationRental';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingStatus, BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ConversationFlags, type Conversation } from '@/domain/messaging/model/Conversation';

export interface WidgetFacts {
  conversation?: Pick<Conversation, 'isActive' | 'flags'>;
  /** The member owns the conversation's ad. */
  isHost: boolean;
  hasWrittenFirst: boolean;
  /** The latest one. */
  booking?: Pick<Booking, 'status' | 'inviteExpiresAt'>;
  /** Without a booking: that there is none. */
  areBookingsKnown: boolean;
  classified?: Pick<NewClassified, 'category' | 'type' | 'isSecureBookingActivated'>;
  areInvitationsOn: boolean;
  hasTenantProfile: boolean;
  now: number;
}

/** A conversation has one card at most: the first that applies. */
export function chooseWidget(facts: WidgetFacts) {
  const { conversation, isHost, hasWrittenFirst, booking, classified, areInvitationsOn, hasTenantProfile, now } = facts;
  const canSuggestBooking = !!booking || facts.areBookingsKnown;
  if (conversation?.isActive === false) return undefined;

  const flags = conversation?.flags ?? [];
  const status = booking?.status;
  const side = isHost ? 'Host' : 'Tenant';
  const canInvite = isHost && areInvitationsOn;

  if (canInvite && flags.includes(ConversationFlags.VACATION_QUESTION)) return 'CalendarQuestionWidget';
  if (!isHost && status === BookingStatus.EXPIRED) return 'BookingExpiredWidget';
  if (!isHost && status === BookingStatus.DECLINED) return 'BookingDeclinedWidget';
  if (!hasWrittenFirst && flags.includes(ConversationFlags.PRO_REAL_ESTATE_SCOUTING)) return 'scoutingNotice';
  if (status === BookingStatus.SENT) return `${side}BookingWidget` as const;

  const isDraft = BookingStatusHelper.isDraft(status);
  if (areInvitationsOn && isDraft && booking?.inviteExpiresAt) {
    const expiry = Date.parse(booking.inviteExpiresAt);
    if (now > expiry) return `${side}BookingInviteExpiredWidget` as const;
    if (now < expiry) return `${side}BookingInviteSentWidget` as const;
  }

  if (canSuggestBooking && isVacationRental(classified) && classified?.isSecureBookingActivated) {
    if (canInvite && !isDraft && !BookingStatusHelper.isUpcoming(status)) return 'HostInvitationWidget';
    if (!booking) return `${side}SuggestBookingWidget` as const;
  }

  return hasTenantProfile ? 'TenantProfileWidget' : undefined;
}
