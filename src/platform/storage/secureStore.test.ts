import * as SecureStore from 'expo-secure-store';
import { secureStore } from './secureStore';

jest.useFakeTimers();
const read = jest.spyOn(SecureStore, 'getItemAsync');

test.each([
  ['once', 1, 'token'],
  ['three times', 3, 'token'],
  ['for good', Infinity, 'refused'],
])('an entry that the keychain refuses %s', async (_, refusals, expected) => {
  read.mockClear();
  read.mockImplementation(async () => {
    if (read.mock.calls.length <= refusals) throw new Error('refused');
    return 'token';
  });

  const answer = secureStore.get('session').catch((error: Error) => error.message);
  await jest.advanceTimersByTimeAsync(2000);
  expect(await answer).toBe(expected);
});
