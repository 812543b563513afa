import * as Sensor from 'expo-local-authentication';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { secureStore } from '@/platform/storage/secureStore';
import { BiometricService } from './BiometricService';

jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  hasHardwareAsync: jest.fn(async () => true),
  isEnrolledAsync: jest.fn(async () => true),
  getEnrolledLevelAsync: jest.fn(async () => 3),
  supportedAuthenticationTypesAsync: jest.fn(async () => [2, 1]),
  authenticateAsync: jest.fn(),
}));

const sensor = jest.mocked(Sensor);
const flag = jest.spyOn(FeatureFlagService, 'isFeatureFlagUsed');
const broken = new Error('broken');

beforeEach(async () => {
  flag.mockReturnValue(true);
  await BiometricService.resetCredentials();
});

test('with the flag off nothing is offered, asked, read or written', async () => {
  await BiometricService.setCredentials('kept@example.com', 'secret');
  flag.mockReturnValue(false);
  await BiometricService.setCredentials('other@example.com', 'other');
  await BiometricService.resetCredentials();
  expect(await BiometricService.hasBiometric()).toBe(false);
  expect(await BiometricService.authenticateFingerPrint()).toEqual({ success: false, error: 'Feature Flag' });
  expect(await BiometricService.getCredentials()).toBeUndefined();

  flag.mockReturnValue(true);
  expect(await BiometricService.getCredentials()).toEqual({ username: 'kept@example.com', password: 'secret' });
});

test.each([
  ['a weak sensor', () => sensor.getEnrolledLevelAsync.mockResolvedValueOnce(2), true],
  ['a PIN alone', () => sensor.getEnrolledLevelAsync.mockResolvedValueOnce(1), false],
  ['nothing enrolled', () => sensor.isEnrolledAsync.mockResolvedValueOnce(false), false],
  ['no sensor', () => sensor.hasHardwareAsync.mockResolvedValueOnce(false), false],
])('a device with %s', async (_, arrange, isOffered) => {
  arrange();
  expect(await BiometricService.hasBiometric()).toBe(isOffered);
});

test('the type is the first that the device names, if it answers', async () => {
  expect(await BiometricService.getBiometricType()).toBe('facialRecognition');
  sensor.supportedAuthenticationTypesAsync.mockRejectedValueOnce(broken);
  expect(await BiometricService.getBiometricType()).toBeUndefined();
});

test('the prompt takes no PIN, and one that can’t run is a refusal', async () => {
  sensor.authenticateAsync.mockRejectedValueOnce(broken);
  expect(await BiometricService.authenticateFingerPrint()).toMatchObject({ success: false });
  expect(sensor.authenticateAsync.mock.lastCall).toMatchObject([{ disableDeviceFallback: true }]);
});

test('an entry without a name is none, and a failing store throws nothing', async () => {
  await BiometricService.setCredentials('', 'secret');
  expect(await BiometricService.getCredentials()).toBeUndefined();

  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(broken);
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(broken);
  expect(await BiometricService.getCredentials()).toBeUndefined();
  expect(await BiometricService.setCredentials('a@example.com', 'secret')).toBe(broken);
});
