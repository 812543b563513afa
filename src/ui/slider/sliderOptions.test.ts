/*
 * Checks the options built from a scale: exact lists for small and odd scales, then, for automatic
 * steps up to large ranges, only their order and their ends.
 */
import { sliderOptions, type SliderScale } from './sliderOptions';

/**
 * Both ends count: `run(30, 200, 10)` has 170 / 10 + 1 = 18 numbers. The distance must be a
 * multiple of `by`.
 */
const run = (from: number, to: number, by = 1) =>
  Array.from({ length: (to - from) / by + 1 }, (_, index) => from + index * by);

test.each<[SliderScale, number[]]>([
  [{ range: [0, 200], step: [1, 10] }, [...run(0, 18), ...run(30, 200, 10)]],
  [{ range: [0, 300], step: [1, 10] }, [...run(0, 27), ...run(40, 300, 10)]],
  [{ range: [1, 300], step: [1, 10] }, [...run(1, 28), ...run(40, 300, 10)]],
  [
    { range: [0, 1000] },
    [...run(0, 6), ...run(10, 35, 5), ...run(50, 100, 10), ...run(150, 400, 50), ...run(500, 1000, 100)],
  ],
  [{ range: [1950, 2024] }, run(1950, 2024)],
  [{ predefinedValues: [5, 1, 3], range: [0, 200], step: [1] }, [5, 1, 3]],
  [{ predefinedValues: [], range: [0, 200] }, []],
  [{}, [0]],
  [{ range: [7, 7] }, [7]],
  [{ range: [3, 30], step: [10] }, [3, 10, 20, 30]],
  [{ range: [0, 3], step: [] }, run(0, 3)],
  [{ range: [0, 3], step: [0] }, run(0, 3)],
])('the options of %j', (scale, options) => {
  expect(sliderOptions(scale)).toEqual(options);
});

test.each([101, 999, 5000, 250_000, 2_000_000])('up to %d every option is above the one before', (max) => {
  const options = sliderOptions({ range: [0, max] });
  // The first option is compared with `undefined`, which gives false, so it isn't listed.
  expect(options.filter((option, index) => option <= options[index - 1])).toEqual([]);
  expect([options[0], options.at(-1)]).toEqual([0, max]);
});
