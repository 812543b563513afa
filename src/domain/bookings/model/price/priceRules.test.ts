import type { BookingAmountDetails } from '../booking/BookingPriceDetails';
import { depositCaseOf, discountedNightsOf, getDetail, payoutCaseOf } from './priceRules';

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
  ['none for days that can’t be read', [{ ...run(1, 2, 100), endedAt: 'soon' }], []],
  ['none for a week’s price, or under one unit', [run(1, 7, 700, { isSplittable: false }), run(8, 8, 0.5)], []],
])('night lines: %s', (_, runs, lines) => {
  expect(getDetail(runs).map(({ price, count }) => [price, count])).toEqual(lines);
});

test('an offer longer than a month counts each of its nights', () => {
  const { nights, total } = discountedNightsOf([run(0, 0, 100), run(1, 35, 85, { discountAmount100: 1510 })]);
  expect([nights.length, nights.at(-1)?.day, total]).toEqual([35, new Date(2024, 3, 4), 528.5]);
});

test('without a row for the discount, the nights cost what is charged', () => {
  expect(getDetail([run(1, 2, 60), run(3, 5, 40, { discountAmount100: 2000 })], false)).toEqual([
    { price: 40, count: 3 },
    { price: 60, count: 2 },
  ]);
});

const stay = { startedAt: '2024-03-25', updatedAt: '' };

test.each([
  [new Date('2024-02-24T00:00Z'), 'canceledEarly'],
  [new Date('2024-02-24T00:01Z'), 'canceled'],
  [new Date(2024, 4, 30), 'canceled'],
])('an approved stay from 25 March cancelled on %s is %s', (moment, expected) => {
  const canceled = { ...stay, status: 'canceled', updatedAt: moment.toISOString() } as const;
  expect(depositCaseOf({ ...canceled, approvedAt: '2024-01-01' })).toBe(expected);
  const refunded = { ...canceled, canceledAt: canceled.updatedAt, updatedAt: '2024-03-24' };
  expect(depositCaseOf({ ...refunded, approvedAt: '2024-01-01' })).toBe(expected);
  expect(depositCaseOf(canceled)).toBe('canceledUnanswered');
});

test.each([
  ['approvedUpcoming', { payLandlordAt: '2024-03-26' }, 'payoutDue'],
  ['approvedInProgress', { payLandlordAt: '2024-03-26' }, 'payoutWaiting'],
  ['approvedFinished', {}, 'payoutWaiting'],
  ['approvedFinished', { payLandlordAt: '2024-03-26', paidAt: '2024-03-30' }, 'paidFinished'],
  ['paidUpcoming', { payLandlordAt: '2024-03-26' }, 'paidUpcoming'],
  ['sent', { payLandlordAt: '2024-03-26' }, 'sent'],
] as const)(
  'on 27 March, or the 26th while it is due, the deposit of a stay %s with %j is %s',
  (status, days, expected) => {
    jest.useFakeTimers({ now: new Date(2024, 2, expected === 'payoutDue' ? 26 : 27, 23) });
    expect(payoutCaseOf({ ...stay, ...days, status })).toBe(expected);
    jest.useRealTimers();
  },
);
