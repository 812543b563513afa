/*
 * Furnishes whole rooms on an 800 by 600 canvas. Each room lays down walls first, then wall
 * fittings and furniture, with nearer pieces later so that they overlap those behind. The helpers
 * here draw the shared parts, and furniture from elsewhere is placed with at(). Rooms with a
 * window hand their own look to the outside scene, so both share one palette; kitchen and bathroom
 * have no window and leave that parameter out.
 */
import { BRASS, CLAY, CREAM, dark, INK, LAMPLIGHT, light, STEEL } from './colours';
import { armchair, bed, bookcase, desk, lamp, plant, sofa, table, vase } from './furniture';
import { countryside } from './landscapes';
import type { Look, Scene } from './Look';
import { pot } from './objects';
import { at, both, disc, faded, line, oval, rect, ring, shape, times, within } from './shapes';

/** A room, with the scene that its window looks out on. */
export type Room = (look: Look, outside?: Scene) => ReturnType<Scene>;

function walls({ wall, wood }: Look) {
  const floor = light(wood, 0.42);
  // The boards fan out to suggest depth, 70 apart at the wall and 104 at the front: board 6 runs
  // straight down at x = 400, while board 0 goes from -20 to -224. The skirting is painted over
  // the seam between wall and floor at y = 460.
  return [
    [rect(0, 0, 800, 460, wall), rect(0, 460, 800, 140, floor), rect(0, 446, 800, 16, CREAM)],
    times(13, (board) => line(`M${board * 70 - 20} 463L${board * 104 - 224} 600`, dark(floor, 0.07), 2)),
  ];
}

/**
 * x is the window's centre. The scene is scaled so that 520 of its units fill the height: at 260
 * the scale is 0.5, and the 200-wide opening shows the scene from x = 240 to 640. The clip keeps
 * the rest off the wall, and the curtains hang 30 below the opening.
 */
const windowOn = (outside: Scene, look: Look, x: number, height = 260) =>
  at(x, 80, 1, [
    within(-100, 0, 200, height, at(-120, 0, height / 520, outside(look))),
    [line(`M-100 0H100V${height}H-100ZM0 0V${height}`, '#ffffff', 9), line('M-100 76H100', '#ffffff', 5)],
    both(shape(`M84-20H140V${height + 30}H108Q116 120 84-20Z`, light(look.second, 0.55))),
    line('M-150-20H150', dark(look.wood, 0.3), 6),
  ]);

/**
 * Placed by its centre. The motif is picked anew on each call, so two prints in one room can
 * differ or match.
 */
const print = ({ main, second, wood, pick }: Look, x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    scale,
    rect(-52, -66, 104, 132, dark(wood), 3),
    rect(-46, -60, 92, 120, CREAM),
    pick([
      [disc(10, -20, 18, BRASS), shape('M-34 46V16Q-14-12 6 16T34 10V46Z', second)],
      [shape('M-30 44V-6A30 30 0 0 1 30-6V44Z', light(main)), shape('M-14 44V0A14 14 0 0 1 14 0V44Z', CREAM)],
      [disc(-8, -14, 24, light(second)), faded(0.85, rect(-8, -4, 38, 46, CLAY))],
    ]),
  );

/**
 * The shade comes last and hides the upper half of the bulb and the end of the cord.
 */
const pendant = (x: number, colour: string) =>
  at(x, 0, 1, line('M0 0V100', INK, 3), disc(0, 138, 12, LAMPLIGHT), shape('M-44 138A44 42 0 0 1 44 138Z', colour));

/**
 * Two ovals with one centre, the smaller leaving the larger visible as a border. They span y = 498
 * to 582, wholly on the floor.
 */
const rug = ({ second }: Look, x: number) => [
  oval(x, 540, 290, 42, light(second, 0.62)),
  oval(x, 540, 250, 31, light(second, 0.76)),
];

/**
 * The side table comes last, in front of the sofa. The vase's -68 equals the top of the table, so
 * change both together.
 */
export const livingRoom: Room = (look, outside = countryside) => [
  [walls(look), windowOn(outside, look, 620), rug(look, 360), print(look, 256, 190), print(look, 380, 206, 0.76)],
  [at(74, 496, 1, lamp(look)), at(330, 510, 0.98, sofa(look)), at(706, 520, 1, plant(look))],
  at(
    470,
    566,
    1,
    both(line('M50-56L66 0', dark(look.wood), 8)),
    rect(-90, -68, 180, 14, look.wood, 7),
    at(20, -68, 0.6, vase(look)),
  ),
];

/**
 * The lamp's stem ends at -90, the top of the bedside table, and its shade is painted over the
 * stem's upper end.
 */
export const bedroom: Room = (look, outside = countryside) => [
  [walls(look), windowOn(outside, look, 160), rug(look, 470), print(look, 420, 170, 0.8), print(look, 526, 170, 0.8)],
  at(
    726,
    500,
    1,
    rect(-42, -90, 84, 90, look.wood, 6),
    disc(0, -58, 5, CREAM),
    rect(-5, -130, 10, 40, BRASS),
    shape('M-22-180H22L36-126H-36Z', light(LAMPLIGHT, 0.4)),
  ),
  [at(470, 544, 1.04, bed(look)), at(110, 520, 0.85, plant(look))],
];

