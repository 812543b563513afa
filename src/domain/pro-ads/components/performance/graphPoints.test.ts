/*
 * Checks how a history becomes points, on both sides of the thirty-day threshold, and how the axis
 * gets its ticks. Each day's count is its index, so a sum shows which days went into it.
 */
import { graphOf, ticksUpTo } from './graphPoints';

/** From Monday 29 December 2025 on. */
const days = (length: number) =>
  Array.from({ length }, (_, day) => ({ count: day, date: new Date(2025, 11, 29 + day, 12).toISOString() }));

test('a short history has a point a day', () => {
  const { points, maxLabels } = graphOf(days(29));
  expect([points.length, maxLabels]).toEqual([29, 5]);
  expect(points.slice(3, 5)).toEqual([
    { count: 3, date: '1er janv.', longDate: '1er janvier' },
    { count: 4, date: '2 janv.', longDate: '2 janvier' },
  ]);
});

// The first week is 0 + 1 + … + 6 = 21; the last holds only days 28 and 29, hence 57.
test('from thirty days on, weeks are summed, across the new year too', () => {
  const { points, maxLabels } = graphOf(days(30));
  expect([points.map(({ count }) => count), maxLabels]).toEqual([[21, 70, 119, 168, 57], 3]);
  expect(points[0]).toMatchObject({ date: 'Sem. du\n29 déc.', longDate: 'Sem. du\n29 décembre' });
});

test.each([
  [1, [0, 1]],
  [2, [0, 1, 2]],
  [7, [0, 2, 4, 6]],
  [65, [0, 20, 40, 60]],
  [2600, [0, 1000, 2000]],
])('up to %i, the axis reads %j', (top, ticks) => expect(ticksUpTo(top)).toEqual(ticks));
