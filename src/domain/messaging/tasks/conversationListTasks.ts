import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { extractErrorMessage, serviceFailureText } from '@/services/microservices/extractErrorMessage';
import { ConversationFlags, type Conversation, type MessagingApiConversation } from '../model/Conversation';
import { normalizeConversation, normalizeConversationList } from '../model/normalizeConversation';
import { countUnread, MessagingSelectors, MessagingSlice } from '../store/MessagingSlice';

const { actions } = MessagingSlice;
const adConversation = ClassifiedConversationSlice.actions;

interface Page {
  conversations?: MessagingApiConversation[] | null;
  nextPageToken?: string | null;
}

export function* fetchConversationList(
  messaging: ServiceClient,
  { payload = {} }: ReturnType<typeof actions.requestConversationList>,
) {
  const request = { ...payload, isBackgroundRefresh: !!payload.isBackgroundRefresh };
  let page: Conversation[] | undefined;
  const load = () => messaging.get<Page>('/conversations', { query: { nextPageToken: request.nextPageToken } });
  yield* askAndTell({ toast: 'conversations', text: serviceFailureText, duration: BRIEF_MS }, load, {
    success({ conversations, nextPageToken }) {
      page = normalizeConversationList(conversations ?? []);
      return actions.conversationListSuccess({ conversationList: page, request, nextPageToken });
    },
    failure: (_problem, _status, error) => actions.conversationListFailure({ error, request }),
    // Nobody asked: a message came in, or the connection came back, whatever the member is doing.
    isShown: () => request.isBackgroundRefresh,
    needsBody: true,
  });

  const bookingConversations = page?.filter(({ flags }) => flags.includes(ConversationFlags.BOOKING_REQUEST)) ?? [];
  // An empty filter would ask for every booking that the member has ever had.
  if (!bookingConversations.length) return;
  yield* put(
    BookingSlice.actions.listBookingsRequest({ filters: { conversationId: bookingConversations.map(({ id }) => id) } }),
  );
}

export function* fetchConversationsUpdate() {
  yield* put(actions.requestConversationList({ isBackgroundRefresh: true }));
}

/** For the dot and the icon's badge, until the list is loaded and counts by itself. Nobody asked: a failure is untold. */
export function* countUnreadMessages(messaging: ServiceClient) {
  if (yield* select(MessagingSelectors.isListCounting)) return;
  const answer = yield* call(() => messaging.get<Page>('/conversations'));
  if (!answer.ok || !answer.data || (yield* select(MessagingSelectors.isListCounting))) return;
  const unreadCount = countUnread(normalizeConversationList(answer.data.conversations ?? []));
  yield* put(actions.setConversationStatus({ statusCounters: { unreadCount } }));
}

/** The service finds a conversation by its two members and its ad, in whichever roles. */
const conversationHash = (ids: string[]) => bytesToHex(sha256(utf8ToBytes([...ids].sort().join(':'))));

export function* requestClassifiedConversation(
  messaging: ServiceClient,
  { payload: { classifiedId, ownerId } }: ReturnType<typeof adConversation.requestClassifiedConversation>,
) {
  const memberId = (yield* select(CurrentUserSelectors.memberId)) ?? '';
  const lookUp = () =>
    messaging.get<Page>('/conversations', { query: { hash: conversationHash([memberId, ownerId, classifiedId]) } });
  yield* ask(lookUp, {
    success({ conversations }) {
      const found = conversations?.[0];
      return adConversation.classifiedConversationSuccess({
        classifiedId,
        conversation: found && normalizeConversation(found),
      });
    },
    failure: (problem, status) =>
      adConversation.classifiedConversationFailure({ error: extractErrorMessage(problem, status), classifiedId }),
    needsBody: true,
  });
}
