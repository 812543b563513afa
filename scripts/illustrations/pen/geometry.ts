export type Point = [x: number, y: number];

export const distance = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);

/** In radians, clockwise from the right. */
export const heading = (from: Point, to: Point) => Math.atan2(to[1] - from[1], to[0] - from[0]);

export const step = ([x, y]: Point, angle: number, length: number): Point => [
  x + Math.cos(angle) * length,
  y + Math.sin(angle) * length,
];

export const between = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

/** A point of a Bézier curve of any degree. */
export const onCurve = (controls: Point[], t: number): Point =>
  controls.length === 1
    ? controls[0]
    : onCurve(
        controls.slice(1).map((point, index) => between(controls[index], point, t)),
        t,
      );

/** How far along the line each of its points lies. */
export function runningLengths(points: Point[]) {
  let length = 0;
  return points.map((point, index) => (length += index && distance(points[index - 1], point)));
}

/** The same line, with no gap longer than `gap` and no point given twice. */
export const densify = (points: Point[], gap: number) =>
  points.flatMap((point, index) => {
    if (!index) return [point];
    const count = Math.ceil(distance(points[index - 1], point) / gap - 1e-6);
    return Array.from({ length: count }, (_, n) => between(points[index - 1], point, (n + 1) / count));
  });

export function isInside([x, y]: Point, polygon: Point[]) {
  let inside = false;
  polygon.forEach(([x1, y1], index) => {
    const [x2, y2] = polygon.at(index - 1)!;
    if (y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1)) inside = !inside;
  });
  return inside;
}

/** Shapes that share a path must all turn the same way, or their overlaps become holes. */
export function clockwise(polygon: Point[]) {
  const area = polygon.reduce((sum, [x, y], n) => sum + polygon.at(n - 1)![0] * y - x * polygon.at(n - 1)![1], 0);
  return area < 0 ? [...polygon].reverse() : polygon;
}

export function boundsOf(points: Point[]) {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}
