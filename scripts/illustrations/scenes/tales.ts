import { sparkle, writing } from '../parts/accents';
import { heart } from '../parts/heart';
import { BLUE, BROWN, CORAL, GREEN, INK, ORANGE, SAGE, SAND, WHITE, YELLOW } from '../parts/palette';
import { bubble } from '../parts/props';
import { bust, FAIR, head, HAIR, mitten, TAN } from '../parts/people';
import { line, merged, patch, place, printed, shape } from '../pen/marks';
import { box, oval, star, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

const clod = (x: number, y: number, radius: number) => shape(oval(x, y, radius * 1.15, radius), BROWN, 0.7);

const FOX_HEAD = [
  shape('M-19 -6 C-24 -16 -23 -26 -19 -33 C-11 -29 -5 -23 -3 -16Z', ORANGE),
  shape('M19 -6 C24 -16 23 -26 19 -33 C11 -29 5 -23 3 -16Z', ORANGE),
  patch('M-16.5 -13 Q-19.5 -20 -17.5 -26 Q-12 -23 -9.5 -17Z', INK),
  patch('M16.5 -13 Q19.5 -20 17.5 -26 Q12 -23 9.5 -17Z', INK),
  shape(
    'M0 -18 C12 -18 19 -12 21 -4 Q23 1 28 4 C20 13 9 15 4 22 Q0 26 -4 22 C-9 15 -20 13 -28 4 Q-23 1 -21 -4 C-19 -12 -12 -18 0 -18Z',
    ORANGE,
  ),
  patch('M-27 4 C-16 -1 -5 5 -3 22 C-9 15 -20 13 -27 4Z', WHITE),
  patch('M27 4 C16 -1 5 5 3 22 C9 15 20 13 27 4Z', WHITE),
  [-9, 9].map((x) => patch(oval(x, -1, 2, 2.7), INK)),
  patch(oval(0, 21, 4.2, 3.4), INK),
];

const ROCKET = [
  shape('M-42 -9 C-56 -14 -66 -6 -78 -7 Q-72 -2 -70 0 Q-76 4 -80 8 C-66 7 -56 15 -42 9Z', ORANGE),
  patch('M-42 -5 C-52 -7 -58 -2 -65 1 C-57 3 -52 7 -42 5Z', YELLOW),
  shape('M-18 -14 C-26 -26 -38 -30 -50 -29 C-44 -22 -42 -16 -40 -8Z', CORAL),
  shape('M-18 14 C-26 26 -38 30 -50 29 C-44 22 -42 16 -40 8Z', CORAL),
  shape('M-43 -10 C-15 -22 32 -24 60 0 C32 24 -15 22 -43 10Z', WHITE),
  shape('M39 -12.5 Q51 -8 60 0 Q51 8 39 12.5 Q35 0 39 -12.500Z', CORAL),
  line('M-35 -12.5 Q-38 0 -35 12.5', 0.8),
  shape(oval(22, 0, 7.5), BLUE),
];

export const tales = {
  FoxDigging: {
    box: [160, 160],
    pen: 1.7,
    marks: [
      patch(oval(78, 113, 70, 6), SAND),
      shape('M2 113 Q3 105 10 104 Q12 96 20 97 Q27 96 29 103 Q37 104 38 113Z', BROWN),
      patch(oval(114, 113, 29, 6), INK),
      printed('M54 64 C32 63 16 50 20 30 C22 19 29 10 39 4 C39 14 45 19 51 25 C59 34 60 46 57 60Z', ORANGE),
      shape('M20 30 C22 19 29 10 39 4 C39 14 45 19 51 25 L43 25 L41 33 L33 27 L28 35Z', WHITE, 0.85),
      shape(tube('M72 80 C74 92 66 96 69 110', 11, 6), ORANGE),
      shape(tube('M69 110 L75 111', 6), INK),
      shape(tube('M102 94 L113 112', 9, 7), ORANGE),
      merged(
        shape('M48 70 C48 52 66 47 80 57 C92 66 100 74 112 78 L108 98 C96 102 82 96 70 87 C58 88 48 82 48 70Z', ORANGE),
        shape('M48 70 C47 80 52 86 50 92 Q45 97 46 110 L53 110 Q53 102 58 98 C66 93 70 88 70 80Z', ORANGE),
        shape(tube('M92 88 Q88 102 99 112', 11, 7), ORANGE),
      ),
      line('M69 73 Q72 80 69 87', 0.8),
      shape(tube('M49 110.5 L56 111', 6), INK),
      place(120, 80, { turn: -14, scale: 0.92 }, FOX_HEAD),
      clod(30, 84, 3),
      clod(16, 76, 2.4),
      clod(10, 88, 1.8),
      clod(31, 72, 1.6),
      line('M44 94 Q41 88 37 86', 0.7),
      shape(box(92, 112, 28, 5, 1), INK, 0),
      clod(146, 104, 2.2),
    ],
  },
  RocketMan: {
    box: [160, 160],
    pen: 1.7,
    marks: [
      shape(star(18, 34, 8), YELLOW, 0.8),
      shape(star(128, 112, 6), YELLOW, 0.8),
      sparkle(122, 18, 5),
      sparkle(12, 74, 4),
      sparkle(100, 128, 3.5),
      place(82, 88, { turn: -26 }, ROCKET),
      mitten(39, 33, -20, FAIR),
      shape(tube('M69 78 C84 74 89 80 84 98', 12, 9), BLUE),
      shape(tube('M83 101 L91 100', 7), INK),
      mitten(97, 63, 120, FAIR),
      merged(
        shape('M56 56 C56 42 76 40 78 54 L79 74 Q70 84 59 82Z', GREEN),
        shape(tube('M61 52 Q46 50 42 39', 10, 8.5), GREEN),
        shape(tube('M73 51 Q81 58 91 60', 10, 8.5), GREEN),
      ),
      heart(68, 63, 10, WHITE, -6, 0),
      place(65, 31, { turn: -8, scale: 0.9 }, head(FAIR, HAIR.short, 'laugh', 2)),
    ],
  },
  ConversationThreePeople: {
    box: [200, 150],
    pen: 1.4,
    marks: [
      place(32, 88, {}, bust(YELLOW, BROWN), head(BROWN, HAIR.curly, 'laugh', 3)),
      place(136, 88, {}, bust(CORAL, TAN), head(TAN, HAIR.long, 'smile', -3)),
      place(84, 92, {}, bust(GREEN, FAIR, 50), head(FAIR, HAIR.short, 'smile', 0)),
      place(38, 42, { scale: 0.9, turn: -5 }, bubble(WHITE), writing(-14, -5, [28, 18])),
      place(88, 36, { scale: 0.9 }, bubble(SAGE), heart(0, -1, 19, CORAL)),
      place(
        136,
        46,
        { scale: 0.75, turn: 6, isMirrored: true },
        bubble(WHITE),
        [-10, 0, 10].map((x) => patch(oval(x, -1, 2.6), INK)),
      ),
    ],
  },
} satisfies Record<string, Scene>;
