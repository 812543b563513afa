import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { mergeStateRight } from '../merge';

export type Snapshot = Record<string, unknown>;

export const PersistentSliceName = 'Persistent';
const initialState: Snapshot = {};

/** The mirror: the snapshot as it was last saved. */
export const PersistentSlice = createSlice({
  name: PersistentSliceName,
  initialState,
  reducers: {
    persistProperties: (state, { payload }: PayloadAction<Snapshot>) => mergeStateRight(state, payload),
  },
  selectors: { all: (state) => state },
});

export const PersistentSelectors = PersistentSlice.selectors;
export const listenPersistentStateChange = createAction('PersistentState/listen');
/** Removes the snapshot from the device. The store keeps its values, and the next save writes them all again. */
export const clearSnapshotRequest = createAction('PersistentState/clear');
