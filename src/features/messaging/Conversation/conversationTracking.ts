/*
 * Turns a conversation and its latest booking into the properties of the page view event. The hook
 * waits for two independent loads, the ad's record and the bookings, and reports once neither is
 * running. The conversation type is worked out separately because other conversation events send
 * it too.
 */
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingStatus, BookingStatusHelper } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import { LegacyClassifiedDetailsSelectors } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { ConversationFlags } from '@/domain/messaging/model/Conversation';
import type { StoredConversation } from '@/domain/messaging/store/MessagingState';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { selectLatestBooking } from '../widgets/useConversationBooking';

const TRACKED_AS_THEY_ARE = [BookingStatus.SENT, BookingStatus.DECLINED, BookingStatus.CANCELED];

/**
 * An ad takes precedence over the scouting flag, so a flagged conversation about an ad is still
 * 'ad'. A missing conversation counts as 'member'.
 */
export function getConversationType(conversation?: StoredConversation) {
  if (conversation?.classified) return 'ad';
  return conversation?.flags.includes(ConversationFlags.PRO_REAL_ESTATE_SCOUTING) ? 'pro' : 'member';
}

/**
 * The approved statuses share one label and the three listed ones keep their own value. Any other
 * status, or no booking, gives undefined.
 */
const mapBookingStatusToAnalyticsBookingStatus = (status?: BookingStatus) =>
  BookingStatusHelper.isApproved(status) ? 'approved' : TRACKED_AS_THEY_ARE.find((one) => one === status);

/** Records the view, unless it is covered, each time that the ad's record or the bookings have finished loading. */
export function useConversationPageView(conversation?: StoredConversation) {
  const isInFrontNow = useIsInFrontNow();
  const booking = useTypedSelector((state) => selectLatestBooking(state, conversation?.id));
  const areBookingsFetching = useTypedSelector(BookingSelectors.isFetching);
  const isAdFetching = useTypedSelector((state) =>
    LegacyClassifiedDetailsSelectors.isFetching(state, conversation?.classified?.slug ?? ''),
  );

  useUpdate(() => {
    // When one load ends before the other, the first run stops here and the second one records the
    // view.
    if (isAdFetching || areBookingsFetching || !isInFrontNow()) return;
    const ad = conversation?.fullClassified?.item;
    trackQvlEvent('messaging - conversation page viewed', {
      conversation_type: getConversationType(conversation),
      has_unread_message: !!conversation?.nbUnreadMessages,
      has_answer_requested: !!conversation?.expectedReplierId,
      new_conversation_created: false,
      ad_category: ad?.category,
      ad_type: ad?.type,
      has_online_booking_activated: ad?.isSecureBookingActivated,
      booking_id: booking?.uuid,
      booking_status_is: mapBookingStatusToAnalyticsBookingStatus(booking?.status),
    });
  }, [!!isAdFetching, areBookingsFetching]);
}
