import type { Curve } from './fitCurves';
import type { Point } from './geometry';

/** Closed shapes as the shortest SVG path that is true to a thousandth of the drawing's width. */
export function pathData(shapes: Curve[][], scale: number) {
  const precision = scale < 1 ? 100 : 20;
  // Rounding before taking differences keeps the errors from adding up along the path.
  const snap = (point: Point) => point.map((value) => Math.round(value * scale * precision));
  const write = (values: number[]) =>
    values
      .map((value) => String(value / precision).replace(/^(-?)0\./, '$1.'))
      .join(' ')
      .replace(/ -/g, '-')
      .replace(/(?<=\.\d+) \./g, '.');
  const relative = ([from, ...rest]: Curve) =>
    rest.flatMap((point) => snap(point).map((value, axis) => value - snap(from)[axis]));

  return shapes.map((curves) => `M${write(snap(curves[0][0]))}c${write(curves.flatMap(relative))}z`).join('');
}
