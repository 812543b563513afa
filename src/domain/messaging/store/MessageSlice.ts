import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import type { LocalMessage, Message } from '../model/Message';
import type { AttachmentStatus, MessageStateType } from '../model/MessageStateType';
import { appendEntries, hasMessage, replaceEntry, unsentOf } from '../model/Thread';
import {
  changeThread,
  loadedEntry,
  plain,
  sharedState,
  threadOf,
  type ConversationKey,
  type ConversationStateType,
  type MessagingState,
  type StoredConversation,
} from './MessagingState';

type IncomingMessage = { message: Message; localId?: string };
type Upload<Fields = unknown> = ConversationKey<{ localId: string; messageId: string } & Fields>;

/** An upload starts while its message still has its local id, and ends when it has the service's. */
const setTransfer =
  <Fields = unknown>(statusOf: (payload: Fields) => AttachmentStatus) =>
  (state: MessagingState, { payload }: PayloadAction<Upload<Fields>>) =>
    changeThread(state, payload.conversationId, (thread) =>
      replaceEntry(thread, [payload.messageId, payload.localId], (entry) => ({
        ...entry,
        attachmentStatus: { ...entry.attachmentStatus, ...statusOf(payload) },
      })),
    );

function moveConversation(state: MessagingState, from: string, to: string) {
  const entry = plain(loadedEntry(state, from));
  if (!entry) return;
  delete state.conversationByIds[from];
  Object.assign(entryIn(state.conversationByIds, to), entry, { item: { ...entry.item, id: to } });
}

/** The service has this message of the member's: it takes the place of the one that was leaving. */
function markSent(entry: ConversationStateType & { item: StoredConversation }, localId: string, message: Message) {
  entry.item.updatedAt = message.updatedAt;
  delete entry.replierBeforeSending;

  let thread = threadOf(entry);
  if (!unsentOf(thread).some(({ item }) => item.id === localId)) return;
  // A reload that overtook this answer has brought the stored message too.
  if (hasMessage(thread, message)) thread = replaceEntry(thread, [message.id], () => undefined);
  entry.messages = replaceEntry(thread, [localId], ({ attachmentStatus }) => ({
    item: message,
    statusType: 'RESOLVED',
    attachmentStatus,
  }));
}

/** The messages of the conversations that are held: those that leave, those that arrive, and their files. */
export const MessageSlice = createSlice({
  ...sharedState,
  reducers: {
    /** Also sends a failed message again, which keeps its place. */
    sendMessage(
      state,
      { payload: { conversationId, message } }: PayloadAction<ConversationKey<{ message: LocalMessage }>>,
    ) {
      const entry = loadedEntry(state, conversationId);
      if (!entry) return;
      entry.replierBeforeSending ??= { id: entry.item.expectedReplierId };
      entry.item.expectedReplierId = message.isReplyExpected ? entry.item.correspondant.uuid : undefined;

      const thread = threadOf(entry);
      const pending: MessageStateType = {
        item: message,
        statusType: 'PENDING',
        attachmentStatus: message.attachment && { transferStatus: 'WAITING_FOR_TRANSFER' },
      };
      const isRetry = unsentOf(thread).some(({ item }) => item.id === message.id);
      entry.messages = isRetry ? replaceEntry(thread, [message.id], () => pending) : appendEntries(thread, [pending]);
    },

    messageSentSuccess(state, { payload }: PayloadAction<{ message: Message; localMessage: LocalMessage }>) {
      const { message, localMessage } = payload;
      const { conversationId } = message;
      if (conversationId !== localMessage.conversationId) {
        moveConversation(state, localMessage.conversationId, conversationId);
      }
      const entry = loadedEntry(state, conversationId);
      if (entry) markSent(entry, localMessage.id, message);
    },

    messageSentFailure(
      state,
      { payload }: PayloadAction<ConversationKey<{ localMessage: LocalMessage; error: string }>>,
    ) {
      const { conversationId, localMessage, error } = payload;
      const entry = loadedEntry(state, conversationId);
      if (!entry) return;
      const thread = replaceEntry(threadOf(entry), [localMessage.id], ({ item }) => ({
        item,
        statusType: 'REJECTED',
        error,
      }));
      entry.messages = thread;

      // Nothing has reached the service: nobody was answered, and nobody asked to.
      if (entry.replierBeforeSending && unsentOf(thread).every(({ statusType }) => statusType === 'REJECTED')) {
        entry.item.expectedReplierId = entry.replierBeforeSending.id;
        delete entry.replierBeforeSending;
      }
    },

    pushMessage(state, { payload }: PayloadAction<IncomingMessage & { isOwnMessage: boolean }>) {
      const { message, localId, isOwnMessage } = payload;
      const entry = loadedEntry(state, message.conversationId);
      if (!entry) return;
      // What this phone sent comes back over the socket, before or after the answer, or in place of one that is lost.
      // That of a file can't be done without: it says where the file goes.
      const leaving = localId && unsentOf(threadOf(entry)).find(({ item }) => item.id === localId);
      if (leaving && !leaving.item.attachment) return markSent(entry, localId, message);
      if (hasMessage(threadOf(entry), message, localId)) return;
      entry.messages = appendEntries(threadOf(entry), [{ item: message }]);
      entry.item.updatedAt = message.updatedAt;
      if (!isOwnMessage) entry.item.nbUnreadMessages += 1;
    },

    updateMessage(state, { payload: { message, localId } }: PayloadAction<IncomingMessage>) {
      changeThread(state, message.conversationId, (thread) =>
        replaceEntry(thread, [message.id, localId], ({ statusType = 'IDLE' }) => ({
          item: message,
          // The service has it: what this phone sent has been sent, whatever became of the answer.
          statusType: statusType === 'IDLE' ? 'IDLE' : 'RESOLVED',
        })),
      );
    },

    uploadAttachment: setTransfer<{ destinationUrl: string; fileUri: string; mime: string }>(() => ({
      transferStatus: 'WAITING_FOR_TRANSFER',
      error: undefined,
    })),
    uploadProgress: setTransfer<{ progress: number }>(({ progress }) => ({ transferStatus: 'TRANSFERRING', progress })),
    uploadSuccess: setTransfer(() => ({ transferStatus: 'SUCCESS' })),
    uploadFailure: setTransfer<{ error: string }>(({ error }) => ({ transferStatus: 'FAILURE', error })),
  },
  extraReducers: (builder) =>
    builder.addCase(realtimeActions.deleteMessage, (state, { payload }) =>
      changeThread(state, payload.conversationId, (thread) =>
        replaceEntry(thread, [payload.messageId], () => undefined),
      ),
    ),
});
