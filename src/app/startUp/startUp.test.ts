import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Action } from '@reduxjs/toolkit';
import { applicationId } from 'expo-application';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { delay } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import type { Feature } from '@/core/feature';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { initApp, onNewDeeplinkUrl, terminateApp } from '@/core/session/bootstrapActions';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { OauthAppleSlice } from '@/domain/account/store/OauthAppleSlice';
import { SignupSlice } from '@/domain/account/store/SignupSlice';
import { ClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import { NotificationCenterSlice } from '@/domain/notifications/store/NotificationCenterSlice';
import { featureFlagUpdateRoutine } from '@/flags/featureFlagUpdateRoutine';
import { isNavigationAction } from '@/navigation/actions';
import { navigateToDevConfig } from '@/navigation/destinations/application';
import { onceStarted } from '@/platform/reporting/onceStarted';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { secureStore } from '@/platform/storage/secureStore';
import { startStore } from '@test/startStore';
import { resetSessionStateFromSnapshotAction } from '../snapshot/persistentGlobalSlice';
import { STATE_STORAGE_KEY } from '../snapshot/snapshotStorage';

jest.mock('@/flags/fetchFeatureFlags', () => ({ fetchFeatureFlags: async () => [] }));
jest.mock('@/flags/featureFlagUpdateRoutine', () => ({ featureFlagUpdateRoutine: jest.fn() }));
jest.mock('@/services/realtime/init');

const { logoutRequest, reconnectSuccess, setLoggedIn, setSessionToken, tryReconnectRequest, updateProfile } =
  CurrentUserSlice.actions;

type Answer = ApiResponse<PlatformMember>;
const WELCOME: Answer = { ok: true, data: { vanity: 'camille', uuid: 'camille-id' } };
const REFUSED: Answer = { ok: false, problem: 'CLIENT_ERROR' };
const OFFLINE: Answer = { ok: false, problem: 'NETWORK_ERROR' };
const MEMBER = { userVanity: 'camille', sessionToken: 'token' };

async function launch(stored: Snapshot, answer: Answer | Promise<Answer> = WELCOME, rows?: Feature) {
  await keyValueStore.set(STATE_STORAGE_KEY, JSON.stringify({ _version: 43, ...stored }));
  const getSessionToken = () => new Promise<never>(() => {});
  const platform = { getUser: async () => answer, getSessionToken, logout: async () => OFFLINE };
  const { store, actions } = startStore({ clients: { platform }, rows });
  async function dispatch(action: Action) {
    store.dispatch(action);
    await jest.advanceTimersByTimeAsync(1000);
  }
  const opened = () =>
    actions.filter(isNavigationAction).map((action: any) => (action.actions?.[0] ?? action).routeName);

  await dispatch(initApp());
  return { store, actions, dispatch, opened };
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  await Promise.all(['snapshot.sessionToken', 'snapshot.appToken'].map(secureStore.remove));
});
afterEach(() => jest.clearAllTimers());

const ONBOARDING = 'ONBOARDING_IMPORT_CONTACTS_SCREEN';

test.each<[string, Snapshot, Answer, string[], boolean]>([
  ['a vanity alone', { userVanity: 'camille' }, WELCOME, ['AUTHENTICATION_LANDING'], true],
  ['a sign-in that was cut short', { sessionToken: 'token' }, WELCOME, ['LOGIN'], true],
  ['a member', MEMBER, WELCOME, ['CLASSIFIEDS'], true],
  ['a refused member', MEMBER, REFUSED, ['LOGIN'], true],
  ['a member offline', MEMBER, OFFLINE, ['NO_CONNECTION_SCREEN'], false],
  ['a newcomer', { ...MEMBER, isOnboarded: false }, WELCOME, [ONBOARDING], true],
  ['a refused newcomer', { ...MEMBER, isOnboarded: false }, REFUSED, ['LOGIN'], true],
  ['a newcomer offline', { ...MEMBER, isOnboarded: false }, OFFLINE, ['NO_CONNECTION_SCREEN'], false],
])('the start of %s', async (_, stored, answer, screens, isReady) => {
  const { store, opened } = await launch(stored, answer);
  expect([opened(), store.getState().session.isReady]).toEqual([screens, isReady]);
});

