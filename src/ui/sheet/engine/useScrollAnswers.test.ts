import { SCROLLABLE_STATUS } from '@gorhom/bottom-sheet';
import { renderHook } from '@testing-library/react-native';
import { makeMutable, scrollTo } from 'react-native-reanimated';
import { useScrollAnswers } from './useScrollAnswers';

jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  __esModule: true,
  scrollTo: jest.fn(),
}));

const mockMovingSheet = new Proxy<Record<string, unknown>>(
  { animatedScrollableStatus: makeMutable(SCROLLABLE_STATUS.LOCKED) },
  { get: (values, name: string) => (values[name] ??= makeMutable(0)) },
);
jest.mock('@gorhom/bottom-sheet/src/hooks/useBottomSheetInternal', () => ({
  useBottomSheetInternal: () => mockMovingSheet,
}));

test('a moving sheet answers each scroll, and its end, once, though an iPhone reports the answer as both, at once', () => {
  const handlers = renderHook(() => useScrollAnswers({ current: null } as never, makeMutable(0))).result.current;
  const report = (name: 'handleOnScroll' | 'handleOnMomentumEnd') =>
    handlers[name]!({ contentOffset: { x: 0, y: 12 } } as never, {} as never);
  jest.mocked(scrollTo).mockImplementation(() => {
    if (jest.mocked(scrollTo).mock.calls.length > 100) return;
    report('handleOnScroll');
    report('handleOnMomentumEnd');
  });

  report('handleOnScroll');
  report('handleOnScroll');
  expect(scrollTo).toHaveBeenCalledTimes(4);
});
