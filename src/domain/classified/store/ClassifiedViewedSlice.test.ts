import { ClassifiedViewedSlice } from './ClassifiedViewedSlice';

const { reducer, actions } = ClassifiedViewedSlice;

test('a mark keeps 21 calendar days and drops what older versions stored', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 23, 23, 30) });
  const on = (day: number) => new Date(2026, 5, day, 0, 10).toISOString();
  const held = { day22: on(1), day21: on(2), again: on(20), legacy: true, future: on(28) };

  const state = reducer({ classifiedsViewedSlugRecord: held }, actions.setIsViewedRequest({ slug: 'again' }));
  expect(state.classifiedsViewedSlugRecord).toEqual({ day21: on(2), future: on(28), again: new Date().toISOString() });
});
