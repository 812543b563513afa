import AsyncStorage from '@react-native-async-storage/async-storage';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearSnapshotRequest, PersistentSlice } from '@/core/persistence/PersistentSlice';
import { initApp } from '@/core/session/bootstrapActions';
import { BookingRulesSeenSlice } from '@/domain/bookings/store/BookingRulesSeenSlice';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { secureStore } from '@/platform/storage/secureStore';
import { startStore } from '@test/startStore';
import { REDUCER_VERSION_STORAGE_KEY, STATE_STORAGE_KEY } from './snapshotStorage';

jest.mock('@/flags/fetchFeatureFlags', () => ({ fetchFeatureFlags: async () => [] }));

const { setLoggedIn, setSessionToken, updateProfile, logoutSuccess } = CurrentUserSlice.actions;
const TOKEN_ENTRY = 'snapshot.sessionToken';
const settle = () => jest.advanceTimersByTimeAsync(1100);
const storedText = () => keyValueStore.get(STATE_STORAGE_KEY);

/** Offline, a start shows what was restored and nothing more. */
const getUser = async () => ({ ok: false, problem: 'NETWORK_ERROR' }) as const;

async function launch() {
  const { store } = startStore({ clients: { platform: { getUser } } });
  store.dispatch(initApp());
  await settle();
  return store;
}

async function launchAndSignIn() {
  const store = await launch();
  store.dispatch(DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }));
  store.dispatch(setSessionToken({ sessionToken: 'top-secret' }));
  store.dispatch(updateProfile({ vanity: 'camille', city: 'Lyon' }));
  store.dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug: 'velo' }));
  await settle();
  return store;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  await secureStore.remove(TOKEN_ENTRY);
});

test('the rows of every feature survive a restart, the secrets outside the text', async () => {
  await launchAndSignIn();
  expect(await storedText()).not.toMatch(/top-secret|pass:word/);

  const { currentUser, devConfig, ClassifiedViewed } = (await launch()).getState();
  expect([currentUser.sessionToken, currentUser.item]).toEqual(['top-secret', { vanity: 'camille' }]);
  expect(devConfig).toMatchObject({ password: 'pass:word', authenticationUrl: 'http://127.0.0.3:1/identity' });
  expect(ClassifiedViewed.classifiedsViewedSlugRecord).toHaveProperty('velo');
});

test('a member who acknowledged the host charter is remembered, once', async () => {
  const store = await launchAndSignIn();
  for (const userVanity of ['camille', 'antoine', 'camille']) {
    store.dispatch(BookingRulesSeenSlice.actions.registerUserVanity({ userVanity }));
  }
  await settle();
  expect((await launch()).getState().bookingRulesSeen.userVanities).toEqual(['camille', 'antoine']);
});

test('a burst of changes is saved half a second after its last, and so is the next burst', async () => {
  const store = await launchAndSignIn();
  async function isSaved(slug: string, after: number) {
    await jest.advanceTimersByTimeAsync(after);
    return (await storedText())!.includes(slug);
  }
  for (const slug of ['piano-droit', 'table-basse']) {
    store.dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug }));
    expect(await isSaved(slug, 400)).toBe(false);
    store.dispatch({ type: 'anything' });
    expect([await isSaved(slug, 490), await isSaved(slug, 20)]).toEqual([false, true]);
  }
});

test('a logout keeps the environment and leaves nothing of the member', async () => {
  const store = await launchAndSignIn();
  store.dispatch(logoutSuccess());
  await settle();

  expect(store.getState()).toMatchObject({ session: { isReady: true }, devConfig: { envName: 'staging' } });
  expect(await storedText()).not.toMatch(/camille|velo/);
  expect(await secureStore.get(TOKEN_ENTRY)).toBeNull();
});

