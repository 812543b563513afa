import type { Action } from '@reduxjs/toolkit';

/** The whole state. `app` fills this in from the features' rows, so that no room has to import the store. */
export interface RootState {}

export interface StoreAccess {
  getState(): RootState;
  dispatch(action: Action): void;
}

let attachedStore: StoreAccess | undefined;

export function attachStore(store: StoreAccess) {
  attachedStore = store;
}

function requireStore() {
  if (!attachedStore) throw new Error('The store was used before it was created');
  return attachedStore;
}

/** The store, for code that is neither a component nor a worker: clients, guards, services. */
export const storeAccess: StoreAccess = {
  getState: () => requireStore().getState(),
  dispatch: (action) => requireStore().dispatch(action),
};
