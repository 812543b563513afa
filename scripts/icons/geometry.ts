import { parsePath, turn, type Point } from './parsePath';
import { writePath } from './writePath';

export interface Move {
  x?: number;
  y?: number;
  scale?: number;
  /** Clockwise, in degrees. */
  angle?: number;
  isMirrored?: boolean;
}

/** Mirrors, turns and scales a path about the origin, then shifts it. */
export function move(d: string, { x = 0, y = 0, scale = 1, angle = 0, isMirrored = false }: Move) {
  const flip = isMirrored ? -1 : 1;
  const segments = parsePath(d).map(({ kind, points, arc }) => ({
    kind,
    points: points.map((point): Point => {
      const turned = turn([flip * point[0] * scale, point[1] * scale], angle);
      return [turned[0] + x, turned[1] + y];
    }),
    arc: arc && {
      ...arc,
      rx: arc.rx * scale,
      ry: arc.ry * scale,
      tilt: flip * arc.tilt + angle,
      clockwise: arc.clockwise !== isMirrored,
    },
  }));
  return writePath(segments, 4);
}

const alongCurve = (points: Point[], t: number): Point =>
  points.length === 1
    ? points[0]
    : alongCurve(
        points.slice(1).map(([x, y], i) => [points[i][0] * (1 - t) + x * t, points[i][1] * (1 - t) + y * t]),
        t,
      );

/** The rectangle around a path's centre line. */
export function bounds(d: string) {
  const samples = parsePath(d).flatMap(({ kind, points, arc }, index, all) => {
    if (kind !== 'C' && kind !== 'Q') return [...points, ...(arc?.samples ?? [])];
    const curve = [all[index - 1].points.at(-1)!, ...points];
    return Array.from({ length: 13 }, (_, step) => alongCurve(curve, step / 12));
  });
  const [xs, ys] = [samples.map(([x]) => x), samples.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
}

/** The move that scales a path and puts its middle on a point. */
export function centring(d: string, x: number, y: number, scale: number): Move {
  const { left, top, width, height } = bounds(d);
  return { scale, x: x - (left + width / 2) * scale, y: y - (top + height / 2) * scale };
}

/** The path with its middle on a point and its longer side of this length. */
export function place(d: string, x: number, y: number, length: number) {
  const { width, height } = bounds(d);
  return move(d, centring(d, x, y, length / Math.max(width, height)));
}