test('a session that the secure store fails to remove has no member to sign in at the next start', async () => {
  const store = await launchAndSignIn();
  jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  jest.spyOn(secureStore, 'remove').mockRejectedValueOnce(new Error('locked'));
  store.dispatch(logoutSuccess());
  await settle();
  expect(await storedText()).not.toMatch(/camille|velo/);

  expect((await launch()).getState().currentUser.sessionToken).toBeUndefined();
  expect(await secureStore.get(TOKEN_ENTRY)).toBeNull();
});

test('a stored text that is no JSON does not stop the start', async () => {
  await keyValueStore.set(STATE_STORAGE_KEY, '{"_version":');
  expect((await launch()).getState().session.isReady).toBe(true);
});

test.each([
  ['key-value', keyValueStore],
  ['secure', secureStore],
])('a %s store that cannot be read gives a visitor’s start, and keeps the session for the next', async (_, broken) => {
  await launchAndSignIn();
  const reported = jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  jest.spyOn(broken, 'get').mockRejectedValueOnce(new Error('locked'));

  expect((await launch()).getState()).toMatchObject({ session: { isReady: true }, devConfig: { envName: 'prod' } });
  expect(reported).toHaveBeenLastCalledWith('Error reading persisted application state', new Error('locked'));

  const { currentUser } = (await launch()).getState();
  expect([currentUser.sessionToken, currentUser.item]).toEqual(['top-secret', { vanity: 'camille' }]);
});

test.each([
  ['a sign-in', [setSessionToken({ sessionToken: 'next' }), updateProfile({ vanity: 'lucas' }), setLoggedIn()], 'next'],
  ['a logout', [logoutSuccess()], undefined],
])('%s replaces what could not be read', async (_, actions, sessionToken) => {
  await launchAndSignIn();
  jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
  const store = await launch();
  for (const action of actions) store.dispatch(action);
  await settle();

  expect(await storedText()).not.toContain('camille');
  expect((await launch()).getState().currentUser.sessionToken).toBe(sessionToken);
});

test('a stored platform address that is no web address is dropped', async () => {
  jest.spyOn(logger, 'warn').mockImplementationOnce(() => {});
  await keyValueStore.set(STATE_STORAGE_KEY, JSON.stringify({ _version: 43, devConfigPlatformUrl: 'localhost:4010' }));
  expect((await launch()).getState().devConfig.platformUrl).toBe('http://127.0.0.1:1');
});

test('an old text keeps its secret until the secure store has taken it', async () => {
  const old = JSON.stringify({ Persistent: { userVanity: 'camille', sessionToken: 'top-secret' } });
  await keyValueStore.set(STATE_STORAGE_KEY, old);
  await keyValueStore.set(REDUCER_VERSION_STORAGE_KEY, '35');
  jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('full'));

  expect((await launch()).getState().currentUser.sessionToken).toBe('top-secret');
  expect(await storedText()).toBe(old);

  expect((await launch()).getState().currentUser.sessionToken).toBe('top-secret');
  expect(await secureStore.get(TOKEN_ENTRY)).toBe('top-secret');
  expect(await keyValueStore.getAll()).toEqual({ [STATE_STORAGE_KEY]: expect.not.stringContaining('top-secret') });
});

test('a value without a slice is saved at once, and outlives the observer and a restart', async () => {
  (await launch()).dispatch(PersistentSlice.actions.persistProperties({ discountModal2024SummerViewed: true }));
  await jest.advanceTimersByTimeAsync(0);
  expect(await storedText()).toContain('"discountModal2024SummerViewed":true');
  await settle();
  expect((await launch()).getState().Persistent.discountModal2024SummerViewed).toBe(true);
});

test('clearing empties the device, and leaves the running application alone', async () => {
  const store = await launchAndSignIn();
  store.dispatch(clearSnapshotRequest());
  await settle();
  expect([await storedText(), await secureStore.get(TOKEN_ENTRY)]).toEqual([null, null]);
  expect(store.getState().currentUser.sessionToken).toBe('top-secret');
});
