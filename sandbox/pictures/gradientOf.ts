import { createHash } from 'node:crypto';

/** One channel (0 red, 1 green, 2 blue) of a picture, from 0 to 255, at a point of the unit square. */
export type Paint = (x: number, y: number, channel: number) => number;

const pastel = (hue: number, lightness: number) =>
  [0, 120, 240].map((primary) => lightness + 42 * Math.cos(((hue - primary) * Math.PI) / 180));

/** Four neighbouring pastels that the name chooses, blended from the corners. */
export function gradientOf(name: string): Paint {
  const [first, second] = createHash('sha256').update(name).digest();
  const hue = (first / 256) * 360;
  const spread = (second % 2 ? 1 : -1) * (25 + second / 10);
  const [topLeft, topRight, bottomLeft, bottomRight] = [212, 200, 180, 160].map((lightness, corner) =>
    pastel(hue + corner * spread, lightness),
  );
  return (x, y, channel) =>
    (topLeft[channel] * (1 - x) + topRight[channel] * x) * (1 - y) +
    (bottomLeft[channel] * (1 - x) + bottomRight[channel] * x) * y;
}
