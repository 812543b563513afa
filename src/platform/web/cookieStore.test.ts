import CookieManager from '@preeternal/react-native-cookie-manager';
import { cookieStore } from './cookieStore';

jest.useFakeTimers();

test('an emptying that the phone never answers is waited for three seconds', async () => {
  jest.mocked(CookieManager.clearAllStores).mockReturnValueOnce(new Promise(() => {}));
  const onCleared = jest.fn();
  void cookieStore.clear().then(onCleared);

  await jest.advanceTimersByTimeAsync(2900);
  expect(onCleared).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(onCleared).toHaveBeenCalled();
});
