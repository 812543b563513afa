import { createAction } from '@reduxjs/toolkit';
import type { RealtimeMessage } from './normalizeDownEvent';

const event = <Payload>(name: string) => createAction<Payload>(`realtime/${name}`);

type Of<Fields = unknown> = { conversationId: string } & Fields;
type Arrived = { message: RealtimeMessage; localId?: string };

/** What the socket tells the store. The messaging feature, which lies above this room, listens to them. */
export const realtimeActions = {
  /** After a break, of which the service tells nothing: what is held may be out of date. */
  reconnected: event<void>('reconnected'),
  correspondantIsTyping: event<{ id: string }>('correspondantIsTyping'),
  correspondantStoppedTyping: event<{ id: string }>('correspondantStoppedTyping'),
  updateCursorRead: event<Of<{ messageId: string }>>('updateCursorRead'),
  deleteConversation: event<Of>('deleteConversation'),
  updateExpectedReplier: event<Of<{ expectedReplierId?: string | null }>>('updateExpectedReplier'),
  updateFlags: event<Of<{ flags?: string[] }>>('updateFlags'),
  /** The message is in the service's form, and its conversation may not be loaded. */
  messageAdded: event<Arrived & { isOwnMessage: boolean }>('messageAdded'),
  messageUpdated: event<Arrived>('messageUpdated'),
  deleteMessage: event<Of<{ messageId: string }>>('deleteMessage'),
};
