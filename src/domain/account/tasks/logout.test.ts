import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { waitFor } from '@testing-library/react-native';
import { applicationId } from 'expo-application';
import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { dismissAllNotificationsAsync } from 'expo-notifications';
import { Platform, type View } from 'react-native';
import CropPicker from 'react-native-image-crop-picker';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { navigateToLoginScreen, redirectToLoginScreen } from '@/navigation/destinations/authentication';
import { device } from '@/platform/device/device';
import { fileCache } from '@/platform/files/fileCache';
import { captureView } from '@/platform/sharing/captureView';
import { cookieStore } from '@/platform/web/cookieStore';
import { webData } from '@/platform/web/webData';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore, type StoreOptions } from '@test/startStore';
import { untilAction } from '@test/untilAction';

// Its quiet period would outlive the file.
jest.mock('@/app/snapshot/observeState', () => ({ observeState() {} }));

const sandbox = withSandbox();
const { logoutFailure, logoutRequest, logoutSuccess, setIsOnboarding, setSessionToken, updateProfile } =
  CurrentUserSlice.actions;

async function signIn(clients?: StoreOptions['clients']) {
  const { store, actions } = startStore({ sandbox, clients });
  const sessionToken = await sandbox.signIn('member');
  store.dispatch(setSessionToken({ sessionToken }));
  store.dispatch(updateProfile({ vanity: 'camille-durand' }));
  return { store, actions, sessionToken };
}

const platformHeard = (request: object) =>
  waitFor(async () => expect(await sandbox.requests('member/logout')).toMatchObject([{ status: 200, ...request }]));

afterEach(() => jest.restoreAllMocks());

test('the platform hears of it from this device and this session, and the store is as new', async () => {
  const { store, actions, sessionToken } = await signIn();
  const { currentUser, vacationApi, ...untouched } = store.getState();
  store.dispatch(ToastSlice.actions.pushInfo({ message: { text: 'Bonjour Camille' } }));
  QvlDeviceInfo.setCustomDeviceId('impersonated');
  store.dispatch(logoutRequest());

  await platformHeard({
    headers: { 'x-session-token': sessionToken },
    body: { uniqueDeviceId: 'device-id', appToken: '', appVanity: 'camille-durand' },
  });
  expect(actions).toContainEqual(navigateToLoginScreen());
  expect(store.getState()).toMatchObject({ ...untouched, session: { isReady: true } });
  expect(JSON.stringify(store.getState().currentUser)).not.toMatch(/camille|session/);
});

const onAndroid = `../../storage/emulated/0/Android/data/${applicationId}`;
test.each([
  ['ios', ['../../tmp/Mon vélo.jpeg', '../../tmp/WKWebFileUpload-1/passport.jpg'], '../../tmp/ReactNative/next.jpg'],
  ['android', [`${onAndroid}/files/passport.jpg`, `${onAndroid}/cache/temp/a.jpg`], `${onAndroid}/cache/map`],
] as const)('the member’s files and notifications leave %s, even if one step fails', async (system, own, foreign) => {
  jest.replaceProperty(Platform, 'OS', system);
  const copies = ['Camera/a.jpg', 'DocumentPicker/b.pdf', 'ImageManipulator/c.jpg', 'http-cache/answer.0'];
  const names = [...copies, ...own, foreign, 'reports/unsent'];
  const files = names.map((name) => new File(Paths.cache, name));
  for (const file of files) file.create({ intermediates: true, overwrite: true });
  const lease = { folder: 'f00d', name: 'Bail.pdf' };
  fileCache.write(lease, new ArrayBuffer(8));
  expect(fileCache.holds(lease)).toBe(true);
  new File('file:///shot.jpg').create({ intermediates: true });
  const capture = new File(await captureView({} as View));
  expect(capture.exists).toBe(true);
  jest.mocked(CropPicker.clean).mockRejectedValueOnce(new Error('Busy'));
  jest.mocked(dismissAllNotificationsAsync).mockClear();
  const clearPictures = jest.spyOn(Image, 'clearDiskCache').mockResolvedValue(true);

  const { store } = await signIn();
  store.dispatch(logoutRequest({ logoutAPI: false }));

  await waitFor(() => expect(clearPictures).toHaveBeenCalled());
  expect(names.filter((_, place) => files[place].exists)).toEqual([foreign, 'reports/unsent']);
  expect([fileCache.holds(lease), capture.exists]).toEqual([false, false]);
  expect(dismissAllNotificationsAsync).toHaveBeenCalled();
});

