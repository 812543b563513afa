/*
 * Turns marks into filled layers of curves, in two passes. The first lays the colours in the order
 * of the marks, and the second adds the ink on top, so ink has to be cut away wherever a nearer
 * shape covers it. Hiding is worked out on the true points and the wobble added afterwards: it
 * depends on the place alone, so outlines that meet still meet.
 */
import { fitCurves, type Curve } from './fitCurves';
import { boundsOf, clockwise, distance, isInside, type Point } from './geometry';
import { inkLine } from './inkLine';
import type { Mark } from './marks';

export interface Layer {
  fill: string;
  shapes: Curve[][];
}

/**
 * In the drawing's units. It also sets the spacing of the points that `fitCurves` works on: 0.06 *
 * 5 = 0.3.
 */
const TOLERANCE = 0.06;

/** No hand draws a straight line. */
const waver = ([x, y]: Point): Point => [x + 0.35 * Math.sin(y / 9 + x / 23), y + 0.35 * Math.sin(x / 10 - y / 19 + 1)];

/** The stretches of a line that none of the covers hides. */
function visibleRuns(points: Point[], covers: Mark[]) {
  const boxed = covers.map((cover) => ({ ...boundsOf(cover.points), polygon: cover.points }));
  const runs: Point[][] = [[]];
  for (const [x, y] of points) {
    const isHidden = boxed.some(
      ({ left, top, right, bottom, polygon }) =>
        x > left && x < right && y > top && y < bottom && isInside([x, y], polygon),
    );
    if (isHidden) runs.push([]);
    else runs.at(-1)!.push([x, y]);
  }
  return runs.filter((run) => run.length > 2);
}

/** Flat colours from back to front, then all the ink that is in sight. Made for drawings about 100 units wide. */
export function paint(marks: Mark[], pen: number, ink: string) {
  const layers: Layer[] = [];
  function lay(fill: string, polygon: Point[]) {
    // Neighbours of one colour share a layer. A colour that returns later gets a new one, or it
    // would end up behind what lies between.
    if (layers.at(-1)?.fill !== fill) layers.push({ fill, shapes: [] });
    layers.at(-1)!.shapes.push(fitCurves(clockwise(polygon), TOLERANCE));
  }

  for (const { fill, points, slips } of marks) {
    // Moves the colour left and down but not the ink: a pen of 1.25 gives 0.85.
    const slip = slips ? pen * 0.68 : 0;
    const slipped = ([x, y]: Point): Point => [x - slip, y + slip];
    if (fill) lay(fill, points.map(waver).map(slipped));
  }

  marks.forEach(({ points, weight, body }, index) => {
    if (!weight) return;
    // Later opaque marks hide this line, and so do earlier ones of the same body. That is what
    // leaves merged shapes with a single outline.
    const covers = marks.filter(
      (other, n) => other.isOpaque && (n > index || (n < index && body && other.body === body)),
    );
    // Measured on the whole mark, not on the run: a closed outline keeps its full thickness where
    // a cover cuts it.
    const isOpen = distance(points[0], points.at(-1)!) > 0.5;
    for (const run of visibleRuns(points, covers)) {
      for (const blot of inkLine(run.map(waver), pen * weight, isOpen)) lay(ink, blot);
    }
  });
  return layers;
}
