export interface SliderScale {
  /** The allowed values themselves; `range` and `step` then build nothing. */
  predefinedValues?: readonly number[];
  range?: readonly [min: number, max: number];
  /** One step size for each equal segment of the track, finest first. */
  step?: readonly number[];
}

const AUTOMATIC_STEPS: [span: number, steps: number[]][] = [
  [1_000_000, [1, 5, 10, 50, 100, 500, 1000, 5000, 10_000, 100_000]],
  [100_000, [1, 5, 10, 50, 100, 500, 1000, 5000, 10_000]],
  [10_000, [1, 5, 10, 50, 100, 500, 1000]],
  [1000, [1, 5, 10, 50, 100]],
  [100, [1, 5]],
];

const automaticSteps = (span: number) => AUTOMATIC_STEPS.find(([least]) => span >= least)?.[1] ?? [1];

/** The values that a slider offers, evenly spaced along its track. */
export function sliderOptions({ predefinedValues, range, step }: SliderScale): readonly number[] {
  if (predefinedValues) return predefinedValues;
  if (!range) return [0];

  const [min, max] = range;
  const steps = step?.length && step.every((size) => size > 0) ? step : automaticSteps(max - min);
  const mean = steps.reduce((sum, size) => sum + size / steps.length, 0);
  const count = Math.ceil((max - min) / mean);
  const perSegment = Math.round(count / steps.length);

  function valueAt(position: number) {
    let distance = 0;
    let reached = steps[0];
    steps.forEach((size, segment) => {
      const taken = Math.min(Math.ceil(position - (count * segment) / steps.length), perSegment);
      if (taken <= 0) return;
      distance += taken * size;
      reached = size;
    });
    const rounded = Math.round((Math.round(distance) + min) / reached) * reached;
    return Math.min(Math.max(rounded, min), max);
  }

  // Rounding can give a value twice: two markers could then hold the same one, and a key would seem dead.
  return [...new Set([...Array.from({ length: count }, (_, position) => valueAt(position)), max])];
}
