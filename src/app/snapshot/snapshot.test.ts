import AsyncStorage from '@react-native-async-storage/async-storage';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { initApp } from '@/core/session/bootstrapActions';
import { ClassifiedViewedSlice } from '@/features/classified/store/ClassifiedViewedSlice';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { startStore } from '@test/startStore';
import { STATE_STORAGE_KEY } from './snapshotStorage';

jest.mock('@/flags/fetchFeatureFlags', () => ({ fetchFeatureFlags: async () => [] }));

const { setSessionToken, updateProfile, logoutSuccess } = CurrentUserSlice.actions;
const settle = () => jest.advanceTimersByTimeAsync(1100);
const storedText = () => keyValueStore.get(STATE_STORAGE_KEY);

async function launch() {
  const { store } = startStore();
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
});

test('the rows of every feature survive a restart, the secrets outside the text', async () => {
  await launchAndSignIn();
  expect(await storedText()).not.toMatch(/top-secret|pass:word/);

  const { currentUser, devConfig, ClassifiedViewed } = (await launch()).getState();
  expect([currentUser.sessionToken, currentUser.item]).toEqual(['top-secret', { vanity: 'camille' }]);
  expect(devConfig).toMatchObject({ password: 'pass:word', authenticationUrl: 'http://127.0.0.3:1/identity' });
  expect(ClassifiedViewed.classifiedsViewedSlugRecord).toHaveProperty('velo');
});

test('a logout keeps the environment and leaves nothing of the member', async () => {
  const store = await launchAndSignIn();
  store.dispatch(logoutSuccess());
  await settle();

  expect(store.getState()).toMatchObject({ session: { isReady: true }, devConfig: { envName: 'staging' } });
  expect(await storedText()).not.toMatch(/camille|velo/);
  expect(await secureStore.get('snapshot.sessionToken')).toBeNull();
});

test('a stored text that is no JSON does not stop the start', async () => {
  jest.spyOn(logger, 'error').mockImplementationOnce(() => {});
  await keyValueStore.set(STATE_STORAGE_KEY, '{"_version":');
  expect((await launch()).getState().session.isReady).toBe(true);
});
