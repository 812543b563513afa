import type { Store } from '@reduxjs/toolkit';
import { useMemo, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from './storeAccess';

type Ask = () => void;
type Values = Map<PropertyKey, unknown>;

interface Slice {
  /** Its state when its readers were last asked. */
  told: unknown;
  readers: Set<Ask>;
}

const UNTOLD = Symbol('untold');

/** The one subscription of all components to a store. An action changes a slice or two: only their readers are asked. */
function watchSlices(store: Store) {
  const slices = new Map<PropertyKey, Slice>();

  store.subscribe(() => {
    const state = store.getState();
    const asked = new Set<Ask>();
    for (const [key, slice] of slices) {
      if (slice.told === state[key]) continue;
      slice.told = state[key];
      slice.readers.forEach((ask) => asked.add(ask));
    }
    asked.forEach((ask) => ask());
  });

  /** For one component's selector. */
  return function createReader() {
    // It only grows: a render that React drops may have read other slices than the one that it keeps.
    const followed = new Set<Slice>();
    let current: Ask | undefined;

    function follow(key: PropertyKey, value: unknown) {
      const slice = slices.get(key) ?? { told: value, readers: new Set() };
      slices.set(key, slice);
      // Read between a change and its announcement: it must be asked again, even if the change is undone by then.
      if (slice.told !== value) slice.told = UNTOLD;
      followed.add(slice);
      if (current) slice.readers.add(current);
    }

    return {
      /** The state, for one call of the selector. Each slice that it reads is followed, and written into `values`. */
      noting: (state: RootState, values: Values) =>
        new Proxy(state, {
          get(_, key) {
            const value = Reflect.get(state, key);
            follow(key, value);
            values.set(key, value);
            return value;
          },
        }),
      subscribe(ask: Ask) {
        current = ask;
        followed.forEach(({ readers }) => readers.add(ask));
        return () => {
          current = undefined;
          followed.forEach(({ readers }) => readers.delete(ask));
        };
      },
    };
  };
}

const watches = new WeakMap<Store, ReturnType<typeof watchSlices>>();

function readerOf(store: Store) {
  if (!watches.has(store)) watches.set(store, watchSlices(store));
  return watches.get(store)!();
}

function areIn(state: RootState, values: Values) {
  for (const [key, value] of values) if (Reflect.get(state, key) !== value) return false;
  return true;
}

/** The selector may read nothing but the state that it is handed: it is asked again when a slice that it read changes. */
export function useTypedSelector<Selected>(
  selector: (state: RootState) => Selected,
  isEqual: (one: Selected, other: Selected) => boolean = Object.is,
) {
  const store = useStore<RootState>();
  const { reader, last } = useMemo(() => ({ reader: readerOf(store), last: [] as Selected[] }), [store]);

  const getSelected = useMemo(() => {
    // Not the whole state: a component that is seldom asked would keep an old one alive.
    let values: Values | undefined;
    let selected: Selected;
    return () => {
      const state = store.getState();
      if (values && areIn(state, values)) return selected;
      const read: Values = new Map();
      const found = selector(reader.noting(state, read));
      // An equal value keeps its identity, also across renders that each bring a selector of their own.
      selected = last.length && isEqual(last[0], found) ? last[0] : found;
      last[0] = selected;
      values = read;
      return selected;
    };
  }, [store, reader, last, selector, isEqual]);

  return useSyncExternalStore(reader.subscribe, getSelected, getSelected);
}
