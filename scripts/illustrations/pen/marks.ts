import { clockwise, type Point } from './geometry';
import { trace, type Outline } from './outlines';

export interface Mark {
  points: Point[];
  fill?: string;
  /** Of its ink line, 1 being the drawing's pen; 0 for none. */
  weight: number;
  /** Hides the lines drawn before it. */
  isOpaque?: boolean;
  /** Its colour is laid a little beside its outline, like a print out of register. */
  slips?: boolean;
  /** Marks of one body have one outline around them all. */
  body?: symbol;
}

/** From back to front. */
export type Marks = Mark | Marks[];

export const flatten = (marks: Marks): Mark[] => (Array.isArray(marks) ? marks.flatMap(flatten) : [marks]);

export const line = (outline: Outline, weight = 1): Mark => ({ points: trace(outline), weight });

/** Colour without an outline. */
export const patch = (outline: Outline, fill: string): Mark => ({ points: trace(outline), fill, weight: 0 });

export const shape = (outline: Outline, fill?: string, weight = 1): Mark => ({
  points: trace(outline),
  fill,
  weight,
  isOpaque: true,
});

/** For the large shapes of a drawing: on small ones the slip looks like a mistake. */
export const printed = (outline: Outline, fill?: string): Mark => ({ ...shape(outline, fill), slips: true });

/** A shape with a hole that shows what lies behind. */
export function pierced(outline: Outline, hole: Outline, fill: string) {
  const [outer, inner] = [clockwise(trace(outline)), clockwise(trace(hole)).toReversed()];
  return [shape(outline), patch([...outer, ...inner, outer[0]], fill), line(hole, 0.85)];
}

export function merged(...marks: Marks[]) {
  const body = Symbol();
  return flatten(marks).map((mark) => ({ ...mark, body }));
}

export interface Placing {
  scale?: number;
  /** Degrees, clockwise. */
  turn?: number;
  isMirrored?: boolean;
}

/** Moves marks drawn around the origin. The pen stays as thick as it was. */
export function place(x: number, y: number, { scale = 1, turn = 0, isMirrored }: Placing, ...marks: Marks[]) {
  const [cos, sin] = [Math.cos, Math.sin].map((of) => of((turn * Math.PI) / 180) * scale);
  const side = isMirrored ? -1 : 1;
  const move = ([u, v]: Point): Point => [x + side * u * cos - v * sin, y + side * u * sin + v * cos];
  return flatten(marks).map((mark) => ({ ...mark, points: mark.points.map(move) }));
}
