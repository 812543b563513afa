/*
 * Draws single objects as nested SVG markup. A thing reads its colours from the look, along with
 * roll or pick where the drawing varies, and returns fragments whose order decides what hides
 * what. Objects are laid out around x = 0 with y growing downwards and their foot near y = 0, so a
 * scene can stand them on its ground with one at() call. Nothing is kept between calls.
 */
import { ACCENTS, BRASS, CREAM, dark, GLASS, INK, LEAF, light, STEEL } from './colours';
import { plant } from './furniture';
import type { Thing } from './Look';
import { at, both, disc, faded, line, oval, rect, ring, shape, times, turned } from './shapes';

/**
 * The handles start at x = 130 while the body's edge is at 150, so painting the body afterwards
 * hides their inner 20 units. The dark strip from y = -172 to -156 comes after body and lid and
 * covers their join.
 */
export const pot: Thing = ({ main }) => [
  faded(
    0.7,
    [-50, 0, 50].map((x) => line(`M${x}-262q-16-20 0-40t0-40`, '#ffffff', 8)),
  ),
  both(rect(130, -146, 62, 22, dark(main), 11)),
  shape('M-150-160H150V-56Q150 0 94 0H-94Q-150 0-150-56Z', main),
  [rect(-8, -226, 16, 24, dark(STEEL)), rect(-28, -236, 56, 15, STEEL, 7)],
  [shape('M-146-168Q-120-210 0-210T146-168Z', light(main, 0.14)), rect(-158, -172, 316, 16, dark(main), 8)],
  line('M-120-130V-64Q-120-36-96-30', light(main, 0.35), 9),
];

export const books: Thing = ({ roll, main }) => {
  // Rolled once, before the loop, so the colours step through ACCENTS in order instead of being
  // drawn afresh for each book.
  const first = roll(8);
  return [
    times(5, (row) => {
      // With first = 6 the five rows use colours 6, 7, 0, 1 and 2, so no two books share an index;
      // ACCENTS must hold at least eight entries. Each row sits 46 higher, exactly one book's
      // height: row 0 starts at y = -46 and row 4 at -230, which is also where the mug's bottom
      // lies.
      const [colour, x, y] = [ACCENTS[(first + row) % 8], -160 + row * 10 + roll(30), -46 - row * 46];
      // Books narrow by 20 per row, from 300 to 220, while x moves right by 10, which keeps the
      // pile centred apart from the random shift.
      const width = 300 - row * 20;
      // Odd rows show cream page edges running to the book's right end; even rows show a spine
      // with a brass band and a title strip.
      return [
        rect(x, y, width, 46, colour, 8),
        row % 2
          ? rect(x + 18, y + 8, width - 18, 30, CREAM)
          : [rect(x + 26, y, 8, 46, light(BRASS)), rect(x + 76, y + 16, width - 130, 13, light(colour, 0.6), 3)],
      ];
    }),
    [ring(42, -262, 16, dark(main), 8), rect(-30, -290, 66, 60, main, 14), rect(-30, -274, 66, 10, CREAM)],
  ];
};

/**
 * Drawn upright, then turned 10 degrees clockwise about the origin, which is the bottom of the
 * body. The foot therefore stays put while the head's top moves from (0, -398) to about (69,
 * -392).
 */
export const guitar: Thing = ({ wood }) =>
  turned(10, [
    shape(
      'M0-232C56-232 72-196 58-156C52-136 92-120 92-70S50 0 0 0S-92-20-92-70S-52-136-58-156C-72-196-56-232 0-232Z',
      light(wood, 0.2),
    ),
    [rect(-11, -350, 22, 190, dark(wood, 0.55)), rect(-17, -398, 34, 56, dark(wood, 0.3), 8)],
    times(3, (peg) => both(disc(22, -386 + peg * 16, 5, CREAM))),
    [disc(0, -146, 28, INK), ring(0, -146, 34, dark(wood), 3), rect(-34, -76, 68, 15, dark(wood, 0.55), 5)],
    line('M-6-70V-370M0-70V-370M6-70V-370', CREAM, 1.2),
  ]);

/**
 * The body spans y = -226 to -10 and is painted over the aerial's lower end, the handle's ends and
 * the top 4 units of the feet. The speaker rings have radii 12, 29, 46 and 63, which keeps them
 * inside the disc of 76.
 */
