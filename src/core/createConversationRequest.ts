import { createAction } from '@reduxjs/toolkit';

/**
 * Creates a conversation with a member, about an ad if there is one, and opens it.
 * Messaging binds its worker; reviews and bookings, which lie below messaging, ask for it too.
 */
export const createConversationRequest = createAction<{
  correspondantId: string;
  classifiedId?: string;
  title?: string;
}>('Conversations/createConversationRequest');

/** Whatever became of it: who asked may stop waiting. */
export const conversationRequestEnded = createAction<{ correspondantId: string }>('Conversations/requestEnded');
