/*
 * Draws furniture and house plants from a look, standing on y 0 with heights in negative y. Shapes
 * are listed from back to front, so moving one changes what it hides. Larger pieces reuse smaller
 * ones by placing them at the height of their own top surface and handing on the same look. That
 * look also carries the dice, so a piece that rolls or picks shifts the results of whatever rolls
 * after it.
 */
import { ACCENTS, BRASS, CLAY, CREAM, dark, INK, LAMPLIGHT, LEAF, light, mix, STEEL } from './colours';
import type { Thing } from './Look';
import { at, both, disc, line, oval, rect, shape, times, turned } from './shapes';

/**
 * The square is centred on its origin, so callers place a cushion by its middle and the tilt keeps
 * it there.
 */
const cushion = (colour: string, tilt: number) => turned(tilt, rect(-36, -36, 72, 72, colour, 16));

/**
 * Outer leaves come first and the upright one last, in front, growing from scale 0.8 to 1.08. They
 * spring from y -66, below the rim at -76, so the pot has to be drawn after them to hide the
 * roots.
 */
export const plant: Thing = ({ pick }) => [
  [-52, 48, -26, 24, 0].map((angle, index) =>
    at(
      0,
      -66,
      0.8 + index * 0.07,
      turned(
        angle,
        line('M0 0V-70', dark(LEAF), 4),
        shape('M0-50C-36-80-26-140 0-172C26-140 36-80 0-50Z', [dark(LEAF), LEAF, light(LEAF)][index % 3]),
      ),
    ),
  ),
  shape('M-42-76H42L32-6Q31 0 24 0H-24Q-31 0-32-6Z', pick([CLAY, CREAM, '#d8b98c'])),
];

export const lamp: Thing = () => [
  line('M0-250V-120L-44-3M0-120L44-3M0-120V-3', dark(BRASS, 0.35), 7),
  oval(0, -250, 16, 12, LAMPLIGHT),
  shape('M-38-335H38L62-250H-62Z', light(LAMPLIGHT, 0.45)),
];

/**
 * The outer stems end at y -100 and the middle one at -120, each flower 4 higher. Stems start at
 * -50 inside the neck, which is drawn over them.
 */
export const vase: Thing = ({ second }) => [
  [-24, 2, 26].map((x, index) => [
    line(`M0-50Q0-80 ${x} ${-100 - (index % 2) * 20}`, LEAF, 3),
    disc(x, -104 - (index % 2) * 20, 12, ['#e88f7d', '#f2c14e', CREAM][index]),
  ]),
  shape('M-9-62H9V-50C34-36 28 0 14 0H-14C-28 0-34-36-9-50Z', second),
];

/**
 * The cushions come before the seat and arms, so that the seat, whose top is at y -104, covers
 * their lower edge.
 */
export const sofa: Thing = ({ main, second, wood }) => [
  both(shape('M160-34H182L184 0H174Z', dark(wood))),
  rect(-190, -200, 380, 150, dark(main), 36),
  both(rect(3, -188, 165, 100, main, 26)),
  at(-122, -138, 1, cushion(light(second, 0.3), -12)),
  at(124, -136, 0.95, cushion(CREAM, 10)),
  rect(-200, -70, 400, 42, dark(main), 12),
  both(rect(2, -104, 172, 46, light(main, 0.14), 16), rect(168, -140, 52, 112, main, 24)),
];

export const armchair: Thing = ({ main, second, wood }) => [
  both(shape('M76-64H98L112 0H102Z', dark(wood))),
  shape('M-104-100V-230Q-104-310 0-310T104-230V-100Z', dark(main, 0.12)),
  [-50, 0, 50].map((x) => disc(x, -250, 5, dark(main, 0.35))),
  at(0, -172, 1.2, cushion(light(second, 0.5), -6)),
  rect(-112, -104, 224, 48, dark(main), 14),
  rect(-96, -138, 192, 50, light(main, 0.14), 20),
  both(rect(88, -184, 48, 126, main, 24)),
];

/**
 * The three back slats stand at x -26, 0 and 26, and the top rail and seat then cover their ends.
 */
export const chair: Thing = ({ main, wood }) => [
  both(line('M50-120L64-4', dark(wood), 11), line('M50-130L56-260', wood, 10)),
  times(3, (index) => line(`M${index * 26 - 26}-130V-255`, wood, 6)),
  line('M-56-54H56', dark(wood), 7),
  rect(-68, -280, 136, 32, wood, 14),
  rect(-68, -138, 136, 24, main, 11),
];

/**
 * Both chairs are drawn first, a little smaller and 8 higher, so they seem to stand behind the
 * table. The vase rests at -170, the upper face of the top board.
 */
export const table: Thing = (look) => [
  [-92, 92].map((x) => at(x, -8, 0.86, chair(look))),
  both(shape('M172-150H200L196 0H180Z', dark(look.wood, 0.1))),
  rect(-204, -152, 408, 28, dark(look.wood)),
  rect(-230, -170, 460, 20, light(look.wood, 0.12), 6),
  at(0, -170, 1, vase(look)),
];

/**
 * Drawers are 55 high and 64 apart, at y -222, -158 and -94, which leaves gaps of 9. The vase and
 * the lower book rest on -248, the upper face of the top; the second book starts where the first
 * ends, at -264.
 */
export const dresser: Thing = (look) => [
  both(shape('M120-30H148L142 0H128Z', dark(look.wood, 0.3))),
  rect(-160, -236, 320, 210, dark(look.wood), 8),
  times(3, (row) => [
    rect(-146, -222 + row * 64, 292, 55, look.wood, 5),
    both(disc(76, -194 + row * 64, 7, light(BRASS))),
  ]),
  rect(-172, -248, 344, 16, light(look.wood, 0.3), 6),
  at(-96, -248, 0.95, vase(look)),
  [rect(30, -264, 104, 16, look.main, 3), rect(42, -278, 84, 14, CREAM, 3)],
];

