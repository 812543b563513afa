import { heading } from '../pen/geometry';
import { line, patch, place } from '../pen/marks';
import { oval, trace, tube } from '../pen/outlines';
import { INK } from './palette';

const finger = (centre: string) => patch(tube(centre, 2.9, 2.7), INK);
const PALM = patch(oval(0, -2.6, 3.5, 3.4), INK);

/** The wrist is at the origin, the fingers point up, the thumb is on the left. */
const HANDS = {
  open: [PALM, ['M-1 -2 L-6 -3.6', 'M-1.4 -4 L-3.2 -8.6', 'M.2 -4 L.6 -9.6', 'M1.7 -3.4 L4.2 -8'].map(finger)],
  grip: [PALM, ['M-1 -2 L-5.2 -3.6', 'M-1.4 -4 L-2.7 -7.6', 'M.3 -4 L.6 -8.3', 'M1.9 -3 L3.8 -7'].map(finger)],
};

/** From inside the body to the wrist: the hand follows the line's direction. */
export function arm(centre: string, hand: keyof typeof HANDS = 'open', thumb: 'left' | 'right' = 'left', scale = 1) {
  const [before, wrist] = trace(centre).slice(-2);
  const turn = (heading(before, wrist) * 180) / Math.PI + 90;
  return [line(centre), place(...wrist, { turn, scale, isMirrored: thumb === 'right' }, HANDS[hand])];
}

const SHOE = patch('M-2 -2 C1 -3.4 8.5 -3.6 8.5 .6 C8.5 2.6 1 2.4 -1 2.2 C-2.6 2 -2.6 -1.4 -2 -2Z', INK);

/** From inside the body to the ankle. */
export const leg = (centre: string, toes: 'left' | 'right', turn = 0) => [
  line(centre),
  place(...trace(centre).at(-1)!, { turn, isMirrored: toes === 'left' }, SHOE),
];
