import { sparkle } from '../parts/accents';
import { heart } from '../parts/heart';
import { tuft } from '../parts/landscape';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { BLUE, BROWN, CORAL, GREEN, INK, ORANGE, SAGE, SAND, WHITE, YELLOW } from '../parts/palette';
import { bubble, house, QUESTION } from '../parts/props';
import { line, patch, place, shape } from '../pen/marks';
import { arc, box, oval, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

/** Somebody who isn't there yet: head and shoulders in a dashed ring. */
const absent = (x: number, y: number) =>
  place(x, y, {}, [
    patch(oval(0, 0, 15), WHITE),
    patch(oval(0, -3.5, 5), SAND),
    patch('M-9.5 11 C-9 1 9 1 9.5 11 Q0 18 -9.5 11Z', SAND),
    Array.from({ length: 10 }, (_, n) => line(arc(0, 0, 15, n * 36, n * 36 + 20), 0.8)),
  ]);

const ARMCHAIR = [
  [-12, 12].map((x) => line(`M${x} 12 L${x * 1.15} 19`)),
  shape(box(-13, -16, 26, 26, 7), YELLOW),
  shape(box(-13, 2, 26, 11, 2), YELLOW, 0.85),
  [-19, 11].map((x) => shape(box(x, -3, 8, 16, 4), ORANGE)),
];

const PARASOL = [
  line('M0 -4 L0 18'),
  shape('M-19 0 C-17 -22 17 -22 19 0 Q12.5 -4 6.5 0 Q0 -4 -6.5 0 Q-12.5 -4 -19 0Z', BLUE),
  shape('M0 -16.5 Q6 -11 6.5 0 Q0 -4 -6.5 0 Q-6 -11 0 -16.5Z', WHITE, 0.8),
];

/** What a list shows while it has nothing. */
export const emptiness = {
  WhereAreMySponsorsDrawing: {
    box: [200, 200],
    pen: 1.5,
    marks: [
      patch(oval(0, 45, 44, 4), SAND),
      absent(-42, -46),
      absent(0, -62),
      absent(42, -46),
      arm('M20 10 Q42 16 47 3', 'open', 'left', 1.1),
      arm('M-20 10 Q-42 16 -47 3', 'open', 'right', 1.1),
      mascot(0, 1, { turn: -3, mood: 'worry', look: [1, 0] }),
      place(58, -18, { scale: 0.6, turn: 16 }, QUESTION),
      place(-57, -16, { scale: 0.5, turn: -16 }, QUESTION),
    ],
  },
  MessagingEmptyState: {
    box: [200, 175],
    pen: 1.5,
    marks: [
      patch(oval(0, 38, 66, 4), SAND),
      place(
        -27,
        -48,
        { turn: -5 },
        bubble(WHITE),
        [-10, 0, 10].map((x) => patch(oval(x, -1, 2.4), INK)),
      ),
      place(30, -41, { scale: 0.8, turn: 6, isMirrored: true }, bubble(SAGE), heart(0, -1, 19, CORAL)),
      arm('M-18 10 Q-7 14 -5 5', 'open', 'left', 0.85),
      arm('M20 12 Q10 16 9 23', 'open', 'left', 0.8),
      mascot(-33, 2, { scale: 0.8, turn: -4, free: 'wave', mood: 'laugh', look: [4, 0] }),
      mascot(33, 6, { scale: 0.72, turn: 4, isMirrored: true, free: 'rest', look: [4, 0], fill: CORAL }),
    ],
  },
  SearchEmptyState: {
    box: [160, 160],
    pen: 1.7,
    marks: [
      patch(oval(6, 38, 52, 4), SAND),
      place(-38, -50, { scale: 0.9, turn: -10 }, ARMCHAIR),
      place(4, -68, { scale: 0.85, turn: 10 }, PARASOL),
      mascot(-22, 2, { scale: 0.8, turn: -4, free: 'rest', look: [4, -2] }),
      shape(tube('M30 -4 L20 24', 5.5, 7), INK),
      shape(oval(38, -27, 25), GREEN),
      shape(oval(38, -27, 20), WHITE, 0.8),
      place(38, -26, { scale: 0.43 }, house(CORAL), patch(box(-6, 8, 12, 19, 2), INK)),
      arm('M-4 11 Q8 20 17 15', 'grip'),
      sparkle(46, -68, 5),
      sparkle(56, 14, 3.5),
    ],
  },
  AdsEmptyState: {
    box: [160, 160],
    pen: 1.7,
    marks: [
      patch(oval(0, 40, 68, 4), SAND),
      [4, 48].map((x) => shape(tube(`M${x} 0 L${x} 38`, 5), BROWN, 0.9)),
      shape(box(-10, -58, 72, 62, 4), BROWN),
      shape(box(-5, -53, 62, 52, 2), '#FFEBD2', 0.8),
      place(27, -27, { turn: 6 }, shape(box(-13, -15, 26, 32, 1.5), WHITE, 0.85), shape(oval(0, -14, 2.6), CORAL, 0.7)),
      arm('M-26 14 Q-13 20 -11 11', 'open', 'left', 0.8),
      mascot(-39, 8, { scale: 0.72, turn: -4, free: 'rest', look: [4, -2] }),
      tuft(61, 40),
      sparkle(-34, -38, 5),
    ],
  },
} satisfies Record<string, Scene>;
