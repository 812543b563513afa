import { renderHook } from '@testing-library/react-native';
import type { ScrollView } from 'react-native';
import { device } from '@/platform/device/device';
import { useFieldInView } from './useFieldInView';

test('a scroll view follows a text that grows behind the keyboard, but not one whose foot is out of sight', () => {
  jest.replaceProperty(device, 'system', 'ios');
  const scrollTo = jest.fn();
  const view = { current: { getInnerViewRef: () => ({}), scrollTo } as unknown as ScrollView };
  const { onFocus, onLayout, onContentSizeChange, onScroll } = renderHook(() => useFieldInView(view, {})).result
    .current;
  const scrolledTo = () => scrollTo.mock.calls.splice(0).map(([{ y }]) => y);

  let fieldHeight = 100;
  const measureLayout = (_content: object, tell: (...frame: number[]) => void) => tell(0, 50, 300, fieldHeight);
  function growBy(height: number) {
    fieldHeight += height;
    onContentSizeChange!(300, 400 + fieldHeight);
  }
  onFocus!({ target: { measureLayout } } as never);
  onLayout!({ nativeEvent: { layout: { height: 200 } } } as never);
  growBy(0);
  expect(scrolledTo()).toEqual([]);

  growBy(24);
  expect(scrolledTo()).toEqual([6]);
  onScroll!({ nativeEvent: { contentOffset: { y: 6 } } } as never);
  growBy(24);
  expect(scrolledTo()).toEqual([30]);
  // The member has gone up to the first lines, and adds to them.
  growBy(200);
  expect(scrolledTo()).toEqual([230]);
  onScroll!({ nativeEvent: { contentOffset: { y: 0 } } } as never);
  growBy(24);
  expect(scrolledTo()).toEqual([]);
  // A list below has loaded.
  onContentSizeChange!(300, 2000);
  expect(scrolledTo()).toEqual([]);
});
