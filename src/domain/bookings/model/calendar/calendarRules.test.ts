import { addDays } from 'date-fns/addDays';
import { calendarDate } from '@/core/stayDays';
import type { CalendarDay, CalendarDays } from '@/domain/classified/model/details/CalendarDay';
import { blockDaysAfterStart, nextArrivalDay, refusalOf } from './dayRules';
import { getCurrentDayPeriodStatus, isPeriodInvalid, isTooShort, nightsOf, splitByPredicate } from './periodRules';

jest.useFakeTimers({ now: new Date(2024, 2, 1, 23, 30) });

/** The clocks go forward on the 10th. */
const march = (day: number) => addDays(new Date(2024, 2, 1), day - 1);
const key = (day?: number) => (day === undefined ? undefined : calendarDate(march(day)));
const stay = (start?: number, end?: number) => ({
  start: start ? march(start) : undefined,
  end: end ? march(end) : undefined,
});

const FREE = { isAvailable: true, isArrivalAllowed: true, isDepartureAllowed: true, priceNight: 80 };
const TAKEN = { isAvailable: false };
const NO_ARRIVAL = { isArrivalAllowed: false };
const NO_DEPARTURE = { isDepartureAllowed: false };
const MIDWEEK = { ...NO_ARRIVAL, ...NO_DEPARTURE };

type Changes = Record<number, Partial<CalendarDay>>;

/** Free from the 1st to the 20th, but for these. */
const daysWith = (changes: Changes = {}): CalendarDays =>
  Object.fromEntries(
    Array.from({ length: 20 }, (_, at) => [key(at + 1), { ...FREE, date: key(at + 1), ...changes[at + 1] }]),
  );

test.each<[string, number, number | undefined, Changes, boolean]>([
  ['free days', 8, 12, {}, false],
  ['rules of the days between', 8, 12, { 8: NO_DEPARTURE, 10: MIDWEEK, 12: NO_ARRIVAL }, false],
  ['no end', 8, undefined, {}, true],
  ['no night', 8, 8, {}, true],
  ['an end before the start', 12, 8, {}, true],
  ['a taken night', 8, 12, { 10: TAKEN }, true],
  ['a taken day of departure', 8, 12, { 12: TAKEN }, true],
  ['an unknown day of departure', 18, 21, {}, true],
  ['a start without arrival', 8, 12, { 8: NO_ARRIVAL }, true],
  ['an end without departure', 8, 12, { 12: NO_DEPARTURE }, true],
])('validity: %s', (_, start, end, changes, isInvalid) => {
  expect(isPeriodInvalid(stay(start, end), daysWith(changes))).toBe(isInvalid);
});

test('nights are calendar days, and the minimum is that of the day of arrival', () => {
  expect(nightsOf(stay(1, 32))).toBe(31);
  const days = daysWith({ 9: { minNights: 3 }, 13: { minNights: 7 } });
  const tooShort = (start: number, end: number) => isTooShort({ start: march(start), end: march(end) }, days);
  expect([tooShort(9, 11), tooShort(9, 12), tooShort(12, 13)]).toEqual([true, false, false]);
});

test.each<[number, Partial<CalendarDay>, number[], string | undefined]>([
  [1, {}, [], undefined],
  [0, {}, [], 'notAvailable'],
  [5, { ...TAKEN, ...NO_ARRIVAL }, [], 'notAvailable'],
  [5, NO_ARRIVAL, [], 'notAllowedNoArrival'],
  [5, NO_ARRIVAL, [9], 'notAllowedNoArrival'],
  [5, NO_DEPARTURE, [9], undefined],
  [12, NO_ARRIVAL, [9], undefined],
  [10, { ...NO_DEPARTURE, minNights: 3 }, [9], 'notAllowedNoDeparture'],
  [12, NO_DEPARTURE, [9, 14], undefined],
  [15, NO_ARRIVAL, [9, 14], 'notAllowedNoArrival'],
  [9, NO_DEPARTURE, [9], 'notAllowedMinNights'],
  [11, { minNights: 3 }, [9], 'notAllowedMinNights'],
  [11, { minNights: 3 }, [9, 14], 'notAllowedMinNights'],
  [12, { minNights: 3 }, [9], undefined],
])('day %i with %j, while %j is chosen: %s', (day, fields, [start, end], refusal) => {
  const chosen = { selectedStart: key(start), selectedEnd: key(end) };
  expect(refusalOf({ ...FREE, date: key(day)!, ...fields }, chosen)).toBe(refusal);
});

test.each<[string, Changes, number]>([
  ['nothing in the way', { 8: TAKEN, 10: NO_ARRIVAL }, 20],
  ['a taken day', { 13: TAKEN }, 12],
  ['the last of the days without arrival', { 14: NO_ARRIVAL, 15: NO_ARRIVAL }, 15],
  ['such a day without departure', { 15: MIDWEEK }, 15],
  ['a week without changeover', { 11: MIDWEEK, 12: MIDWEEK, 13: MIDWEEK, 19: TAKEN }, 18],
])('after an arrival on the 10th, %s', (_, changes, lastFree) => {
  const days = Object.freeze(Object.fromEntries(Object.entries(daysWith(changes)).reverse()));
  const free = Object.values(blockDaysAfterStart(days, stay(10))).filter((day) => day.isAvailable);
  expect(
    free
      .map(({ date }) => date)
      .sort()
      .at(-1),
  ).toBe(key(lastFree));
  expect(blockDaysAfterStart(days, stay(10, 12))).toEqual(daysWith(changes));
});

test('the next day of arrival is free, open to arrivals and later than today', () => {
  expect(nextArrivalDay(daysWith({ 2: TAKEN, 3: NO_ARRIVAL }))).toBe(key(4));
});

test('a day is placed in the first period that holds it', () => {
  const periods = [stay(2, 2), stay(3, 5), stay(5, 6), stay(7), stay(undefined, 8)];
  const statuses = [2, 3, 4, 5, 7, 8].map((day) => getCurrentDayPeriodStatus(march(day), periods));
  expect(statuses).toEqual(['start-end', 'start', 'current', 'end', 'start', 'none']);
});

test.each([
  [[], []],
  [
    [1, 0, 2, 0],
    [[1], [0, 2], [0]],
  ],
  [
    [0, 0, 1],
    [[0], [0, 1]],
  ],
])('%j splits at its zeros into %j', (items, runs) => {
  expect(splitByPredicate((item) => item === 0, items)).toEqual(runs);
});
