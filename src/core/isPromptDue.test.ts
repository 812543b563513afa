import { isPromptDue } from './isPromptDue';

const now = Date.UTC(2024, 4, 15);

test.each([
  ['never closed', undefined, undefined, true],
  ['never closed, as a slice starts it', 0, undefined, true],
  ['closed once and for all', Date.UTC(2020, 0, 1), undefined, false],
  ['closed 14 days ago', Date.UTC(2024, 4, 1), 14, false],
  ['closed a moment earlier', Date.UTC(2024, 4, 1) - 1, 14, true],
])('a prompt %s', (_, closedAt, everyDays, isDue) => {
  expect(isPromptDue(closedAt, everyDays, now)).toBe(isDue);
});
