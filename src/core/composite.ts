import type { Reducer } from '@reduxjs/toolkit';
import { reduceReducers } from './composeReducers';

interface Member<State> {
  reducer: Reducer<State>;
  actions: object;
}
type AllOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Several slices over one state, under one key of the store. No two of them share an action name. */
export const composite = <const Name extends string, State, Members extends Member<State>[]>(
  name: Name,
  initialState: State,
  ...members: Members
) => ({
  name,
  reducer: reduceReducers(initialState, ...members.map(({ reducer }) => reducer)),
  actions: Object.assign({}, ...members.map(({ actions }) => actions)) as AllOf<Members[number]['actions']>,
});