export const radio: Thing = ({ main, wood }) => [
  [
    line('M110-220L190-340', STEEL, 5),
    line('M-80-220V-250H60V-220', dark(wood), 13),
    both(rect(110, -14, 34, 14, INK, 4)),
  ],
  [rect(-180, -226, 360, 216, main, 34), disc(-76, -118, 76, CREAM)],
  times(4, (index) => ring(-76, -118, 12 + index * 17, dark(CREAM), 5)),
  [rect(28, -190, 124, 54, CREAM, 10), line('M44-163H136', STEEL, 3), line('M104-180V-146', '#b5484d', 4)],
  [56, 124].map((x) => [disc(x, -80, 24, dark(main, 0.4)), disc(x, -80, 14, BRASS)]),
];

/**
 * The water's edge is a wave across the door's diameter, and the arc of radius 70 closes it along
 * the lower half. That radius and the centre (0, -126) must match the glass disc, or water would
 * spill over the rim.
 */
export const washer: Thing = ({ main }) => [
  [rect(-130, -310, 260, 310, '#ffffff', 16), line('M-128-244H128', light(STEEL, 0.5), 3)],
  [rect(-108, -290, 70, 28, light(STEEL, 0.5), 5), disc(10, -276, 16, STEEL), rect(50, -287, 58, 22, INK, 5)],
  [disc(0, -126, 90, light(STEEL, 0.3)), disc(0, -126, 70, dark(GLASS, 0.55))],
  shape('M-70-126Q-35-150 0-126T70-126A70 70 0 0 1-70-126Z', light(main)),
];

/**
 * The bottles stand at x = -110 and -10, and the glass at 116. The wine is painted over a taller
 * white bowl, so the part left uncovered reads as empty glass.
 */
export const wine: Thing = ({ main }) => [
  ['#31543f', '#5a2633'].map((glass, index) =>
    at(index * 100 - 110, 0, 1, [
      shape('M-14-330H14V-250Q42-232 42-196V-10Q42 0 32 0H-32Q-42 0-42-10V-196Q-42-232-14-250Z', glass),
      [
        rect(-16, -336, 32, 52, BRASS, 4),
        rect(-42, -160, 84, 100, CREAM),
        disc(0, -122, 16, main),
        rect(-24, -92, 48, 6, STEEL),
      ],
    ]),
  ),
  at(
    116,
    0,
    1,
    shape('M-36-210H36Q66-110 0-96Q-66-110-36-210Z', '#ffffff'),
    shape('M-41-156H41Q40-110 0-103Q-40-110-41-156Z', '#9b2f45'),
    line('M0-98V-4M-32-4H32', '#ffffff', 7),
  ),
];

/**
 * The tools and the handle come first because their lower ends reach below the box's top edge at y
 * = -160; the box then covers them, so they seem to stick out of it.
 */
export const toolbox: Thing = ({ main, wood }) => [
  at(-90, -120, 1, turned(-14, rect(-10, -160, 20, 170, wood, 6), rect(-48, -190, 96, 40, dark(STEEL), 8))),
  at(96, -120, 1, turned(16, rect(-5, -100, 10, 110, STEEL), rect(-17, -184, 34, 96, BRASS, 14))),
  line('M-44-150V-200H44V-150', INK, 14),
  [
    rect(-180, -156, 360, 156, main, 14),
    rect(-188, -160, 376, 48, dark(main), 10),
    both(rect(92, -132, 32, 46, light(STEEL), 6)),
  ],
];

/**
 * Takes the whole look rather than picking colours from it, because plant needs it too. The handle
 * ring and spout are painted before the can, which hides where they join. The rose is turned by
 * -36 degrees to follow the slope of the spout.
 */
export const wateringCan: Thing = (look) => [
  at(150, 0, 1.15, plant(look)),
  at(-50, 0, 1, [
    [ring(66, -116, 56, dark(look.main), 14), shape('M-70-36L-176-190L-162-200L-66-100Z', dark(look.main))],
    at(-172, -198, 1, turned(-36, shape('M-9 10L-30-22H30L9 10Z', BRASS))),
    [
      shape('M-70-190H70L84-10Q84 0 74 0H-74Q-84 0-84-10Z', look.main),
      rect(-76, -196, 152, 14, light(look.main), 7),
      rect(-80, -60, 160, 10, light(look.main)),
    ],
  ]),
];

