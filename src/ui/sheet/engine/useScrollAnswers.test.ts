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

test('a moving sheet scrolls its content back once for each scroll, though an iPhone reports that too, at once', () => {
  const { handleOnScroll } = renderHook(() => useScrollAnswers({ current: null } as never, makeMutable(0))).result
    .current;
  const scroll = () => handleOnScroll!({ contentOffset: { x: 0, y: 12 } } as never, {} as never);
  jest.mocked(scrollTo).mockImplementation(() => {
    if (jest.mocked(scrollTo).mock.calls.length < 100) scroll();
  });

  scroll();
  scroll();
  expect(scrollTo).toHaveBeenCalledTimes(2);
});
