/*
 * Turns a thing into a full scene by wrapping it in a function that awaits a look. Each wrapper
 * paints a background, then a soft shadow, then the thing, whose foot at y = 0 is moved down to
 * the ground. The same look goes to background and thing, so their colours agree. The logo stands
 * apart as a square scene of its own.
 */
import { CREAM, dark, light } from './colours';
import { plant } from './furniture';
import { countryside, sea, shore } from './landscapes';
import type { Scene, Thing } from './Look';
import { at, both, disc, faded, line, oval, rect, ring, shape, times, turned } from './shapes';

const shadow = (y: number, width: number) => faded(0.13, oval(400, y, width, 16, '#2a1c2e'));

/** Against a plain wall, as a careful seller would photograph it. */
export const indoors =
  (thing: Thing): Scene =>
  (look) => {
    const { wall, pick, roll } = look;
    const halo = light(wall, 0.55);
    // The plant's side is picked only when the roll is 0; otherwise false leaves that layer empty.
    return [
      rect(0, 0, 800, 600, wall),
      pick([
        disc(400, 300, 236, halo),
        shape('M170 470V280A230 230 0 0 1 630 280V470Z', halo),
        shape('M250 0H560L400 470H90Z', halo),
      ]),
      [rect(0, 460, 800, 140, dark(wall, 0.09)), roll(2) === 0 && at(pick([64, 736]), 486, 0.9, plant(look))],
      [shadow(516, 230), at(400, 516, 1.1, thing(look))],
    ];
  };

/**
 * Picks between the two scene functions before calling one, so only the chosen background is
 * drawn.
 */
export const onTheRoad =
  (thing: Thing): Scene =>
  (look) => [
    look.pick([countryside, shore])(look),
    [
      rect(0, 480, 800, 120, '#a4a5ab'),
      rect(0, 476, 800, 8, '#e9e4da'),
      times(6, (dash) => rect(dash * 150 - 20, 566, 80, 7, CREAM, 3)),
    ],
    [shadow(528, 270), at(400, 530, 1.14, thing(look))],
  ];

/**
 * The white wave comes after the thing and crosses it at the waterline, so the hull seems to sit
 * in the water.
 */
export const atSea =
  (thing: Thing): Scene =>
  (look) => [
    sea(look),
    shadow(506, 190),
    at(400, 504, 1.05, thing(look)),
    line('M220 506q30-12 60 0t60 0t60 0t60 0t60 0t60 0', '#ffffff', 6),
  ];

/** Fills 600 by 600. */
export const logo: Scene = ({ main, second, pick }) => [
  rect(0, 0, 600, 600, dark(main, 0.1)),
  at(
    300,
    300,
    1,
    pick([
      [line('M-130 0L0-124L130 0M-92-20V116H92V-20', CREAM, 26), disc(0, 34, 34, light(second, 0.5))],
      times(6, (petal) =>
        turned(petal * 60, shape('M0-20Q-60-90 0-160Q60-90 0-20Z', petal % 2 ? CREAM : light(second, 0.5))),
      ),
      [ring(-50, 0, 92, CREAM, 24), ring(50, 0, 92, light(second, 0.5), 24)],
      [
        both(shape('M10 130V-10A130 130 0 0 1 140-130V0A130 130 0 0 1 10 130Z', CREAM)),
        disc(0, -130, 30, light(second, 0.5)),
      ],
    ]),
  ),
];
