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

/** In the order of declaration, so that a seed may read the stores that its file imports. */
export const restoreSeeds = () => restorers.forEach((restore) => restore());
