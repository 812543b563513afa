/*
 * Writes simple figures as SVG path text. star combines two of the others: around sets out its
 * points and polygon joins them with rounded corners.
 */
import { turn, type Point } from './parsePath';

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0a${r} ${r} 0 0 1 ${-2 * r} 0z`;

export function rect(x: number, y: number, width: number, height: number, r = 0) {
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
  const [w, h] = [width - 2 * r, height - 2 * r];
  // The straight sides give up a radius at each end: a width of 40 with a radius of 15 leaves 10.
  // Without a radius the corners are empty text and the sides meet.
  return `M${x + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
}

/** A polygon whose corners are rounded from `softness` (0 to 0.5) of the way along their sides. */
export function polygon(points: Point[], softness: (index: number) => number) {
  const corners = points.map(([x, y], index) => {
    // The curve begins and ends on the two sides, with the corner as its control point. At 0.5 it
    // reaches the middle of a side, so anything more would overlap the next corner's curve.
    const towards = ([a, b]: Point) => `${x + (a - x) * softness(index)} ${y + (b - y) * softness(index)}`;
    return `${towards(points.at(index - 1)!)}Q${x} ${y} ${towards(points[(index + 1) % points.length])}`;
  });
  return `M${corners.join('L')}z`;
}

/** `count` points round a centre, the first one straight above it. */
export const around = (x: number, y: number, count: number, radius: (index: number) => number) =>
  Array.from({ length: count }, (_, index): Point => {
    const [dx, dy] = turn([0, -radius(index)], (360 * index) / count);
    return [x + dx, y + dy];
  });

export const star = (x: number, y: number, r: number) =>
  polygon(
    around(x, y, 10, (index) => (index % 2 ? r * 0.5 : r)),
    (index) => (index % 2 ? 0.1 : 0.27),
  );
