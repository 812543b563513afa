/*
 * Checks the boost rules and the period starts against two tables of cases, with the clock frozen
 * so that limits can be tested to the second. The first table expects the status and the boosted
 * flag together, as they are worked out separately and may differ. The second switches the
 * language before computing, because the first day of a week depends on it.
 */
import { changeLanguage } from '@/i18n/changeLanguage';
import { boostStatusOf, getIsBoosted } from './boostRules';
import type { ClassifiedBoosterStatus } from './ClassifiedBoosterStatus';
import { startsOf } from './statsPeriods';

const NOW = Date.parse('2024-05-03T12:00:00Z');
const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();

// The rules read the clock themselves, so it has to stand still for an offset of -3600 to fall
// exactly on the limit.
beforeEach(() => jest.useFakeTimers({ now: NOW }));

test.each<[Partial<ClassifiedBoosterStatus> | undefined, string, boolean]>([
  [undefined, 'loading', false],
  [{}, 'boostable', false],
  [{ lastPushUpDate: inSeconds(-3600), remainingOccurrences: 2 }, 'recently_boosted', true],
  [{ lastPushUpDate: inSeconds(-3601), nextAllowedPushUpDate: inSeconds(60) }, 'boostable', false],
  [{ nextAllowedPushUpDate: inSeconds(1), remainingOccurrences: 2 }, 'recently_created', false],
  [{ nextAllowedPushUpDate: inSeconds(0) }, 'boostable', false],
  [{ lastPushUpDate: inSeconds(-9000), remainingOccurrences: 1 }, 'currently_boosted', false],
  [{ plannedPushUpDate: inSeconds(9000) }, 'boostable', true],
])('%j is %s; boosted: %s', (fields, status, isBoosted) => {
  // An undefined row stays undefined, which is the loading case; the other rows have no
  // occurrences left unless they set some.
  const record = fields && ({ remainingOccurrences: 0, ...fields } as ClassifiedBoosterStatus);
  expect([boostStatusOf(record), getIsBoosted(record)]).toEqual([status, isBoosted]);
});

test.each([
  ['one_day', 'fr', '2024-03-11T10:00', '2024-03-10T10:00', '2024-03-09T10:00'],
  ['one_week', 'fr', '2024-03-13T10:00', '2024-03-06T10:00', '2024-02-28T10:00'],
  ['one_month', 'fr', '2023-03-31T10:00', '2023-02-28T10:00', '2023-01-31T10:00'],
  ['current_month', 'fr', '2024-03-15T10:00', '2024-03-01T00:00', '2024-02-01T00:00'],
  ['current_week', 'fr', '2024-03-13T10:00', '2024-03-11T00:00', '2024-03-04T00:00'],
  ['current_week', 'en_GB', '2024-03-13T10:00', '2024-03-11T00:00', '2024-03-04T00:00'],
  ['current_week', 'en_US', '2024-03-13T10:00', '2024-03-10T00:00', '2024-03-03T00:00'],
] as const)('%s in %s at %s starts at %s, the one before at %s', async (period, language, now, ...starts) => {
  await changeLanguage(language);
  // Dates without an offset are parsed as local time on both sides, which is also how date-fns
  // reckons.
  expect(Object.values(startsOf(period, new Date(now)))).toEqual(starts.map((start) => new Date(start).toISOString()));
});
