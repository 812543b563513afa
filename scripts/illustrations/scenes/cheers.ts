import { shine, sparkle } from '../parts/accents';
import type { Mood } from '../parts/face';
import { heart } from '../parts/heart';
import { cypress, home } from '../parts/landscape';
import { arm } from '../parts/limbs';
import { mascot } from '../parts/mascot';
import { openHand } from '../parts/openHand';
import { APRICOT, BLUE, BROWN, CORAL, GREEN, INK, PINK, SAND, WHITE, YELLOW } from '../parts/palette';
import { FAIR, HAIR, type Hair, head, mitten } from '../parts/people';
import { TICK } from '../parts/props';
import { line, merged, patch, place, printed, shape } from '../pen/marks';
import { oval, star, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

/** The head is at the origin, and the hand goes up to the right. */
const cheering = (skin: string, hair: Hair, mood: Mood, top: string, trousers: string) => [
  merged(shape(tube('M6 56 Q12 76 10 96', 14, 10), trousers), shape(tube('M-7 56 Q-9 78 -19 95', 14, 10), trousers)),
  shape(tube('M8 101 L17 101', 7), INK),
  shape(tube('M-22 99 L-14 101', 7), INK),
  mitten(-27, 52, 190, skin),
  place(39.5, -17, { scale: 1.35, isMirrored: true }, mitten(0, 0, -10, skin)),
  merged(
    shape('M-14 28 C-14 14 14 14 14 28 L15 57 Q0 61 -15 57Z', top),
    shape(tube('M7 25 Q33 21 38 -10', 11, 8.5), top),
    shape(tube('M-8 24 Q-23 30 -26 46', 11, 8.5), top),
  ),
  place(0, 0, { turn: -5 }, head(skin, hair, mood, 3)),
];

export const cheers = {
  HighFiveDrawing: {
    box: [120, 120],
    pen: 2.3,
    marks: [
      place(35, 0, { turn: -17, isMirrored: true }, openHand(CORAL, 'laugh')),
      place(-31, 3, { turn: 17 }, openHand(GREEN, 'joy')),
      shine(2, -68, 22, [-42, -14, 14, 42], 9),
    ],
  },
  HighFivePeopleDrawing: {
    box: [200, 200],
    pen: 1.4,
    marks: [
      patch(oval(0, 104, 72, 5), SAND),
      place(45, 0, { isMirrored: true }, cheering(BROWN, HAIR.curly, 'laugh', YELLOW, CORAL)),
      place(-45, 0, {}, cheering(FAIR, HAIR.long, 'joy', GREEN, BLUE)),
      heart(-45, 40, 11, WHITE, -4, 0),
      shine(0, -22, 15, [-60, -30, 0, 30, 60], 7),
      heart(0, 50, 13, PINK, 8, 0.8),
      shape(star(-68, -30, 6), YELLOW, 0.8),
      sparkle(66, -32, 5),
    ],
  },
  ApplauseDrawing: {
    box: [80, 80],
    marks: [
      place(14, -4, { turn: -2 }, openHand(APRICOT, 'hidden')),
      place(8, 3, { turn: -32 }, openHand(YELLOW, 'joy')),
      shine(-16, -58, 27, [-44, -18, 8], 8),
      line('M44 -48 Q48 -36 44 -24', 0.8),
      line('M-44 0 Q-36 9 -25 11', 0.8),
    ],
  },
  UnpublishSuccessDrawing: {
    box: [200, 200],
    pen: 1.4,
    marks: [
      patch(oval(-2, 2, 76, 5), SAND),
      cypress(60, 0, 1),
      place(20, 0, { scale: 1.1 }, home(46, CORAL, GREEN)),
      place(-42, -76, { turn: -6 }, printed(oval(0, 0, 15), YELLOW), TICK),
      shine(-42, -76, 20, [-80, -45, -10]),
      arm('M-36 -20 Q-22 -18 -21 -28', 'open', 'left', 0.75),
      mascot(-49, -27, { scale: 0.66, turn: -4, free: 'wave', mood: 'joy' }),
      sparkle(62, -78, 5),
    ],
  },
} satisfies Record<string, Scene>;
