/*
 * Checks that the generated drawings are up to date with the rows and that they fit their boxes.
 */
import { readFileSync } from 'node:fs';
import { DRAWINGS } from '@/theme/icons/drawings';
import { bounds } from './geometry';
import { iconTable } from './iconTable';

test('the table of the application is what the rows give', () => {
  expect(readFileSync('src/theme/icons/drawings.ts', 'utf8').split('\n')).toEqual(iconTable().split('\n'));
});

test('every drawing stays in its box, lines included', () => {
  // Written coordinates are rounded to one or two decimals, which can push a drawing that fits
  // slightly outside.
  const ROUNDING = 0.06;
  const clipped = Object.entries(DRAWINGS).filter(([, draw]) => {
    const { box = '0 0 16 16', shapes, strokeWidth: ownWidth } = draw();
    const [x, y, boxWidth, boxHeight] = box.split(' ').map(Number);
    return !shapes.every(({ d, stroke, strokeWidth = ownWidth }) => {
      const { left, top, width, height } = bounds(d);
      // The tightest of the four sides counts. A line of width 2 running along x = 1 in a box that
      // starts at 0 has a margin of 1, just its half width.
      const margin = Math.min(left - x, top - y, x + boxWidth - left - width, y + boxHeight - top - height);
      return margin + ROUNDING >= (stroke ? strokeWidth! / 2 : 0);
    });
  });
  // Its line comes in from beyond the edge on purpose.
  expect(clipped.map(([name]) => name)).toEqual(['ProProfilePicture']);
});
