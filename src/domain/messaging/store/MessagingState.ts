import { current, isDraft, type Draft } from '@reduxjs/toolkit';
import { findEntry } from '@/core/entryIn';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { StatusType } from '@/core/StatusType';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { Conversation } from '../model/Conversation';
import { EMPTY_THREAD, entriesOf, type Thread } from '../model/Thread';

export const StateName = 'Conversations';

/** A conversation without its messages, which lie beside it: who draws the one doesn't hear of the other. */
export interface StoredConversation extends Omit<Conversation, 'messages'> {
  correspondantIsTyping?: boolean;
  fullClassified?: { statusType?: StatusType; item?: NewClassified; error?: string };
}

export interface ConversationStateType {
  /** Absent while the first fetch runs, and when it has failed. */
  item?: StoredConversation;
  messages?: Thread;
  requestStatusType?: StatusType;
  deleteStatusType?: StatusType;
  cancelExpectedReplierStatus?: StatusType;
  error?: string;
  /** As it was when the running fetch began. */
  threadBeforeFetch?: Thread;

  // What the changes that are shown ahead of the service's answer have replaced.
  unreadBeforeMarking?: number;
  replierBeforeCancelling?: string;
  replierBeforeSending?: { id?: string };
}

export interface MessagingState {
  /** Of the first page, background refreshes included. */
  requestStatusType: StatusType;
  requestMoreStatusType: StatusType;
  error?: string;
  conversationByIds: Record<string, ConversationStateType>;
  hasMoreItems?: boolean;
  /** The request that continues the list. Its last row can't tell: it may have been opened from a link. */
  nextPage?: { before?: string; nextPageToken: string };
  /** Fetched singly since the first page was asked for: they are on the screen, whatever that page holds. */
  fetchedMeanwhile?: string[];
  /** Fetched for the tab bar, until the list is loaded. */
  status?: { statusCounters: { unreadCount: number } };
}

export const initialState: MessagingState = {
  requestStatusType: 'IDLE',
  requestMoreStatusType: 'IDLE',
  conversationByIds: {},
};

export const sharedState = { name: StateName, initialState } as const;

export type ConversationKey<Fields = unknown> = { conversationId: string } & Fields;

/** Reading through a draft makes a proxy of all that it meets. */
export const plain = <Value>(value: Value) => (isDraft(value) ? current(value as Draft<Value>) : value) as Value;

/** The entry of a conversation whose record has arrived. */
export function loadedEntry(state: MessagingState, id: string | undefined) {
  const entry = findEntry(state.conversationByIds, id);
  return entry?.item && (entry as ConversationStateType & { item: StoredConversation });
}

export const threadOf = (entry?: ConversationStateType) => plain(entry?.messages) ?? EMPTY_THREAD;

export function changeThread(state: MessagingState, id: string, change: (thread: Thread) => Thread) {
  const entry = loadedEntry(state, id);
  if (entry) entry.messages = change(threadOf(entry));
}

/** Writes only what differs: the list is refreshed after every message that is read, and that must redraw nothing. */
export function setItem(entry: ConversationStateType, item: StoredConversation) {
  const storedItem = plain(entry.item);
  if (isDeepEqual(storedItem, item)) return;
  const sameFields = Object.entries(storedItem ?? {}).filter(([name, value]) =>
    isDeepEqual(value, item[name as keyof typeof item]),
  );
  entry.item = { ...item, ...Object.fromEntries(sameFields) };
}

export const ConversationStateTypeHelper = {
  /** The whole record, for a press or a report: it copies every message. */
  toConversation: (entry?: ConversationStateType) =>
    entry?.item && { ...entry.item, messages: entriesOf(threadOf(entry)).map(({ item }) => item) },
};
