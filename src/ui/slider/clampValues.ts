/** One value for each marker, brought between the first and the last option. */
export function clampValues(values: readonly number[], options: readonly number[], hasTwoCursor: boolean) {
  const [first = 0, second = 0] = values;
  const ends = [options[0] ?? 0, options.at(-1) ?? 0];
  return (hasTwoCursor ? [first, second] : [first]).map((value) =>
    Math.min(Math.max(value, Math.min(...ends)), Math.max(...ends)),
  );
}
