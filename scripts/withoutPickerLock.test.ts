import { readFileSync } from 'node:fs';

const { withoutLock, PICKER_SOURCE } = require('../plugins/withoutPickerLock');

test('the installed picture picker, once amended, waits for no photo that has failed', () => {
  const amended: string = withoutLock(readFileSync(PICKER_SOURCE, 'utf8'));
  // One for the photos, one for the videos.
  expect(amended.match(/if \(isReading\) return;/g)).toHaveLength(2);
  expect(withoutLock(amended)).toBe(amended);
  expect(() => withoutLock(amended.replaceAll('isReading', 'lock'))).toThrow('has changed');
});
