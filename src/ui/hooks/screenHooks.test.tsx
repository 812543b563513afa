import { act, renderHook } from '@testing-library/react-native';
import type { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { renderScreen } from '@test/renderScreen';
import { useOutcome } from './useOutcome';
import { useSettled } from './useSettled';
import { useTrackShown } from './useTrackShown';

jest.mock('@/tracking/trackQvlEvent');
jest.useFakeTimers();

test.each<[StatusType[], boolean, string[]]>([
  [['RESOLVED', 'RESOLVED'], false, []],
  [['RESOLVED', 'RESOLVED'], true, ['resolved']],
  [['RESOLVED', 'PENDING', 'REJECTED', 'REJECTED', 'PENDING', 'RESOLVED'], false, ['rejected', 'resolved']],
])('the outcomes of %j, atStart %s, are %j', ([first, ...later], atStart, expected) => {
  const heard: string[] = [];
  const on = { resolved: () => heard.push('resolved'), rejected: () => heard.push('rejected') };
  const { rerender } = renderHook((status: StatusType) => useOutcome(status, on, { atStart }), { initialProps: first });
  later.forEach((status) => rerender(status));
  expect(heard).toEqual(expected);
});

test('a value settles only after the last change', () => {
  const { result, rerender } = renderHook((text: string) => useSettled(text, 400), { initialProps: '' });
  const seen = ['c', 'ca', 'ca'].map((text) => {
    rerender(text);
    act(() => jest.advanceTimersByTime(300));
    return result.current;
  });
  expect(seen).toEqual(['', '', 'ca']);
});

test.each([
  ['open', 1],
  ['focus', 2],
] as const)('a view recorded on %s waits for its record, and counts %i with one return', async (on, count) => {
  const name = 'ad - ad created';
  function Viewed() {
    const isReady = useTypedSelector(({ session }) => session.isReady);
    useTrackShown(name, isReady ? { source: 'test' } : undefined, on);
    return null;
  }
  const recorded = () => jest.mocked(trackQvlEvent).mock.calls.filter(([called]) => called === name);
  jest.mocked(trackQvlEvent).mockClear();
  const { dispatch } = await renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Viewed }) } },
  });
  expect(recorded()).toEqual([]);

  await dispatch(markAppAsReadyAction());
  expect(recorded()).toEqual([[name, { source: 'test' }]]);
  await dispatch(NavigationActions.navigate({ routeName: 'ALL_SPONSORS' }));
  await dispatch(NavigationActions.back());
  expect(recorded()).toHaveLength(count);
});
