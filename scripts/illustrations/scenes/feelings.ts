import { shine, sparkle, writing } from '../parts/accents';
import { heart } from '../parts/heart';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { APRICOT, BLUE, CORAL, GREEN, INK, ORANGE, PINK, WHITE, YELLOW } from '../parts/palette';
import { bubble, exclamation } from '../parts/props';
import { line, patch, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, star } from '../pen/outlines';
import type { Scene } from '../Scene';

const BRIGHT_PINK = '#F1638A';

const confetti = (x: number, y: number, turn: number, fill: string) =>
  place(x, y, { turn }, patch(box(-3.5, -2, 7, 4, 1), fill));

const overEye = [
  line('M-28.5 2 C-42 14 -30 25 -19 8'),
  place(-14, -1, { turn: 32 }, [
    shape(
      'M0 9.5 C-7 9.5 -8.5 3 -8.5 -2 L-8.5 -7 C-8.5 -11 -3 -11 -3 -7.5 C-3 -14 3 -14 3 -7.5 C3 -11.5 8.5 -11.5 8.5 -7 L8.5 -1 C8.5 5 6 9.5 0 9.500Z',
      WHITE,
      0.85,
    ),
    [-3, 3].map((x) => line(`M${x} -7.5 L${x} -2`, 0.7)),
  ]),
];

export const feelings = {
  IconMibbleError: {
    box: [40, 40],
    marks: [
      arm('M56 62 Q76 64 77 50'),
      mascot(36, 54, { free: 'rest', scale: 0.9, turn: -5, mood: 'worry', look: [2, 1] }),
      place(81, 16, { turn: 10 }, [
        shape(rounded(5, 0, -22, 20, 14, -20, 14)),
        place(0, 0.5, { scale: 0.68 }, exclamation(INK)),
      ]),
    ],
  },
  IconMibbleHappyComment: {
    box: [81, 80],
    ink: '#1D1D1B',
    marks: [
      arm('M52 70 Q68 74 73 63'),
      mascot(33, 63, { free: 'rest', scale: 0.82, turn: -5, mood: 'joy', look: [2, 0], fill: BRIGHT_PINK }),
      place(
        70,
        14,
        { turn: 4, scale: 1.05 },
        bubble(WHITE),
        heart(-9, -1, 15, BRIGHT_PINK, -8, 0.7),
        writing(3, -5, [13, 9]),
      ),
    ],
  },
  IconMibbleHeart: {
    box: [40, 40],
    marks: [
      mascot(36, 54, { free: 'rest', scale: 0.88, turn: -4, mood: 'content', look: [2, 0] }),
      heart(81, 23, 32, PINK, 12, 1),
      arm('M58 60 Q77 64 78 52'),
      shine(81, 23, 20, [-25, 10, 45]),
    ],
  },
  IconMibbleHeart2: {
    box: [40, 40],
    pen: 2.2,
    marks: [
      line('M77 30 C73 40 79 46 76 58 C74 68 80 70 78 78', 0.6),
      heart(79, 17, 32, GREEN, 10, 1),
      line('M86 9 Q90 10 90 15', 0.6),
      arm('M54 64 Q66 68 72 61', 'grip'),
      mascot(36, 57, { free: 'rest', scale: 0.88, turn: -4, look: [3, -1] }),
    ],
  },
  IconMibbleHiddenEyes: {
    box: [40, 42],
    margin: 4,
    marks: [
      mascot(0, 0, { mood: 'hidden', fill: WHITE }),
      overEye,
      place(0, 0, { isMirrored: true }, overEye),
      line('M-6 14 Q-3 11 0 13.5 Q3 16 6 13', 0.8),
    ],
  },
  IconMibbleTristoune: {
    box: [80, 80],
    margin: 6,
    marks: [
      arm('M-26 4 Q-35 12 -33 25', 'open', 'left'),
      arm('M26 4 Q35 12 33 25', 'open', 'right'),
      mascot(0, 0, { mood: 'sad', look: [0, 2] }),
      shape('M15 2 C12 7 11 8.5 11 10.5 C11 15 19 15 19 10.5 C19 8.5 18 7 15 2Z', BLUE, 0.6),
    ],
  },
  IconMibbleParty: {
    box: [80, 80],
    ink: '#1D1D1B',
    marks: [
      arm('M28 60 Q10 60 8 46', 'open', 'right'),
      arm('M72 60 Q90 60 92 46'),
      mascot(50, 58, { scale: 0.88, turn: -6, mood: 'joy', legs: 'jump' }),
      place(62, 35, { turn: 14 }, [
        shape('M-10 0 L0 -24 L10 0 Q0 4 -10 0Z', APRICOT),
        line('M-6 -9 Q1 -5 7.5 -6', 0.7),
        shape(oval(0, -25, 3.5), CORAL, 0.8),
      ]),
      confetti(14, 24, 30, ORANGE),
      confetti(42, 14, -40, BLUE),
      confetti(90, 22, 60, GREEN),
      confetti(86, 76, -30, ORANGE),
      confetti(14, 76, 50, BLUE),
      patch(oval(24, 86, 2.5), APRICOT),
      patch(oval(80, 90, 2.5), APRICOT),
      line('M30 27 C22 22 34 17 26 10', 0.8),
      sparkle(82, 9, 6, APRICOT),
    ],
  },
  IconMibbleStar: {
    box: [80, 80],
    pen: 2.4,
    marks: [
      arm('M52 65 Q75 66 76 50'),
      mascot(36, 60, { free: 'wave', scale: 0.84, turn: -6, mood: 'laugh', look: [3, -1] }),
      place(79, 20, { turn: 8 }, printed(star(0, 0, 23), YELLOW)),
      sparkle(46, 14, 6),
      sparkle(95, 56, 4.5),
    ],
  },
  IconMibbleTrio: {
    box: [114, 83],
    green: '#6A9A80',
    margin: 0.5,
    pen: 2.5,
    marks: [
      arm('M38 66 C14 66 2 46 4 14', 'open', 'right'),
      arm('M96 40 Q120 44 119 16'),
      mascot(36, 24, { scale: 0.72, turn: -12, legs: 'none', look: [-1, -2], fill: null }),
      mascot(86, 34, { scale: 0.7, turn: 12, legs: 'none', look: [3, -2], fill: CORAL }),
      mascot(56, 63, { scale: 0.92, legs: 'none' }),
    ],
  },
  IconMibbleAdsHeart: {
    box: [80, 80],
    marks: [
      place(82, 38, { turn: 14 }, shape(box(-16, -24, 32, 46), WHITE), writing(1, 0, [9, 7], 7)),
      place(
        62,
        26,
        { turn: -6 },
        shape(box(-17, -25, 34, 48), WHITE),
        heart(0, -8, 19, 'currentColor'),
        writing(-9, 8, [18, 12], 7),
      ),
      mascot(29, 64, { free: 'rest', scale: 0.76, turn: -5, look: [2, 0], fill: 'currentColor' }),
      arm('M46 70 Q68 80 73 64', 'grip'),
    ],
  },
} satisfies Record<string, Scene>;
