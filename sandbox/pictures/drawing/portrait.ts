/*
 * Composes a head-and-shoulders portrait from a look and a sitter's gender and age. The look
 * supplies random choices and clothing colours, while skin, hair and beard depend on one another
 * and are settled before anything is drawn. The layers then go from the back of the hair through
 * clothes and face to the fringe and glasses. Head parts use coordinates centred on the face,
 * which portrait scales and moves into place.
 */
import { BRASS, CREAM, dark, INK, light, mix } from './colours';
import type { Look } from './Look';
import { at, both, disc, type Drawing, faded, line, oval, rect, ring, shape, times } from './shapes';

export interface Sitter {
  gender: 'female' | 'male';
  age: number;
}

const SKINS = ['#f7d5bd', '#f2c7a7', '#f5cfb4', '#e5b08a', '#cf9468', '#9a6442'];
const HAIRS = ['#2e2528', '#4a3128', '#6f452c', '#a5552f', '#cfa05c'];

/**
 * The optional back part is painted before the neck and face, and the front part over the
 * features.
 */
type Haircut = (colour: string) => { behind?: Drawing; front: Drawing };

/**
 * Runs from temple to temple over the crown and back along the hairline, which peaks at x = 26 to
 * make a side parting.
 */
const parted = 'M-112 10C-136-190 136-190 112 10C100-40 60-60 26-96C0-56-90-50-112 10Z';
const centred = 'M-112 20C-140-190 140-190 112 20C100-40 40-56 0-100C-40-56-100-40-112 20Z';
const curls = (colour: string, count: number, reach: number, size: number, spread: number) =>
  times(count, (index) => {
    // Spreads the curls evenly in radians around the crown: 7 curls over 2.5 go from -1.25 through
    // 0 to 1.25. A count of 1 would divide zero by zero.
    const angle = (index / (count - 1) - 0.5) * spread;
    // Angle 0 is straight up, so with a reach of 92 the middle curl sits at (0, -112).
    return disc(reach * Math.sin(angle), -20 - reach * Math.cos(angle), size, colour);
  });

const HAIRCUTS: Record<Sitter['gender'], Haircut[]> = {
  female: [
    (hair) => ({
      behind: shape('M-126-20C-130-190 130-190 126-20C126 80 170 150 130 230H-130C-170 150-126 80-126-20Z', dark(hair)),
      front: shape(parted, hair),
    }),
    (hair) => ({
      behind: rect(-136, -146, 272, 280, dark(hair), 110),
      front: shape('M-116 10C-140-190 140-190 116 10L94-48Q0-34-94-48Z', hair),
    }),
    (hair) => ({ behind: disc(0, -158, 52, dark(hair)), front: shape(centred, hair) }),
    (hair) => ({ behind: curls(dark(hair), 12, 116, 50, 4.7), front: curls(hair, 7, 92, 36, 2.5) }),
    (hair) => ({
      behind: shape(
        'M-124-30C-124-190 124-190 124-30Q130 90 156 130Q90 180 0 150Q-90 180-156 130Q-130 90-124-30Z',
        dark(hair),
      ),
      front: shape(centred, hair),
    }),
  ],
  male: [
    (hair) => ({
      front: shape(
        'M-104 0C-130-90-90-130-60-132C-20-176 96-160 98-106C122-90 114-40 104 0L88-62Q10-50-40-86Q-60-66-88-60Z',
        hair,
      ),
    }),
    (hair) => ({ front: shape('M-104-4C-126-180 126-180 104-4L86-68Q0-96-86-68Z', hair) }),
    (hair) => ({ front: [curls(hair, 9, 94, 32, 2.7), both(rect(92, -50, 13, 50, hair, 6))] }),
    (hair) => ({ front: shape('M-106 0C-140-190 140-190 106 0Q96-60 60-84Q-10-40-88-50Z', hair) }),
  ],
};

function top({ main, second, pick }: Look, skin: string) {
  const neckline = shape('M-42 156L-54 166Q0 250 54 166L42 156Z', skin);
  // In the striped top the neckline follows the stripes, so that they do not cross the skin;
  // elsewhere the collar or lapels go over it.
  return [
    shape('M-220 340C-220 210-150 186-50 164H50C150 186 220 210 220 340Z', main),
    pick<Drawing>([
      [neckline, line('M-56 168Q0 246 56 168', dark(main), 12)],
      [line('M-150 236H150M-186 272H186M-204 308H204', light(main, 0.8), 13), neckline],
      [
        shape('M-56 164H56L40 340H-40Z', CREAM),
        neckline,
        both(shape('M54 160L104 200L78 230L94 250L36 340Z', dark(main))),
      ],
      [shape('M-44 162H44L0 224Z', skin), both(shape('M46 152L74 180L44 238L0 220Z', light(second, 0.8)))],
    ]),
  ];
}

/** Fills 600 by 600, with all that matters inside the circle that avatars cut. */
export function portrait(look: Look, { gender, age }: Sitter) {
  const { pick, roll } = look;
  const skin = pick(SKINS);
  // The last two skins, at indexes 4 and 5, take only the two darkest hair entries at the head of
  // the list.
  const born = pick(SKINS.indexOf(skin) > 3 ? HAIRS.slice(0, 2) : HAIRS);
  // Over 60 the natural colour is ignored; from 53 to 60 it is mixed with grey at 0.45, and up to
  // 52 at 0.
  const hair = age > 60 ? '#cfcbc8' : mix(born, '#b5b0ac', age > 52 ? 0.45 : 0);
  // No male cut has a back part; the default false renders as nothing.
  const { behind = false, front } = pick(HAIRCUTS[gender])(hair);
  const isWoman = gender === 'female';
  // Women skip the roll altogether because of the short circuit.
  const hasBeard = !isWoman && roll(5) < 2;
  const lips = hasBeard ? light(skin) : dark(mix(skin, '#b9484d', isWoman ? 0.9 : 0.4), 0.3);
  // Clothes reach y = 326 in head coordinates, which lands at about 624, so no gap shows above the
  // picture's lower edge.
  return [
    rect(0, 0, 600, 600, light(look.second, 0.58)),
    at(300, 272, 1.08, [
      [
        behind,
        rect(-42, 80, 84, 80, skin),
        at(0, -14, 1, top(look, skin)),
        shape('M-42 90H42V126Q0 158-42 126Z', dark(skin, 0.12)),
      ],
      both(oval(102, 14, 17, 24, dark(skin, 0.05)), isWoman && roll(2) === 0 && disc(106, 46, 9, BRASS)),
      shape('M-100-20C-100-160 100-160 100-20V20C100 90 50 128 0 128S-100 90-100 20Z', skin),
      hasBeard && shape('M-101 10C-106 110-50 142 0 142S106 110 101 10Q86 62 52 56Q0 36-52 56Q-86 62-101 10Z', hair),
      both(
        oval(40, 0, 8, 10, INK),
        line('M24-28Q42-38 60-26', dark(hair), isWoman ? 5 : 8),
        faded(0.2, oval(62, 38, 19, 13, '#e2604f')),
      ),
      line('M-10 38Q0 46 10 38', dark(skin, 0.22), 5),
      roll(2) ? shape('M-32 68Q0 76 32 68Q24 96 0 96T-32 68Z', '#ffffff') : line('M-27 72Q0 94 27 72', lips, 7),
      front,
      roll(age > 45 ? 2 : 6) === 0 && [both(ring(42, 2, 30, INK, 5)), line('M-12-2Q0-10 12-2', INK, 5)],
    ]),
  ];
}
