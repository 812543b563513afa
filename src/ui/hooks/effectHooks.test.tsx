/*
 * Tests the small effect and state hooks on a fake clock, so hours pass at once and a timer fires
 * when the test says so. Most of them change a hook's input by rendering again, then check what
 * ran.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { memo } from 'react';
import { useCountdown } from './useCountdown';
import { useEffectOnce } from './useEffectOnce';
import { useProxy } from './useProxy';
import { useTimeout } from './useTimeout';
import { useUpdate } from './useUpdate';

jest.useFakeTimers();
const HOUR = 3_600_000;
/**
 * `act` lets state changes set off by the timers reach the component before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('an update skips the mount and cleans up; a once-only effect stops at its first success', () => {
  const updates: string[] = [];
  const tries: number[] = [];
  const { rerender } = renderHook(
    (value: number) => {
      useUpdate(() => {
        updates.push(`run ${value}`);
        return () => void updates.push(`undo ${value}`);
      }, [value]);
      // `push` returns the new length: 1 for the first value is a failure, 2 for the second a
      // success, so 3 is never tried.
      useEffectOnce(() => tries.push(value) === 2, [value]);
    },
    { initialProps: 1 },
  );
  // Repeats 1 and 2 on purpose: unchanged dependencies must run nothing.
  [1, 2, 2, 3].forEach((value) => rerender(value));
  // There is no 'undo 3', as the component is still mounted.
  expect(updates).toEqual(['run 2', 'undo 2', 'run 3']);
  expect(tries).toEqual([1, 2]);
});

// The waits add up to 120. A kept timer of 100 fires with the newer callback; a delay of 90 begun
// at 60 is due at 150, too late to be heard.
test.each([
  ['a new callback, which keeps the timer', 100, 100, ['second']],
  ['a new delay, which starts it again', 100, 90, []],
  ['no delay any more', 100, null, []],
  ['a delay of 0', undefined, 0, ['second']],
])('a timeout in a memoised component, given %s', (_, first, second, expected) => {
  const heard: string[] = [];
  const Timed = memo(function Timed({ name, delay }: { name: string; delay?: number | null }) {
    useTimeout(() => heard.push(name), delay);
    return null;
  });
  const { rerender } = render(<Timed name="first" delay={first} />);
  wait(60);
  rerender(<Timed name="second" delay={second} />);
  wait(60);
  expect(heard).toEqual(expected);
});

test('only false makes a guard refuse a value', () => {
  // The guard returns `undefined` for 3, which lets it in, and `false` for 9, which leaves 3 in
  // place.
  const { result } = renderHook(() => useProxy<number>(0, (value) => (value > 5 ? false : undefined)));
  act(() => [3, 9].forEach(result.current[1]));
  expect(result.current[0]).toBe(3);
});

test('a countdown follows the clock and its target', () => {
  // The target is in seconds, while `Date.now()` counts milliseconds.
  const inHours = (hours: number) => (Date.now() + hours * HOUR) / 1000;
  // The results fit days rounded up: 36 hours are 1.5 and give 2, the 24 left after the wait give
  // 1, and -1.5 gives -1.
  const { result, rerender } = renderHook((end: number) => useCountdown(end, HOUR), { initialProps: inHours(36) });
  expect(result.current).toBe(2);
  wait(12 * HOUR);
  expect(result.current).toBe(1);
  rerender(inHours(-36));
  expect(result.current).toBe(-1);
});
