import { shine, sparkle, writing } from '../parts/accents';
import { heart } from '../parts/heart';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { CORAL, GREEN, INK, PINK, SAND, WHITE, YELLOW } from '../parts/palette';
import { label, QUESTION, SHEET, TICK } from '../parts/props';
import { FACES } from '../parts/face';
import { line, patch, place, shape } from '../pen/marks';
import { arc, box, oval, rounded, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

/** Looks over the top of something wide whose upper edge is at y 0, and holds it by its sides. */
const peeking = (halfWidth: number, thing: Scene['marks'], pose: Parameters<typeof mascot>[2] = {}) => {
  const holding = arm(`M23 -9 C${halfWidth + 11} -11 ${halfWidth + 15} 13 ${halfWidth + 3} 16`, 'grip', 'right');
  return [
    mascot(0, -15, { scale: 0.85, legs: 'none', look: [0, -2], ...pose }),
    thing,
    place(0, 0, { isMirrored: true }, holding),
    holding,
  ];
};

const day = (x: number, y: number) => patch(oval(x, y, 2), INK);

export const papers = {
  IconMibbleImage: {
    box: [40, 40],
    marks: peeking(32, [
      shape(box(-32, 0, 64, 48), WHITE),
      shape(rounded(2, -2, 41, 12, 24, 26, 41), WHITE, 0.8),
      shape(rounded(2, -26, 41, -9, 15, 9, 41), GREEN, 0.8),
      shape(oval(17, 13, 5), WHITE, 0.8),
    ]),
  },
  IconMibbleLetter: {
    box: [80, 80],
    marks: peeking(
      32,
      [
        shape(box(-32, 0, 64, 44), WHITE),
        line('M-30 2 L0 25 L30 2', 0.85),
        line('M-30 42 L-12 22', 0.7),
        line('M30 42 L12 22', 0.7),
        heart(0, 24, 17, CORAL),
      ],
      { mood: 'wink' },
    ),
  },
  IconMibbleSepa: {
    box: [40, 40],
    green: '#6A9B81',
    marks: [
      peeking(32, [
        shape(box(-32, 0, 64, 34), WHITE),
        line(arc(2, 17, 9.5, 50, 310), 0.95),
        writing(-11, 14.5, [13, 12], 5),
      ]),
      line('M4 44 L26 44', 0.9),
      line('M20 39 L26 44 L20 49', 0.9),
      line('M-4 44 L-26 44', 0.9),
      line('M-20 39 L-26 44 L-20 49', 0.9),
    ],
  },
  IconMibbleCalendar: {
    box: [80, 80],
    marks: [
      place(66, 36, { turn: 6 }, [
        shape(box(-27, -24, 54, 52), WHITE),
        shape('M-27 -11 L-27 -20 Q-27 -24 -23 -24 L23 -24 Q27 -24 27 -20 L27 -11Z', CORAL),
        [-13, 13].map((x) => line(`M${x} -30 L${x} -20`, 1.2)),
        [-17, -6, 5, 16].map((x) => day(x, -2)),
        day(-6, 8),
        day(-6, 18),
        heart(11, 14, 18, GREEN),
      ]),
      mascot(29, 64, { free: 'wave', scale: 0.74, turn: -6, look: [2, 0] }),
      arm('M47 71 Q62 82 68 70', 'grip'),
    ],
  },
  IconMibbleCheckDocument: {
    box: [80, 80],
    marks: [
      place(
        70,
        34,
        { turn: 8 },
        SHEET,
        writing(-13, -18, [13, 13], 8),
        shape(oval(2, 10, 13), YELLOW, 0.85),
        place(2, 10, { scale: 0.8 }, TICK),
      ),
      mascot(29, 62, { free: 'rest', scale: 0.76, turn: -6, look: [2, 0] }),
      arm('M48 69 Q66 82 72 69', 'grip'),
    ],
  },
  IconMibbleCheckPaper: {
    box: [80, 80],
    marks: [
      place(28, 34, { turn: -8 }, [
        shape(box(-22, -29, 44, 58), WHITE),
        [-16, -2].map((y) => [place(-10, y, { scale: 0.6 }, TICK), writing(1, y + 1, [13])]),
        place(-10, 12, { scale: 0.6 }, TICK),
        writing(1, 13, [9]),
      ]),
      mascot(70, 62, { free: 'rest', isMirrored: true, scale: 0.76, turn: 6, mood: 'content', look: [2, 0] }),
      arm('M51 69 Q33 82 27 69', 'grip', 'right'),
    ],
  },
  IconMibbleHeartLabel: {
    box: [40, 40],
    green: '#6A9F85',
    marks: [
      arm('M54 32 Q66 36 72 29', 'grip'),
      mascot(33, 32, { free: 'rest', scale: 0.84, turn: -5, look: [3, 1] }),
      place(76, 64, { turn: 80, scale: 0.95 }, label(WHITE), heart(7, 0, 20, GREEN, -85)),
      line('M75 26 Q77 38 73.5 50', 0.7),
    ],
  },
  IconMibbleHeartTag: {
    box: [80, 80],
    margin: 4,
    marks: [
      arm('M26 36 Q12 34 11 22', 'open', 'right'),
      mascot(48, 28, { scale: 0.85, turn: 6, mood: 'joy', legs: 'none', look: [0, -2] }),
      place(50, 66, { turn: -10, scale: 1.3 }, label(YELLOW), heart(6, 0, 21, PINK)),
      line('M31 69 C22 58 4 62 8 74 C10 80 16 82 12 90', 0.75),
      arm('M70 34 C92 34 98 54 85 58', 'grip', 'right'),
    ],
  },
  DocumentNotFound: {
    box: [184, 184],
    pen: 1.5,
    margin: 6,
    marks: [
      patch(oval(50, 96, 44, 4), SAND),
      place(32, 52, { turn: -13, scale: 1.1 }, shape(box(-22, -29, 44, 58, 3), SAND)),
      place(48, 52, { turn: 3, scale: 1.3 }, [
        SHEET,
        writing(-14, -20, [14, 10], 5),
        place(-2, 2, { scale: 0.75 }, FACES.sad),
        writing(-14, 20, [12], 5),
      ]),
      shape(tube('M86 82 L97 94', 6.5), GREEN),
      shape(oval(76, 71, 16), GREEN),
      shape(oval(76, 71, 12), WHITE, 0.8),
      place(76, 71, { scale: 0.65, turn: 8 }, QUESTION),
      shine(74, 26, 10, [10, 50, 90]),
      sparkle(4, 70, 4, GREEN),
      sparkle(94, 44, 3, YELLOW),
    ],
  },
} satisfies Record<string, Scene>;
