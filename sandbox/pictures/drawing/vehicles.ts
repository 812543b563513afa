/*
 * Draws vehicles side-on as layered SVG fragments coloured by the look. They share the convention
 * that y = 0 is the ground or the bottom of the hull and that x = 0 is near the middle, so a scene
 * can place them all alike. Those with solid wheels use one wheel helper, while the bicycle builds
 * its own from spokes and a tyre.
 */
import { BRASS, CREAM, dark, GLASS, INK, LAMPLIGHT, light, STEEL } from './colours';
import type { Thing } from './Look';
import { disc, line, rect, ring, shape, times } from './shapes';

/**
 * The centre lies one radius above y = 0, so a wheel of any size touches the ground.
 */
const wheel = (x: number, radius: number) => [
  disc(x, -radius, radius, INK),
  disc(x, -radius, radius * 0.58, light(STEEL, 0.5)),
  disc(x, -radius, radius * 0.2, dark(STEEL)),
];

/**
 * The arches, of radius 55, come after the body and before the wheels of radius 45, leaving a dark
 * gap around each tyre.
 */
export const car: Thing = ({ main }) => [
  shape('M-246-40V-104L-216-176Q-210-190-190-190H36Q58-190 74-176L130-126L214-112Q250-104 250-70V-40Z', main),
  shape('M-214-126L-194-172H40Q52-172 62-162L102-126Z', GLASS),
  [
    line('M-126-174V-124M-18-174V-124', main, 12),
    line('M-18-118V-56M108-116V-90M-2-106H20M-108-106H-86', dark(main), 4),
  ],
  [line('M-176-200H20', INK, 6), rect(-254, -58, 510, 24, dark(main, 0.4), 10)],
  [rect(220, -100, 28, 18, LAMPLIGHT, 8), rect(-248, -110, 16, 28, '#e0574f', 4)],
  [-150, 150].map((x) => [shape(`M${x - 55}-34V-44a55 55 0 0 1 110 0V-34Z`, dark(main, 0.5)), wheel(x, 45)]),
];

/**
 * The roof reaches down to y = -110 and the body starts at -124, so painting the body later hides
 * the joint.
 */
export const classicCar: Thing = ({ main }) => [
  shape('M-160-110C-140-230 60-236 100-116Z', CREAM),
  [shape('M-128-120C-106-200 44-206 76-120Z', GLASS), line('M-26-186V-118', CREAM, 10)],
  shape('M-226-40Q-226-124-150-124H110Q222-120 226-40Z', main),
  [-136, 140].map((x) => [shape(`M${x - 76}-36C${x - 70}-128 ${x + 70}-128 ${x + 76}-36Z`, dark(main)), wheel(x, 43)]),
  [disc(204, -100, 15, LAMPLIGHT), line('M-238-42H-204M208-42H240M-14-104H10M-60-38H64', light(STEEL, 0.5), 9)],
];

/**
 * Wheels and fork go first, so that the body and mudguards cover their upper parts.
 */
export const scooter: Thing = ({ main, wood }) => [
  [wheel(-120, 46), wheel(140, 46), line('M140-46L92-262L54-270', dark(STEEL), 11)],
  shape('M-200-52Q-204-160-110-164H-20Q-40-76 20-76H44Q92-84 74-236H104Q134-130 96-48H-200Z', main),
  [shape('M82-58C84-124 190-126 202-62Z', dark(main)), shape('M-186-52C-180-140-60-140-56-52Z', light(main))],
  [rect(-166, -192, 160, 32, dark(wood, 0.3), 16), disc(110, -256, 19, main), disc(118, -256, 12, LAMPLIGHT)],
];

export const bicycle: Thing = ({ main, wood }) => [
  [-140, 140].map((x) => [
    times(6, (spoke) => {
      // Maps over the two functions to get half a spoke as a vector: spoke 0 gives (84, 0) and
      // spoke 3 about (0, 84). Six steps of 30 degrees are enough, since each line crosses the hub
      // and makes two spokes.
      const [dx, dy] = [Math.cos, Math.sin].map((along) => 84 * along((spoke * Math.PI) / 6));
      // The ends at 84 are hidden by the tyre, painted next over radii 82 to 92.
      return line(`M${x - dx} ${-92 - dy}L${x + dx} ${-92 + dy}`, STEEL, 1.6);
    }),
    ring(x, -92, 87, INK, 10),
  ]),
  line('M-62-220L-70-248M100-230L92-278Q60-290 44-270', dark(STEEL), 8),
  line('M-140-92L-60-212L-20-88ZM-60-212H104L-20-88M100-232L140-92', main, 10),
  [
    disc(-20, -88, 19, INK),
    line('M-20-88L2-56H20', dark(STEEL), 6),
    shape('M-104-264L-36-256Q-36-244-70-242Q-106-240-104-264Z', dark(wood)),
  ],
  [shape('M110-268H190L178-208H122Z', light(wood, 0.3)), line('M116-248H184M120-228H180', wood, 3)],
];

/**
 * The mast runs down to y = -50, below the deck at -56, and the hull painted last hides its foot.
 * The darker strip repeats the hull's lower outline.
 */
export const sailboat: Thing = ({ main }) => [
  [shape('M-8-390Q-50-200-160-86H-8Z', '#ffffff'), shape('M8-350Q140-210 164-76H8Z', light(main, 0.2))],
  [line('M0-404V-50', dark(BRASS, 0.4), 6), shape('M0-406L46-394L0-380Z', main)],
  [shape('M-186-56H200Q170 0 120 0H-150Z', CREAM), shape('M-163-20H170Q150 0 120 0H-150Z', dark(main))],
];
