import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm } from '../../catalogue/payloads';

/** The platform's older messaging. Conversations now go through the messaging service. */
export const messagingEndpoints = endpoints({
  getConversationList: ['GET v2/messaging/conversations', 'AdvancedApiError', query<ApiForm>()],
  getClassifiedConversation: [
    'GET v2/messaging/conversations',
    'AdvancedApiError',
    query<ApiForm>({ before: { itemsPerPage: 1 } }),
  ],
  getStatusAndConversationList: ['GET v2/messaging/status_and_conversations', 'AdvancedApiError', query<ApiForm>()],
  getConversation: [
    'GET v2/messaging/conversations/{conversationId}',
    'AdvancedApiError',
    query<ApiForm>({ without: ['conversationId'] }),
  ],
  sendMessage: ['POST v2/messaging/messages', 'AdvancedApiError', body<ApiForm>()],
  markAsRead: ['PUT v2/messaging/conversations/{id}/mark-as-read', 'AdvancedApiError'],
  cancelExpectedReplier: ['POST v2/messaging/conversations/{id}/cancel-expected-replier', 'AdvancedApiError'],
  deleteMessage: ['DELETE v2/messaging/conversations/{id}', 'asIs'],
});