test('a start in the same process keeps what has come since the device was last written', async () => {
  const { store, dispatch } = await launch(MEMBER);
  store.dispatch(terminateApp());
  const pushed = { id: 'pushed', userId: 'camille-id', title: '', body: 'Bonjour', createdAt: '2026-01-01' };
  store.dispatch(NotificationCenterSlice.actions.addElemToNotificationList(pushed));
  await dispatch(initApp());
  expect(store.getState().NotificationsCenter.notificationsList).toMatchObject([{ id: 'pushed' }]);
});

test('what a start has to record is recorded, even if its root view goes before the first screen', async () => {
  const { store } = await launch(MEMBER, new Promise<Answer>(() => {}));
  const record = jest.fn();
  onceStarted(record);
  expect(record).not.toHaveBeenCalled();
  store.dispatch(terminateApp());
  expect(record).toHaveBeenCalledTimes(1);
});

test('a newcomer who was offline goes on at the retry', async () => {
  const answer = { ...OFFLINE };
  const { store, dispatch, opened } = await launch({ ...MEMBER, isOnboarded: false }, answer);
  Object.assign(answer, WELCOME, { problem: undefined });
  await dispatch(tryReconnectRequest());
  expect([opened(), store.getState().session.isReady]).toEqual([['NO_CONNECTION_SCREEN', ONBOARDING], true]);
});

test('a refused session leaves nothing of its member to the next one', async () => {
  const pushed = { pushNotificationsToken: 'push-token', pushNotificationsTokenPushed: true };
  const { store } = await launch({ ...MEMBER, ...pushed, notificationCenter: [{ id: 'theirs' }] }, REFUSED);
  expect(JSON.stringify(store.getState())).not.toMatch(/camille|push-token|theirs/);
  expect(await keyValueStore.get(STATE_STORAGE_KEY)).not.toMatch(/camille|push-token|theirs/);
  // The platform goes on sending there: the token goes as soon as the network allows.
  expect(await keyValueStore.get('former_push_token')).toBe('true');
});

test.each<[string, Snapshot, Answer, boolean, string[]]>([
  ['a visitor', {}, WELCOME, true, []],
  ['a visitor', {}, WELCOME, false, ['AUTHENTICATION_LANDING']],
  ['a refused member', MEMBER, REFUSED, true, []],
  ['a member', MEMBER, WELCOME, false, []],
])('a pending destination and the first screen of %s (%#)', async (_, stored, answer, isForVisitorsToo, screens) => {
  const { store, opened } = await launch(stored, answer, {
    pendingDestination: { open: () => true, isForVisitorsToo },
  });
  expect([opened(), store.getState().session.isReady]).toEqual([screens, true]);
});

test.each<[string, Answer]>([
  ['at once', WELCOME],
  ['at a retry', OFFLINE],
])('a link that comes while a member is reconnected %s ends above their first screen', async (_, firstAnswer) => {
  function* readLaunchNotification() {
    yield* delay(2500);
  }
  const answer = { ...firstAnswer };
  const { dispatch, opened } = await launch(MEMBER, answer, { pendingDestination: { open: readLaunchNotification } });
  await dispatch(onNewDeeplinkUrl({ initialUrl: 'qvl://post/velo' }));
  if (!answer.ok) {
    Object.assign(answer, WELCOME, { problem: undefined });
    await dispatch(tryReconnectRequest());
  }
  await jest.advanceTimersByTimeAsync(2000);
  expect(opened().slice(-2)).toEqual(['CLASSIFIEDS', 'CLASSIFIED_DETAIL']);
});

test('the features take their turns in a start, even one that ends without a network', async () => {
  const afterFirstScreen = jest.fn();
  const { actions } = await launch(MEMBER, OFFLINE, {
    requestsAtStart: () => [{ type: 'test/atStart' }],
    requestsAfterRestore: () => [{ type: 'test/afterRestore' }],
    afterFirstScreen,
  });
  const turns = ['test/atStart', resetSessionStateFromSnapshotAction.type, 'test/afterRestore'];
  expect(actions.map(({ type }) => type).filter((type) => turns.includes(type))).toEqual(turns);
  expect(afterFirstScreen).toHaveBeenCalledWith(expect.objectContaining({ platform: expect.anything() }));
});

