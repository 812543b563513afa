import { merged, place, shape } from '../pen/marks';
import { box, tube } from '../pen/outlines';
import { FACES, type Mood } from './face';
import { INK } from './palette';

const FINGERS = ['M-14 -36 L-19 -67', 'M-5 -38 L-6.5 -76', 'M5 -38 L7 -74', 'M14 -36 L20 -62'];

/** The wrist is at the origin, the fingers point up, the thumb is on the left. */
export const openHand = (fill: string, mood: Mood) => [
  merged(
    FINGERS.map((centre) => shape(tube(centre, 11.5), fill)),
    shape(tube('M-12 -18 Q-28 -22 -33 -39', 13, 11.5), fill),
    shape('M-19.5 -43 L20 -43 C22 -26 21 -14 13 -7 L12 2 L-12 2 L-13 -7 C-21 -14 -22 -26 -19.5 -43Z', fill),
  ),
  place(0, -26, { scale: 0.75 }, FACES[mood]),
  shape(box(-15, -1, 30, 7, 2.5), INK),
];