/**
 * The window is lowered to 240 high, so its curtains end at y = 350.
 */
export const diningRoom: Room = (look, outside = countryside) => [
  [walls(look), windowOn(outside, look, 400, 240), rug(look, 400), print(look, 120, 210), pendant(670, look.main)],
  [at(400, 548, 1.05, table(look)), at(724, 510, 0.95, plant(look))],
];

/**
 * Five base cupboards run from x = 40 to 619, and the oven is painted over parts of the third and
 * fourth. Hood, oven and pot share the centre x = 380. The pot gets a copy of the look with second
 * as its main colour, which sets it apart from the cupboards and leaves the caller's look
 * unchanged. Its y of 336 is the worktop's upper edge.
 */
export const kitchen: Room = (look) => [
  [
    walls(look),
    rect(40, 230, 580, 110, CREAM),
    times(19, (tile) => line(`M${70 + tile * 30} 232V338`, dark(CREAM, 0.06), 2)),
    line('M42 266H618M42 302H618', dark(CREAM, 0.06), 2),
  ],
  [
    times(2, (door) => [
      rect(40 + door * 112, 90, 108, 140, light(look.main, 0.1), 4),
      disc(134 + door * 32, 208, 5, BRASS),
    ]),
  ],
  [
    shape('M352 0H408V140L450 196H310L352 140Z', light(STEEL, 0.3)),
    rect(480, 190, 130, 10, look.wood),
    at(520, 190, 0.36, plant(look)),
    rect(562, 154, 30, 36, look.second, 6),
  ],
  times(5, (door) => [
    rect(40 + door * 116.5, 352, 113, 146, look.main, 3),
    rect(76 + door * 116.5, 370, 40, 6, BRASS, 3),
  ]),
  [
    rect(314, 352, 132, 146, INK, 3),
    rect(328, 396, 104, 76, light(INK, 0.2), 6),
    times(4, (knob) => disc(341 + knob * 26, 372, 6, STEEL)),
  ],
  [
    rect(32, 336, 596, 16, look.wood, 4),
    at(380, 336, 0.28, pot({ ...look, main: look.second })),
    line('M150 334V290A20 20 0 0 1 190 290', BRASS, 7),
  ],
  [
    rect(644, 170, 130, 330, '#ffffff', 16),
    line('M646 290H772', light(STEEL, 0.4), 3),
    line('M662 230V270M662 312V372', STEEL, 6),
  ],
];

export const bathroom: Room = (look) => {
  const tile = light(look.main, 0.5);
  // Twenty passes draw uprights from x = 20 to 780, while index % 5 holds the horizontals to y =
  // 260 to 420, inside the tiled band. Basin and bath are painted after it, and the towel after
  // the bath's rim so that it hangs over the edge.
  return [
    [
      walls(look),
      rect(0, 260, 800, 200, tile),
      times(20, (index) => line(`M${index * 40 + 20} 260V460M0 ${260 + (index % 5) * 40}H800`, light(tile, 0.4), 2)),
    ],
    [
      disc(630, 190, 72, '#e4f1f4'),
      ring(630, 190, 72, BRASS, 7),
      line('M596 190L634 152M614 208L654 168', '#ffffff', 6),
    ],
    [
      rect(540, 372, 180, 124, look.wood, 8),
      line('M600 410H660M600 456H660', CREAM, 6),
      line('M630 336V306H610', BRASS, 7),
      shape('M566 334H694Q690 372 656 372H604Q570 372 566 334Z', '#ffffff'),
    ],
    [
      line('M130 380V140A36 36 0 0 1 202 140', BRASS, 7),
      shape('M176 162A26 24 0 0 1 228 162Z', BRASS),
      print(look, 360, 150, 0.8),
    ],
    at(
      280,
      530,
      1,
      both(line('M120-30L134-4', BRASS, 14)),
      shape('M-184-146H184Q184-24 100-24H-100Q-184-24-184-146Z', '#ffffff'),
      rect(-196, -158, 392, 20, dark(CREAM, 0.05), 10),
      rect(50, -160, 70, 92, look.second, 8),
    ),
    at(756, 550, 0.8, plant(look)),
  ];
};

/**
 * A height of 220 scales the view to about 0.42 and ends the opening at y = 300, higher than in
 * the other rooms.
 */
export const office: Room = (look, outside = countryside) => [
  [walls(look), windowOn(outside, look, 500, 220), rug(look, 470)],
  [at(140, 496, 0.98, bookcase(look)), at(510, 530, 1.02, desk(look))],
];

/**
 * The bookcase belongs to the back layer; lamp, armchair and plant follow in that order, each able
 * to cover the one before.
 */
export const readingCorner: Room = (look, outside = countryside) => [
  [walls(look), windowOn(outside, look, 190), rug(look, 380), at(660, 496, 1, bookcase(look))],
  [at(490, 500, 1, lamp(look)), at(340, 546, 0.88, armchair(look)), at(96, 530, 0.9, plant(look))],
];
