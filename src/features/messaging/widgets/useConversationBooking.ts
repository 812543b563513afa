import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ConversationFlags, type Conversation } from '@/domain/messaging/model/Conversation';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import { formatPeriodAsPair } from '@/i18n/dates/formatPeriod';
import { navigateToRLXClassifiedDetailAction } from '@/navigation/destinations/classifiedDetail';
import { useNavigationParam } from '@/navigation/useNavigationParam';

/** An older draft or invitation may have been paid for after a younger request was refused. */
const timeOf = ({ sentAt, createdAt }: Booking) => Date.parse(sentAt ?? createdAt);

/** The conversation's most recent booking: the earlier ones no longer tell where it stands. */
export const selectLatestBooking = (state: RootState, conversationId: string | undefined) =>
  BookingSelectors.bookingsByConversationId(state, conversationId).reduce<Booking | undefined>(
    (latest, one) => (latest && timeOf(latest) > timeOf(one) ? latest : one),
    undefined,
  );

/**
 * Whether the conversation's bookings have come, if it has any: a guest whose request is only on its way to this phone
 * would be asked to book again.
 */
export const selectAreBookingsKnown = (state: RootState, conversation?: Pick<Conversation, 'id' | 'flags'>) =>
  !conversation?.flags.includes(ConversationFlags.BOOKING_REQUEST) ||
  BookingSelectors.hasReadConversation(state, conversation.id);

/** The conversation of the screen around the caller, which may be that of its details. */
export function useOwnConversation() {
  const conversationId = useNavigationParam('CONVERSATION_SCREEN', 'conversationId');
  const conversation = useTypedSelector((state) => MessagingSelectors.conversationById(state, conversationId));
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  return { conversationId, conversation, memberId, isMyAd: !!memberId && conversation?.classified?.owner === memberId };
}

export function useConversationBooking() {
  const dispatch = useDispatch();
  const { conversationId, conversation, isMyAd } = useOwnConversation();
  const booking = useTypedSelector((state) => selectLatestBooking(state, conversationId));
  const { classified: shortAd, fullClassified } = conversation ?? {};
  // The full record comes last, or never: until then the others tell what a press needs.
  const classified: Pick<NewClassified, 'uuid' | 'slug' | 'currency'> = {
    uuid: shortAd?.id,
    slug: shortAd?.slug,
    currency: booking?.classified?.currency ?? shortAd?.currency,
    ...fullClassified?.item,
  };
  const [dateFrom, dateEnd] = booking ? formatPeriodAsPair(booking.startedAt, booking.endedAt) : [];

  function onNavigateToClassified() {
    const { uuid, slug = '' } = classified;
    if (uuid) dispatch(navigateToRLXClassifiedDetailAction({ uuid, slug, isCalendarDisplayed: true }));
  }

  return { booking, conversation, isMyAd, classified, dateFrom, dateEnd, onNavigateToClassified };
}
