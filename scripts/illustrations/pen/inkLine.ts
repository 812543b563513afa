import { getStroke } from 'perfect-freehand';
import { distance, heading, runningLengths, type Point } from './geometry';

// The library's thresholds are made for a screen's pixels.
const ZOOM = 20;
const CORNER = 0.5;

/** Depends on the place alone, so that lines which meet are equally thick there. */
const pressureAt = ([x, y]: Point) => 0.5 + 0.1 * Math.sin(x / 7.3 + y / 11) + 0.07 * Math.sin(y / 5.1 - x / 13 + 2);

/** The pen is lifted at each corner: turning on the spot would leave a blot. */
function splitAtCorners(points: Point[]) {
  const strokes = [[points[0]]];
  for (let n = 1; n < points.length; n++) {
    strokes.at(-1)!.push(points[n]);
    const next = points[n + 1];
    const turn = next ? heading(points[n], next) - heading(points[n - 1], points[n]) : 0;
    if (Math.cos(turn) < Math.cos(CORNER)) strokes.push([points[n]]);
  }
  return strokes;
}

/** The shapes that a brush pen leaves along a centre line. A free end is lighter, as the pen lands or leaves. */
export function inkLine(points: Point[], width: number, hasFreeEnds: boolean): Point[][] {
  const ends = hasFreeEnds ? [points[0], points.at(-1)!] : [];
  const lift = (point: Point) => 0.11 * Math.max(0, ...ends.map((end) => 1 - distance(end, point) / (width * 2.5)));

  return splitAtCorners(points)
    .filter((stroke) => stroke.length > 2 && runningLengths(stroke).at(-1)! > width / 4)
    .map((stroke) =>
      getStroke(
        stroke.map((point) => [point[0] * ZOOM, point[1] * ZOOM, pressureAt(point) - lift(point)]),
        { size: width * ZOOM, thinning: 0.65, smoothing: 0.04, streamline: 0, simulatePressure: false, last: true },
      ).map(([x, y]): Point => [x / ZOOM, y / ZOOM]),
    );
}
