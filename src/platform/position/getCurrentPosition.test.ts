import * as Location from 'expo-location';
import { getCurrentPosition } from './getCurrentPosition';

jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  Accuracy: {},
}));
jest.useFakeTimers();

const coords = { latitude: 45.77, longitude: 4.85 };
const found = async () => ({ coords: { ...coords, accuracy: 30 } });

test.each([
  ['found', true, found, { ok: true, coords }],
  ['refused', false, found, { ok: false, code: 1 }],
  ['switched off', true, () => Promise.reject(new Error('Location services are disabled')), { ok: false, code: 2 }],
  ['never found', true, () => new Promise(() => {}), { ok: false, code: 3 }],
])('a position that is %s', async (_, granted, read, result) => {
  // The time that a member takes over the prompt doesn't count.
  const prompt = () => new Promise((resolve) => setTimeout(() => resolve({ granted, canAskAgain: true }), 60_000));
  (Location.requestForegroundPermissionsAsync as jest.Mock).mockImplementation(prompt);
  (Location.getCurrentPositionAsync as jest.Mock).mockImplementation(read);

  const position = getCurrentPosition();
  await jest.runAllTimersAsync();
  expect(await position).toEqual(result);
});
