import { createSlice } from '@reduxjs/toolkit';
import { composite } from './composite';
import { entryIn } from './entryIn';
import { request, requestAt } from './request';
import type { StatusType } from './StatusType';

test('a flat request with an empty text for "no error" keeps its data through a failure', () => {
  const initialState = { statusType: 'IDLE' as StatusType, statusText: '', items: [] as string[] };
  const { pending, resolved, rejected } = request<typeof initialState>({ error: 'statusText', none: '' });
  const { reducer, actions } = createSlice({
    name: 'List',
    initialState,
    reducers: {
      ask: pending(),
      success: resolved((state, items: string[]) => void (state.items = items)),
      failure: rejected(),
    },
  });

  const failed = [actions.success(['a']), actions.failure({ error: 'no' })].reduce(reducer, initialState);
  expect(failed).toEqual({ statusType: 'REJECTED', statusText: 'no', items: ['a'] });
  expect(reducer(failed, actions.ask())).toEqual({ statusType: 'PENDING', statusText: '', items: ['a'] });
  // @ts-expect-error the error of this slice is a text
  actions.failure({ error: 3 });
});

test('one place that serves many records takes only the answer for the last that asked', () => {
  type Sending = { statusType: StatusType; askedFor?: string; error?: string };
  const initialState: Sending = { statusType: 'IDLE' };
  // The request and its answers name the owner differently.
  const { pending, resolved, rejected, isPendingFor, statusFor } = request<Sending, { to: string } | { from: string }>({
    ownerOf: (payload) => ('to' in payload ? payload.to : payload.from),
  });
  const { reducer, actions } = createSlice({
    name: 'Sending',
    initialState,
    reducers: {
      send: pending<{ to: string }>(),
      success: resolved<{ from: string }>(),
      failure: rejected<{ from: string; error: string }>(({ error }) => error),
      clear: () => initialState,
    },
  });

  const sentToBoth = [actions.send({ to: 'a' }), actions.send({ to: 'b' })].reduce(reducer, initialState);
  expect(reducer(sentToBoth, actions.success({ from: 'a' }))).toBe(sentToBoth);
  expect(reducer(sentToBoth, actions.failure({ from: 'a', error: 'no' }))).toBe(sentToBoth);
  expect([isPendingFor(sentToBoth, 'a'), isPendingFor(sentToBoth, 'b')]).toEqual([false, true]);

  const failed = reducer(sentToBoth, actions.failure({ from: 'b', error: 'no' }));
  expect([statusFor(failed, 'a'), statusFor(failed, 'b'), statusFor(failed, undefined)]).toEqual([
    'IDLE',
    'REJECTED',
    'IDLE',
  ]);
  expect(reducer(reducer(sentToBoth, actions.clear()), actions.success({ from: 'b' }))).toBe(initialState);
});

describe('sections of each item, in a composite', () => {
  type Section = { statusType?: StatusType; error?: string };
  type Items = { byId: Record<string, { detail?: Section; reviews?: Section }> };
  const initialState: Items = { byId: {} };
  const sectionOf = (key: 'detail' | 'reviews') =>
    requestAt(({ byId }: Items, { id }: { id: string }) => [(entryIn(byId, id)[key] ??= {})]);
  const { reducer, actions } = composite(
    'Items',
    initialState,
    createSlice({ name: 'Items', initialState, reducers: { askDetail: sectionOf('detail').pending() } }),
    createSlice({ name: 'Items', initialState, reducers: { reviewsFailure: sectionOf('reviews').rejected() } }),
  );

  test('each member writes its own section only, and other actions change nothing', () => {
    const asked = reducer(undefined, actions.askDetail({ id: 'a' }));
    expect(reducer(asked, actions.reviewsFailure({ id: 'a', error: 'no' })).byId).toEqual({
      a: { detail: { statusType: 'PENDING' }, reviews: { statusType: 'REJECTED', error: 'no' } },
    });
    expect(reducer(asked, { type: 'other' })).toBe(asked);
    expect(reducer(undefined, { type: 'other' })).toBe(initialState);
  });

  test.each(['__proto__', 'constructor', 'toString'])('the id "%s" from a link changes no other object', (id) => {
    reducer(undefined, actions.askDetail({ id }));
    for (const other of [{}, Object, Object.prototype.toString]) expect(other).not.toHaveProperty('detail');
  });
});
