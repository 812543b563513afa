/*
 * Checks the arithmetic behind both kinds of animated header by calling it as plain functions,
 * with no component drawn.
 */
import { solidHeaderProgress } from './solidHeaderProgress';
import { isTitleInBar, scrolledFromTop, shadowOpacity, titleProgress } from './titleProgress';

/**
 * A title 40 high at the page's top, under a bar that doesn't float; the rows override what they
 * need.
 */
const title = { titleY: 0, titleHeight: 40, headerBorder: 0 };

// Under the floating bar the title starts to hide at 100 - 78 = 22, so 32 hides 10 of 40. The
// shadow is full from half way on, hence 0.08 at 0.25.
test.each([
  ['pulled down', { scrolled: -30 }, 0, 0, false],
  ['a quarter under', { scrolled: 10 }, 0.25, 0.08, false],
  ['exactly half under', { scrolled: 20 }, 0.5, 0.16, false],
  ['one point more', { scrolled: 21 }, 0.525, 0.16, true],
  ['far past', { scrolled: 900 }, 1, 0.16, true],
  ['not measured', { scrolled: 900, titleHeight: 0 }, 0, 0, false],
  ['lower in the page', { scrolled: 110, titleY: 100 }, 0.25, 0.08, false],
  ['under a floating bar', { scrolled: 32, titleY: 100, headerBorder: 78 }, 0.25, 0.08, false],
  ['inverted, at its top', { scrolled: scrolledFromTop(600, 600) }, 0, 0, false],
  ['inverted, on its way down', { scrolled: scrolledFromTop(570, 600) }, 0.75, 0.16, true],
])('the large title, %s', (_, geometry, progress, shadow, isInBar) => {
  const found = titleProgress({ ...title, ...geometry });
  expect([found, shadowOpacity(found), isTitleInBar(found)]).toEqual([progress, shadow, isInBar]);
});

// With smoothness 0.8 the change starts at 200 - 160 = 40, so offset 120 gives 80 / 160. The row
// of zeros ends before the division.
test.each([
  [-10, 200, 1, 0],
  [100, 200, 1, 0.5],
  [500, 200, 1, 1],
  [40, 200, 0.8, 0],
  [120, 200, 0.8, 0.5],
  [0, 0, 1, 0],
])('at offset %d of %d with smoothness %d, the solid header shows by %d', (offset, height, smoothness, progress) => {
  expect(solidHeaderProgress(offset, height, smoothness)).toBe(progress);
});
