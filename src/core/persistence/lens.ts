import type { Schema } from './is';

/** One key of the snapshot. A screen that owns such a value itself reads and writes it in `PersistentSlice`. */
export interface PersistedRow {
  /** A stored value that doesn't fit is dropped at start, and the slice keeps its initial one. */
  schema: Schema;
  /** Kept in the secure store, and never in the text of the snapshot. */
  isSecret?: boolean;
}

/** Ties one key of the snapshot to one place in the state of a slice. */
export interface Lens extends PersistedRow {
  /** The slice's key in the store. */
  slice: string;
  getState(state: any): unknown;
  /** Writes into a working copy, as a reducer does. */
  setState(state: any, value: any): void;
}

interface Owner<State> {
  name: string;
  reducer(state: undefined, action: never): State;
}

export const createLens = <State, Value>(
  { name }: Owner<State>,
  lens: {
    schema: Schema<Value>;
    getState(state: State): Value | undefined;
    setState(state: State, value: Value): void;
  },
): Lens => ({ slice: name, ...lens });

/** The usual lens: one field of a slice, as it is. */
export const field = <State, Name extends keyof State>(
  slice: Owner<State>,
  name: Name,
  schema: Schema<Exclude<State[Name], undefined>>,
): Lens => ({
  slice: slice.name,
  schema,
  getState: (state: State) => state[name],
  setState(state: State, value: State[Name]) {
    state[name] = value;
  },
});

export const secret = (lens: Lens): Lens => ({ ...lens, isSecret: true });
