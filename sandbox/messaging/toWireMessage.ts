/*
 * Gives a message its wire shape; a deleted one keeps its id, author and date, but its text and
 * attachment become null.
 */
import type { Message } from './Conversation';

export const toWireMessage = (message: Message) => ({
  id: message.id,
  conversationId: message.conversationId,
  authorUserId: message.authorUuid,
  createdAt: message.createdAt,
  text: (!message.isDeleted && message.text) || null,
  attachment: (!message.isDeleted && message.attachment) || null,
  isSystemMessage: !!message.isSystemMessage,
  isDeleted: !!message.isDeleted,
});
