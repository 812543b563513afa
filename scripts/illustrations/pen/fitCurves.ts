/*
 * Turns a dense polygon into a short chain of cubic curves. From a starting point it searches for
 * the farthest end that one cubic can reach within the tolerance, then starts again from that end,
 * so neighbouring curves share a point. Each trial alternates between solving for the two inner
 * control points and moving the times at which the curve should pass the points.
 */
import { densify, distance, onCurve, runningLengths, type Point } from './geometry';

export type Curve = [from: Point, leaving: Point, arriving: Point, to: Point];

/** The cubic between the first and last point that passes closest to each point at its time, by least squares. */
function closestCurve(points: Point[], times: number[]): Curve {
  const [from, to] = [points[0], points.at(-1)!];
  const sum = (term: (t: number, n: number) => number) => times.reduce((total, t, n) => total + term(t, n), 0);
  const [b1, b2] = [(t: number) => 3 * t * (1 - t) ** 2, (t: number) => 3 * t * t * (1 - t)];
  const [a, b, c] = [sum((t) => b1(t) ** 2), sum((t) => b1(t) * b2(t)), sum((t) => b2(t) ** 2)];
  const determinant = a * c - b * b;
  // With a single point between the ends, a * c equals b * b and the two controls cannot be told
  // apart. The straight cubic stands in for the solution.
  if (determinant < 1e-4) return [from, from, to, to];

  const [xs, ys] = [0, 1].map((axis) => {
    const rest = (t: number, n: number) => points[n][axis] - from[axis] * (1 - t) ** 3 - to[axis] * t ** 3;
    const [u, v] = [sum((t, n) => b1(t) * rest(t, n)), sum((t, n) => b2(t) * rest(t, n))];
    return [(u * c - v * b) / determinant, (v * a - u * b) / determinant];
  });
  return [from, [xs[0], ys[0]], [xs[1], ys[1]], to];
}

function fit(points: Point[], tolerance: number) {
  const lengths = runningLengths(points);
  // The first guess takes time in proportion to the length travelled, from 0 at the first point to
  // 1 at the last.
  let times = lengths.map((length) => length / lengths.at(-1)!);
  for (let round = 0; round < 6; round++) {
    const curve = closestCurve(points, times);
    const found = times.map((t) => onCurve(curve, t));
    if (found.every((point, n) => distance(point, points[n]) <= tolerance)) return curve;

    // Slide each time to where the curve is nearest to its point.
    times = times.map((t, n) => {
      // The gap to the point, projected on the curve's direction and divided by its speed: 2 units
      // ahead at a speed of 10 moves the time by 0.2. The `|| 1` avoids dividing by zero where the
      // curve stands still.
      const [[x, y], ahead] = [found[n], onCurve(curve, t + 1e-4)];
      const [dx, dy] = [(ahead[0] - x) / 1e-4, (ahead[1] - y) / 1e-4];
      const slide = ((points[n][0] - x) * dx + (points[n][1] - y) * dy) / (dx * dx + dy * dy || 1);
      return Math.min(1, Math.max(0, t + slide));
    });
  }
  // Tells the search in `fitCurves` that this stretch is too long for one curve.
  return undefined;
}

/** A polygon of hundreds of points as a few curves, each as long as the tolerance allows. */
export function fitCurves(polygon: Point[], tolerance: number) {
  const points = densify([...polygon, polygon[0]], tolerance * 5);
  const curves: Curve[] = [];
  for (let start = 0; start < points.length - 1;) {
    // `good` is an end known to work and `bad` one taken as out of reach. The next point can
    // always be reached by the straight `best`, so the loop moves on even if no fit succeeds.
    let [good, bad] = [start + 1, Math.min(points.length, start + 400)];
    let best: Curve = [points[start], points[start], points[good], points[good]];
    while (bad - good > 1) {
      const end = (good + bad) >> 1;
      const curve = fit(points.slice(start, end + 1), tolerance);
      if (curve) [good, best] = [end, curve];
      else bad = end;
    }
    curves.push(best);
    start = good;
  }
  return curves;
}
