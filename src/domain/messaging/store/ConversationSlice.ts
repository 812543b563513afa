/*
 * Keeps the state of each conversation: its fetch, its deletion, its unread count, who is expected
 * to reply, and the full ad. Requests change the state at once where the member should see it, and
 * put it back or confirm it when the answer comes. Realtime events write to the same entries, but
 * only where a conversation is already loaded. The delicate part is a fetch that answers late: its
 * messages are merged with those that were sent or received since it began, with the help of a
 * copy of the thread taken at its start.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
import { mergeStateDeepRight } from '@/core/merge';
import { requestAt } from '@/core/request';
import { AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { ConversationFlags, type Conversation } from '../model/Conversation';
import type { Message } from '../model/Message';
import { isUnsent, type MessageStateType } from '../model/MessageStateType';
import { appendEntries, EMPTY_THREAD, findNewest, hasMessage, type Thread } from '../model/Thread';
import {
  loadedEntry,
  plain,
  setItem,
  sharedState,
  threadOf,
  type ConversationKey,
  type StoredConversation,
  type MessagingState,
} from './MessagingState';

type UnreadAction = PayloadAction<{ id: string; nbUnreadMessages: number }>;

/**
 * Uses entryIn, so a conversation can be fetched before it is held: its status then stands on an
 * entry that has no item yet.
 */
const fetchRequest = requestAt(
  ({ conversationByIds }: MessagingState, { conversationId }: ConversationKey) => [
    entryIn(conversationByIds, conversationId),
  ],
  { status: 'requestStatusType', clearedBy: [] },
);

/**
 * An empty list stands for a conversation that isn't loaded, so callers that loop over the result
 * write nothing.
 */
function loadedEntries(state: MessagingState, { conversationId }: ConversationKey) {
  const entry = loadedEntry(state, conversationId);
  return entry ? [entry] : [];
}

/**
 * Has a status field of its own, so that cancelling doesn't overwrite the status of a fetch of the
 * same conversation.
 */
const cancelRequest = requestAt(loadedEntries, { status: 'cancelExpectedReplierStatus', clearedBy: [] });

/**
 * The request state of the ad lives inside the conversation's item, in an object made at first
 * use. Whoever replaces the item has to carry it over.
 */
const fullAdRequest = requestAt(
  (state: MessagingState, about: ConversationKey) =>
    loadedEntries(state, about).map(({ item }) => (item.fullClassified ??= {})),
  { clearedBy: [] },
);

/** A conversation that isn't held stays unknown: half a record would be a blank row in the list. */
function writeFields(state: MessagingState, id: string, fields: Partial<StoredConversation>) {
  // For a conversation that isn't loaded, the fields land on a throwaway object and the state
  // stays as it is.
  Object.assign(loadedEntry(state, id)?.item ?? {}, fields);
}

/** A count of 0 keeps the held one, which has the messages that came since. */
function restoreUnread(state: MessagingState, { payload: { id, nbUnreadMessages } }: UnreadAction) {
  if (nbUnreadMessages) writeFields(state, id, { nbUnreadMessages });
}

function removeConversation(state: MessagingState, { payload }: PayloadAction<ConversationKey>) {
  // Looking first leaves the state untouched for an id that isn't held, even one such as
  // '__proto__' that every plain object answers to.
  if (findEntry(state.conversationByIds, payload.conversationId))
    delete state.conversationByIds[payload.conversationId];
}

/** Only this phone knows what it has sent, and whether a file that hasn't reached the service is on its way or has failed. */
function reloadedEntries(messages: Message[], storedThread: Thread): MessageStateType[] {
  // Only the recent part of the thread is searched, so a sent message that has moved out of it
  // comes back from a reload without its status.
  const sentIds = new Set(
    storedThread.latest.flatMap(({ item, statusType }) => (statusType === 'RESOLVED' ? item.id : [])),
  );
  // Asked only for an attachment without a url; once the service gives one, the file has arrived
  // and an old failure no longer matters.
  const fileOf = ({ id }: Message) => findNewest(storedThread, ({ item }) => item.id === id)?.attachmentStatus;
  return messages.map((item) => ({
    item,
    ...(sentIds.has(item.id) && { statusType: 'RESOLVED' }),
    ...(item.attachment && !item.attachment.url && { attachmentStatus: fileOf(item) }),
  }));
}

/** What the answer of a fetch doesn't know of: messages that are unsent, or that have come since the fetch began. */
const missingEntries = (fetchedThread: Thread, storedThread: Thread, before: Thread) =>
  storedThread.latest.filter(
    (entry) => isUnsent(entry) || !(hasMessage(before, entry.item) || hasMessage(fetchedThread, entry.item)),
  );

/** Each goes back before what had followed it: a message that has failed is no newer for a reload. */
function putBack(entries: MessageStateType[], fetchedThread: Thread, storedThread: Thread) {
  // The array is copied because it is spliced below, and the fetched thread must not change.
  const latest = [...fetchedThread.latest];
  for (const entry of entries) {
    // Say the held messages are m0, local, m2 and the fetched ones m0, m2, m3. Only m2 follows
    // local, it stands at place 1, and local goes in there: m0, local, m2, m3. If nothing that
    // followed is in the answer, the entry goes to the end.
    const laterIds = storedThread.latest.slice(storedThread.latest.indexOf(entry) + 1).map(({ item }) => item.id);
    const place = latest.findIndex(({ item }) => laterIds.includes(item.id));
    latest.splice(place < 0 ? latest.length : place, 0, entry);
  }
  // The recent part is emptied first because its entries are all in the list that is appended.
  return appendEntries({ ...fetchedThread, latest: [] }, latest);
}

