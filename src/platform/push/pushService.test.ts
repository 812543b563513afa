import * as kit from '@react-native-firebase/messaging';
import { addPushTokenListener, getDevicePushTokenAsync } from 'expo-notifications';
import { Platform, TurboModuleRegistry } from 'react-native';
import { pushService } from './pushService';

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(() => 'messaging'),
  getToken: jest.fn(async () => 'firebase'),
  onTokenRefresh: jest.fn(() => jest.fn()),
}));

const firebase = jest.mocked(kit);
const appleToken = jest.mocked(getDevicePushTokenAsync);

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue({});
});
afterEach(() => jest.restoreAllMocks());

test('an iPhone registers Firebase’s token, once Apple’s has come, and each new one', async () => {
  let give = (_: { type: 'ios'; data: string }) => {};
  appleToken.mockReturnValueOnce(new Promise((resolve) => (give = resolve)));
  const token = pushService.getToken();
  await Promise.resolve();
  expect(firebase.getToken).not.toHaveBeenCalled();
  give({ type: 'ios', data: 'apple' });
  expect(await token).toBe('firebase');

  const listener = jest.fn();
  const { remove } = pushService.onTokenRefresh(listener);
  expect(firebase.onTokenRefresh).toHaveBeenCalledWith('messaging', listener);
  remove();
  expect(firebase.onTokenRefresh.mock.results[0].value).toHaveBeenCalled();
});

test('a build without Firebase keys refuses the token, and listens in vain', async () => {
  firebase.getMessaging.mockImplementation(() => {
    throw new Error("No Firebase App '[DEFAULT]' has been created");
  });
  appleToken.mockResolvedValueOnce({ type: 'ios', data: 'apple' });
  await expect(pushService.getToken()).rejects.toThrow('No Firebase App');
  pushService.onTokenRefresh(jest.fn()).remove();
});

test('on Android Expo’s library gives Firebase’s token', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  appleToken.mockResolvedValueOnce({ type: 'android', data: 'expo' });
  expect(await pushService.getToken()).toBe('expo');
  pushService.onTokenRefresh(jest.fn());
  expect(addPushTokenListener).toHaveBeenCalled();
  expect(firebase.getMessaging).not.toHaveBeenCalled();
});
