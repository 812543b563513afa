/*
 * Makes the point lists that marks are built from. `trace` reads a path or a list of points and
 * evens out the spacing, and the other functions compute their points directly, by sampling curves
 * at equal steps of time. Their results are outlines too, so they can go back through `trace`,
 * which also drops the points that they repeat where two pieces join.
 */
import { between, densify, distance, heading, onCurve, step, type Point } from './geometry';

/** Points, or one SVG path of absolute M, L, Q, C and Z. */
export type Outline = string | Point[];

/**
 * 48 steps give 49 points, as both ends are included.
 */
const STEPS = 48;
const sample = (at: (t: number) => Point) => Array.from({ length: STEPS + 1 }, (_, n) => at(n / STEPS));
const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function trace(outline: Outline): Point[] {
  if (typeof outline !== 'string') return densify(outline, 0.3);
  const points: Point[] = [];
  for (const [, command, numbers] of outline.matchAll(/([A-Za-z])([^A-Za-z]*)/g)) {
    const values = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
    // Relative commands and unknown letters find no count in the table, so they fail here too. A
    // letter takes one set of numbers: `L1 2 3 4` has to be written as two commands.
    if (values.length !== { M: 2, L: 2, Q: 4, C: 6, Z: 0 }[command]) throw new Error(`${command}${numbers}?`);
    const given = values.flatMap((x, index): Point[] => (index % 2 ? [] : [[x, values[index + 1]]]));
    // A curve starts from the last point so far, which its first sample repeats until `densify`
    // drops it. Z has no numbers, so it falls back to the first point of the whole path.
    if (given.length > 1) points.push(...sample((t) => onCurve([points.at(-1)!, ...given], t)));
    else points.push(given[0] ?? points[0]);
  }
  return densify(points, 0.3);
}

/** Angles are degrees, clockwise from the right. */
export const arc = (x: number, y: number, radius: number, from: number, to: number) =>
  sample((t) => step([x, y], radians(from + (to - from) * t), radius));

/**
 * `across` and `down` are radii: 14.5 and 16 make an oval 29 wide and 32 high. It starts and ends
 * at the top.
 */
export const oval = (x: number, y: number, across: number, down = across) =>
  [...arc(0, 0, 1, -90, 90), ...arc(0, 0, 1, 90, 270)].map(([u, v]): Point => [x + u * across, y + v * down]);

/** A polygon with soft corners, from its x, y, x, y… */
export function rounded(radius: number, ...values: number[]) {
  const corners = values.flatMap((x, index): Point[] => (index % 2 ? [] : [[x, values[index + 1]]]));
  const points = corners.flatMap((corner, index) => {
    // The radius is the length cut from an edge. The cap of 0.5 keeps two corners from
    // overlapping: on an edge of 10, a radius of 8 is cut to 5.
    const toward = (other: Point) => between(corner, other, Math.min(0.5, radius / distance(corner, other)));
    const controls = [toward(corners.at(index - 1)!), corner, toward(corners[(index + 1) % corners.length])];
    return sample((t) => onCurve(controls, t));
  });
  // Repeating the first point closes the outline, so the ink is not treated as having free ends.
  return [...points, points[0]];
}

export const box = (x: number, y: number, width: number, height: number, radius = 4) =>
  rounded(radius, x, y, x + width, y, x + width, y + height, x, y + height);

export function star(x: number, y: number, outer: number, inner = outer * 0.52, tips = 5) {
  // Half a turn is divided by `tips`, so five tips give steps of 36 degrees. Corner 0 points
  // straight up, and even corners are the outer ones.
  const corner = (n: number) => step([x, y], (n / tips - 0.5) * Math.PI, n % 2 ? inner : outer);
  return rounded(outer / 6, ...Array.from({ length: tips * 2 }, (_, n) => corner(n)).flat());
}

/** The edge of a thick line with round ends: a finger, a sleeve, a handle. */
export function tube(centre: Outline, width: number, endWidth = width) {
  const points = trace(centre);
  const last = points.length - 1;
  // The direction comes from the neighbours on both sides, which smooths it at bends. At either
  // end the point itself replaces the missing neighbour.
  const angle = (n: number) => heading(points[Math.max(n - 1, 0)], points[Math.min(n + 1, last)]);
  const radius = (n: number) => (width + ((endWidth - width) * n) / last) / 2;
  const side = (turn: number) => points.map((point, n) => step(point, angle(n) + turn, radius(n)));
  const cap = (n: number, turn: number) => sample((t) => step(points[n], angle(n) + turn + t * Math.PI, radius(n)));
  const quarter = Math.PI / 2;
  // Along one side, round the far end, back along the other side and round the start, which closes
  // the outline where it began.
  return [...side(-quarter), ...cap(last, -quarter), ...side(quarter).reverse(), ...cap(0, quarter)];
}