/** One conversation, apart from its messages. */
export const ConversationSlice = createSlice({
  ...sharedState,
  reducers: {
    requestConversation: fetchRequest.pending((entry) => {
      // Messages held at this point but absent from the answer are gone from the service; those
      // that appear later are merely too new for it. Without this copy the two can't be told
      // apart.
      entry.threadBeforeFetch = plain(entry.messages);
    }),
    conversationSuccess(state, { payload }: PayloadAction<{ conversation: Conversation }>) {
      const { messages, ...item } = payload.conversation;
      const entry = entryIn(state.conversationByIds, item.id);
      // The fetched fields are merged into the held item, not put in its place, so what only the
      // app knows, such as the full ad, survives.
      setItem(entry, mergeStateDeepRight(plain(entry.item), item));
      const storedThread = threadOf(entry);
      const fetchedThread = appendEntries(EMPTY_THREAD, reloadedEntries(messages, storedThread));
      // Without a copy from the start of the fetch, the held thread stands in for it. Every held
      // message then counts as known before, so only the unsent ones are put back.
      const missing = missingEntries(fetchedThread, storedThread, entry.threadBeforeFetch ?? storedThread);
      entry.messages = putBack(missing, fetchedThread, storedThread);
      // The copy belongs to this fetch alone; left here, it would make the next merge compare with
      // an outdated thread.
      delete entry.threadBeforeFetch;
      entry.requestStatusType = 'RESOLVED';
      delete entry.error;
      // A list page asked for before this answer may lack the conversation, so its id is noted to
      // keep that page from dropping it.
      if (state.requestStatusType === 'PENDING') (state.fetchedMeanwhile ??= []).push(item.id);
    },
    conversationFailure: fetchRequest.rejected(),

    requestMarkConversationAsRead(state, { payload: { id } }: PayloadAction<{ id: string }>) {
      const entry = loadedEntry(state, id);
      if (!entry) return;
      // Has to be read before the count is set to 0 on the next line.
      entry.unreadBeforeMarking = entry.item.nbUnreadMessages;
      entry.item.nbUnreadMessages = 0;
    },
    markConversationAsReadSuccess: restoreUnread,
    markConversationAsReadFailure: restoreUnread,

    requestDeleteConversation(state, { payload }: PayloadAction<ConversationKey>) {
      entryIn(state.conversationByIds, payload.conversationId).deleteStatusType = 'PENDING';
    },
    deleteConversationSuccess: removeConversation,
    deleteConversationFailure(state, { payload }: PayloadAction<ConversationKey>) {
      // The conversation itself was never taken out while the request ran, so a failure has only
      // its status to record.
      entryIn(state.conversationByIds, payload.conversationId).deleteStatusType = 'REJECTED';
    },

    requestCancelExpectedReplier: cancelRequest.pending((entry) => {
      // The replier is noted before it is cleared, or the note would be empty too.
      entry.replierBeforeCancelling = entry.item.expectedReplierId;
      entry.item.expectedReplierId = undefined;
    }),
    cancelExpectedReplierSuccess: cancelRequest.resolved(),
    cancelExpectedReplierFailure(
      state,
      { payload }: PayloadAction<ConversationKey<{ previousExpectedReplierId?: string }>>,
    ) {
      for (const entry of loadedEntries(state, payload)) {
        entry.cancelExpectedReplierStatus = 'REJECTED';
        // What is put back is the replier named by the action, not the one noted on the entry.
        entry.item.expectedReplierId = payload.previousExpectedReplierId;
      }
    },

    requestFullClassified: fullAdRequest.pending<ConversationKey<{ classifiedUuid: string }>>(),
    fullClassifiedSuccess: fullAdRequest.resolved(
      (ad, { classified }: ConversationKey<{ classified: NewClassified }>) => {
        ad.item = classified;
      },
    ),
    fullClassifiedReject: fullAdRequest.rejected(),
  },
  extraReducers: (builder) =>
    builder
      .addCase(realtimeActions.deleteConversation, removeConversation)
      .addCase(realtimeActions.correspondantIsTyping, (state, { payload }) =>
        writeFields(state, payload.id, { correspondantIsTyping: true }),
      )
      .addCase(realtimeActions.correspondantStoppedTyping, (state, { payload }) =>
        writeFields(state, payload.id, { correspondantIsTyping: false }),
      )
      .addCase(realtimeActions.updateCursorRead, (state, { payload }) =>
        writeFields(state, payload.conversationId, { cursorRead: payload.messageId }),
      )
      .addCase(realtimeActions.updateFlags, (state, { payload }) =>
        writeFields(state, payload.conversationId, { flags: payload.flags ?? [] }),
      )
      .addCase(realtimeActions.updateExpectedReplier, (state, { payload }) => {
        // The service's word is final: with the replier noted at sending gone, a message that
        // fails later can't bring that older one back.
        for (const entry of loadedEntries(state, payload)) {
          entry.item.expectedReplierId = payload.expectedReplierId ?? undefined;
          delete entry.replierBeforeSending;
        }
      })
      .addCase(AskQuestionSlice.actions.markQuestionAsAnswered, (state, { payload }) => {
        const item = loadedEntry(state, payload.conversationId)?.item;
        // Other flags stay, and a conversation that isn't loaded is passed over.
        if (item) item.flags = item.flags.filter((flag) => flag !== ConversationFlags.VACATION_QUESTION);
      }),
});
