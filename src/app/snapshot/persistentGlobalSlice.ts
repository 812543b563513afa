import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PersistentSliceName, type Snapshot } from '@/core/persistence/PersistentSlice';
import { localStorageReduxLens } from './localStorageReduxLens';

/** Has no key of its own: it runs over the whole state, ahead of the slices, to write a snapshot back into them. */
export const persistentGlobalSlice = createSlice({
  name: 'PersistentGlobal',
  initialState: {} as Record<string, unknown>,
  reducers: {
    resetStateAction(state, { payload: snapshot }: PayloadAction<Snapshot | undefined>) {
      if (!snapshot) return;
      state[PersistentSliceName] = snapshot;
      for (const [key, lens] of localStorageReduxLens) {
        if (snapshot[key] !== undefined) lens.setState(state[lens.slice], snapshot[key]);
      }
    },
  },
});

export const resetSessionStateFromSnapshotAction = persistentGlobalSlice.actions.resetStateAction;