test('without `logoutAPI` nothing is sent; a newcomer cannot go back to the onboarding', async () => {
  const logout = jest.fn();
  const { store, actions } = await signIn({ platform: { logout } });
  store.dispatch(setIsOnboarding());
  store.dispatch(logoutRequest({ logoutAPI: false }));

  await untilAction(actions, logoutSuccess);
  expect(actions).toContainEqual(redirectToLoginScreen({ hasBackButton: false }));
  expect(logout).not.toHaveBeenCalled();
});

test('a late answer does not end the next session', async () => {
  const answers: (() => void)[] = [];
  const logout = () => new Promise<{ ok: true }>((resolve) => answers.push(() => resolve({ ok: true })));
  const { store, actions } = await signIn({ platform: { logout } });
  store.dispatch(logoutRequest());
  await untilAction(actions, logoutSuccess);

  store.dispatch(setSessionToken({ sessionToken: 'next' }));
  answers[0]();
  await new Promise(setImmediate);
  expect(store.getState().currentUser.sessionToken).toBe('next');
});

test('nor does a slow sign-in kit', async () => {
  const answers: ((answer: null) => void)[] = [];
  jest.mocked(GoogleSignin.signOut).mockReturnValueOnce(new Promise((answer) => answers.push(answer)));
  const { store } = await signIn();
  store.dispatch(logoutRequest({ logoutAPI: false }));

  store.dispatch(setSessionToken({ sessionToken: 'next' }));
  answers[0](null);
  await new Promise(setImmediate);
  expect(store.getState().currentUser.sessionToken).toBe('next');
});

test('a sign-in kit that fails is reported, and leaves neither the member’s screens nor what their pages kept', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  jest.mocked(GoogleSignin.signOut).mockRejectedValueOnce(new Error('no services'));
  const clearings = [jest.spyOn(cookieStore, 'clear'), jest.spyOn(webData, 'clear')];
  const { store, actions } = await signIn();
  store.dispatch(logoutRequest({ logoutAPI: false }));

  await untilAction(actions, logoutFailure);
  expect(store.getState().currentUser).toMatchObject({ statusType: 'error', sessionToken: undefined });
  expect(actions).toContainEqual(navigateToLoginScreen());
  for (const clear of clearings) expect(clear).toHaveBeenCalled();
});

test('a store that cannot keep the device’s id stops no logout', async () => {
  const { store, sessionToken } = await signIn();
  jest.spyOn(device, 'getUniqueId').mockImplementation(() => {
    throw new Error('full');
  });
  store.dispatch(logoutRequest());

  expect(store.getState().currentUser.sessionToken).toBeUndefined();
  await platformHeard({ headers: { 'x-session-token': sessionToken } });
});

test('a change of environment signs out of the former one, and the new one never meets its session', async () => {
  const { store, sessionToken } = await signIn();
  const sessionsInProd = new Set();
  store.subscribe(() => {
    const { devConfig, currentUser } = store.getState();
    if (devConfig.envName === 'prod') sessionsInProd.add(currentUser.sessionToken);
  });
  store.dispatch(DevConfigSlice.actions.setPlatform({ envName: 'prod' }));

  await platformHeard({
    headers: { 'x-session-token': sessionToken, authorization: `Basic ${btoa('staff:pass:word')}` },
  });
  expect([...sessionsInProd]).toEqual([undefined]);
});
