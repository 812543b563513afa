/**
 * Parses SVG path text into absolute segments, so that code measuring or moving a path has only
 * six kinds to handle. parsePath follows the pen from command to command, turning H and V into
 * lines and T and S into full curves. It hands arcs over to be cut into short pieces with their
 * radii and sample points worked out.
 */
export type Point = [x: number, y: number];

/** In absolute coordinates. The last point is where it ends; those before it are a curve's controls. */
export interface Segment {
  kind: 'M' | 'L' | 'Q' | 'C' | 'A' | 'Z';
  points: Point[];
  /**
   * `samples` runs from the start of the piece in twelfths and leaves out the end, which is in
   * `points`; bounds needs both.
   */
  arc?: { rx: number; ry: number; tilt: number; clockwise: boolean; samples: Point[] };
}

const ARGUMENTS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, Q: 4, T: 2, C: 6, S: 4, A: 7, Z: 0 };
/**
 * Numbers may touch: `1.5.5-2` reads as 1.5, 0.5 and -2.
 */
const NUMBER = /-?(?:\d*\.\d+|\d+)(?:e-?\d+)?/g;
/**
 * In radians, about 132 degrees: a half circle becomes two pieces and a whole one three.
 */
const WIDEST_ARC = 2.3;

export const turn = ([x, y]: Point, degrees: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [x * Math.cos(angle) - y * Math.sin(angle), x * Math.sin(angle) + y * Math.cos(angle)];
};

/** Long arcs are cut up: rounding the ends of a half or a whole circle would throw its centre far off. */
function arcs(from: Point, to: Point, [a, b, tilt, large, sweep]: number[]): Segment[] {
  // Measured from the midpoint of the two ends with the tilt undone, the arc runs from (x, y) to
  // (-x, -y).
  const [x, y] = turn([(from[0] - to[0]) / 2, (from[1] - to[1]) / 2], -tilt);
  const reach = (x / a) ** 2 + (y / b) ** 2;
  // The ends coincide, so there is nothing to draw, and the division by `reach` below would give
  // no usable centre.
  if (!reach) return [];
  // Radii too short to join the ends are enlarged until they do: for ends 10 apart, radii of 3
  // become 5.
  const [rx, ry] = [a, b].map((radius) => radius * Math.sqrt(Math.max(1, reach)));
  const side = (large === sweep ? -1 : 1) * Math.sqrt(Math.max(0, 1 / reach - 1));
  const [cx, cy] = [(side * rx * y) / ry, (-side * ry * x) / rx];
  const start = Math.atan2((y - cy) / ry, (x - cx) / rx);
  let span = Math.atan2((-y - cy) / ry, (-x - cx) / rx) - start;
  // The difference of two angles can run against the sweep. A quarter turn backwards, when the
  // sweep is clockwise, becomes three quarters forwards.
  if (span > 0 !== !!sweep) span += (sweep ? 2 : -2) * Math.PI;

  const count = Math.ceil(Math.abs(span) / WIDEST_ARC);
  const at = (step: number): Point => {
    const angle = start + (span * step) / count;
    const [dx, dy] = turn([cx + rx * Math.cos(angle), cy + ry * Math.sin(angle)], tilt);
    return [(from[0] + to[0]) / 2 + dx, (from[1] + to[1]) / 2 + dy];
  };
  return Array.from({ length: count }, (_, piece) => {
    const samples = Array.from({ length: 12 }, (_, step) => at(piece + step / 12));
    return { kind: 'A', points: [at(piece + 1)], arc: { rx, ry, tilt, clockwise: !!sweep, samples } };
  });
}

export function parsePath(d: string): Segment[] {
  const segments: Segment[] = [];
  let pen: Point = [0, 0];
  let start = pen;
  for (const [, letter, text] of d.matchAll(/([mlhvqtcsaz])([^mlhvqtcsaz]*)/gi)) {
    const numbers = (text.match(NUMBER) ?? []).map(Number);
    let command = letter.toUpperCase();
    const isRelative = command !== letter;
    // Leftover numbers repeat the command, except that after M they are lines: `M0 0 5 5` is a
    // move and a line.
    do {
      const values = numbers.splice(0, ARGUMENTS[command]);
      if (values.length < ARGUMENTS[command]) throw new Error(`"${letter}${text}" lacks a number in ${d}`);
      const [x, y] = isRelative ? pen : [0, 0];
      const point = (index: number): Point => [x + values[index], y + values[index + 1]];
      const mirrored = (kind: 'Q' | 'C'): Point => {
        // Without a preceding curve of the same kind the control falls on the pen itself.
        const control = segments.at(-1)?.kind === kind ? segments.at(-1)!.points.at(-2)! : pen;
        return [2 * pen[0] - control[0], 2 * pen[1] - control[1]];
      };
      if (command === 'M') segments.push({ kind: 'M', points: [(start = point(0))] });
      if (command === 'L') segments.push({ kind: 'L', points: [point(0)] });
      if (command === 'H') segments.push({ kind: 'L', points: [[x + values[0], pen[1]]] });
      if (command === 'V') segments.push({ kind: 'L', points: [[pen[0], y + values[0]]] });
      if (command === 'Q') segments.push({ kind: 'Q', points: [point(0), point(2)] });
      if (command === 'T') segments.push({ kind: 'Q', points: [mirrored('Q'), point(0)] });
      if (command === 'C') segments.push({ kind: 'C', points: [point(0), point(2), point(4)] });
      if (command === 'S') segments.push({ kind: 'C', points: [mirrored('C'), point(0), point(2)] });
      if (command === 'A') segments.push(...arcs(pen, point(5), values));
      if (command === 'Z') segments.push({ kind: 'Z', points: [start] });
      // Moved only after the push, because the segment above starts from the old pen. After Z it
      // is back at the start of the subpath.
      pen = segments.at(-1)!.points.at(-1)!;
      if (command === 'M') command = 'L';
    } while (numbers.length && command !== 'Z');
  }
  return segments;
}
