import type { Reducer } from '@reduxjs/toolkit';
import { composeReducers } from '@/core/composeReducers';
import { joinRows, type Feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { RootState } from '@/core/storeAccess';
import { persistentGlobalSlice } from './snapshot/persistentGlobalSlice';

type State = Record<string, unknown>;

const KEPT_AT_LOGOUT: (keyof RootState)[] = [
  'Persistent',
  'session',
  'devConfig',
  'featureFlags',
  'InAppUpdateSlice',
  'Network',
];

/** A slice that finds nothing under its key starts again from its initial state. */
const forgetMember: Reducer<State> = (state = {}, action) =>
  CurrentUserSlice.actions.logoutSuccess.match(action)
    ? Object.fromEntries(KEPT_AT_LOGOUT.map((key) => [key, state[key]]))
    : state;

/** Redux's own `combineReducers` checks and copies every slice at every action, and there are a hundred and forty. */
function combineSlices(reducers: Record<string, Reducer>): Reducer<State> {
  const entries = Object.entries(reducers);
  return (state = {}, action) => {
    let nextState = state;
    for (const [key, reducer] of entries) {
      const before = state[key];
      const slice = reducer(before, action);
      if (slice === before) continue;
      if (nextState === state) nextState = { ...state };
      nextState[key] = slice;
    }
    return nextState;
  };
}

export function createMainReducer(features: readonly Feature[]) {
  const reducers = joinRows(features, ({ slices = [] }) =>
    Object.fromEntries(slices.map(({ name, reducer }) => [name, reducer])),
  );
  for (const { name, reducer } of features.flatMap(({ guestSlices = [] }) => guestSlices)) {
    reducers[name] = composeReducers([reducers[name], reducer]);
  }
  const mainReducer = composeReducers([forgetMember, persistentGlobalSlice.reducer, combineSlices(reducers)]);
  return mainReducer as unknown as Reducer<RootState>;
}
