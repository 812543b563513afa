/*
 * Draws homes and sets them in full scenes of 800 by 600. A house stands on y 0 and reaches up
 * into negative y; a scene paints its background first, then places the house at the height of the
 * ground there. One look goes through the whole scene, so background and house share colours and
 * one run of dice. Changing the order or number of rolls in a background therefore also changes
 * the house chosen after it.
 */
import { CLAY, CREAM, dark, GLASS, INK, LAMPLIGHT, LEAF, light } from './colours';
import { bush, countryside, cypress, mountains, parasol, sea, shore, sky, tree } from './landscapes';
import type { Look, Scene, Thing } from './Look';
import { at, both, disc, faded, line, rect, shape, times } from './shapes';
import { sailboat } from './vehicles';

/**
 * Hangs from the middle of its top edge: the pane goes 56 down, and the shutters reach 35 to each
 * side. Neighbours need at least 70 between their centres.
 */
const casement = (x: number, y: number, shutters: string, pane = dark(GLASS, 0.3)) =>
  at(
    x,
    y,
    1,
    rect(-18, 0, 36, 56, pane),
    line('M0 0V56M-18 22H18M-18 0H18V56H-18Z', CREAM, 3),
    both(rect(20, -1, 15, 58, shutters, 2)),
  );

/**
 * The upper floor has three windows and the lower one two, because the door takes the place at x
 * 0; there the list holds false. The side wing is drawn first so that the main walls cover its
 * left edge.
 */
const familyHouse: Thing = ({ main, pick }) => {
  // The wall is picked before the roof, and the roof's outline later still, so swapping these
  // picks would change existing houses.
  const [wall, roof] = [pick([CREAM, '#f7e3c4', '#f6d9c6']), pick([CLAY, '#5a6678', '#b9583f'])];
  return [
    [
      rect(150, -112, 110, 112, dark(wall, 0.08)),
      shape('M150-156H236L274-108H150Z', dark(roof)),
      casement(208, -84, main),
    ],
    [
      rect(84, -296, 30, 70, dark(wall, 0.12)),
      rect(-160, -200, 320, 200, wall),
      rect(-160, -200, 320, 14, dark(wall, 0.12)),
    ],
    shape(pick(['M-182-196L-120-272H120L182-196Z', 'M-186-196L0-290L186-196Z']), roof),
    [-100, 0, 100].map((x) => [casement(x, -172, main), x !== 0 && casement(x, -86, main)]),
    [
      shape('M-26 0V-68A26 26 0 0 1 26-68V0Z', dark(main)),
      disc(14, -40, 3, LAMPLIGHT),
      rect(-38, -4, 76, 8, dark(wall, 0.2)),
    ],
    [at(-140, 4, 0.9, bush), at(150, 4, 0.75, bush)],
  ];
};

/**
 * Drawn from the upper floor down, so the lower storey and its white slab cover the foot of the
 * upper one. The glass rail of the terrace and the deck come last, in front.
 */
const villa: Thing = ({ wood, main }) => [
  [rect(-40, -226, 230, 110, light(wood, 0.2)), times(5, (slat) => line(`M${slat * 12 - 28}-224V-120`, wood, 3))],
  [rect(40, -208, 130, 84, dark(GLASS, 0.25)), line('M105-208V-124', CREAM, 4), rect(-56, -240, 264, 16, '#ffffff')],
  [rect(-210, -116, 420, 116, CREAM), rect(-186, -98, 240, 98, dark(GLASS, 0.25)), rect(110, -94, 48, 94, main)],
  [
    line('M-106-98V0M-26-98V0', CREAM, 4),
    faded(0.4, shape('M-170 0L-120-98H-90L-140 0ZM-60 0L-10-98H6L-44 0Z', '#ffffff')),
  ],
  [
    faded(0.6, rect(-210, -164, 170, 36, GLASS)),
    rect(-228, -130, 456, 16, '#ffffff'),
    rect(-230, -4, 320, 12, wood, 3),
  ],
  at(204, 6, 0.9, bush),
];