test.each(['ios', 'android'] as const)(
  'a start on %s deletes the copies of photos, ahead of a slow answer, and keeps what was seen',
  async (system) => {
    jest.replaceProperty(Platform, 'OS', system);
    const onAndroid = `../../storage/emulated/0/Android/data/${applicationId}/files/Pictures/sofa.jpg`;
    const copies = ['Camera/sofa.jpg', 'ImageManipulator/sofa.jpg', ...(system === 'android' ? [onAndroid] : [])];
    const seen = ['Documents/f00d/Bail.pdf', 'http-cache/answer.0'];
    const files = [...copies, ...seen].map((name) => new File(Paths.cache, name));
    for (const file of files) file.create({ intermediates: true, overwrite: true });
    jest.mocked(CropPicker.clean).mockClear();

    // Her home is there, and she may pick the next photo, before her older token is exchanged.
    await launch({ ...MEMBER, appToken: 'older' });
    expect([...copies, ...seen].filter((_, place) => files[place].exists)).toEqual(seen);
    expect(CropPicker.clean).toHaveBeenCalledTimes(system === 'ios' ? 1 : 0);
    jest.restoreAllMocks();
  },
);

test('a sign-in may name the screen to land on', async () => {
  const { dispatch, opened } = await launch({});
  await dispatch(setLoggedIn(navigateToDevConfig()));
  expect(opened().at(-1)).toBe('DEV_CONFIG');
});

test.each([
  ['a sign-in', LoginSlice.actions.success(), 'token'],
  ['a sign-up', SignupSlice.actions.success(), 'token'],
  ['a sign-up with Apple', OauthAppleSlice.actions.success(), 'token'],
  ['a start', reconnectSuccess(), null],
])('the device has the session at the very success of %s: %#', async (_, success, saved) => {
  const { store } = await launch({});
  for (const action of [setSessionToken({ sessionToken: 'token' }), updateProfile({ vanity: 'camille' }), success])
    store.dispatch(action);
  await jest.advanceTimersByTimeAsync(0);
  expect(await secureStore.get('snapshot.sessionToken')).toBe(saved);
});

describe('the requests after a sign-in', () => {
  const requestsAfterSignIn: Feature['requestsAfterSignIn'] = ({ uuid }) => [{ type: 'test/request', uuid }];
  const request = { type: 'test/request', uuid: 'camille-id' };
  function* askPermission() {
    yield* delay(5000);
  }

  test('wait for the workers', async () => {
    const { actions } = await launch(MEMBER, WELCOME, { onSignIn: askPermission, requestsAfterSignIn });
    expect(actions).not.toContainEqual(request);
    await jest.advanceTimersByTimeAsync(5000);
    expect(actions).toContainEqual(request);
  });

  test('don’t hold up the first ads', async () => {
    const { actions } = await launch(MEMBER, WELCOME, { onSignIn: askPermission });
    expect(actions.filter(ClassifiedsSlice.actions.requestClassifieds.match)).toHaveLength(1);
  });

  test('don’t hold up the member’s own profile, which a link may open first', async () => {
    const { store } = await launch(MEMBER, WELCOME, { onSignIn: askPermission });
    expect(store.getState().userProfile.camille.user?.item).toMatchObject({ uuid: 'camille-id' });
  });

  test('never go out once the member has left', async () => {
    const { actions, dispatch } = await launch(MEMBER, WELCOME, { onSignIn: askPermission, requestsAfterSignIn });
    await dispatch(logoutRequest());
    await jest.advanceTimersByTimeAsync(5000);
    expect(actions.map(({ type }) => type)).not.toContain(request.type);
  });

  test('go out although a worker has failed, as the first screen opens although a link has', async () => {
    const reported = jest.spyOn(logger, 'error').mockImplementation();
    const fail = () => Promise.reject(new Error('broken'));
    const rows = { onSignIn: fail, pendingDestination: { open: fail }, requestsAfterSignIn };
    const { actions, opened } = await launch(MEMBER, WELCOME, rows);
    expect(actions).toContainEqual(request);
    expect(opened()).toEqual(['CLASSIFIEDS']);
    expect(reported).toHaveBeenCalledTimes(2);
    reported.mockRestore();
  });
});

test('a logout while the start waits for the network reaches the device', async () => {
  const { dispatch } = await launch(MEMBER, OFFLINE);
  await dispatch(logoutRequest());
  expect(await secureStore.get('snapshot.sessionToken')).toBeNull();
});

test('a logout during the reconnection lets the start go on to its end', async () => {
  jest.mocked(featureFlagUpdateRoutine).mockClear();
  const { dispatch, opened } = await launch({ ...MEMBER, isOnboarded: false }, new Promise(() => {}));
  await dispatch(logoutRequest());
  expect(opened()).toEqual(['LOGIN']);
  expect(featureFlagUpdateRoutine).toHaveBeenCalled();
});
