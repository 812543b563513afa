import { shine } from '../parts/accents';
import { FACES, type Mood } from '../parts/face';
import { GREEN, INK, WHITE } from '../parts/palette';
import { exclamation } from '../parts/props';
import { line, merged, patch, place, printed, shape } from '../pen/marks';
import { box, oval, rounded, star, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

const RAISED = ['M35 58 L31 13', 'M48 56 L51 9', 'M60 58 L69 16'];
const FOLDED = ['', 'M48 43 L48 53', 'M60.5 44.5 L60 54', 'M72 49 L71 56'];

/** A hand that counts, with a face in its palm. */
const counting = (count: number, mood: Mood) => [
  merged(
    printed('M28 50 L76 52 C79 68 76 80 67 87 L66 95 L38 95 L37 87 C31 84 27 79 24 73Z', GREEN),
    RAISED.slice(0, count).map((centre) => printed(tube(centre, 14, 13), GREEN)),
  ),
  FOLDED.slice(count)
    .reverse()
    .map((centre) => shape(tube(centre, 12.5), GREEN)),
  shape('M26 77 C20 68 17 59 24 54 C29 50 37 51 42 53.5 C48 57 45 65 39 63.5 L34 62.5', GREEN),
  place(54, 73, { scale: 0.8 }, FACES[mood]),
  shape(box(35, 91, 34, 7, 2.5), INK),
];

const THUMB = 'M46 52 C49 44 52 36 51 28 C50 11 26 10 24 27 C23 42 21 52 14 59 L9 60 L9 87 L15 87 C22 94 34 95 52 95Z';
const CURLED = ['M43 89.5 L53 89.5', 'M42 78.5 L56.5 78.5', 'M42 67.5 L58 67.5', 'M43 56.5 L57.5 56'];

const thumbUp = [
  printed(THUMB, GREEN),
  CURLED.map((centre) => shape(tube(centre, 11.5), GREEN)),
  shape(box(5, 57, 5.5, 33, 2), INK),
  place(37.5, 27, { scale: 0.62, turn: 5 }, FACES.smile),
  shine(37.5, 28, 19, [-68, -33, 2, 37, 72]),
];

export const hands = {
  IconMibbleHand1: { box: [40, 40], marks: [counting(1, 'smile'), shine(31, 14, 12, [-70, -25, 25, 70])] },
  IconMibbleHand2: { box: [40, 40], marks: [counting(2, 'wink'), shine(51, 12, 12, [40, 85])] },
  IconMibbleHand3: {
    box: [40, 40],
    marks: [counting(3, 'joy'), shape(star(9, 28, 10, 3.5, 4), WHITE, 0.7)],
  },
  IconMibbleThumbUp: { box: [80, 80], marks: thumbUp },
  IconMibbleThumbUpTie: {
    box: [72, 72],
    green: '#6A9E85',
    ink: '#082019',
    margin: 0.4,
    isLeftAligned: true,
    marks: [
      thumbUp,
      line('M22.5 38 Q35 45 50 40', 0.9),
      place(32.5, 43, { turn: 20 }, [
        shape(rounded(1, -3.5, 0, 3.5, 0, 2, 5.5, -2, 5.5), INK, 0.6),
        shape(rounded(1, -1.5, 7, 1.5, 7, 4.5, 25, 0, 31, -4.5, 25), INK, 0.6),
      ]),
    ],
  },
  IconMibbleOK: {
    box: [80, 80],
    marks: [
      merged(
        ['M68 60 Q77 48 82 34', 'M58 56 Q65 38 66 18', 'M49 54 Q51 32 45 13'].map((centre) =>
          printed(tube(centre, 13), GREEN),
        ),
        printed('M42 50 L62 47 L75 58 C76 70 74 80 67 87 L66 95 L38 95 L37 87 C30 84 26 80 22 74 Q40 72 42 50Z', GREEN),
        shape(tube('M44 60 C44 34 16 32 13 52', 12.5), GREEN),
        shape(tube('M42 79 C27 78 16 72 13 60', 14, 12.5), GREEN),
      ),
      line('M7.5 56 Q13 59 19 56', 0.8),
      place(56, 71, { scale: 0.8 }, FACES.wink),
      shape(box(35, 91, 34, 7, 2.5), INK),
      shine(26, 52, 26, [-75, -47, -19]),
    ],
  },
  CautionSign: {
    box: [80, 80],
    isUnscaled: true,
    pen: 2.3,
    marks: [
      shape(oval(48, 92, 30, 8), WHITE),
      patch(oval(48, 92.5, 24, 4.6), INK),
      patch(oval(66, 92.5, 2.2, 1), WHITE),
      place(50, 62, { turn: 8 }, shape(tube('M0 -16 L0 12', 5.5), WHITE)),
      merged(
        shape('M36 95 C35 86 35 80 36 72 L48 74 C47 82 48 88 50 96 Q43 97 36 95Z', WHITE),
        shape('M35 74 C31 66 35 58 43 58 L50 58 L48 77 L40 78Z', WHITE),
      ),
      ['M47 74 L53 75', 'M47 68 L55 69', 'M47 62 L55 63'].map((centre) => shape(tube(centre, 6.5), WHITE, 0.85)),
      place(54, 31, { turn: 8 }, [
        shape(rounded(7, 0, -33, 31, 21, -31, 21), WHITE),
        place(0, 1, { scale: 1.1 }, exclamation('#FF5252', 0.7)),
      ]),
      shine(54, 30, 25, [-72, -45, 58, 85], 6),
    ],
  },
} satisfies Record<string, Scene>;
