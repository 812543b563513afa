/** Where a marker stands and how far it may go, as indices of the options. */
export interface MarkerPlace {
  index: number;
  lowest: number;
  highest: number;
}

const nearestIndex = (options: readonly number[], value: number) =>
  options.reduce(
    (best, option, index) => (Math.abs(option - value) < Math.abs(options[best] - value) ? index : best),
    0,
  );

/** Each marker stands on the option nearest to its value, and stops one short of the other. */
export function placeMarkers(values: readonly number[], options: readonly number[]): MarkerPlace[] {
  const last = Math.max(options.length - 1, 0);
  const [low, high] = values.map((value) => nearestIndex(options, value));
  if (high === undefined) return [{ index: low, lowest: 0, highest: last }];
  // A caller may hand over equal or crossed values: a marker can always stay where it is.
  return [
    { index: low, lowest: 0, highest: Math.max(high - 1, low) },
    { index: high, lowest: Math.min(low + 1, high), highest: last },
  ];
}
