/*
 * Ties the messaging actions to the tasks that carry them out, and registers the slices and the
 * unread count for the tab bar. The choice of binding decides what becomes of an action that comes
 * while an earlier one is still being handled, and the key functions decide which actions compete
 * with each other at all.
 */
import { by, every, firstFor, latest, latestFor } from '@/core/bindings';
import { createConversationRequest } from '@/core/createConversationRequest';
import { feature } from '@/core/feature';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { routeInFront } from '@/navigation/routeInFront';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { FileViewSlice } from './store/FileViewSlice';
import { MessagingSelectors, MessagingSlice } from './store/MessagingSlice';
import type { ConversationKey } from './store/MessagingState';
import { ScoutingConversationSlice } from './store/ScoutingConversationSlice';
import {
  countUnreadMessages,
  fetchConversationList,
  fetchConversationsUpdate,
  requestClassifiedConversation,
} from './tasks/conversationListTasks';
import {
  cancelExpectedReplier,
  createConversation,
  fetchConversation,
  hideConversation,
  markAsRead,
  requestFullClassified,
} from './tasks/conversationTasks';
import { receiveMessage, receiveMessageUpdate, sendMessage, uploadAttachment } from './tasks/messageTasks';

const { actions } = MessagingSlice;
const adConversation = ClassifiedConversationSlice.actions;

/**
 * Keyed by conversation, so that a request for one doesn't displace a request for another.
 */
const perConversation = ({ payload }: { payload: ConversationKey }) => payload.conversationId;
const perAd = by('classifiedId');
/**
 * The ad, the correspondent and the screen in front make up the key: "12", "34" and a route key
 * "chat-1" give "12 34 chat-1". The same screen opened anew has another route key, so its press is
 * not taken for a repeat.
 */
const perButton = ({ payload }: ReturnType<typeof createConversationRequest>) =>
  `${payload.classifiedId} ${payload.correspondantId} ${routeInFront()?.key}`;

/**
 * `messageAdded` is bound twice on purpose: each message must be received, while for the unread
 * count only the latest matters. A requested update and a reconnection share one binding, so the
 * later of the two takes over from the earlier.
 */
export const messaging = feature({
  slices: [MessagingSlice, ScoutingConversationSlice, FileViewSlice],
  bindings: [
    latest(actions.requestConversationList, fetchConversationList, 'messaging'),
    latest([actions.requestUpdate, realtimeActions.reconnected], fetchConversationsUpdate),
    latestFor(adConversation.requestClassifiedConversation, perAd, requestClassifiedConversation, 'messaging'),

    // An answer replaces the messages, so an older one must not come after a newer one.
    latestFor(actions.requestConversation, perConversation, fetchConversation, 'messaging'),
    // A second press sends nothing; one on a screen that was opened again must lead on, whatever became of the first.
    firstFor(createConversationRequest, perButton, createConversation, 'messaging'),
    latestFor(actions.requestDeleteConversation, perConversation, hideConversation, 'messaging'),
    every(actions.requestMarkConversationAsRead, markAsRead, 'messaging'),
    firstFor(actions.requestCancelExpectedReplier, perConversation, cancelExpectedReplier, 'messaging'),
    latestFor(actions.requestFullClassified, perConversation, requestFullClassified, 'platform'),

    every(actions.sendMessage, sendMessage, 'messaging'),
    every(actions.uploadAttachment, uploadAttachment, 'bare'),
    every(realtimeActions.messageAdded, receiveMessage),
    latest(realtimeActions.messageAdded, countUnreadMessages, 'messaging'),
    every(realtimeActions.messageUpdated, receiveMessageUpdate),
  ],
  tabBar: { messagingUnreadCount: MessagingSelectors.unreadCount },
});