/**
 * Cap, neck, bottle and label share the axis x = -64, not 0, which leaves room for the box on the
 * right; shift them together. The inner fill is inset by 16 at each side, so the paler outer
 * rectangle shows as thick glass.
 */
export const perfume: Thing = ({ main, second }) => [
  [
    rect(-84, -236, 40, 40, BRASS),
    rect(-104, -300, 80, 70, INK, 12),
    rect(-164, -206, 200, 206, light(main, 0.65), 30),
  ],
  [
    rect(-148, -166, 168, 148, light(main, 0.2), 18),
    rect(-110, -128, 92, 62, CREAM, 4),
    line('M-88-104H-40M-78-88H-50', BRASS, 4),
  ],
  [rect(62, -80, 124, 80, CREAM, 16), rect(56, -108, 136, 34, second, 8)],
];

/**
 * Ignores the look, so its colours stay the same whatever the palette.
 */
export const firstAid: Thing = () => [
  line('M-56-220V-262H56V-220', dark(STEEL), 16),
  [rect(-170, -226, 340, 226, '#ffffff', 28), disc(0, -113, 72, LEAF), line('M-36-113H36M0-149V-77', '#ffffff', 24)],
];

export const teddy: Thing = ({ main, second, wood }) => {
  const [fur, pad] = [light(wood, 0.1), light(wood, 0.6)];
  // Ears and arms go before the body and head, which cover their inner parts; eyes, feet and bow
  // go after. Only the half at positive x is written inside both(), while the present stands
  // outside it so that it appears once.
  return [
    both(
      disc(62, -296, 30, fur),
      disc(62, -296, 16, pad),
      at(84, -130, 1, turned(-28, oval(0, 0, 27, 56, dark(fur, 0.1)))),
    ),
    [
      oval(0, -96, 86, 94, fur),
      oval(0, -84, 52, 60, pad),
      oval(0, -236, 84, 76, fur),
      oval(0, -212, 34, 27, pad),
      oval(0, -222, 12, 9, INK),
    ],
    both(
      disc(32, -252, 7, INK),
      disc(80, -40, 40, dark(fur, 0.1)),
      disc(82, -40, 23, pad),
      shape('M0-162L46-184V-140Z', main),
    ),
    [rect(146, -64, 64, 64, second, 8), disc(178, -32, 16, CREAM), shape('M144-64L178-116L212-64Z', BRASS)],
  ];
};

/**
 * The ticket in the second colour is tilted by -12 degrees and the one in main by 6, lying lower
 * and on top. The arcs use sweep flag 0 to bite notches into the short edges; 1 would make them
 * bulge outwards.
 */
export const tickets: Thing = ({ main, second }) =>
  [second, main].map((colour, index) =>
    at(
      index * 24 - 12,
      -210 + index * 100,
      1,
      turned(index * 18 - 12, [
        shape('M-180-80H180V-20A20 20 0 0 0 180 20V80H-180V20A20 20 0 0 0-180-20Z', colour),
        times(8, (hole) => disc(96, -66 + hole * 19, 3.5, CREAM)),
        shape('M-104-38L-93-12L-65-10L-86 9L-80 36L-104 22L-128 36L-122 9L-143-10L-115-12Z', CREAM),
        [line('M-40-24H62', CREAM, 13), line('M-42 6H44M-42 28H16', light(colour, 0.5), 8)],
      ]),
    ),
  );

