import type { BookingAmountDetails } from '../booking/BookingPriceDetails';
import { depositCaseOf, discountedNightsOf, getDetail } from './priceRules';

/** From one night of March 2024 to another; the clocks change on the 10th. */
const run = (first: number, last: number, price: number, more?: Partial<BookingAmountDetails>) => ({
  startedAt: new Date(2024, 2, first).toISOString(),
  endedAt: new Date(2024, 2, last).toISOString(),
  price,
  isSplittable: true,
  isAvailable: true,
  ...more,
});

// prettier-ignore
test.each([
  ['equal prices share a line', [run(8, 11, 120), run(12, 12, 95), run(13, 14, 120)], [[95, 1], [120, 6]]],
  ['before their discount', [run(1, 2, 60.3), run(3, 3, 40.2, { discountAmount100: 2010 })], [[60.3, 3]]],
  ['prices with cents come last', [run(1, 1, 99.9), run(2, 2, 85.5), run(3, 3, 100)], [[100, 1], [99.9, 1], [85.5, 1]]],
  ['none for a week’s price, or under one unit', [run(1, 7, 700, { isSplittable: false }), run(8, 8, 0.5)], []],
])('night lines: %s', (_, runs, lines) => {
  expect(getDetail(runs).map(({ price, count }) => [price, count])).toEqual(lines);
});

test('an offer longer than a month counts each of its nights', () => {
  const { nights, total } = discountedNightsOf([run(0, 0, 100), run(1, 35, 85, { discountAmount100: 1510 })]);
  expect([nights.length, nights.at(-1)?.day, total]).toEqual([35, new Date(2024, 3, 4), 528.5]);
});

test.each([
  [new Date(2024, 1, 24, 0), 'canceledEarly'],
  [new Date(2024, 1, 24, 1), 'canceled'],
  [new Date(2024, 4, 30), 'canceled'],
])('a stay from 25 March cancelled on %s is %s', (moment, expected) => {
  expect(depositCaseOf({ status: 'canceled', startedAt: '2024-03-25', updatedAt: moment.toISOString() })).toBe(
    expected,
  );
});
