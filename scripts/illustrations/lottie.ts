import type { Point } from './pen/geometry';
import type { Layer } from './pen/paint';

// The few words of the Lottie format that our animations need.

export const SIZE = 500;

/** A square of 25 frames a second. The first layer is on top. */
export const animation = (nm: string, frames: number, layers: object[]) => ({
  v: '4.8.0',
  nm,
  fr: 25,
  ip: 0,
  op: frames,
  w: SIZE,
  h: SIZE,
  ddd: 0,
  assets: [],
  markers: [],
  layers: layers.map((fields, index) => ({ ...fields, ind: index + 1, ip: 0, op: frames })),
});

export const fixed = (value: unknown) => ({ a: 0, k: value });

/** Eases in and out between the values at these frames. */
export const keyed = (keys: [frame: number, value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, s], n) => (n < keys.length - 1 ? { t, s, o: { x: 0.333, y: 0 }, i: { x: 0.667, y: 1 } } : { t, s })),
});

const still = (origin: number[]) => ({
  a: fixed(origin),
  p: fixed(origin),
  s: fixed(origin.map(() => 100)),
  r: fixed(0),
  o: fixed(100),
});

/** Closes a group. */
export const transform = (moves = {}) => ({ ty: 'tr', ...still([0, 0]), ...moves });

export const layer = (nm: string, shapes: object[], moves: object) => ({
  ty: 4,
  nm,
  ddd: 0,
  st: 0,
  sr: 1,
  ks: { ...still([0, 0, 0]), ...moves },
  shapes,
});

const colour = (hex: string) =>
  fixed([...hex.match(/\w\w/g)!.map((pair) => Number((parseInt(pair, 16) / 255).toFixed(3))), 1]);

const offset = (point: Point, from: Point = [0, 0], scale = 1) =>
  point.map((value, axis) => Number(((value - from[axis]) * scale).toFixed(1)));

export function painted({ fill, shapes }: Layer, scale: number) {
  const paths = shapes.map((curves) => ({
    ty: 'sh',
    ks: fixed({
      c: true,
      v: curves.map(([from]) => offset(from, undefined, scale)),
      o: curves.map(([from, leaving]) => offset(leaving, from, scale)),
      i: curves.map(([from], n) => offset(curves.at(n - 1)![2], from, scale)),
    }),
  }));
  return { ty: 'gr', it: [...paths, { ty: 'fl', c: colour(fill), o: fixed(100), r: 1 }, transform()] };
}

/** A straight line with round ends, drawn up to the percentage `end`. */
export function stroked(points: Point[], ink: string, width: number, end: object) {
  const straight = points.map(() => [0, 0]);
  const path = { ty: 'sh', ks: fixed({ c: false, v: points.map((point) => offset(point)), i: straight, o: straight }) };
  const trim = { ty: 'tm', s: fixed(0), e: end, o: fixed(0), m: 1 };
  const stroke = { ty: 'st', c: colour(ink), o: fixed(100), w: fixed(width), lc: 2, lj: 2 };
  return { ty: 'gr', it: [path, trim, stroke, transform()] };
}
