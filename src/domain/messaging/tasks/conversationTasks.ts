import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import type { createConversationRequest } from '@/core/createConversationRequest';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ConversationFlags, type MessagingApiConversation } from '../model/Conversation';
import { isUnsent } from '../model/MessageStateType';
import { normalizeConversation } from '../model/normalizeConversation';
import { findNewest } from '../model/Thread';
import { MessagingSelectors, MessagingSlice } from '../store/MessagingSlice';
import { threadOf, type About } from '../store/MessagingState';
import { errorToast, failing } from './failing';

const { actions } = MessagingSlice;

type Asked = { payload: About };

export function* fetchConversation(messaging: ServiceClient, { payload: { conversationId } }: Asked) {
  const path = { conversationId };
  const failed = failing((error) => [actions.conversationFailure({ error, conversationId }), errorToast(error)]);
  yield* ask(() => messaging.get<MessagingApiConversation>('/conversations/{conversationId}', { path }), {
    success(answer) {
      if (!answer.id) return failed.failure(undefined);
      const conversation = normalizeConversation(answer);
      const { flags, classified } = conversation;
      return [
        actions.conversationSuccess({ conversation }),
        flags.includes(ConversationFlags.BOOKING_REQUEST) &&
          BookingSlice.actions.listBookingsRequest({ filters: { conversationId } }),
        classified && actions.requestFullClassified({ classifiedUuid: classified.id, conversationId }),
      ];
    },
    ...failed,
    needsBody: true,
  });
}

/** The service gives back the conversation that exists already, if one does. */
export function* createConversation(
  messaging: ServiceClient,
  { payload: { classifiedId, correspondantId, title = '' } }: ReturnType<typeof createConversationRequest>,
) {
  const memberId = yield* select(CurrentUserSelectors.memberId);
  if (!memberId) return;
  const data = { title, participantIds: [memberId, correspondantId], adId: classifiedId };
  yield* ask(() => messaging.post<MessagingApiConversation>('/conversations', { data }), {
    success: (answer) => [
      actions.conversationSuccess({ conversation: normalizeConversation(answer) }),
      navigateToConversation(answer.id),
    ],
    ...failing(errorToast),
    needsBody: true,
  });
}

export function* hideConversation(messaging: ServiceClient, { payload: { conversationId } }: Asked) {
  yield* ask(() => messaging.post('/conversations/{conversationId}/hide', { path: { conversationId } }), {
    success: () => actions.deleteConversationSuccess({ conversationId }),
    ...failing((error) => [actions.deleteConversationFailure({ conversationId }), errorToast(error)]),
  });
}

export function* markAsRead(messaging: ServiceClient, { payload: { id } }: { payload: { id: string } }) {
  const entry = yield* select(MessagingSelectors.conversationStateById, id);
  const cursorRead = findNewest(threadOf(entry), (message) => !isUnsent(message))?.item.id ?? '';
  yield* ask(() => messaging.post('/conversations/{id}/mark_as_read', { path: { id }, data: { cursorRead } }), {
    success: () => [
      actions.markConversationAsReadSuccess({ id, nbUnreadMessages: 0 }),
      actions.requestConversationList({ isBackgroundRefresh: true }),
    ],
    failure: () => actions.markConversationAsReadFailure({ id, nbUnreadMessages: entry?.unreadBeforeMarking ?? 0 }),
  });
}

export function* cancelExpectedReplier(messaging: ServiceClient, { payload: { conversationId } }: Asked) {
  const entry = yield* select(MessagingSelectors.conversationStateById, conversationId);
  const previousExpectedReplierId = entry?.replierBeforeCancelling;
  const path = { conversationId };
  yield* ask(() => messaging.post('/conversations/{conversationId}/cancel_expected_replier', { path }), {
    success: () => actions.cancelExpectedReplierSuccess({ conversationId }),
    ...failing((error) => [
      actions.cancelExpectedReplierFailure({ conversationId, previousExpectedReplierId }),
      errorToast(error),
    ]),
  });
}

export function* requestFullClassified(
  platform: PlatformClient,
  { payload: { classifiedUuid, conversationId } }: ReturnType<typeof actions.requestFullClassified>,
) {
  yield* ask(() => platform.getNewClassified({ uuid: classifiedUuid }), {
    success: (ad) => actions.fullClassifiedSuccess({ conversationId, classified: normalizeNewClassifiedResponse(ad) }),
    failure: (problem) => actions.fullClassifiedReject({ conversationId, error: problem?.detail }),
    thrown: ({ message }) => actions.fullClassifiedReject({ conversationId, error: message }),
  });
}