const cottage: Thing = ({ main }) => [
  [
    rect(-150, -208, 28, 70, dark(CREAM, 0.1)),
    rect(-210, -120, 420, 120, CREAM),
    rect(-210, -120, 420, 14, dark(CREAM, 0.1)),
  ],
  [
    shape('M-230-116L-186-182H186L230-116Z', CLAY),
    times(19, (tile) => line(`M${tile * 20 - 180}-178L${tile * 24 - 216}-120`, dark(CLAY, 0.1), 2)),
  ],
  [[-150, -60, 140].map((x) => casement(x, -90, main)), rect(16, -92, 50, 92, main, 3), disc(56, -44, 3, CREAM)],
  [-196, -104, 196].map((x) => at(x, 6, 0.75, bush)),
];

/**
 * Windows hang from y -166 to -110, and the balcony, drawn after them, starts at -116, so its rail
 * passes in front of their lower edge. The white line over the dark roof line, 13 to 14 higher,
 * reads as snow.
 */
const chalet: Thing = ({ wood, main }) => [
  [
    rect(76, -286, 32, 90, '#8b8f98'),
    shape('M-160-70V-176L0-270L160-176V-70Z', wood),
    rect(-160, -76, 320, 76, '#e4ddd3'),
  ],
  times(5, (log) => line(`M-158 ${-172 + log * 20}H158`, dark(wood, 0.12), 2)),
  [
    line('M-196-158L0-274L196-158', dark(wood, 0.5), 18),
    line('M-198-171L0-288L198-171', '#ffffff', 14),
    disc(0, -218, 14, LAMPLIGHT),
  ],
  [-92, 0, 92].map((x) => casement(x, -166, main, LAMPLIGHT)),
  [
    line('M-172-116H172M-172-80H172', dark(wood, 0.4), 8),
    times(18, (bar) => rect(-173 + bar * 20, -116, 7, 36, dark(wood, 0.4))),
  ],
  [
    both(rect(66, -56, 60, 36, LAMPLIGHT, 2), line('M96-56V-20', dark(wood), 3)),
    rect(-22, -62, 44, 62, dark(wood, 0.4), 3),
  ],
];

/**
 * The origin is the middle of the doorstep. A window is lit when its roll of six gives 0, and each
 * window rolls once, so the number of floors also shifts the later pick of the door's colour.
 */
function townHouse({ pick, roll, main }: Look, wall: string, floors: number) {
  // Keeps 96 for the shop on the ground and 84 for each floor above: three floors give -348. The
  // lowest windows then span -162 to -102, clear of the awning at -84.
  const top = -96 - floors * 84;
  return [
    [
      rect(60, top - 84, 26, 40, CLAY),
      shape(`M-130 ${top}L-110 ${top - 60}H110L130 ${top}Z`, '#66748a'),
      rect(-130, top, 260, -top, wall),
    ],
    [-80, 0, 80].map((x) => [
      [rect(x - 15, top - 44, 30, 38, wall, 8), rect(x - 9, top - 37, 18, 28, dark(GLASS, 0.4), 5)],
      times(floors, (floor) =>
        at(x, top + 18 + floor * 84, 1, [
          [
            rect(-18, 0, 36, 60, roll(6) ? dark(GLASS, 0.35) : LAMPLIGHT),
            line('M0 0V60M-18 16H18M-18 0H18V60H-18Z', CREAM, 3),
          ],
          line('M-25 42H25V61H-25ZM-15 42V61M-5 42V61M5 42V61M15 42V61', INK, 2),
        ]),
      ),
    ]),
    times(floors + 1, (floor) => rect(-132, top - 3 + floor * 84, 264, 6, dark(wall, 0.1))),
    [
      shape('M-106 0V-54A26 26 0 0 1-54-54V0Z', dark(pick([main, '#35507a', '#2f6f73']))),
      rect(-26, -66, 136, 60, dark(GLASS, 0.5)),
    ],
    times(8, (stripe) => shape(`M${-34 + stripe * 19}-84h19v26a9.5 9.5 0 0 1-19 0Z`, stripe % 2 ? CREAM : main)),
  ];
}

/**
 * The middle house comes after its neighbours and overlaps them slightly: theirs reach x 266 and
 * 534, while its ledges begin near 260 and end near 540. The pavement then covers the foot of all
 * three.
 */
