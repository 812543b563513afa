import type { Point, Segment } from './parsePath';

/** The shortest plain spelling. Points are rounded before their differences are taken, so that errors don't add up. */
export function writePath(segments: Segment[], decimals: number) {
  const round = (value: number) => +value.toFixed(decimals);
  let pen: Point = [0, 0];
  let last = '';
  let text = '';
  const add = (letter: string, ...values: number[]) => {
    const numbers = values.map((value) => String(round(value)).replace(/^(-?)0\./, '$1.')).join(' ');
    text += (letter === last && letter !== 'M' ? ' ' : letter) + numbers;
    last = letter;
  };

  for (const { kind, points, arc } of segments) {
    const rounded = points.map(([x, y]): Point => [round(x), round(y)]);
    const steps = rounded.flatMap(([x, y]) => [x - pen[0], y - pen[1]]);
    if (kind === 'M') add('M', ...rounded[0]);
    else if (kind === 'Z') add('z');
    else if (arc) add('a', arc.rx, arc.ry, arc.rx === arc.ry ? 0 : arc.tilt, 0, +arc.clockwise, ...steps);
    // A line of no length is a dot, which not every renderer draws.
    else if (kind === 'L' && !steps[1]) add('h', steps[0] || (last === 'M' ? 10 ** -decimals : 0));
    else if (kind === 'L' && !steps[0]) add('v', steps[1]);
    else add(kind.toLowerCase(), ...steps);
    pen = rounded.at(-1)!;
  }
  return text.replaceAll(' -', '-');
}
