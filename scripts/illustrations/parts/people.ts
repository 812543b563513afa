/*
 * Draws people as marks around a head centred at the origin. Order counts, since marks go from
 * back to front: the hair behind, the ears, the face, the front hair, then the features, so the
 * opaque face hides the inner part of the ears' lines. The shoulders are a separate group in the
 * same coordinates, which a caller lays down first so that the chin covers the neck.
 */
import { line, merged, patch, place, printed, shape, type Marks } from '../pen/marks';
import { oval, tube } from '../pen/outlines';
import { FACES, type Mood } from './face';
import { INK } from './palette';

export const [FAIR, TAN] = ['#FFDCC2', '#EDB88F'];

export interface Hair {
  /**
   * Finished marks with their own fill, drawn before the ears and the face, which cover the middle
   * of them.
   */
  behind: Marks;
  /**
   * Just an outline: `head` fills it with INK over the skin.
   */
  front: string;
}

export const HAIR = {
  short: {
    behind: [],
    front:
      'M-15 -1 C-19 -10 -16 -17 -10 -17 C-4 -24 14 -22 14 -13 C17 -10 16 -5 15 -1 Q12 -5 11 -9 C4 -6 -4 -7 -10 -10 Q-12 -4 -15 -1Z',
  },
  curly: {
    behind: [-170, -135, -105, -75, -45, -10].map((turn) => place(0, -3, { turn }, patch(oval(14, 0, 7), INK))),
    front: 'M-15 -3 C-16 -22 16 -22 15 -3 Q10 -5 9 -9 Q4 -6 0 -9 Q-4 -6 -9 -9 Q-10 -5 -15 -3Z',
  },
  long: {
    behind: patch(
      'M0 -20 C14 -20 19 -10 19 2 C19 10 23 14 21 19 Q14 24 6 19 L-6 19 Q-14 24 -21 19 C-23 14 -19 10 -19 2 C-19 -10 -14 -20 0 -20Z',
      INK,
    ),
    front: 'M-16 0 C-17 -24 17 -24 16 0 Q7 -3 3 -11 Q-4 -3 -16 0Z',
  },
} satisfies Record<string, Hair>;

/** Around the origin, with the mascot's own face. */
export const head = (skin: string, hair: Hair, mood: Mood, look: number) => [
  hair.behind,
  [-15, 15].map((x) => shape(oval(x, 3, 3.2), skin, 0.8)),
  shape(oval(0, 0, 14.5, 16), skin),
  patch(hair.front, INK),
  place(look, 3.5, { scale: 0.66 }, FACES[mood]),
];

/** The shoulders under a head at the origin. */
export const bust = (top: string, skin: string, hem = 54) => [
  printed(`M-27 ${hem} C-28 32 -22 22 -7 20 L7 20 C22 22 28 32 27 ${hem}Z`, top),
  shape('M-5.5 12 L-6.5 20.5 C-4 27 4 27 6.5 20.5 L5.5 12Z', skin, 0.85),
  [-16, 16].map((x) => line(`M${x} 38 L${x * 1.03} ${hem}`, 0.75)),
];

/**
 * `merged` makes palm and thumb one body, so neither shows its line inside the other. They are
 * drawn around the origin, then turned and moved to (x, y).
 */
export const mitten = (x: number, y: number, turn: number, skin: string) =>
  place(x, y, { turn }, merged(shape(oval(0, -2, 4.2, 5.2), skin, 0.85), shape(tube('M1 0 L5.5 -2', 3.6), skin, 0.85)));