/**
 * Goes from the headboard to the foot: pillows, sheet, blanket and its folded edge, each covering
 * the lower edge of what lies behind it.
 */
export const bed: Thing = ({ main, second, wood }) => [
  rect(-180, -240, 360, 170, wood, 26),
  both(rect(176, -24, 16, 24, dark(wood, 0.3)), rect(14, -192, 140, 70, CREAM, 24)),
  rect(-46, -168, 92, 50, light(second, 0.2), 16),
  shape('M-176-132H176L208-70H-208Z', '#ffffff'),
  shape('M-190-108H190L214-64V-30Q214-18 202-18H-202Q-214-18-214-30V-64Z', main),
  shape('M-190-108H190L200-90H-200Z', light(main, 0.4)),
  rect(-214, -58, 428, 40, dark(main, 0.12), 10),
];

/**
 * The bars run from x -132 to 124 in steps of 32 and come after the mattress, so it shows between
 * them.
 */
export const crib: Thing = ({ main, second, wood }) => [
  line('M-160-220V-330Q-160-360-120-360H-20V-335M-70-335H30M-70-335V-305M30-335V-295', light(wood, 0.3), 5),
  [disc(-70, -295, 15, main), disc(30, -285, 15, BRASS), disc(-20, -322, 12, second)],
  rect(-160, -104, 320, 44, light(main, 0.45), 12),
  times(9, (bar) => rect(-132 + bar * 32, -206, 9, 150, light(wood, 0.25), 4)),
  [rect(-160, -214, 320, 14, wood, 6), rect(-160, -64, 320, 16, wood, 6), both(rect(154, -236, 18, 236, wood, 9))],
];

/**
 * Each shelf holds six to nine books. Even shelves fill from the left and odd ones from the right;
 * at 21 a book, nine reach x 92 from the left, still inside the board's edge at 98.
 */
export const bookcase: Thing = ({ wood, roll, pick }) => [
  rect(-110, -350, 220, 350, wood, 6),
  times(4, (shelf) => [
    rect(-98, -338 + shelf * 84, 196, 72, dark(wood, 0.35)),
    times(6 + roll(4), (book) => {
      // Gives 44 to 65, below the 72 of the opening. It is kept in a variable because the top edge
      // and the height must agree; a second roll would lift the book off its shelf.
      const height = 44 + roll(22);
      return rect(
        shelf % 2 ? 76 - book * 21 : -95 + book * 21,
        -266 + shelf * 84 - height,
        19,
        height,
        light(pick([...ACCENTS, CREAM])),
        2,
      );
    }),
  ]),
];

/**
 * Black keys are skipped where the index modulo 7 is 2 or 6, which leaves groups of two and three
 * as on a real keyboard. A skipped key yields false in the list instead of a shape.
 */
export const piano: Thing = (look) => {
  // Picked once and kept, since another pick could give the panels a different colour from the
  // case.
  const body = look.pick([INK, dark(look.wood, 0.35)]);
  return [
    rect(-180, -280, 360, 266, body, 6),
    [rect(-190, -290, 380, 16, light(body, 0.12), 5), rect(-150, -112, 300, 80, dark(body, 0.3), 4)],
    [
      rect(-52, -252, 104, 68, CREAM, 2),
      times(4, (staff) => line(`M-42 ${-238 + staff * 13}H-8M8 ${-238 + staff * 13}H42`, STEEL, 2)),
    ],
    [rect(-196, -174, 392, 48, light(body, 0.12), 6), rect(-176, -166, 352, 26, CREAM)],
    times(24, (key) => ![2, 6].includes(key % 7) && rect(-166 + key * 14, -166, 8, 16, INK)),
    both(rect(168, -128, 20, 128, light(body, 0.12), 4), rect(10, -18, 22, 9, BRASS, 4)),
    at(128, -290, 0.7, vase(look)),
  ];
};

/**
 * The landscape on the display ends at y -82, the lower edge of the lit area, so the dark frame
 * stays visible below it.
 */
export const screen: Thing = ({ main, second }) => [
  [shape('M-22-70H22L30-8H-30Z', dark(STEEL)), rect(-76, -10, 152, 10, STEEL, 5)],
  [rect(-200, -304, 400, 240, INK, 14), rect(-188, -292, 376, 210, mix(main, LAMPLIGHT, 0.7), 4)],
  disc(90, -230, 30, CREAM),
  shape('M-188-82V-150Q-110-250-10-160T188-170V-82Z', light(second)),
  shape('M-188-82V-120Q-60-90 40-140T188-110V-82Z', dark(main)),
];

/**
 * The screen and the plant stand on the desk top at y -164, scaled to 0.48 and 0.42. Drawers start
 * at -140, -94 and -48, each handle 16 below its drawer's top.
 */
export const desk: Thing = (look) => [
  [line('M-176-150L-190-4M-150-150L-136-4', INK, 8), rect(70, -150, 124, 150, CREAM, 5)],
  times(3, (row) => [
    rect(78, -140 + row * 46, 108, 40, dark(CREAM, 0.06), 4),
    rect(116, -124 + row * 46, 32, 6, look.wood, 3),
  ]),
  rect(-210, -164, 420, 16, look.wood, 6),
  at(-20, -164, 0.48, screen(look)),
  at(150, -164, 0.42, plant(look)),
  rect(-176, -196, 28, 32, look.main, 6),
];
