import { shine, sparkle, writing } from '../parts/accents';
import { heart } from '../parts/heart';
import { cloud, cypress, tree } from '../parts/landscape';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { BLUE, CORAL, GREEN, SAGE, SAND, WHITE, YELLOW } from '../parts/palette';
import { KEY, SHEET, TICK } from '../parts/props';
import { line, patch, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, star } from '../pen/outlines';
import type { Scene } from '../Scene';

/** A town house, with the middle of its foot at the origin. */
const building = (floors: number, wall: string, roof: string) => {
  const top = -22 - floors * 20;
  return [
    shape(box(-23, top, 46, -top, 1), wall),
    shape(rounded(2, -26, top + 1, -19, top - 13, 19, top - 13, 26, top + 1), roof),
    Array.from({ length: floors }, (_, floor) =>
      [-15, 4].map((x) => shape(box(x, top + 7 + floor * 20, 11, 13, 1), floor % 2 ? BLUE : YELLOW, 0.7)),
    ),
    shape('M-6 0 L-6 -11 C-6 -19 6 -19 6 -11 L6 0Z', roof, 0.85),
  ];
};

const ribbon = (turn: number) =>
  place(0, 0, { turn }, shape(rounded(1, -4.5, 0, 4.5, 0, 4.5, 23, 0, 19, -4.5, 23), CORAL, 0.85));

export const promises = {
  EnvelopeDrawing: {
    box: [120, 120],
    pen: 2.1,
    marks: [
      shape(rounded(3, -38, -6, 0, -38, 38, -6, 38, 40, -38, 40), GREEN),
      place(
        0,
        -8,
        { turn: 3 },
        shape(box(-26, -32, 52, 60, 3), WHITE),
        heart(0, -17, 16, CORAL),
        writing(-15, -1, [30, 22], 7),
      ),
      shape(rounded(2, -38, -5, 0, 22, 38, -5, 38, 40, -38, 40), SAGE),
      line('M-36 38 L-10 15', 0.8),
      line('M36 38 L10 15', 0.8),
      shine(24, -34, 13, [20, 55, 90]),
      sparkle(-41, -30, 5),
    ],
  },
  ShieldPause: {
    box: [40, 40],
    pen: 4,
    marks: [
      printed('M0 -44 Q17 -32 37 -32 C39 6 30 31 0 46 C-30 31 -39 6 -37 -32 Q-17 -32 0 -44Z', GREEN),
      [-16, 4].map((x) => shape(box(x, -18, 12, 36, 4), WHITE, 0.8)),
    ],
  },
  CharterDrawing: {
    box: [80, 80],
    pen: 2.4,
    marks: [
      place(0, 0, { turn: -5, scale: 1.3 }, [
        SHEET,
        heart(-7, -17, 13, GREEN),
        [-2, 8].map((y) => [place(-12, y, { scale: 0.4 }, { ...TICK, weight: 0.85 }), writing(-5, y, [17 - y])]),
        line('M-15 21 C-11 12 -9 25 -5 19 Q-3 22 1 20', 0.7),
      ]),
      place(
        27,
        23,
        {},
        ribbon(22),
        ribbon(-22),
        shape(star(0, 0, 16, 12.5, 10), YELLOW),
        shape(oval(0, 0, 7), YELLOW, 0.7),
      ),
      sparkle(39, -26, 6),
    ],
  },
  // Without words, so that one drawing serves every language.
  TenantPackDrawing: {
    box: [336, 200],
    pen: 0.85,
    margin: 4,
    marks: [
      patch(oval(36, -62, 58), '#FFEBD2'),
      cloud(-84, -100, 0.8),
      patch(oval(-6, 1, 132, 5), SAND),
      place(80, 0, {}, building(2, SAGE, GREEN)),
      place(34, 0, {}, building(4, WHITE, CORAL)),
      cypress(112, 0, 0.9),
      tree(-119, 0, 0.7, GREEN),
      place(-14, -74, { turn: 8, scale: 0.85 }, [KEY, shape(star(0, 0, 8.5), WHITE, 0.7)]),
      shine(-14, -74, 18, [-75, -40, -5]),
      arm('M-40 -32 Q-28 -30 -23 -39', 'grip', 'left', 0.85),
      mascot(-56, -34, { scale: 0.78, turn: -5, free: 'wave', mood: 'laugh', look: [3, -1] }),
    ],
  },
} satisfies Record<string, Scene>;
