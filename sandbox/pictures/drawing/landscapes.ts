/*
 * Paints outdoor backgrounds of 800 by 600, and the trees, bushes and parasols set into them. Each
 * scene starts with the sky, directly or through the sea, because the sky fills the whole canvas
 * and would hide whatever came before. Bands of land or water follow from far to near, each
 * covering the foot of the last. Throws are taken from the look in drawing order, so a new roll
 * changes those after it.
 */
import { CREAM, dark, LEAF, light, mix } from './colours';
import type { Look, Scene } from './Look';
import { at, blend, disc, faded, line, oval, rect, shape, times } from './shapes';

/**
 * Each row is the top of the sky, the horizon and the sun, in the order in which `sky` unpacks it.
 */
const SKIES = [
  ['#7fc0e4', '#e6f4f4', '#fff3c4'],
  ['#9ccfdc', '#fdeed3', '#fffaf0'],
  ['#f2a98c', '#fde9c4', '#fff6dc'],
  ['#a9b9e4', '#fbdccf', '#fff1d6'],
];

const cloud = faded(
  0.85,
  rect(-70, -22, 150, 26, '#ffffff', 13),
  disc(-18, -24, 26, '#ffffff'),
  disc(22, -20, 20, '#ffffff'),
);

/**
 * The sun keeps to the sides, at one of four x values and y 110 to 159. Each cloud has its own
 * stretch of 130, starting 270 after the last, so the three spread over the width.
 */
export function sky({ pick, roll }: Look) {
  const [top, horizon, sun] = pick(SKIES);
  const [x, y] = [pick([130, 200, 600, 680]), 110 + roll(50)];
  return [
    [rect(0, 0, 800, 600, horizon), blend(0, 360, top, horizon)],
    [faded(0.3, disc(x, y, 66, sun)), disc(x, y, 44, sun)],
    times(3, (index) => at(70 + index * 270 + roll(130), 70 + roll(110), 0.6 + roll(5) / 10, cloud)),
  ];
}

export const tree = (green = LEAF) => [
  rect(-6, -70, 12, 70, '#7a5540'),
  [
    disc(-32, -92, 40, dark(green, 0.12)),
    disc(34, -96, 38, dark(green, 0.12)),
    disc(0, -130, 50, green),
    disc(-14, -144, 24, light(green, 0.14)),
  ],
];

/**
 * The second outline is the right half of the first in a darker green, laid over it as shade.
 */
const fir = [
  rect(-5, -24, 10, 24, '#6a4a3a'),
  shape('M0-170L32-108H18L46-60H28L58-18H-58L-28-60H-46L-18-108H-32Z', '#356b58'),
  shape('M0-170L32-108H18L46-60H28L58-18H0Z', '#2a5649'),
];

export const cypress = shape('M0-200C30-130 34-40 10 0H-10C-34-40-30-130 0-200Z', '#3b6b4f');

export const bush = [
  disc(-28, -16, 24, dark(LEAF, 0.1)),
  disc(28, -14, 22, dark(LEAF, 0.1)),
  disc(0, -26, 30, LEAF),
  [
    [-26, -24],
    [2, -40],
    [10, -16],
    [32, -20],
  ].map(([x, y]) => disc(x, y, 5, '#f5b8c0')),
];

/**
 * Wave n lies at y 336 + 16n and is 20 + 4n long, from 20 far out to 80 in front, which gives
 * depth.
 */
export const sea: Scene = (look) => [
  sky(look),
  shape(look.pick(['M0 322V268Q90 236 170 284T330 322Z', 'M800 322V250Q700 232 620 286T450 322Z']), '#86ab9f'),
  blend(320, 280, look.pick(['#2f86ac', '#2c93a3', '#3f7fb0']), '#93dcd2'),
  faded(
    0.5,
    times(16, (index) => line(`M${look.roll(780)} ${336 + index * 16}h${20 + index * 4}`, '#ffffff', 3)),
  ),
];

/**
 * The pale band starts 16 above the sand, so a strip of it stays visible as foam.
 */
export const shore: Scene = (look) => [
  sea(look),
  shape('M0 440Q200 410 400 440T800 424V600H0Z', '#f4fbf7'),
  shape('M0 456Q200 424 400 454T800 440V600H0Z', '#f3dcb0'),
  shape('M0 560Q260 520 480 562T800 548V600H0Z', '#ebcf9c'),
];

function peak(x: number, top: number, colour: string) {
  // The outline is 300 high, so this scale puts every foot at y 470: a top of 170 gives 1, a top
  // of 80 gives 1.3. The hills drawn later hide that line.
  const height = 470 - top;
  return at(x, top, height / 300, [
    [shape('M0 0L290 300H-290Z', colour), shape('M0 0L290 300H50L-14 150L22 90Z', dark(colour, 0.14))],
    [
      shape('M0 0L93 96L50 80L22 112L-12 78L-50 102L-58 72L-89 92Z', '#ffffff'),
      shape('M0 0L93 96L50 80L22 112V90Z', '#dbe6f1'),
    ],
  ]);
}

/**
 * The two pale peaks come first and the darker, taller one after them, so it looks nearest.
 */
export const mountains: Scene = (look) => {
  const ground = look.pick(['#f4f8fb', '#9cc27c']);
  return [
    sky(look),
    [
      peak(90 + look.roll(60), 170, '#9db2cc'),
      peak(660 + look.roll(60), 150, '#9db2cc'),
      peak(320 + look.roll(180), 80, '#7b93b4'),
    ],
    shape('M0 410Q180 370 400 420T800 390V600H0Z', mix(ground, '#5b86ad', 0.22)),
    times(12, (index) => at(index * 70 + look.roll(40), 436 + look.roll(14), 0.3 + look.roll(3) / 14, fir)),
    shape('M0 480Q240 440 460 468T800 460V600H0Z', ground),
    [at(60, 560, 1.35, fir), at(140, 530, 0.85, fir), at(736, 556, 1.2, fir)],
  ];
};

/**
 * The cypresses stand on the far field and are drawn before the nearer hills, which may cover
 * their feet.
 */
export const countryside: Scene = (look) => {
  const field = look.pick(['#e6c86e', '#b6a2d4', '#b9cf7e']);
  return [
    sky(look),
    shape('M0 330Q160 250 360 320T800 290V600H0Z', '#a3c1ab'),
    shape('M0 400Q300 390 500 350T800 360V600H0Z', field),
    times(4, (index) => at(620 + index * 36, 348 + index * 2, 0.3, cypress)),
    shape('M0 370Q200 350 400 420T800 430V600H0Z', '#93b972'),
    shape('M0 500Q300 450 800 490V600H0Z', '#7dab66'),
    [at(84, 470, 1.15, tree()), at(730, 490, 0.9, tree('#6a9c58'))],
  ];
};

/**
 * The pole stands on the origin. Three canopies of decreasing width share their top at y -222, so
 * colour, cream and colour show as stripes.
 */
export const parasol = (colour: string) => [
  [faded(0.12, oval(10, 0, 110, 12, '#2a1c2e')), line('M0 0V-200', CREAM, 6)],
  [
    shape('M-120-150Q-90-222 0-222T120-150Z', colour),
    shape('M-72-150Q-56-216 0-222Q56-216 72-150Z', CREAM),
    shape('M-26-150Q-22-206 0-222Q22-206 26-150Z', colour),
  ],
];
