const restorers: (() => void)[] = [];

function refill(state: object, fresh: object) {
  if (state instanceof Map) {
    state.clear();
    for (const [key, value] of fresh as typeof state) state.set(key, value);
  } else if (state instanceof Set) {
    state.clear();
    for (const value of fresh as typeof state) state.add(value);
  } else {
    if (Array.isArray(state)) state.length = 0;
    else for (const key of Object.keys(state)) Reflect.deleteProperty(state, key);
    Object.assign(state, fresh);
  }
}

/**
 * State that a reset restores: a list, a record, a Map or a Set, to be changed in place. It stays the same object,
 * so other modules can import it. The seed is copied deeply: refer to the records of another store by their id.
 */
export function seeded<State extends object>(seed: () => State): State {
  const state = structuredClone(seed());
  restorers.push(() => refill(state, structuredClone(seed())));
  return state;
}

/** For a `*.seed.ts` file: a change to other folders' stores, made now and again at each reset. */
export function amendSeed(change: () => void) {
  change();
  restorers.push(change);
}

/** For a `*.seed.ts` file: more rows for a seeded list. */
export const addRows = <Row>(store: Row[], rows: () => Row[]) =>
  amendSeed(() => store.push(...structuredClone(rows())));

/** In the order of declaration, so that a seed may read the stores that its file imports. */
export const restoreSeeds = () => restorers.forEach((restore) => restore());
