/*
 * Checks the drawings on disk against the scenes and animations that they come from. The placement
 * test measures the written path data itself, not the scene, so it also covers the scaling and the
 * spelling of the paths.
 */
import type { Drawing } from '@/theme/illustrations/Drawing';
import { animations } from './animations';
import { drawScene } from './drawScene';
import { boundsOf, onCurve, type Point } from './pen/geometry';
import { scenes } from './scenes';

const written = (name: string): Drawing => require(`@/theme/illustrations/drawings/${name}`).default;

/** Reads the paths back as a renderer would: a start, then relative curves. */
function extentOf({ paths }: Drawing) {
  const points: Point[] = [];
  // The text before the first `M` is empty and is dropped.
  for (const shape of paths.flatMap(({ d }) => d.split('M').slice(1))) {
    let [x, y, ...rest] = shape.match(/-?\d*\.?\d+/g)!.map(Number);
    while (rest.length) {
      const moves = [0, 0, ...rest.splice(0, 6)];
      // All three points of a curve are relative to its start, hence the leading pair of zeros.
      const curve = [0, 2, 4, 6].map((n): Point => [x + moves[n], y + moves[n + 1]]);
      // The end is left out because the next curve starts there.
      points.push(...[0, 0.25, 0.5, 0.75].map((t) => onCurve(curve, t)));
      [x, y] = curve[3];
    }
  }
  return boundsOf(points);
}

test('every drawing lies whole and centred in its box', () => {
  const astray = Object.entries(scenes).filter(([name, { box, isLeftAligned }]) => {
    const { left, top, right, bottom } = extentOf(written(name));
    const isWhole = left >= 0 && top >= 0 && right <= box[0] && bottom <= box[1];
    // The sum is off by twice the centre's shift, so the centre may stray by under 2%: in a length
    // of 100, 10 to 87 passes with its centre at 48.5.
    const isCentred = (from: number, to: number, length: number) => Math.abs(from + to - length) < length * 0.04;
    const isPlaced = isLeftAligned ? right <= (box[0] * 2) / 3 : isCentred(left, right, box[0]);
    return !(isWhole && isPlaced && isCentred(top, bottom, box[1]));
  });
  expect(astray.map(([name]) => name)).toEqual([]);
});

// Drawing them all takes a quarter of a minute; these two use the pen and nearly every shared part.
test('the written files follow the shared parts', () => {
  expect(written('IconMibbleMagnifyingGlass')).toEqual(drawScene(scenes.IconMibbleMagnifyingGlass));
  const document = require('@/theme/illustrations/drawings/heartAnimation.json');
  expect(JSON.stringify(document)).toBe(JSON.stringify(animations.heartAnimation));
});

test.each(Object.entries(animations))('%s ends each loop as it began', (_name, document) => {
  const tracks: { s: number[] }[][] = [];
  // Serves only to walk the document. The replacer must return each value, or the walk would not
  // go deeper.
  JSON.stringify(document, (_, value) => {
    if (value?.a === 1) tracks.push(value.k);
    return value;
  });
  // Without any track the next comparison would pass on two empty lists.
  expect(tracks).not.toEqual([]);
  expect(tracks.map((keys) => keys.at(-1)!.s)).toEqual(tracks.map((keys) => keys[0].s));
});