export const cat: Thing = ({ pick, main }) => {
  // The fur comes from its own list, so the look's main colour reaches only the collar.
  const fur = pick(['#dd9250', '#7d8590', '#4a4650', '#c9a27e']);
  // The collar is painted before the head, whose oval covers its upper ends, and the bell after
  // it. Likewise the tail starts behind the body.
  return [
    line('M60-16C170-10 170-90 140-140', dark(fur), 28),
    shape('M-50-190C-110-110-116 0-60 0H60C116 0 110-110 50-190Z', fur),
    oval(0, -124, 36, 62, CREAM),
    both(
      shape('M22-290L78-336L80-250Z', fur),
      shape('M44-286L69-312L70-270Z', '#f0b3a8'),
      oval(28, -12, 25, 14, CREAM),
    ),
    [line('M-50-176Q0-150 50-176', main, 12), oval(0, -238, 86, 68, fur), disc(0, -154, 10, BRASS)],
    both(
      oval(34, -246, 13, 14, '#d9e6a0'),
      oval(34, -246, 5, 11, INK),
      line('M0-216Q8-200 22-208', INK, 3),
      line('M46-218L108-226M46-208L104-200', CREAM, 2),
    ),
    shape('M-9-226H9L0-214Z', '#f0b3a8'),
  ];
};

/**
 * The collar's ends at y = -180 disappear under the head, which reaches down to -176. The ears
 * follow the head so that they hang over its sides.
 */
export const dog: Thing = ({ wood, main }) => [
  line('M70-30Q150-40 150-120', dark(wood), 22),
  [both(oval(70, -46, 40, 46, dark(wood, 0.1))), shape('M-56-200H56L74 0H-74Z', wood), oval(0, -130, 32, 56, CREAM)],
  [line('M-52-180Q0-154 52-180', main, 14), rect(-70, -326, 140, 150, wood, 62), oval(0, -216, 44, 36, CREAM)],
  both(
    shape('M44-322C110-326 120-230 94-210C66-206 60-270 44-322Z', dark(wood, 0.35)),
    disc(28, -266, 8, INK),
    oval(36, -12, 28, 14, CREAM),
  ),
  [rect(-10, -206, 20, 28, '#e8877d', 10), oval(0, -234, 17, 12, INK), both(line('M0-226Q2-200 22-208', INK, 3))],
];

export const racket: Thing = ({ main }) => [
  at(
    -70,
    -6,
    1,
    turned(18, [
      times(7, (index) => {
        // Half the length of a chord at this distance from the centre of a circle of radius 82:
        // offset -60 gives about 55.9 and offset 0 gives 82. Offsets beyond 82 would make the root
        // NaN and break the path.
        const [offset, reach] = [index * 20 - 60, Math.sqrt(82 ** 2 - (index * 20 - 60) ** 2)];
        // One vertical and one horizontal string, both centred on (0, -280). Their ends lie under
        // the frame, whose stroke covers radii 77.5 to 90.5.
        return line(`M${offset} ${-280 - reach}v${2 * reach}M${-reach} ${offset - 280}h${2 * reach}`, '#ffffff', 2.5);
      }),
      [
        ring(0, -280, 84, main, 13),
        line('M-46-208L0-120L46-208M0-120V-90', main, 11),
        rect(-12, -100, 24, 100, INK, 6),
      ],
    ]),
  ),
  [60, 136].map((x) => [
    disc(x, -30, 30, '#d5dc55'),
    line(`M${x - 20}-50q22 20 0 40M${x + 20}-50q-22 20 0 40`, CREAM, 3),
  ]),
];

/**
 * Each tick is drawn at twelve o'clock and turned about the dial's centre, because at() has
 * already moved the origin there: hour 3 turns 90 degrees. The hands are one stroke bent at that
 * centre, showing about ten past ten.
 */
export const clock: Thing = ({ wood }) => [
  shape('M-200-24C-110-40-140-270 0-270S110-40 200-24Z', wood),
  [rect(-210, -28, 420, 28, dark(wood), 6), disc(0, -160, 80, BRASS), disc(0, -160, 70, CREAM)],
  times(12, (hour) => at(0, -160, 1, turned(hour * 30, line('M0-61V-53', INK, 3)))),
  line('M-28-180L0-160L38-190', INK, 5),
];

/**
 * The lid overhangs the box by 16 on both sides and ends at y = -176, leaving the dark strip
 * visible down to -160 as its shadow. The upright ribbon comes last, to run over the lid.
 */
export const gift: Thing = ({ main }) => [
  both(line('M0-232C40-320 130-270 60-238Z', light(BRASS), 16)),
  [
    rect(-130, -190, 260, 190, main, 8),
    rect(-130, -180, 260, 20, dark(main)),
    rect(-146, -230, 292, 54, light(main, 0.14), 8),
    rect(-20, -230, 40, 230, light(BRASS)),
  ],
];
