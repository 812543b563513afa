import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, heldIn } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import { requestAt } from '@/core/request';
import { AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { realtimeActions as told } from '@/services/realtime/realtimeActions';
import { ConversationFlags, type Conversation } from '../model/Conversation';
import type { Message } from '../model/Message';
import { isUnsent, type MessageStateType } from '../model/MessageStateType';
import { append, EMPTY_THREAD, findNewest, holds, type Thread } from '../model/Thread';
import {
  loaded,
  plain,
  setItem,
  sharedState,
  threadOf,
  type About,
  type HeldConversation,
  type MessagingState,
} from './MessagingState';

type Counted = PayloadAction<{ id: string; nbUnreadMessages: number }>;

const fetching = requestAt(
  ({ conversationByIds }: MessagingState, { conversationId }: About) => [entryIn(conversationByIds, conversationId)],
  { status: 'requestStatusType', clearedBy: [] },
);

function loadedAt(state: MessagingState, { conversationId }: About) {
  const entry = loaded(state, conversationId);
  return entry ? [entry] : [];
}

const cancelling = requestAt(loadedAt, { status: 'cancelExpectedReplierStatus', clearedBy: [] });

const fullAd = requestAt(
  (state: MessagingState, about: About) => loadedAt(state, about).map(({ item }) => (item.fullClassified ??= {})),
  { clearedBy: [] },
);

/** A conversation that isn't held stays unknown: half a record would be a blank row in the list. */
function write(state: MessagingState, id: string, fields: Partial<HeldConversation>) {
  Object.assign(loaded(state, id)?.item ?? {}, fields);
}

/** A count of 0 keeps the held one, which has the messages that came since. */
function restoreUnread(state: MessagingState, { payload: { id, nbUnreadMessages } }: Counted) {
  if (nbUnreadMessages) write(state, id, { nbUnreadMessages });
}

function remove(state: MessagingState, { payload }: PayloadAction<About>) {
  if (heldIn(state.conversationByIds, payload.conversationId)) delete state.conversationByIds[payload.conversationId];
}

/** Only this phone knows what it has sent, and whether a file that hasn't reached the service is on its way or has failed. */
function reloaded(messages: Message[], held: Thread): MessageStateType[] {
  const sent = new Set(held.latest.flatMap(({ item, statusType }) => (statusType === 'RESOLVED' ? item.id : [])));
  const fileOf = ({ id }: Message) => findNewest(held, ({ item }) => item.id === id)?.attachmentStatus;
  return messages.map((item) => ({
    item,
    ...(sent.has(item.id) && { statusType: 'RESOLVED' }),
    ...(item.attachment && !item.attachment.url && { attachmentStatus: fileOf(item) }),
  }));
}

/** What the answer of a fetch doesn't know of: messages that are unsent, or that have come since the fetch began. */
const missingIn = (answered: Thread, held: Thread, before: Thread) =>
  held.latest.filter((entry) => isUnsent(entry) || !(holds(before, entry.item) || holds(answered, entry.item)));

/** One conversation, apart from its messages. */
export const ConversationSlice = createSlice({
  ...sharedState,
  reducers: {
    requestConversation: fetching.pending((entry) => {
      entry.threadBeforeFetch = plain(entry.messages);
    }),
    conversationSuccess(state, { payload }: PayloadAction<{ conversation: Conversation }>) {
      const { messages, ...item } = payload.conversation;
      const entry = entryIn(state.conversationByIds, item.id);
      setItem(entry, mergeStateDeepRight(plain(entry.item), item));
      const held = threadOf(entry);
      const answered = append(EMPTY_THREAD, reloaded(messages, held));
      entry.messages = append(answered, missingIn(answered, held, entry.threadBeforeFetch ?? held));
      delete entry.threadBeforeFetch;
      entry.requestStatusType = 'RESOLVED';
      delete entry.error;
      if (state.requestStatusType === 'PENDING') (state.fetchedMeanwhile ??= []).push(item.id);
    },
    conversationFailure: fetching.rejected(),

    requestMarkConversationAsRead(state, { payload: { id } }: PayloadAction<{ id: string }>) {
      const entry = loaded(state, id);
      if (!entry) return;
      entry.unreadBeforeMarking = entry.item.nbUnreadMessages;
      entry.item.nbUnreadMessages = 0;
    },
    markConversationAsReadSuccess: restoreUnread,
    markConversationAsReadFailure: restoreUnread,

    requestDeleteConversation(state, { payload }: PayloadAction<About>) {
      entryIn(state.conversationByIds, payload.conversationId).deleteStatusType = 'PENDING';
    },
    deleteConversationSuccess: remove,
    deleteConversationFailure(state, { payload }: PayloadAction<About>) {
      entryIn(state.conversationByIds, payload.conversationId).deleteStatusType = 'REJECTED';
    },

    requestCancelExpectedReplier: cancelling.pending((entry) => {
      entry.replierBeforeCancelling = entry.item.expectedReplierId;
      entry.item.expectedReplierId = undefined;
    }),
    cancelExpectedReplierSuccess: cancelling.resolved(),
    cancelExpectedReplierFailure(state, { payload }: PayloadAction<About<{ previousExpectedReplierId?: string }>>) {
      for (const entry of loadedAt(state, payload)) {
        entry.cancelExpectedReplierStatus = 'REJECTED';
        entry.item.expectedReplierId = payload.previousExpectedReplierId;
      }
    },

    requestFullClassified: fullAd.pending<About<{ classifiedUuid: string }>>(),
    fullClassifiedSuccess: fullAd.resolved((ad, { classified }: About<{ classified: NewClassified }>) => {
      ad.item = classified;
    }),
    fullClassifiedReject: fullAd.rejected(),
  },
  extraReducers: (builder) =>
    builder
      .addCase(told.deleteConversation, remove)
      .addCase(told.correspondantIsTyping, (state, { payload }) =>
        write(state, payload.id, { correspondantIsTyping: true }),
      )
      .addCase(told.correspondantStoppedTyping, (state, { payload }) =>
        write(state, payload.id, { correspondantIsTyping: false }),
      )
      .addCase(told.updateCursorRead, (state, { payload }) =>
        write(state, payload.conversationId, { cursorRead: payload.messageId }),
      )
      .addCase(told.updateFlags, (state, { payload }) =>
        write(state, payload.conversationId, { flags: payload.flags ?? [] }),
      )
      .addCase(told.updateExpectedReplier, (state, { payload }) => {
        for (const entry of loadedAt(state, payload)) {
          entry.item.expectedReplierId = payload.expectedReplierId ?? undefined;
          delete entry.replierBeforeSending;
        }
      })
      .addCase(AskQuestionSlice.actions.markQuestionAsAnswered, (state, { payload }) => {
        const item = loaded(state, payload.conversationId)?.item;
        if (item) item.flags = item.flags.filter((flag) => flag !== ConversationFlags.VACATION_QUESTION);
      }),
});
