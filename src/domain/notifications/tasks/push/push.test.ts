/*
 * Drives the push tasks through real sign-ins and logouts on a store backed by the sandbox, with
 * the library's functions mocked. signedIn() prepares the listeners and the store, signIn() plays
 * one sign-in, and the tests then fire phone events and read the recorded actions, the analytics
 * calls or the requests that reached the sandbox. Listeners are kept in sets, so a subscription
 * that was not removed would be heard.
 */
import * as Notifications from 'expo-notifications';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { device } from '@/platform/device/device';
import { pushService } from '@/platform/push/pushService';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { PushNotificationSlice } from '../../store/PushNotificationSlice';

jest.mock('@/tracking/trackQvlEvent');
// The socket and the other folders' requests have nothing to do with this.
jest.mock('@/app/startUp/rowsOfFeatures', () => ({
  // Only the notifications' own sign-in row is run. It is required inside the function because
  // jest lifts this mock above the imports.
  *rowsOfFeatures(row: string) {
    yield;
    return row === 'onSignIn' ? [require('../../feature').notifications.onSignIn] : [];
  },
}));

const sandbox = withSandbox();
const kit = jest.mocked(Notifications);
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Plays one of the library's events to those who still listen. */
function played<Event = object>(add: jest.Mock) {
  // Holds who listens at the moment. remove() deletes the listener, so an event played after a
  // stop no longer reaches it, and one left over from an earlier sign-in would answer twice.
  const listeners = new Set<(event: Event) => void>();
  add.mockImplementation((listener) => (listeners.add(listener), { remove: () => listeners.delete(listener) }));
  return (event: Event) => listeners.forEach((listener) => listener(event));
}

async function signedIn() {
  // Counts from an earlier test would otherwise spoil the toHaveBeenCalledTimes checks.
  jest.clearAllMocks();
  jest.spyOn(logger, 'warn').mockImplementation();
  // These must be in place before a sign-in subscribes, or the listeners would not land in the
  // sets.
  const phone = {
    refresh: played<string>(jest.spyOn(pushService, 'onTokenRefresh') as jest.Mock),
    receive: played(kit.addNotificationReceivedListener as jest.Mock),
    open: played(kit.addNotificationResponseReceivedListener as jest.Mock),
  };
  // The messaging call gets a promise that never settles, so its answer can't add actions to those
  // under test.
  const started = await signedInStore(sandbox, 'member', { messaging: { get: () => new Promise(() => {}) } });
  async function signIn() {
    started.store.dispatch(LoginSlice.actions.success());
    await settled();
    // Empties the array in place: the tests hold the same reference, and see only what happens
    // after the sign-in.
    started.actions.length = 0;
  }
  return { ...started, ...phone, signIn };
}

const record = { id: 'n', userId: 'u', body: 'Bonjour', category: 'referral.newcomer', link: 'qvl://posts' };
const json = (fields: object = {}) => JSON.stringify({ ...record, ...fields });
/**
 * The record's JSON text sits in a different place for each platform: in the content's data here,
 * in the trigger's payload for an iPhone. The table below receives in the first form and opens in
 * the second, so both are read.
 */
const onAndroid = (notification?: string) => ({ request: { content: { data: { notification } }, trigger: {} } });
const onIphone = (notification?: string) => ({ request: { content: {}, trigger: { payload: { notification } } } });

const ENTERS = ['addElemToNotificationList', 'setIsViewed'];
const WATCHED = /^(addElemToNotificationList|setIsViewed|tryHandleDeepLink|requestUpdate)$/;

