import { shine } from '../parts/accents';
import { heart } from '../parts/heart';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { BLUE, BROWN, CORAL, GREEN, INK, PINK, WHITE, YELLOW } from '../parts/palette';
import { house, leaf, PIN } from '../parts/props';
import { line, patch, pierced, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

const GREY = '#B2B2B2';
const brick = (x: number, y: number, fill: string) => shape(box(x, y, 22, 12, 2), fill, 0.9);
const frond = (turn: number, isMirrored = false) =>
  place(76, 14, { turn, isMirrored }, shape('M0 0 C5 -11 20 -11 26 2 C17 -1 9 3 0 0Z', GREEN, 0.85));

export const places = {
  IconMibbleBarrow: {
    box: [117, 94],
    pen: 2.5,
    margin: 1,
    marks: [
      line('M88 46 Q87 34 89 24', 0.9),
      leaf(88, 36, 19, -58, GREEN),
      leaf(88, 33, 20, 58, GREEN),
      leaf(89, 25, 19, 4, GREEN),
      shape('M68 54 C72 40 104 40 108 54Z', BROWN),
      line('M47 61 L70 72 L100 80', 1.1),
      line('M72 72 L68 90', 1.1),
      printed(rounded(4, 60, 51, 116, 51, 103, 73, 68, 71), GREEN),
      shape(oval(100, 81, 9.5), '#1D1D1B'),
      patch(oval(100, 81, 4.5), BROWN),
      arm('M28 66 Q39 72 46 63', 'grip', 'left', 0.85),
      mascot(17, 54, { scale: 0.82, turn: 4, legs: 'walk', look: [4, 0] }),
    ],
  },
  IconMibbleBricks: {
    box: [116, 68],
    green: '#6A9A80',
    pen: 2.4,
    margin: 0.5,
    marks: [
      brick(66, 54, CORAL),
      brick(88, 54, WHITE),
      brick(77, 42, GREY),
      shape(box(99, 42, 11, 12, 2), CORAL, 0.9),
      brick(88, 30, CORAL),
      place(75, 12, { turn: 8 }, brick(-11, -6, CORAL)),
      arm('M48 34 Q68 42 71 29', 'open', 'left', 0.9),
      mascot(31, 31, { free: 'rest', scale: 0.8, look: [3, 0] }),
    ],
  },
  IconMibbleIsland: {
    box: [40, 40],
    green: '#6A9180',
    marks: [
      shape(tube('M74 80 Q83 48 76 16', 8, 5), WHITE, 0.9),
      frond(38),
      frond(-18),
      frond(-22, true),
      frond(28, true),
      shape('M8 88 C20 69 82 69 96 88 Q85 93 74 88 Q63 93 52 88 Q41 93 30 88 Q19 93 8 88Z', YELLOW),
      line('M19 97 Q30 102 41 97 Q52 102 63 97 Q74 102 85 97', 0.8),
      arm('M50 58 Q60 64 69 60', 'grip', 'left', 0.85),
      mascot(38, 52, { free: 'wave', scale: 0.68, turn: -4, mood: 'content', fill: WHITE }),
    ],
  },
  IconMibbleLocationLoveMarker: {
    box: [32, 32],
    isUnscaled: true,
    green: '#6A9C82',
    pen: 4.5,
    margin: 11.5,
    marks: [shape(PIN, INK), heart(0, -4, 30, GREEN, 0, 0)],
  },
  IconMibbleLocationMarker: {
    box: [40, 40],
    green: '#6A9F85',
    marks: [
      patch(oval(82, 86, 11, 2.5), INK),
      mascot(30, 54, { free: 'wave', scale: 0.8, turn: -5, look: [3, -1] }),
      place(83, 48, { scale: 0.95, turn: 3 }, pierced(PIN, oval(0, -7, 9), GREEN)),
      arm('M48 63 Q59 71 68 65', 'grip'),
      shine(84, 41, 26, [-30, 0, 30]),
    ],
  },
  IconMibbleHouse: {
    box: [80, 80],
    marks: [
      place(
        66,
        42,
        { scale: 1.1 },
        house(CORAL),
        shape('M0 27 L0 12 C0 3 13 3 13 12 L13 27Z', YELLOW, 0.85),
        shape(oval(0, -6, 4), BLUE, 0.7),
      ),
      arm('M38 72 Q48 76 49 84', 'open', 'right', 0.85),
      mascot(25, 65, { free: 'wave', scale: 0.72, turn: -5, look: [2, 0] }),
    ],
  },
  IconMibbleHouseLove: {
    box: [80, 80],
    marks: [
      place(34, 48, { scale: 1.1 }, house(YELLOW), heart(-2, 7, 22, PINK)),
      heart(58, 5, 13, PINK, 15, 0.65),
      arm('M62 76 Q52 80 51 87', 'open', 'left', 0.85),
      mascot(75, 68, { free: 'wave', isMirrored: true, scale: 0.72, turn: 6, mood: 'content', look: [2, 0] }),
    ],
  },
  IconMibbleMountains: {
    box: [80, 80],
    marks: [
      shape(rounded(3, 0, 68, 27, 22, 54, 68), BLUE),
      shape('M27 23.5 L36.5 38 L31 42 L27 37 L22 42 L17.5 38Z', WHITE, 0.8),
      shape(rounded(3, 30, 68, 66, 2, 100, 68), BLUE),
      shape('M66 3.5 L77.5 24 L71 29 L66 23 L60 29 L54.5 24Z', WHITE, 0.8),
      shape(oval(12, 10, 7), YELLOW, 0.8),
      line('M80 72 L77 99', 0.9),
      arm('M56 80 Q66 85 74 80', 'grip', 'left', 0.85),
      mascot(46, 69, { free: 'rest', scale: 0.7, legs: 'walk', look: [3, 0] }),
    ],
  },
} satisfies Record<string, Scene>;
