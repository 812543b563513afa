/*
 * Opens the messaging screens in French against a service that holds a single conversation. Reads
 * are answered from that conversation, while writes and the operations of the other clients stay
 * pending, so a test checks what was posted or dispatched rather than what came back.
 * openMessaging renders the help route first, then goes to the conversation or to the destination
 * given instead.
 */
import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { MessagingApiConversation } from '@/domain/messaging/model/Conversation';
import type { MessagingApiMessage } from '@/domain/messaging/model/Message';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { createClients } from '@/services/createClients';
import { Text } from '@/theme/Text';
import { wait } from './gestures';
import { unanswered } from './renderAdSection';
import { renderScreen } from './renderScreen';

export const INES = { id: 'ines', vanity: 'ines-roy', firstName: 'Inès', fullName: 'Inès Roy' };

/**
 * The id doubles as the text, so wireMessage('Bonjour') has both equal to 'Bonjour'. Two messages
 * with the same text need distinct ids and a `text` field.
 */
export const wireMessage = (id: string, fields: Partial<MessagingApiMessage> = {}): MessagingApiMessage => ({
  id,
  text: id,
  conversationId: 'c',
  authorUserId: INES.id,
  createdAt: '2024-05-03T10:00:00Z',
  ...fields,
});

export interface MessagingWorld {
  /** Laid over the conversation "c", in which Inès has written once. */
  conversation?: Partial<MessagingApiConversation>;
  member?: Partial<User>;
  flags?: NewFeaturesEnum[];
  /** In place of the conversation. */
  destination?: () => Action;
}

/** The application of the member "me", with a messaging service of one conversation. Other services never answer. */
export async function openMessaging({ conversation, member, flags = [], destination }: MessagingWorld = {}) {
  // Comes before the rendering, so that timers started by the application are fake from the
  // outset.
  jest.useFakeTimers();
  await changeLanguage('fr');
  // The override replaces whole fields: passing `messages` drops the default 'Bonjour' instead of
  // adding to it.
  const held = {
    id: 'c',
    title: 'Vélo',
    status: 'active',
    createdAt: '2024-05-03T09:00:00Z',
    participants: [{ id: 'me' }, INES],
    messages: [wireMessage('Bonjour')],
    ...conversation,
  };
  // '/conversations' gets the list, and any other path gets the conversation itself, whatever id
  // it names.
  const get = jest.fn(async (path: string): Promise<object> => ({
    ok: true,
    data: path === '/conversations' ? { conversations: [held] } : held,
  }));
  // The mock still records the path and request of each call, though its promise never settles.
  const post = jest.fn<Promise<object>, [path: string, request: { data?: { cursorRead?: string } }]>(unanswered);
  // Copies the operation names of the real clients, so a new client or operation is silenced
  // without a change here. `messaging` is spread over the result below, leaving it just `get` and
  // `post`.
  const silent = Object.entries(createClients()).map(([name, client]) => [
    name,
    Object.fromEntries(Object.keys(client).map((operation) => [operation, unanswered])),
  ]);
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  const routes = ['HELP', 'USER_PROFILE', 'PRO_PROFILE_PUBLIC', 'SUPPORT_MESSAGE', 'MEMBER_REVIEW_WEBVIEW'];

  const opened = await renderScreen('HELP', {
    clients: { ...Object.fromEntries(silent), messaging: { get, post } },
    given: [
      CurrentUserSlice.actions.updateProfile({ uuid: 'me', role: 'MEMBER', fullName: 'Camille Durand', ...member }),
      CurrentUserSlice.actions.setLoggedIn(undefined),
      ...flags.map((featureId) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true })),
    ],
    rows: {
      screens: Object.fromEntries(
        [...routes, 'TENANT_FILE_SCREEN', 'CLASSIFIED_DETAIL'].map((name) => [name, elsewhere]),
      ),
    },
  });
  // The destination is called after the rendering, when the member and flags are already set.
  await opened.dispatch(destination?.() ?? navigateToConversation('c'));
  await wait(0);

  /** The payloads of what this creator's actions carried so far. */
  const sent = ({ type }: { type: string }) =>
    opened.actions.flatMap((action) => (action.type === type ? [(action as { payload?: unknown }).payload] : []));
  return { ...opened, get, post, sent };
}
