import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { MessagingSelectors, MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { normalizeNotification, type NotificationResponse } from './model/Notification';
import { NotificationCenterSlice } from './store/NotificationCenterSlice';
import { NotificationSelectors, NotificationSlice } from './store/NotificationSlice';

const sandbox = withSandbox();
const { requestNotificationsSuccess, addElemToNotificationList, setNotificationToViewed, setIsViewed } =
  NotificationCenterSlice.actions;
const { requestUpdate, updateSuccess, updateFailure } = NotificationSlice.actions;

/** A capital letter is a notification that has been viewed. */
const record = (letter: string) => ({ id: letter.toLowerCase(), isViewed: letter < 'a' }) as NotificationResponse;
const fetched = (letters: string) => requestNotificationsSuccess([...letters].map(record).map(normalizeNotification));
const centreAfter = (actions: Action[]) =>
  actions.reduce(NotificationCenterSlice.reducer, NotificationCenterSlice.getInitialState());

test.each<[string, Action[], string, boolean]>([
  ['a fetch keeps held marks, drops the rest, and sets the flag', [fetched('aCd'), fetched('Abc')], 'abC', true],
  ['an unread first one lights the dot, even if read here', [fetched('A'), fetched('a')], 'A', false],
  ['an empty fetch', [fetched('a'), fetched('')], '', true],
  ['a push replaces its double', [fetched('AB'), addElemToNotificationList(record('b'))], 'bA', true],
  ['the second is viewed', [fetched('ab'), setIsViewed(true), setNotificationToViewed('b')], 'aB', false],
  ['the first is viewed', [fetched('ab'), setNotificationToViewed('a')], 'Ab', true],
  ['a mark in an empty centre', [setIsViewed(false), setNotificationToViewed('a')], '', false],
])('the centre: %s', (_, actions, letters, isViewed) => {
  const centre = centreAfter(actions);
  expect(centre.notificationsList.map((one) => (one.isViewed ? one.id.toUpperCase() : one.id)).join('')).toBe(letters);
  expect(centre.isViewed).toBe(isViewed);
});

test.each([
  ['referral.validated', 'referral.validated'],
  ['booking.paid', 'unknown'],
  [undefined, 'unknown'],
])('a pushed category %s is held as %s', (category, held) => {
  const { notificationsList } = centreAfter([addElemToNotificationList({ ...record('a'), category })]);
  expect(notificationsList).toMatchObject([{ id: 'a', category: held }]);
});

test('the counters outlast a failure and an empty answer, and a null one reads 0', async () => {
  const { run } = await signedInStore(sandbox);
  async function counters(answer?: { status?: number; body?: object }) {
    if (answer) await sandbox.fault({ path: 'me/notifications', times: 1, ...answer });
    const state = await run(requestUpdate(), updateSuccess, updateFailure);
    const { nbUnreadMessages, nbPendingSponsorships } = NotificationSelectors;
    return [nbUnreadMessages(state), nbPendingSponsorships(state), state.Notification.error];
  }

  expect(await counters()).toEqual([expect.any(Number), 12, undefined]);
  expect(await counters({ body: { nbMessagesNotRead: 3, nbPendingReferees: null } })).toEqual([3, 0, undefined]);
  expect(await counters({ status: 403, body: { title: 'Interdit' } })).toEqual([3, 0, 'Interdit']);
  expect(await counters({ status: 200 })).toEqual([3, 0, 'Une erreur inconnue est survenue…']);
});

test('unread messages are counted before the inbox is opened, silently, and by the inbox alone afterwards', async () => {
  const { store, run, toasts } = await signedInStore(sandbox);
  const { requestConversationList, conversationListSuccess, setConversationStatus } = MessagingSlice.actions;
  const loads = async () => (await sandbox.requests('/conversations')).length;

  store.dispatch(updateSuccess({ nbUnreadMessages: 0 }));
  await sandbox.fault({ path: '/conversations', status: 403, times: 1 });
  store.dispatch(updateSuccess({ nbUnreadMessages: 1 }));
  await waitFor(async () => expect(await loads()).toBe(1));

  const counted = MessagingSelectors.unreadCount(await run(requestUpdate(), setConversationStatus));
  expect(counted).toBeGreaterThan(0);
  expect(toasts()).toEqual([]);

  expect(MessagingSelectors.unreadCount(await run(requestConversationList(), conversationListSuccess))).toBe(counted);
  store.dispatch(updateSuccess({ nbUnreadMessages: 99 }));
  await run(requestUpdate(), updateSuccess);
  expect(await loads()).toBe(3);
});
