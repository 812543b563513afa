import { heart } from '../parts/heart';
import { CORAL, GREEN, INK, ORANGE, WHITE, YELLOW } from '../parts/palette';
import { line, patch, place, shape } from '../pen/marks';
import { arc, oval, tube } from '../pen/outlines';
import type { Scene } from '../Scene';

const FILLS = [GREEN, GREEN, GREEN, YELLOW, ORANGE, CORAL];
const [START, SIXTH, INNER, OUTER] = [150, 40, 33, 50];
const band = (from: number, to: number) => {
  const [start, end] = [START + from * SIXTH, START + to * SIXTH];
  const edge = [...arc(0, 0, OUTER, start, end), ...arc(0, 0, INNER, end, start)];
  return [...edge, edge[0]];
};

/** A dial of six steps, whose needle turns on a heart. */
const gauge = (sixths: number): Scene => ({
  box: [80, 80],
  pen: 2.4,
  marks: [
    FILLS.map((fill, n) => patch(band(n, n + 1), n < sixths ? fill : WHITE)),
    line(band(0, 6)),
    [1, 2, 3, 4, 5].map((n) => place(0, 0, { turn: START + n * SIXTH }, line(`M${INNER} 0 L${OUTER} 0`, 0.75))),
    place(0, 0, { turn: START + sixths * SIXTH }, patch(tube('M0 0 L29 0', 8, 2), INK)),
    shape(oval(0, 0, 11), WHITE),
    heart(0, 0.6, 12, CORAL, 0, 0),
  ],
});

export const gauges = {
  OneSixthsGauge: gauge(1),
  TreeSixthsGauge: gauge(3),
  FiveSixthsGauge: gauge(5),
  FullGauge: gauge(6),
};
