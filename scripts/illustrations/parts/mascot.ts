import { place, printed, type Placing } from '../pen/marks';
import { FACES, type Mood } from './face';
import { HEART } from './heart';
import { arm, leg } from './limbs';
import { GREEN } from './palette';

const LEGS = {
  none: [],
  stand: [leg('M-8 18 Q-9.5 30 -9 42', 'left'), leg('M8 18 Q9.5 30 9 42', 'right')],
  walk: [leg('M-6 18 Q-6 33 -17 39', 'right', 35), leg('M6 18 Q14 28 13 41', 'right', -10)],
  jump: [leg('M-7 18 Q-9 31 -18 37', 'left', -35), leg('M7 18 C16 25 19 30 11 38', 'right', 45)],
};

const FREE_ARMS = {
  rest: arm('M-22 4 Q-36 8 -36 20', 'open', 'left', 1.15),
  wave: arm('M-20 10 Q-40 13 -42 -1', 'open', 'right', 1.15),
};

interface Pose extends Placing {
  mood?: Mood;
  legs?: keyof typeof LEGS;
  /** What the arm on the left does. */
  free?: keyof typeof FREE_ARMS;
  /** How far the face is turned: to the right, and down. */
  look?: [number, number];
  /** `null` leaves the heart unfilled. */
  fill?: string | null;
}

/** The heart with its face and legs. An arm that reaches for something belongs to the scene. */
export const mascot = (x: number, y: number, pose: Pose = {}) => {
  const { mood = 'smile', legs = 'stand', look = [0, 0], fill = GREEN, free } = pose;
  return place(x, y, pose, [
    LEGS[legs],
    free ? FREE_ARMS[free] : [],
    printed(HEART, fill ?? undefined),
    place(...look, {}, FACES[mood]),
  ]);
};
