import { FACES } from './parts/face';
import { HEART } from './parts/heart';
import { GREEN, INK } from './parts/palette';
import { animation, fixed, keyed, layer, painted, SIZE, stroked, transform } from './lottie';
import { step } from './pen/geometry';
import { line, patch, place, type Marks } from './pen/marks';
import { paint } from './pen/paint';

const [FRAMES, PEN] = [150, 2.6];
const CENTRE = SIZE / 2;

/** Marks around the origin, as shapes at the heart's size. */
const drawn = (marks: Marks) =>
  paint(place(0, 0, { scale: 0.9 }, marks), PEN, INK).map((colour) => painted(colour, SIZE / 100));

/** Rises twice in a loop. Fill, outline and face peak at different times, so they slide against each other. */
const bob = (x: number, y: number, height: number, frames: number[]) => ({
  p: keyed([0, ...frames, FRAMES].map((frame, n) => [frame, [CENTRE + x, CENTRE + y - (n % 2) * height, 0]])),
});

/** Its hour on a clock, how far out it starts, and the frames at which it is short, long and short. */
const RAYS = [
  [12, 175, [29, 70, 110]],
  [3, 180, [42, 86, 102]],
  [5, 170, [20, 63, 117]],
  [8, 165, [39, 80, 103]],
  [10, 185, [32, 75, 117]],
] as const;

const rays = RAYS.map(([hour, from, frames]) => {
  const ends = [from, from + 34].map((length) => step([0, 0], ((hour - 3) * Math.PI) / 6, length));
  return stroked(ends, INK, 12, keyed([0, ...frames, FRAMES].map((frame, n) => [frame, [n % 2 ? 55 : 100]])));
});

const BLINKS = [48, 50, 52, 128, 130, 132, 133, 135.25, 137.5];
const EYE_LEVEL = -18;
const [eyes, smile] = FACES.smile.map((marks) => drawn(marks));
const blinking = transform({
  a: fixed([0, EYE_LEVEL]),
  p: fixed([0, EYE_LEVEL]),
  s: keyed(BLINKS.map((frame, n) => [frame, n % 3 === 1 ? [125, 22] : [100, 100]])),
});

const turning = keyed([0, 44, 78, 124, FRAMES].map((frame, n) => [frame, [n % 2 ? -4 : 0]]));

/** The heart that bobs, shines and blinks, as a Lottie document. */
export const heartAnimation = animation('Logo_sun', FRAMES, [
  layer('Rays', rays, { p: fixed([CENTRE, CENTRE, 0]), r: turning }),
  layer('Face', [{ ty: 'gr', it: [...eyes, blinking] }, ...smile], bob(-4, 18, 14, [41, 69, 111])),
  layer('stroke_heart', drawn(line(HEART)), bob(-2, 18, 21, [44, 72, 114])),
  layer('filled_heart', drawn(patch(HEART, GREEN)), bob(6, 27, 18, [38, 67, 108])),
]);
