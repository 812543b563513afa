import { shine, sparkle } from '../parts/accents';
import { heart } from '../parts/heart';
import { arm } from '../parts/limbs';
import { FACES } from '../parts/face';
import { mascot } from '../parts/mascot';
import { BROWN, CORAL, GREEN, INK, ORANGE, WHITE, YELLOW } from '../parts/palette';
import { KEY, KEYHOLE, leaf, QUESTION, shackle } from '../parts/props';
import { line, merged, patch, pierced, place, printed, shape } from '../pen/marks';
import { arc, box, oval, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

export const belongings = {
  IconMibbleLocker: {
    box: [80, 80],
    marks: [
      place(83, 44, { turn: 3 }, shackle(), printed(box(-22, -1, 44, 37, 7), GREEN), place(1, 14, {}, KEYHOLE)),
      mascot(30, 42, { free: 'rest', scale: 0.8, turn: -5, mood: 'wink', look: [2, 0] }),
      arm('M45 54 Q52 63 60 61', 'grip'),
    ],
  },
  IconMibbleLockHeart: {
    box: [86, 98],
    pen: 2.4,
    marks: [
      place(0, -25, { scale: 1.15 }, shackle(YELLOW)),
      arm('M-20 10 Q-38 13 -40 1', 'open', 'right'),
      arm('M22 4 Q36 8 36 19', 'open', 'right'),
      mascot(0, 0, { mood: 'hidden' }),
      place(0, -5, { scale: 0.9 }, FACES.smile),
      place(0, 13, { scale: 0.8 }, KEYHOLE),
      sparkle(31, -40, 6),
    ],
  },
  IconMibbleKey: {
    box: [80, 80],
    marks: [
      mascot(34, 50, { free: 'rest', scale: 0.86, turn: -5, look: [3, 0] }),
      place(83, 20, { turn: 8 }, [KEY, heart(0, 0, 13, WHITE, 0, 0.7)]),
      arm('M56 56 Q66 62 74 53', 'grip'),
      shine(83, 20, 20, [-70, -40]),
    ],
  },
  IconMibbleMagnifyingGlass: {
    box: [250, 250],
    green: '#6A9A80',
    ink: '#000000',
    marks: [
      mascot(32, 55, { free: 'rest', scale: 0.84, turn: -5, look: [4, -1] }),
      patch(tube('M75 47 L69 74', 4.5, 6), INK),
      pierced(oval(79, 24, 22), oval(79, 24, 15.5), GREEN),
      line(arc(79, 24, 9.5, -85, -5), 0.75),
      arm('M52 63 Q60 69 67 63', 'grip'),
    ],
  },
  IconMibbleHeartJar: {
    box: [40, 40],
    green: '#6A9F85',
    marks: [
      arm('M46 40 Q58 34 61 23'),
      mascot(27, 47, { free: 'rest', scale: 0.74, turn: -5, look: [3, 0] }),
      shape('M61 45 C61 50 54 50 54 58 L54 82 Q54 90 62 90 L88 90 Q96 90 96 82 L96 58 C96 50 89 50 89 45Z', WHITE),
      shape(box(58, 38, 34, 8, 3), WHITE),
      heart(66, 78, 15, GREEN, -15, 0.65),
      heart(84, 77, 15, GREEN, 15, 0.65),
      heart(75, 61, 16, GREEN, 0, 0.65),
      heart(81, 22, 19, GREEN, 18),
    ],
  },
  IconMibbleCarrot: {
    box: [80, 80],
    marks: [
      mascot(33, 52, { free: 'rest', scale: 0.84, turn: -5, mood: 'laugh', look: [3, 0] }),
      place(82, 32, { turn: 10 }, [
        leaf(-2, 1, 20, -36, GREEN),
        leaf(2, 1, 20, 36, GREEN),
        leaf(0, 0, 25, 0, GREEN),
        shape('M0 -2 C8 -2 12 2 12 9 C12 24 6 46 2 55 Q0 58 -2 55 C-6 46 -12 24 -12 9 C-12 2 -8 -2 0 -2Z', ORANGE),
        ['M-11 11 L-3 11', 'M10.5 20 L3 20', 'M6.5 38 L1.5 38'].map((crease) => line(crease, 0.7)),
      ]),
      arm('M53 60 Q60 66 67 63', 'grip'),
    ],
  },
  MibbleHelpFlag: {
    box: [80, 80],
    marks: [
      place(68, 6, { turn: 5 }, [
        shape('M0 3 C11 -3 20 9 34 2 L34 31 C20 38 11 26 0 32Z', YELLOW),
        place(17, 17, { scale: 0.8 }, QUESTION),
        line('M0 0 L0 78', 1.1),
        patch(oval(0, -1, 2.8), INK),
      ]),
      arm('M44 68 Q53 73 59 67', 'grip'),
      mascot(28, 58, { free: 'wave', scale: 0.78, turn: -5, mood: 'laugh', look: [2, 0] }),
    ],
  },
  SlingshotMibble: {
    box: [80, 80],
    marks: [
      mascot(30, 62, { free: 'rest', scale: 0.8, turn: -6, mood: 'wink', look: [3, 0] }),
      place(80, 58, { turn: 8 }, [
        line('M-15 -24 Q0 -8 15 -24', 0.7),
        merged(shape(tube('M0 0 L0 28', 8), BROWN), shape(tube('M-15 -28 C-17 7 17 7 15 -28', 7.5), BROWN)),
        [-15, 15].map((x) => line(`M${x - 4} -23 L${x + 4} -23`, 1.1)),
        line('M0 -25 L0 -32', 0.7),
        heart(0, -45, 20, CORAL, 6),
      ]),
      arm('M47 72 Q60 82 71 75', 'grip'),
    ],
  },
} satisfies Record<string, Scene>;
