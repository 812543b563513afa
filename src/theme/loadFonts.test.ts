import { loadAsync } from 'expo-font';
import { logger } from '@/core/logger';
import { loadFonts } from './loadFonts';

jest.mock('expo-font', () => ({ loadAsync: jest.fn() }));

test('a font that fails to load does not hold up the start', async () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  jest.mocked(loadAsync).mockRejectedValue(new Error('unreadable'));
  await expect(loadFonts()).resolves.toBeUndefined();
  expect(warn).toHaveBeenCalled();
});
