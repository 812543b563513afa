import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { useCollapsibleScrollHandler } from './useCollapsibleScrollHandler';
import { useScrollEffects } from './useScrollEffects';

// No scroll event reaches a worklet here: the hooks give out their bare handlers.
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  __esModule: true,
  useAnimatedScrollHandler: (handler: unknown) => handler,
}));
jest.useFakeTimers();

function scroll(handler: (event: any) => void, y: number, height = 1800) {
  handler({ contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 800 } });
  act(() => jest.advanceTimersByTime(50));
}

test.each([
  ['follows the list both ways', [20, 500, 480, 300, 310], [20, 56, 36, 0, 10], 300],
  ['ignores a pull', [-80, -10, 0], [0, 0, 0], 0],
  ['ignores the bounce at the end', [1000, 1080, 1000], [56, 56, 56], 0],
])('a collapsing bar %s', (_name, positions, expected, start) => {
  const { current } = renderHook(() => useCollapsibleScrollHandler({ collapsibleHeight: 56 })).result;
  const offsets = positions.map((y) => {
    scroll(current.handler, y);
    return current.collapsibleOffsetY.get();
  });
  expect([offsets, current.collapsibleStartScrollY.get()]).toEqual([expected, start]);
});

test('a collapsing bar stays away when the list gets shorter at its end, until it is scrolled up', () => {
  const { current } = renderHook(() => useCollapsibleScrollHandler({ collapsibleHeight: 56 })).result;
  scroll(current.handler, 1000);
  scroll(current.handler, 920, 1720);
  expect(current.collapsibleOffsetY.get()).toBe(56);
  scroll(current.handler, 900, 1720);
  expect(current.collapsibleOffsetY.get()).toBe(36);
});

test('only the first section in sight is heard; a single effect comes back with a new layout', () => {
  const { registerLayout, scrollHandler, scrollToElement } = renderHook(useScrollEffects).result.current;
  const callback = jest.fn();
  const at = (y: number, height: number) => ({ nativeEvent: { layout: { y, height } } }) as LayoutChangeEvent;
  const layOutPartner = () => registerLayout('partner', { visibleEffect: { callback, once: true } })(at(5200, 100));
  const heardAfter = (...offsets: number[]) => {
    offsets.forEach((y) => scroll(scrollHandler, y));
    return callback.mock.calls.length;
  };
  act(() => jest.advanceTimersByTime(50));
  registerLayout('reviews')(at(5000, 200));
  layOutPartner();
  scrollToElement('reviews');
  scrollToElement('unknown');

  expect(heardAfter(4999 - METRICS.HEIGHT, 5100, 5200)).toBe(0);
  expect(heardAfter(5201, 5250, 0, 5250)).toBe(1);
  layOutPartner();
  expect(heardAfter(5301)).toBe(1);
  expect(heardAfter(5300)).toBe(2);
});
