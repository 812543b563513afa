/*
 * Builds pieces of scenery from marks. Upwards is negative y, and later marks lie over earlier
 * ones, so a house lists its chimney before the wall and roof that cover its foot.
 */
import { line, merged, patch, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, tube } from '../pen/outlines';
import { BLUE, GREEN, INK, WHITE, YELLOW } from './palette';
import { leaf } from './props';

const WALL = '#FFF9F4';

/**
 * `x` is the middle and `y` the top edge. The pane covers the middle 10 of 20, which leaves a
 * shutter of 5 on each side.
 */
const shutteredWindow = (x: number, y: number, shutters: string) => [
  shape(box(x - 10, y, 20, 13, 1), shutters, 0.7),
  shape(box(x - 5, y, 10, 13, 1), YELLOW, 0.7),
];

/** Its doorstep is at the origin. */
export const home = (height: number, roof: string, woodwork: string) => [
  shape(box(12, -height - 24, 8, 20, 1), WALL, 0.9),
  printed(rounded(2, -29, 0, -29, -height, 0, -height - 22, 29, -height, 29, 0), WALL),
  shape(
    rounded(2, -37, 1 - height, 0, -height - 30, 37, 1 - height, 32, 6 - height, 0, -height - 19, -32, 6 - height),
    roof,
  ),
  shape(oval(0, -height - 4, 4), BLUE, 0.7),
  shape('M6 0 L6 -17 C6 -27 21 -27 21 -17 L21 0Z', woodwork, 0.85),
  patch(oval(17.5, -11, 1), INK),
  shutteredWindow(-13, -24, woodwork),
];

/**
 * The foot is at `x`, `y`. At scale 1 the top is 46 + 17 = 63 above it.
 */
export const tree = (x: number, y: number, scale: number, fill: string) =>
  place(x, y, { scale }, [
    merged([oval(0, -46, 17), oval(-13, -31, 14), oval(13, -31, 14)].map((crown) => shape(crown, fill, 0.9))),
    line('M0 0 Q1 -18 0 -38', 1.1),
    line('M0 -22 Q6 -25 9 -31', 0.8),
  ]);

export const cypress = (x: number, y: number, scale: number) =>
  place(x, y, { scale }, shape('M0 0 C-12 -3 -9 -30 0 -48 C9 -30 12 -3 0 0Z', GREEN, 0.8));

/**
 * Its puffs are patches without an outline, so no lines show where they overlap.
 */
export const cloud = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    { scale },
    [tube('M-22 0 L22 0', 11), oval(-6, -7, 10), oval(9, -4, 8)].map((puff) => patch(puff, WHITE)),
  );

export const tuft = (x: number, y: number) => [leaf(x, y, 13, -35, GREEN), leaf(x, y, 15, 25, GREEN)];
