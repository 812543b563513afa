import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { composite } from '@/core/composite';
import { findEntry } from '@/core/entryIn';
import type { RootState } from '@/core/storeAccess';
import { ClassifiedConversationSelectors } from '@/domain/classified/store/details/relatedRecordSlices';
import { findNewest } from '../model/Thread';
import { ConversationListSlice } from './ConversationListSlice';
import { ConversationSlice } from './ConversationSlice';
import { MessageSlice } from './MessageSlice';
import { initialState, StateName, threadOf, type StoredConversation, type MessagingState } from './MessagingState';

export const MessagingSlice = composite(
  StateName,
  initialState,
  ConversationListSlice,
  ConversationSlice,
  MessageSlice,
);

type State = { Conversations: MessagingState };

const field =
  <Name extends keyof MessagingState>(name: Name) =>
  (state: State) =>
    state.Conversations[name];

const conversationStateByIds = field('conversationByIds');
const conversationStateById = (state: State, id: string | undefined) => findEntry(conversationStateByIds(state), id);
const conversationById = (state: State, id: string | undefined) => conversationStateById(state, id)?.item;
const messagesById = (state: State, id: string | undefined) => threadOf(conversationStateById(state, id));

const newestById = (state: State, id: string | undefined) => findNewest(messagesById(state, id), () => true);

const timeOf = ({ updatedAt }: StoredConversation) => Date.parse(updatedAt) || 0;

// The same list as long as no record has changed, whatever happens to messages and statuses.
const conversations = createSelector(
  [conversationStateByIds],
  (byIds) => Object.values(byIds).flatMap(({ item }) => item ?? []),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export const countUnread = (all: Pick<StoredConversation, 'nbUnreadMessages'>[]) =>
  all.reduce((sum, { nbUnreadMessages }) => sum + nbUnreadMessages, 0);

const countListed = createSelector([conversations], countUnread);

export const MessagingSelectors = {
  requestStatusType: field('requestStatusType'),
  requestMoreStatusType: field('requestMoreStatusType'),
  error: field('error'),
  hasMoreItems: field('hasMoreItems'),
  /** The payload of `requestConversationList` for the next page, while there is one. */
  nextPage: field('nextPage'),
  status: field('status'),
  /** That of the list's rows. Before these are known, the number that was fetched in their place. */
  unreadCount: (state: State) =>
    state.Conversations.hasMoreItems === undefined
      ? state.Conversations.status?.statusCounters.unreadCount
      : countListed(state),
  isListCounting: (state: State) => ['PENDING', 'RESOLVED'].includes(state.Conversations.requestStatusType),
  /** The most recently active first. */
  conversationList: createSelector([conversations], (all) => [...all].sort((a, b) => timeOf(b) - timeOf(a))),

  conversationStateById,
  conversationById,
  /** With this member, about their ad. One that has just begun is held before the service tells the ad of it. */
  conversationIdAbout: (state: RootState, adId?: string, authorId?: string) =>
    ClassifiedConversationSelectors.conversation(state, adId)?.id ??
    (adId && authorId
      ? conversations(state).find(
          ({ classified, correspondant }) => classified?.id === adId && correspondant.uuid === authorId,
        )?.id
      : undefined),
  messagesById,
  lastMessageById: (state: State, id: string | undefined) => newestById(state, id)?.item,
  hasLastMessageFailed: (state: State, id: string | undefined) => newestById(state, id)?.statusType === 'REJECTED',
  fullClassifiedById: (state: State, id: string | undefined) => conversationById(state, id)?.fullClassified?.item,
};
