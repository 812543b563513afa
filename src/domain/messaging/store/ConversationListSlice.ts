/*
 * Holds the state of the conversation list: its requests, its pages and the unread counters. A
 * request marks either the first page or the later ones as pending; its answer then writes each
 * conversation into the shared map by id, next to those opened one by one. A plain first page also
 * removes the conversations that it lacks, while later pages and background refreshes only add and
 * update.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import type { Conversation } from '../model/Conversation';
import { appendEntries, hasMessage, unsentOf } from '../model/Thread';
import { plain, setItem, sharedState, threadOf, type MessagingState } from './MessagingState';

export interface ListRequest {
  before?: string;
  nextPageToken?: string;
  /** Its page is laid over the held conversations, and drops none. */
  isBackgroundRefresh?: boolean;
}

type Page = { conversationList: Conversation[]; request: ListRequest; nextPageToken?: string | null };

/**
 * A missing request counts as one for the first page.
 */
const isFirstPage = ({ before, nextPageToken }: ListRequest = {}) => !before && !nextPageToken;

/**
 * First and later pages have separate statuses. A background refresh has neither cursor nor token,
 * so it shares that of the first page.
 */
const statusOf = (request?: ListRequest) => (isFirstPage(request) ? 'requestStatusType' : 'requestMoreStatusType');

/**
 * Only the first message of a listed conversation is used, so the held thread is never replaced by
 * it.
 */
function storeListed(state: MessagingState, { messages: [message], ...item }: Conversation) {
  const entry = entryIn(state.conversationByIds, item.id);
  const thread = threadOf(entry);
  // A page doesn't carry the full ad or the typing state, so both are taken over from the held
  // item before it is replaced.
  const { fullClassified, correspondantIsTyping } = plain(entry.item) ?? {};
  setItem(entry, { ...item, fullClassified, correspondantIsTyping });
  // A message that is already held leaves the thread untouched, so what is drawn from it needn't
  // be drawn again.
  if (message && !hasMessage(thread, message))
    entry.messages = appendEntries(thread, [{ statusType: 'IDLE', item: message }]);
  delete entry.error;
}

/**
 * Spares what the page can't know of: conversations fetched while it was under way, those with a
 * fetch pending, and those with unsent messages, which would be lost with their entry.
 */
function dropUnlisted({ conversationByIds, fetchedMeanwhile = [] }: MessagingState, page: Conversation[]) {
  const keptIds = new Set([...page.map(({ id }) => id), ...fetchedMeanwhile]);
  for (const [id, entry] of Object.entries(conversationByIds)) {
    const isInUse = entry.requestStatusType === 'PENDING' || unsentOf(threadOf(entry)).length > 0;
    if (!keptIds.has(id) && !isInUse) delete conversationByIds[id];
  }
}

export const ConversationListSlice = createSlice({
  ...sharedState,
  reducers: {
    requestUpdate() {},

    requestConversationList(state, { payload }: PayloadAction<ListRequest | undefined>) {
      // Only one request of the list runs at a time: the one that this cancels will never answer.
      for (const status of ['requestStatusType', 'requestMoreStatusType'] as const) {
        if (state[status] === 'PENDING') state[status] = 'IDLE';
      }
      // Set after the loop above, which would otherwise put this very request back to idle.
      state[statusOf(payload)] = 'PENDING';
      delete state.error;
      // The conversations fetched during an earlier request don't count for this one: they are
      // spared only if its page lists them.
      delete state.fetchedMeanwhile;
    },

    conversationListSuccess(state, { payload: { conversationList, request, nextPageToken } }: PayloadAction<Page>) {
      if (isFirstPage(request) && !request.isBackgroundRefresh) dropUnlisted(state, conversationList);
      for (const conversation of conversationList) storeListed(state, conversation);

      // A refresh covers the top of the list, so the place where paging goes on stays where the
      // last page left it, unless no page has been stored yet.
      if (!request.isBackgroundRefresh || state.hasMoreItems === undefined) {
        state.nextPage = nextPageToken ? { before: conversationList.at(-1)?.updatedAt, nextPageToken } : undefined;
      }
      state.hasMoreItems = !!nextPageToken;
      state[statusOf(request)] = 'RESOLVED';
      delete state.error;
    },

    conversationListFailure(state, { payload }: PayloadAction<{ error: string; request: ListRequest }>) {
      state[statusOf(payload.request)] = 'REJECTED';
      state.error = payload.error;
    },

    setConversationStatus(state, { payload }: PayloadAction<NonNullable<MessagingState['status']>>) {
      // New counters are laid over the held ones, so a counter that the payload leaves out keeps
      // its value.
      if (state.status) Object.assign(state.status.statusCounters, payload.statusCounters);
      else state.status = payload;
    },
  },
});
