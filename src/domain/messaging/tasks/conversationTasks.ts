import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { conversationRequestEnded, type createConversationRequest } from '@/core/createConversationRequest';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { askAndTell, BRIEF_MS as duration } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText as text } from '@/services/microservices/extractErrorMessage';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ConversationFlags, type MessagingApiConversation } from '../model/Conversation';
import { isUnsent } from '../model/MessageStateType';
import { normalizeConversation } from '../model/normalizeConversation';
import { findNewest } from '../model/Thread';
import { MessagingSelectors, MessagingSlice } from '../store/MessagingSlice';
import { threadOf, type ConversationKey } from '../store/MessagingState';

const { actions } = MessagingSlice;

type ConversationAction = { payload: ConversationKey };

export function* fetchConversation(messaging: ServiceClient, { payload: { conversationId } }: ConversationAction) {
  async function load() {
    const path = { conversationId };
    const answer = await messaging.get<MessagingApiConversation>('/conversations/{conversationId}', { path });
    return answer.ok && !answer.data?.id ? { ...answer, data: undefined } : answer;
  }
  yield* askAndTell({ toast: `conversation ${conversationId}`, text, duration }, load, {
    success(answer) {
      const conversation = normalizeConversation(answer);
      const { flags, classified } = conversation;
      return [
        actions.conversationSuccess({ conversation }),
        flags.includes(ConversationFlags.BOOKING_REQUEST) &&
          BookingSlice.actions.listBookingsRequest({ filters: { conversationId } }),
        classified && actions.requestFullClassified({ classifiedUuid: classified.id, conversationId }),
      ];
    },
    failure: (_problem, _status, error) => actions.conversationFailure({ error, conversationId }),
    needsBody: true,
  });
}

/** The service gives back the conversation that exists already, if one does. */
export function* createConversation(
  messaging: ServiceClient,
  { payload: { classifiedId, correspondantId, title = '' } }: ReturnType<typeof createConversationRequest>,
) {
  const isStillHere = fromThisScreen();
  const memberId = yield* select(CurrentUserSelectors.memberId);
  if (!memberId) return;
  const data = { title, participantIds: [memberId, correspondantId], adId: classifiedId };
  const post = () => messaging.post<MessagingApiConversation>('/conversations', { data });
  yield* askAndTell({ toast: `conversation with ${correspondantId} about ${classifiedId}`, text, duration }, post, {
    success: (answer) => [
      actions.conversationSuccess({ conversation: normalizeConversation(answer) }),
      isStillHere() && navigateToConversation(answer.id),
      conversationRequestEnded({ correspondantId }),
    ],
    failure: () => conversationRequestEnded({ correspondantId }),
    needsBody: true,
  });
}

export function* hideConversation(messaging: ServiceClient, { payload: { conversationId } }: ConversationAction) {
  const post = () => messaging.post('/conversations/{conversationId}/hide', { path: { conversationId } });
  yield* askAndTell({ toast: `deletion of conversation ${conversationId}`, text, duration }, post, {
    success: () => [
      actions.deleteConversationSuccess({ conversationId }),
      ClassifiedConversationSlice.actions.forgetConversation({ conversationId }),
    ],
    failure: () => actions.deleteConversationFailure({ conversationId }),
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

export function* cancelExpectedReplier(messaging: ServiceClient, { payload: { conversationId } }: ConversationAction) {
  const entry = yield* select(MessagingSelectors.conversationStateById, conversationId);
  const previousExpectedReplierId = entry?.replierBeforeCancelling;
  const path = { conversationId };
  const post = () => messaging.post('/conversations/{conversationId}/cancel_expected_replier', { path });
  yield* askAndTell({ toast: `expected reply in ${conversationId}`, text, duration }, post, {
    success: () => actions.cancelExpectedReplierSuccess({ conversationId }),
    failure: () => actions.cancelExpectedReplierFailure({ conversationId, previousExpectedReplierId }),
  });
}

export function* requestFullClassified(
  platform: PlatformClient,
  { payload: { classifiedUuid, conversationId } }: ReturnType<typeof actions.requestFullClassified>,
) {
  yield* ask(() => platform.getNewClassified({ uuid: classifiedUuid }), {
    success: (ad) => actions.fullClassifiedSuccess({ conversationId, classified: normalizeNewClassifiedResponse(ad) }),
    failure: (problem) => actions.fullClassifiedReject({ conversationId, error: problem?.detail }),
  });
}
