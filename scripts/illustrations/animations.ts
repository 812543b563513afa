import { heartAnimation } from './heartAnimation';
import { animation, fixed, keyed, layer, painted, SIZE } from './lottie';
import { shine, sparkle } from './parts/accents';
import { heart } from './parts/heart';
import { arm } from './parts/limbs';
import { mascot } from './parts/mascot';
import { openHand } from './parts/openHand';
import { APRICOT, CORAL, GREEN, INK, ORANGE, PINK, SAND, WHITE, YELLOW } from './parts/palette';
import { flatten, line, patch, place, shape, type Marks } from './pen/marks';
import { box, oval, rounded } from './pen/outlines';
import { paint } from './pen/paint';

const UNIT = SIZE / 100;

/** Where a piece's origin is, in hundredths of the square, with its turn in degrees and its size in per cent. */
interface Pose {
  x: number;
  y: number;
  turn?: number;
  size?: number;
}

/** Marks around the origin, which leave a pose and take each change to it at that frame. */
function piece(marks: Marks, rest: Pose, changes: Record<number, Partial<Pose>> = {}) {
  const poses = Object.entries(changes).map(([frame, change]) => [Number(frame), { ...rest, ...change }] as const);
  const track = (read: (pose: Pose) => number[]) =>
    poses.length ? keyed(poses.map(([frame, pose]) => [frame, read(pose)])) : fixed(read(rest));
  const shapes = paint(flatten(marks), 1.7, INK).map((colour) => painted(colour, UNIT));
  return layer('piece', shapes.toReversed(), {
    p: track(({ x, y }) => [x * UNIT, y * UNIT, 0]),
    r: poses.length ? track(({ turn = 0 }) => [turn]) : fixed(rest.turn ?? 0),
    s: track(({ size = 100 }) => [size, size, 100]),
  });
}

const flap = (side: number) =>
  piece(
    place(0, 0, { isMirrored: side > 0 }, shape(rounded(1, -0.5, -3.5, 21, -3.5, 21, 0.5, -0.5, 0.5), ORANGE)),
    { x: 50 + side * 21, y: 53 },
    {
      10: {},
      15: { turn: side * 12 },
      20: {},
      34: { turn: side * 165 },
      42: { turn: side * 150 },
      104: { turn: side * 150 },
      118: {},
    },
  );

/** Leaves the box for this place, and fades back into it. */
const flying = (marks: Marks, x: number, y: number, from: number) =>
  piece(
    marks,
    { x: 50, y: 62, size: 0 },
    {
      [from]: {},
      [from + 18]: { x, y, size: 100 },
      88: { x, y: y - 2, size: 100 },
      98: { x, y: y - 5 },
      120: {},
    },
  );

// It is shown in a frame that cuts off the top twentieth and the bottom seventh. At frame 70 everything is out.
const heartBoxAnimation = animation('HeartBox', 125, [
  flap(-1),
  flap(1),
  piece([shape(box(-21, 0, 42, 28, 1.5), APRICOT), heart(0, 12, 13, WHITE), line('M11 23 L16 23', 0.7)], {
    x: 50,
    y: 53,
  }),
  piece(
    place(0, 0, { scale: 0.58 }, [
      arm('M20 10 Q40 13 42 -1', 'open', 'left', 1.15),
      mascot(0, 0, { mood: 'laugh', free: 'wave' }),
    ]),
    { x: 50, y: 65, size: 55 },
    {
      28: {},
      46: { y: 27, size: 100, turn: -6 },
      58: { y: 33, size: 100, turn: 4 },
      70: { y: 31, size: 100 },
      84: { y: 33, size: 100, turn: -4 },
      92: { y: 29, size: 100 },
      106: {},
    },
  ),
  flying(heart(0, 0, 11, CORAL, -16), 17, 21, 38),
  flying(heart(0, 0, 9, PINK, 16), 82, 17, 44),
  flying(sparkle(0, 0, 3.5), 89, 31, 50),
  flying(sparkle(0, 0, 4, YELLOW), 9, 34, 48),
  piece(patch(oval(0, 0, 31, 2.5), SAND), { x: 50, y: 81.5 }),
]);

const clapping = (marks: Marks, side: number) => {
  const apart = { x: 50 + side * 22, y: 88, turn: side * 2 };
  const together = { x: 50 + side * 19, y: 85, turn: -side * 17 };
  return piece(place(0, 0, { scale: 0.62, isMirrored: side > 0 }, marks), apart, {
    0: {},
    10: { turn: side * 7, y: 90 },
    16: together,
    20: { ...together, turn: -side * 14 },
    36: together,
    50: {},
  });
};

const highFiveAnimation = animation('HighFive', 50, [
  clapping(openHand(GREEN, 'joy'), -1),
  clapping(openHand(CORAL, 'laugh'), 1),
  piece(
    [shine(0, 0, 17, [-42, -14, 14, 42], 7), heart(-24, -15, 8, PINK, -20), sparkle(24, -16, 4, YELLOW)],
    { x: 50, y: 41, size: 0 },
    { 15: {}, 21: { size: 110 }, 32: { size: 100 }, 39: {} },
  ),
]);

/** By the name of their file. */
export const animations = { heartAnimation, heartBoxAnimation, highFiveAnimation };
