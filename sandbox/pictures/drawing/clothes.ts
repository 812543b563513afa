/*
 * Draws clothes and accessories from the colours of a look, with no dice of their own. Each
 * drawing stands on y 0 and grows upwards into negative y, and later shapes cover earlier ones, so
 * the order of the lists is the order of depth. Garments pass through a common rail and hanger,
 * while the other things stand by themselves.
 */
import { BRASS, CREAM, dark, GLASS, INK, light, STEEL } from './colours';
import type { Thing } from './Look';
import { at, both, disc, type Drawing, line, rect, ring, shape, times } from './shapes';

/**
 * The garment comes last so that it hides the hanger's arms, which slope from y -368 to -340; a
 * neckline has to lie near those heights to look hung.
 */
const onRail = (wood: string, garment: Drawing) => [
  line('M-190-4V-400H190V-4M-220-4H-160M160-4H220', INK, 8),
  [line('M0-368V-386Q14-392 10-404Q0-414-10-404', STEEL, 4), line('M-70-340L0-368L70-340', wood, 10)],
  garment,
];

export const dress: Thing = ({ main, wood }) =>
  onRail(wood, [
    shape('M-54-352H-32Q0-300 32-352H54Q50-306 60-292L42-234L124-56Q0-20-124-56L-42-234L-60-292Q-50-306-54-352Z', main),
    both(line('M14-216L30-52M30-216L80-60', dark(main, 0.12), 4)),
    rect(-46, -244, 92, 18, CREAM, 5),
  ]);

export const coat: Thing = ({ main, wood }) =>
  onRail(wood, [
    both(shape('M60-348Q96-342 102-304L128-140L90-132L66-270Z', dark(main, 0.14))),
    shape('M-28-360H28L76-342L72-220L94-50H-94L-72-220L-76-342Z', main),
    [
      shape('M-28-360H28L0-280Z', dark(main, 0.45)),
      line('M0-280V-52', dark(main), 3),
      rect(-74, -214, 148, 18, dark(main), 3),
    ],
    both(
      shape('M28-364L56-330L42-318L50-302L0-256V-284Z', light(main, 0.18)),
      line('M44-160L62-122', dark(main), 6),
      disc(20, -240, 6, BRASS),
      disc(20, -174, 6, BRASS),
    ),
  ]);

/**
 * Sleeves come before the body, which covers their seams. Stripe n starts at -290 + 32n, so stripe
 * 4 ends at -150, clear of the hem band at -126.
 */
export const jumper: Thing = ({ main, wood }) =>
  onRail(wood, [
    both(
      shape('M70-346Q104-338 114-304L152-150L114-138L78-262Z', dark(main, 0.1)),
      line('M120-138L148-147', dark(main, 0.25), 14),
    ),
    shape('M-32-358Q0-330 32-358L84-340V-120H-84V-340Z', main),
    times(5, (stripe) => rect(-84, -290 + stripe * 32, 168, 12, CREAM)),
    [rect(-82, -126, 164, 20, dark(main), 5), line('M-32-356Q0-326 32-356', dark(main, 0.25), 9)],
  ]);

/**
 * Index 0 is the darker shoe at (40, -24); index 1 lands at (-30, 6), and being drawn later it
 * stands in front.
 */
export const shoes: Thing = ({ main }) =>
  [dark(main), main].map((colour, index) =>
    at(40 - index * 70, index * 30 - 24, 1, [
      shape('M-160-26L-154-150Q-110-116-70-140L-44-166Q20-96 110-80Q170-70 172-26Z', colour),
      [
        line('M-44-136L-22-150M-18-114L2-128M10-96L28-112', CREAM, 7),
        shape('M104-81Q170-70 172-26H84Q80-60 104-81Z', light(colour, 0.4)),
      ],
      rect(-168, -32, 346, 32, index ? '#ffffff' : dark(CREAM, 0.08), 14),
    ]),
  );

/**
 * The flap's curve dips to y -100 in the middle, so the clasp, from -120 to -84, straddles its
 * edge.
 */
export const handbag: Thing = ({ main }) => [
  line('M-70-200C-70-350 70-350 70-200', dark(main, 0.3), 13),
  shape('M-130-210H130L160-28Q162 0 134 0H-134Q-162 0-160-28Z', main),
  [shape('M-130-210H130L142-134Q0-66-142-134Z', dark(main, 0.14)), rect(-20, -120, 40, 36, light(BRASS), 8)],
];

/**
 * Ribs fall at x -66, -22, 22 and 66, and the round sticker must follow them to lie on top.
 */
export const suitcase: Thing = ({ main, second }) => [
  [line('M-40-280V-370H40V-280', dark(STEEL), 9), both(disc(70, -14, 14, INK)), rect(-112, -296, 224, 274, main, 30)],
  times(4, (rib) => line(`M${rib * 44 - 66}-260V-58`, dark(main, 0.14), 9)),
  [disc(50, -214, 28, CREAM), disc(50, -214, 15, second)],
];

/**
 * The front of the box, from y -116 down, is drawn last so that the ring looks sunk into it.
 */
export const jewel: Thing = ({ main }) => [
  [
    rect(-130, -300, 260, 200, dark(main), 30),
    rect(-112, -282, 224, 170, light(main, 0.55), 20),
    ring(0, -150, 56, BRASS, 15),
  ],
  [shape('M-26-262H26L44-238L0-196L-44-238Z', GLASS), shape('M-12-262H12L20-238L0-196L-20-238Z', '#ffffff')],
  [rect(-140, -116, 280, 116, main, 20), rect(-16, -116, 32, 22, BRASS, 4)],
];
