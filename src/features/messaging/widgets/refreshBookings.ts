import { put, select } from 'typed-redux-saga';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ConversationFlags } from '@/domain/messaging/model/Conversation';
import { MessagingSelectors } from '@/domain/messaging/store/MessagingSlice';
import type { realtimeActions } from '@/services/realtime/realtimeActions';

/** No frame tells of a booking. The flags change when the host confirms dates or first invites: the card must follow. */
export function* refreshBookings({ payload }: ReturnType<typeof realtimeActions.updateFlags>) {
  const { conversationId, flags } = payload;
  const isInStore = yield* select((state) => !!MessagingSelectors.conversationById(state, conversationId));
  if (!isInStore || !flags?.includes(ConversationFlags.BOOKING_REQUEST)) return;
  yield* put(BookingSlice.actions.listBookingsRequest({ filters: { conversationId } }));
}
