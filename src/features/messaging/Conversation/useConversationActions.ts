/*
 * Gathers what a member can do in a conversation: send or retry a message, signal typing, and open
 * an image, along with the tracking of these. Every handler takes the conversation and the member
 * from the store at the moment of the call. Messages leave through one dispatch, whether new or
 * retried, while typing notices go straight to the realtime service. The handlers are rebuilt only
 * for another store or conversation.
 */
import { useMemo, useRef } from 'react';
import { useStore } from 'react-redux';
import { v4 as uuid } from 'uuid';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { AttachmentType, type LocalMessage } from '@/domain/messaging/model/Message';
import { entriesOf } from '@/domain/messaging/model/Thread';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { navigateToImagesViewerScreenAction } from '@/navigation/destinations/pictures';
import { RealtimeMessagingService } from '@/services/realtime/RealtimeMessagingService';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import type { Draft } from '../composer/ConversationInputMessage';
import { getConversationType } from './conversationTracking';

const TYPING_NOTICE_INTERVAL = 1000;

/** They read the store when they are called, so they never change and no message is drawn again for them. */
export function useConversationActions(conversationId: string) {
  const store = useStore<RootState>();
  // Minus infinity lets the first keystroke through whatever the clock says. It is a ref so that
  // recording a notice causes no render.
  const lastTypingNotice = useRef(-Infinity);

  return useMemo(() => {
    const getConversation = () => MessagingSelectors.conversationById(store.getState(), conversationId);
    // The fallback is a string, so an absent expected replier, which is undefined, never equals an
    // absent member in the comparison further down.
    const memberId = () => CurrentUserSelectors.userUuid(store.getState()) ?? '';
    const send = (message: LocalMessage) =>
      store.dispatch(MessagingSlice.actions.sendMessage({ conversationId, message }));
    const trackAttachment = () =>
      trackQvlEvent('messaging - attachment clicked ', { conversation_type: getConversationType(getConversation()) });

    // A retry dispatches the message it is given unchanged, so it keeps its id and creation time.
    return {
      onRetrySendMessage: send,
      onDisplayAttachmentEventTracker: trackAttachment,

      /** A message holds one attachment: the text goes with the first. */
      onSendMessage({ text, isAnswerRequired, attachments }: Draft) {
        const conversation = getConversation();
        // An unknown conversation ends the call before anything is tracked or sent.
        if (!conversation) return;
        const type = getConversationType(conversation);
        // Must be tracked before the sending below: the conversation counts as new while the store
        // holds no last message, and sending may change that. The lead type has two values, so an
        // 'ad' conversation is reported there as 'member'.
        trackQvlEvent('messaging - new message sent', {
          conversation_type: type,
          answer_requested: !!conversation.expectedReplierId,
          lead_type: type === 'pro' ? 'pro' : 'member',
          new_conversation_created: !MessagingSelectors.lastMessageById(store.getState(), conversationId),
          has_attachment: attachments.length > 0,
        });

        const commonFields = {
          conversationId,
          from: memberId(),
          isReplyExpected: isAnswerRequired,
          title: conversation.title,
        };
        // "Hi" with files A, B and C gives three messages: "Hi" with A, then B and C without text.
        // With no attachment, the first is undefined and a single message carries the text.
        const [first, ...others] = attachments;
        for (const content of [
          { text, attachment: first },
          ...others.map((attachment) => ({ text: '', attachment })),
        ]) {
          // The id and time are made inside the loop, so each part is a message of its own that
          // can fail and be retried alone.
          send({ ...commonFields, ...content, id: uuid(), createdAt: new Date().toISOString() });
        }
      },

      onTextInputChange() {
        // After a notice at 0 ms, a keystroke at 400 ms is dropped and one at 1000 ms goes out.
        // Nothing is queued, so dropped keystrokes are not reported later.
        if (Date.now() - lastTypingNotice.current < TYPING_NOTICE_INTERVAL) return;
        lastTypingNotice.current = Date.now();
        RealtimeMessagingService.getInstance().sendUserTyping(conversationId);
      },

      onAddAttachmentEventTracker() {
        const conversation = getConversation();
        // True only when the reply is expected from this member, whereas the sending event counts
        // any expected replier.
        trackQvlEvent('messaging - add attachment clicked ', {
          conversation_type: getConversationType(conversation),
          has_unread_message: !!conversation?.nbUnreadMessages,
          has_answer_requested: conversation?.expectedReplierId === memberId(),
        });
      },

      onPressImage(url: string) {
        trackAttachment();
        // Keeps the thread's order and leaves out deleted images and those that have no address
        // yet.
        const images = entriesOf(MessagingSelectors.messagesById(store.getState(), conversationId)).flatMap(
          ({ item: { attachment, isDeleted } }) =>
            attachment?.type === AttachmentType.IMAGE && attachment.url && !isDeleted ? { uri: attachment.url } : [],
        );
        // The same address can occur more than once; the search from the end picks its last
        // occurrence. If it is not found, -1 becomes 0 and the viewer starts at the first image.
        const pressedIndex = images.findLastIndex(({ uri }) => uri === url);
        const initialIndex = Math.max(pressedIndex, 0);
        if (images.length) store.dispatch(navigateToImagesViewerScreenAction({ images, initialIndex }));
      },
    };
  }, [store, conversationId]);
}