export const street: Scene = (look) => [
  sky(look),
  [
    at(134, 530, 1, townHouse(look, light(look.second, 0.68), 2 + look.roll(2))),
    at(666, 530, 1, townHouse(look, dark(look.wall, 0.05), 2 + look.roll(2))),
  ],
  at(400, 530, 1.06, townHouse(look, '#f6e8d0', 3)),
  [
    rect(0, 530, 800, 70, '#8e939c'),
    rect(0, 528, 800, 30, '#d8d2c9'),
    at(44, 548, 1.15, tree()),
    at(760, 548, 1.05, tree('#6a9c58')),
  ],
];

/**
 * Each block's sizes follow from its floors, with one bay fewer than floors. Three floors give a
 * width of 190 and bays 86 apart, four give 350 and 110. The left block thus runs from x 150 to
 * 500, exactly where the right one begins. Floor 0 is the lowest, and balconies cover the foot of
 * the window and its plant.
 */
export const residence: Scene = (look) => [
  [sky(look), rect(0, 500, 800, 100, '#8ab56f'), shape('M360 500H440L500 600H300Z', '#eadfcd')],
  [[500, 3, light(look.wood, 0.35)] as const, [150, 4, CREAM] as const].map(([x, floors, wall]) => [
    rect(x, 490 - floors * 88, floors * 90 - 80 + (floors - 3) * 70, floors * 88 + 14, wall),
    times(floors, (floor) =>
      times(floors - 1, (bay) =>
        at(x + 16 + bay * (floors * 24 + 14), 420 - floor * 88, 1, [
          [
            rect(0, 0, floors * 22, 64, dark(GLASS, 0.35)),
            line(`M${floors * 11} 0V64`, wall, 3),
            disc(10, 38, 12, LEAF),
          ],
          [
            faded(0.75, rect(-6, 40, floors * 22 + 12, 26, light(look.main, 0.4))),
            rect(-8, 64, floors * 22 + 16, 7, '#ffffff'),
          ],
        ]),
      ),
    ),
  ]),
  [at(84, 540, 1.3, tree()), at(730, 540, 1.1, tree('#6a9c58')), at(250, 524, 0.8, bush), at(560, 524, 0.8, bush)],
];

/**
 * Listing the family house twice gives it two chances in three. The picked house is called with
 * the same look, after the countryside has taken its throws.
 */
export const countryHouse: Scene = (look) => [
  [countryside(look), shape('M352 500H408Q430 560 500 600H330Q360 550 352 500Z', '#ecdcb8')],
  at(380, 502, 1.08, look.pick([familyHouse, familyHouse, cottage])(look)),
];

/**
 * The boat must come before the grass and the house, which lie nearer; at a scale of 0.2 it seems
 * far out at sea.
 */
export const seasideHouse: Scene = (look) => [
  [shore(look), at(90, 372, 0.2, sailboat(look)), shape('M130 600Q150 490 330 484H800V600Z', '#9dbd78')],
  [at(460, 520, 1.02, look.pick([familyHouse, villa, cottage])(look)), at(764, 540, 1.1, cypress)],
];

export const mountainChalet: Scene = (look) => [mountains(look), at(410, 526, 1.05, chalet(look))];

/**
 * The boat lands between x 520 and 679, to the right of the towel and the parasol.
 */
export const beach: Scene = (look) => [
  [shore(look), at(520 + look.roll(160), 384, 0.36, sailboat(look))],
  [shape('M250 520H400L430 556H262Z', look.second), at(230, 530, 1.1, parasol(look.main))],
];

/**
 * The picked view is painted in full and then covered from y 410 by the terrace. The water lies 12
 * inside the rim at its far corners, and the loungers stand at 458, just beyond the far edge at
 * 470.
 */
export const pool: Scene = (look) => [
  [
    look.pick([sea, countryside])(look),
    rect(0, 410, 800, 190, '#f1e4cf'),
    times(12, (index) => at(index * 74, 414, 0.8, bush)),
  ],
  [shape('M130 470H670L780 600H20Z', CREAM), shape('M142 480H658L756 600H44Z', '#5cc3d2')],
  faded(0.6, line('M220 510q20-10 40 0t40 0M470 530q20-10 40 0t40 0t40 0M250 570q20-10 40 0t40 0t40 0', '#ffffff', 4)),
  [300, 470].map((x) =>
    at(x, 458, 1, line('M-36 0V-16M46 0V-16', look.wood, 6), line('M-66-56L-34-22H56', look.main, 12)),
  ),
  at(620, 456, 0.95, parasol(look.main)),
];
