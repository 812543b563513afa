import type { Reducer } from '@reduxjs/toolkit';

/** One reducer that passes the state through the list in order. It has no initial state of its own. */
export const composeReducers =
  <State>(reducers: Reducer<State>[]): Reducer<State> =>
  (state, action) =>
    reducers.reduce((next, reducer) => reducer(next, action), state) as State;

/** The same, starting from `initialState` when there is no state yet. */
export const reduceReducers = <State>(initialState: State, ...reducers: Reducer<State>[]) =>
  composeReducers<State>([(state = initialState) => state, ...reducers]);
