import { createAction } from '@reduxjs/toolkit';
import type { RealtimeMessage } from './normalizeDownEvent';

const eventAction = <Payload>(name: string) => createAction<Payload>(`realtime/${name}`);

type InConversation<Fields = unknown> = { conversationId: string } & Fields;
type MessagePayload = { message: RealtimeMessage; localId?: string };

/** What the socket tells the store. The messaging feature, which lies above this room, listens to them. */
export const realtimeActions = {
  /** After a break, of which the service tells nothing: what is held may be out of date. */
  reconnected: eventAction<void>('reconnected'),
  correspondantIsTyping: eventAction<{ id: string }>('correspondantIsTyping'),
  correspondantStoppedTyping: eventAction<{ id: string }>('correspondantStoppedTyping'),
  updateCursorRead: eventAction<InConversation<{ messageId: string }>>('updateCursorRead'),
  deleteConversation: eventAction<InConversation>('deleteConversation'),
  updateExpectedReplier: eventAction<InConversation<{ expectedReplierId?: string | null }>>('updateExpectedReplier'),
  updateFlags: eventAction<InConversation<{ flags?: string[] }>>('updateFlags'),
  /** The message is in the service's form, and its conversation may not be loaded. */
  messageAdded: eventAction<MessagePayload & { isOwnMessage: boolean }>('messageAdded'),
  messageUpdated: eventAction<MessagePayload>('messageUpdated'),
  deleteMessage: eventAction<InConversation<{ messageId: string }>>('deleteMessage'),
};
