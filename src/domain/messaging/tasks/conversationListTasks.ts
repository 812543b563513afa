import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { call, put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { ConversationFlags, type Conversation, type MessagingApiConversation } from '../model/Conversation';
import { normalizeConversation, normalizeConversationList } from '../model/normalizeConversation';
import { MessagingSelectors, MessagingSlice } from '../store/MessagingSlice';
import { errorToast, failing } from './failing';

const { actions } = MessagingSlice;
const ofAd = ClassifiedConversationSlice.actions;

interface Page {
  conversations?: MessagingApiConversation[] | null;
  nextPageToken?: string | null;
}

const unreadIn = (conversations: Pick<Conversation, 'nbUnreadMessages'>[]) =>
  actions.setConversationStatus({
    statusCounters: { unreadCount: conversations.reduce((sum, { nbUnreadMessages }) => sum + nbUnreadMessages, 0) },
  });

export function* fetchConversationList(
  messaging: ServiceClient,
  { payload = {} }: ReturnType<typeof actions.requestConversationList>,
) {
  const request = { ...payload, isBackgroundRefresh: !!payload.isBackgroundRefresh };
  let page: Conversation[] | undefined;
  yield* ask(() => messaging.get<Page>('/conversations', { query: { nextPageToken: request.nextPageToken } }), {
    success({ conversations, nextPageToken }) {
      page = normalizeConversationList(conversations ?? []);
      return actions.conversationListSuccess({ conversationList: page, request, nextPageToken });
    },
    ...failing((error) => [actions.conversationListFailure({ error, request }), errorToast(error)]),
    needsBody: true,
  });
  if (!page) return;

  yield* put(unreadIn(yield* select(MessagingSelectors.conversationList)));

  const booked = page.filter(({ flags }) => flags.includes(ConversationFlags.BOOKING_REQUEST));
  yield* put(BookingSlice.actions.listBookingsRequest({ filters: { conversationId: booked.map(({ id }) => id) } }));
}

export function* fetchConversationsUpdate() {
  yield* put(actions.requestConversationList({ isBackgroundRefresh: true }));
}

/** For the dot and the icon's badge, until the list is loaded and counts by itself. Nobody asked: a failure is untold. */
export function* countUnreadMessages(messaging: ServiceClient) {
  if (yield* select(MessagingSelectors.isListCounting)) return;
  const answer = yield* call(() => messaging.get<Page>('/conversations'));
  if (!answer.ok || !answer.data || (yield* select(MessagingSelectors.isListCounting))) return;
  yield* put(unreadIn(normalizeConversationList(answer.data.conversations ?? [])));
}

/** The service finds a conversation by its two members and its ad, in whichever roles. */
const conversationHash = (ids: string[]) => bytesToHex(sha256(utf8ToBytes([...ids].sort().join(':'))));

export function* requestClassifiedConversation(
  messaging: ServiceClient,
  { payload: { classifiedId, ownerId } }: ReturnType<typeof ofAd.requestClassifiedConversation>,
) {
  const memberId = (yield* select(CurrentUserSelectors.memberId)) ?? '';
  const lookUp = () =>
    messaging.get<Page>('/conversations', { query: { hash: conversationHash([memberId, ownerId, classifiedId]) } });
  yield* ask(lookUp, {
    success({ conversations }) {
      const found = conversations?.[0];
      return ofAd.classifiedConversationSuccess({ classifiedId, conversation: found && normalizeConversation(found) });
    },
    ...failing((error) => ofAd.classifiedConversationFailure({ error, classifiedId })),
    needsBody: true,
  });
}
