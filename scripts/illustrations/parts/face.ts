/*
 * Combines a few shared eyes, brows and mouths into moods. The heart's animation unpacks `smile`
 * by position to make the eyes blink alone, so eyes must come first and the mouth second.
 */
import { line, patch, shape, type Marks } from '../pen/marks';
import { oval } from '../pen/outlines';
import { INK } from './palette';

const eye = (x: number) => patch(oval(x, -4, 2.3, 3), INK);
const EYES = [eye(-8.5), eye(8.5)];
const SMILING_EYES = [line('M-13 -2.5 Q-9 -9 -5 -2.5', 0.85), line('M5 -2.5 Q9 -9 13 -2.5', 0.85)];
const SMILE = line('M-6.5 4 Q0 11.5 6.5 4', 0.9);
const LAUGH = shape('M-5.5 4 Q0 5 5.5 4 C5 12 -5 12 -5.5 4Z', INK, 0.6);
const RAISED_BROWS = [line('M-14 -9.5 Q-10 -10 -7 -12.5', 0.7), line('M14 -9.5 Q10 -10 7 -12.5', 0.7)];

/** Around the origin, sized for a heart at scale 1. */
export const FACES = {
  smile: [EYES, SMILE],
  laugh: [EYES, LAUGH],
  joy: [SMILING_EYES, LAUGH],
  content: [SMILING_EYES, SMILE],
  wink: [eye(-8.5), line('M5 -3 Q9 -7.5 13 -3', 0.85), SMILE],
  worry: [EYES, RAISED_BROWS, line('M-7 8 Q-3.5 4 0 7 Q3.5 10 7 6', 0.8)],
  sad: [EYES, RAISED_BROWS, line('M-6 9.5 Q0 3 6 9.5', 0.9)],
  hidden: [],
} satisfies Record<string, Marks>;

/**
 * Follows the keys above, which `satisfies` keeps; a plain `Record` annotation would widen this to
 * `string`.
 */
export type Mood = keyof typeof FACES;
