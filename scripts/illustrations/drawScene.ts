/*
 * Fits a scene into its box and returns filled paths. The marks are measured, scaled and inked on
 * a canvas whose longer side is 100, and `unit` then leads back to the box's own units.
 */
import type { Drawing } from '@/theme/illustrations/Drawing';
import { GREEN, INK } from './parts/palette';
import { boundsOf } from './pen/geometry';
import { flatten, place } from './pen/marks';
import { paint } from './pen/paint';
import { pathData } from './pen/pathData';
import type { Scene } from './Scene';

export function drawScene(scene: Scene): Drawing {
  const { box, pen = 2.7, margin = 2, bleed = 0, ink = INK, green = GREEN } = scene;
  const unit = Math.max(...box) / 100;
  const [width, height] = box.map((length) => length / unit);

  const { left, top, right, bottom } = boundsOf(flatten(scene.marks).flatMap(({ points }) => points));
  // Bounds are taken from points, so the line's thickness needs room too: by default 4 + 4.05 =
  // 8.05.
  const free = 2 * margin + 1.5 * pen;
  const scale = Math.min((width - free) / (right - left), (height - free) / (bottom - top));
  const x = scene.isLeftAligned ? free / 2 - left * scale : (width - (left + right) * scale) / 2;
  const y = (height - (top + bottom) * scale) / 2;

  // Colours are swapped after inking, by exact match; others pass unchanged.
  const shades: Record<string, string> = { [INK]: ink, [GREEN]: green };
  const cut = bleed * unit;
  return {
    viewBox: scene.isUnscaled ? undefined : [cut, cut, ...box.map((length) => length - 2 * cut)].join(' '),
    paths: paint(place(x, y, { scale }, scene.marks), pen, INK).map(({ fill, shapes }) => ({
      fill: shades[fill] ?? fill,
      d: pathData(shapes, unit),
    })),
  };
}