// prettier-ignore
test.each<['receives' | 'opens', string | undefined, string[], string[]]>([
  ['receives', json(), ENTERS, ['notification_received']],
  ['receives', json({ category: undefined }), ENTERS, ['notification_received']],
  ['receives', json({ category: 'message.reply' }), ['requestUpdate'], []],
  ['receives', json({ category: 'message.reply', link: undefined }), ['requestUpdate'], ['notification_unknown']],
  ['receives', json({ userId: '' }), [], ['notification_empty']],
  ['receives', 'null', [], ['notification_empty']],
  ['opens', json(), ['tryHandleDeepLink', ...ENTERS], ['notification_received']],
  ['opens', json({ category: 'message.forward' }), ['tryHandleDeepLink', 'requestUpdate'], []],
  ['opens', json({ link: undefined }), ENTERS, ['notification_unknown', 'notification_received']],
  ['opens', '{"id":', [], ['notification_empty']],
  ['opens', undefined, [], ['notification_empty']],
])('after two sign-ins, a member %s %s', async (how, text, dispatched, events) => {
  // Two sign-ins show that the second replaces the listeners of the first: with both alive, each
  // expected action would appear twice.
  const { signIn, receive, open, actions } = await signedIn();
  await signIn();
  await signIn();
  // Cleared after the sign-ins, so that only the events of this push are counted.
  const logEvent = jest.spyOn(firebaseAnalytics, 'logEvent').mockClear();
  jest.mocked(trackQvlEvent).mockClear();

  if (how === 'opens') open({ notification: onIphone(text) });
  else receive(onAndroid(text));
  // An action type reads "slice/reducer", so the part after the slash is the reducer's name.
  // toEqual also checks the order: the link is handled before the list changes.
  expect(actions.map(({ type }) => type.split('/')[1]).filter((name) => WATCHED.test(name))).toEqual(dispatched);
  expect(logEvent.mock.calls.map(([name]) => name).filter((name) => name.startsWith('notif'))).toEqual(events);
  // The record's body is 'Bonjour', so this fails if the text of a push without a link reaches
  // analytics.
  expect(logEvent).not.toHaveBeenCalledWith('notification_unknown', expect.objectContaining({ body: 'Bonjour' }));
  // An opening counts as one click even when its text can't be parsed; a mere reception counts as
  // none.
  expect(trackQvlEvent).toHaveBeenCalledTimes(how === 'opens' ? 1 : 0);
});

test('a token is registered once, and again when it is new or its registration failed', async () => {
  const { signIn, refresh, until, store } = await signedIn();
  const ends = (statusType: string) => until((state) => state.pushNotifications.statusType === statusType);
  const sent = async () => (await sandbox.requests('device_tokens')).length;
  // getToken and the refresh below both give 'first', as a phone does that announces the token it
  // was asked for; one request must come of it.
  jest.spyOn(pushService, 'getToken').mockResolvedValueOnce('first');
  await signIn();
  refresh('first');
  await ends('RESOLVED');
  // The same token again, now that its registration has succeeded rather than being under way.
  refresh('first');
  await settled();
  expect(await sent()).toBe(1);

  // Fails a single request, so the next attempt with 'second' can succeed.
  await sandbox.fault({ path: 'device_tokens', status: 422, body: { detail: 'Non.' }, times: 1 });
  refresh('second');
  expect(store.getState().pushNotifications.hasBeenPushed).toBe(false);
  await ends('REJECTED');
  // The failure drops the token from the store, which is why the same 'second' is not taken for a
  // known one below.
  expect(store.getState().pushNotifications).toMatchObject({ token: undefined, error: 'Non.' });
  refresh('second');
  await ends('RESOLVED');
  expect(await sandbox.control('device-tokens')).toMatchObject([
    { registrationId: 'first', vanity: 'camille-durand', mobileBrand: device.system },
    { registrationId: 'second' },
  ]);
});

test('after a logout neither a late token nor a push is taken', async () => {
  const { signIn, receive, store, actions } = await signedIn();
  let give = (_: string) => {};
  // Keeps the token pending until give() is called, after the logout.
  jest.spyOn(pushService, 'getToken').mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  await signIn();
  store.dispatch(CurrentUserSlice.actions.logoutSuccess());
  give('late');
  receive(onAndroid(json()));
  await settled();
  // No registration was asked for, although the token did arrive in the end.
  expect(actions.filter(PushNotificationSlice.actions.request.match)).toEqual([]);
  expect(store.getState().NotificationsCenter.notificationsList).toEqual([]);
});

test.each([
  [{ granted: true }, false],
  [{ granted: false, ios: { status: 3 } }, false],
  [{ granted: false, ios: { status: 0 } }, true],
  [{ granted: false, canAskAgain: true }, true],
  [{ granted: false, canAskAgain: false }, false],
])('with the permission %j, a sign-in asks: %s', async (permission, asks) => {
  const { signIn } = await signedIn();
  kit.getPermissionsAsync.mockResolvedValueOnce(permission as never);
  await signIn();
  // Number() turns the expected answer into a count: true is one request, false none.
  expect(kit.requestPermissionsAsync).toHaveBeenCalledTimes(Number(asks));
  // The token is asked for whatever the permission, also after a refusal.
  expect(kit.getDevicePushTokenAsync).toHaveBeenCalledTimes(1);
});
