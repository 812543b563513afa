import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { realtimeActions as actions } from './realtimeActions';
import { RealtimeMessagingService } from './RealtimeMessagingService';

const TYPING_MS = 3000;

/** Opens the socket unless it is open, and hands its events to the store. For after every sign-in. */
export function init() {
  const { dispatch, getState } = storeAccess;
  const memberId = CurrentUserSelectors.memberId(getState());
  const service = RealtimeMessagingService.getInstance();
  const typingTimers = new Map<string, ReturnType<typeof setTimeout>>();

  service.onReconnected = () => dispatch(actions.reconnected());

  service.onUserTyping(({ data: { conversationId: id, userId } }) => {
    if (userId === memberId) return;
    if (typingTimers.has(id)) clearTimeout(typingTimers.get(id));
    else dispatch(actions.correspondantIsTyping({ id }));

    const stop = () => {
      typingTimers.delete(id);
      dispatch(actions.correspondantStoppedTyping({ id }));
    };
    typingTimers.set(id, setTimeout(stop, TYPING_MS));
  });

  service.onCursorRead(({ data: { conversationId, userId, messageId } }) => {
    if (userId !== memberId) dispatch(actions.updateCursorRead({ conversationId, messageId }));
  });

  service.onConversationChanged(({ data: { changeType, conversation } }) => {
    const { id: conversationId, flags, expectedReplier: expectedReplierId } = conversation;
    if (changeType === 'conversation_deleted') dispatch(actions.deleteConversation({ conversationId }));
    if (changeType === 'flags_updated') dispatch(actions.updateFlags({ conversationId, flags }));
    if (changeType === 'expected_replier_updated') {
      dispatch(actions.updateExpectedReplier({ conversationId, expectedReplierId }));
    }
  });

  service.onMessageChanged(({ data: { changeType, message } }) => {
    const { id: messageId, conversationId, localId, authorUserId } = message;
    const isOwnMessage = authorUserId === memberId;
    if (changeType === 'added') dispatch(actions.messageAdded({ message, localId, isOwnMessage }));
    if (changeType === 'updated') dispatch(actions.messageUpdated({ message, localId }));
    if (changeType === 'deleted') dispatch(actions.deleteMessage({ conversationId, messageId }));
  });
}
