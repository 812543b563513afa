import type { Store } from '@reduxjs/toolkit';
import { useMemo, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from './storeAccess';

type Recheck = () => void;
type Values = Map<PropertyKey, unknown>;

interface Slice {
  /** Its state when its readers were last asked. */
  lastState: unknown;
  readers: Set<Recheck>;
}

const OUTDATED = Symbol('outdated');

/** The one subscription of all components to a store. An action changes a slice or two: only their readers are asked. */
function watchSlices(store: Store) {
  const slices = new Map<PropertyKey, Slice>();

  store.subscribe(() => {
    const state = store.getState();
    const affectedReaders = new Set<Recheck>();
    for (const [key, slice] of slices) {
      if (slice.lastState === state[key]) continue;
      slice.lastState = state[key];
      slice.readers.forEach((recheck) => affectedReaders.add(recheck));
    }
    affectedReaders.forEach((recheck) => recheck());
  });

  /** For one component's selector. */
  return function createReader() {
    // It only grows: a render that React drops may have read other slices than the one that it keeps.
    const followed = new Set<Slice>();
    let current: Recheck | undefined;

    function follow(key: PropertyKey, value: unknown) {
      const slice = slices.get(key) ?? { lastState: value, readers: new Set() };
      slices.set(key, slice);
      // Read between a change and its announcement: it must be asked again, even if the change is undone by then.
      if (slice.lastState !== value) slice.lastState = OUTDATED;
      followed.add(slice);
      if (current) slice.readers.add(current);
    }

    return {
      /** The state, for one call of the selector. Each slice that it reads is followed, and written into `values`. */
      trackReads: (state: RootState, values: Values) =>
        new Proxy(state, {
          get(_, key) {
            const value = Reflect.get(state, key);
            follow(key, value);
            values.set(key, value);
            return value;
          },
        }),
      subscribe(recheck: Recheck) {
        current = recheck;
        followed.forEach(({ readers }) => readers.add(recheck));
        return () => {
          current = undefined;
          followed.forEach(({ readers }) => readers.delete(recheck));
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

function areUnchanged(state: RootState, values: Values) {
  for (const [key, value] of values) if (Reflect.get(state, key) !== value) return false;
  return true;
}

/** The selector may read nothing but the state that it is handed: it is asked again when a slice that it read changes. */
export function useTypedSelector<Selected>(
  selector: (state: RootState) => Selected,
  isEqual: (one: Selected, other: Selected) => boolean = Object.is,
) {
  const store = useStore<RootState>();
  const { reader, lastSelected } = useMemo(
    () => ({ reader: readerOf(store), lastSelected: [] as Selected[] }),
    [store],
  );

  const getSelected = useMemo(() => {
    // Not the whole state: a component that is seldom asked would keep an old one alive.
    let values: Values | undefined;
    let selected: Selected;
    return () => {
      const state = store.getState();
      if (values && areUnchanged(state, values)) return selected;
      const readValues: Values = new Map();
      const newSelection = selector(reader.trackReads(state, readValues));
      // An equal value keeps its identity, also across renders that each bring a selector of their own.
      selected = lastSelected.length && isEqual(lastSelected[0], newSelection) ? lastSelected[0] : newSelection;
      lastSelected[0] = selected;
      values = readValues;
      return selected;
    };
  }, [store, reader, lastSelected, selector, isEqual]);

  return useSyncExternalStore(reader.subscribe, getSelected, getSelected);
}
