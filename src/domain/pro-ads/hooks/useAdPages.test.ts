/*
 * The hook is driven as the store would drive it: `request` is a mock, and each `rerender` passes
 * in the state that would follow. The steps form one sequence, since the outcome of a failure
 * depends on which load was asked for last.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAdPages } from './useAdPages';

type Held = Parameters<typeof useAdPages>[0];
/**
 * `a` comes twice, as when an ad slips into two pages, so three items must give a list of two.
 */
const items = ['a', 'b', 'a'].map((uuid) => ({ uuid, slug: uuid }));
const REJECTED = { status: 'REJECTED', nextStatus: 'REJECTED' } as const;

test('a refused next page is offered again at the end of the list, a refused reload above it, an unseen one nowhere', () => {
  const request = jest.fn();
  const initialProps: Held = { items, status: 'RESOLVED', page: 1, nextPage: 2 };
  const { result, rerender } = renderHook((held: Held) => useAdPages(held, request), { initialProps });
  expect(result.current.list.items).toHaveLength(2);

  act(() => result.current.load('next'));
  // `page` already equals `nextPage` here, so only the pending status keeps `hasNext` true.
  rerender({ ...initialProps, nextStatus: 'PENDING', page: 2 });
  expect(result.current.list.hasNext).toBe(true);
  rerender({ ...initialProps, ...REJECTED });
  expect(result.current).toMatchObject({ hasReloadFailed: false, list: { hasNext: true } });

  // The last page is held by now: asking for `nextPage` would fetch it twice.
  act(() => result.current.load('first'));
  rerender({ ...initialProps, ...REJECTED });
  expect(result.current).toMatchObject({ hasReloadFailed: true, list: { hasNext: false } });

  act(() => result.current.refresh());
  rerender({ ...initialProps, ...REJECTED });
  expect(result.current).toMatchObject({ hasReloadFailed: false, list: { nextStatus: 'RESOLVED' } });

  // Told, since the member has just come back, but the list goes on from where they stand.
  act(() => result.current.refresh('again'));
  // No new props come in between: the statuses are still rejected, and the changed reason alone
  // makes the failure visible.
  expect(result.current).toMatchObject({ hasReloadFailed: true, list: { nextStatus: 'RESOLVED', hasNext: true } });
  // A refresh passes `true` to keep the member's place, since no first load was pending; a plain
  // load passes the page alone.
  expect(request.mock.calls).toEqual([[2], [1], [1, true], [1, true]]);
});
