/** Ties one key of the snapshot to one place in the state of a slice. */
export interface Lens {
  /** The slice's key in the store. */
  slice: string;
  getState(state: any): unknown;
  /** Writes into a working copy, as a reducer does. */
  setState(state: any, value: any): void;
  /** Kept in the secure store, and never in the text of the snapshot. */
  isSecret?: boolean;
}

interface Owner<State> {
  name: string;
  reducer(state: undefined, action: never): State;
}

export const createLens = <State, Value>(
  { name }: Owner<State>,
  lens: { getState(state: State): Value | undefined; setState(state: State, value: Value): void },
): Lens => ({ slice: name, ...lens });

/** The usual lens: one field of a slice, as it is. */
export const field = <State>(slice: Owner<State>, name: NoInfer<keyof State>) =>
  createLens<State, State[keyof State]>(slice, {
    getState: (state) => state[name],
    setState(state, value) {
      state[name] = value;
    },
  });

export const secret = (lens: Lens): Lens => ({ ...lens, isSecret: true });
