import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { StatusType } from '@/core/StatusType';
import { isUsedIn, type FeatureFlagEntry } from './FeatureFlagEntry';
import { features } from './features';
import { mergeFeatureLists } from './mergeFeatureLists';
import type { NewFeaturesEnum } from './NewFeaturesEnum';

interface FeatureFlags {
  /** The live list, before overrides. */
  featuresList: FeatureFlagEntry[];
  /** The last download. One made in the background waits here for the next start. */
  downloadedFeatureListCache: FeatureFlagEntry[];
  /** The developer's overrides: an entry without `isUsed` leaves its flag alone. */
  localFeaturesList: FeatureFlagEntry[];
  status: StatusType;
  /**
   * The last request has no answer, maybe since before a restart: it has failed, or the application was closed too early.
   * The flags in use may be a visitor's, or the defaults.
   */
  isListMissing?: boolean;
  /** Of this process: it is not persisted. */
  lastSuccessTimestamp?: number;
}

interface Download {
  featureFlags: FeatureFlagEntry[];
  isBackground?: boolean;
  lastSuccessTimestamp: number;
}

export interface StateWithFlags {
  featureFlags?: FeatureFlags;
}

const initialState: FeatureFlags = {
  featuresList: features,
  downloadedFeatureListCache: [],
  localFeaturesList: features.map(({ id, label, desc }) => ({ id, label, desc })),
  status: 'IDLE',
};

export const FeatureFlagSlice = createSlice({
  name: 'featureFlags',
  initialState,
  reducers: {
    /** An action, not a hook. */
    useDownloadedFeatureFlagCache(state) {
      state.featuresList = state.downloadedFeatureListCache ?? state.featuresList;
    },
    requestFeatureFlag(state, { payload }: PayloadAction<{ isBackground?: boolean }>) {
      state.status = 'PENDING';
      if (!payload.isBackground) state.isListMissing = true;
    },
    requestFeatureFlagSuccess(state, { payload }: PayloadAction<Download>) {
      state.status = 'RESOLVED';
      state.lastSuccessTimestamp = payload.lastSuccessTimestamp;
      state.downloadedFeatureListCache = payload.featureFlags;
      // A list from the background waits for the next start, unless one is missing.
      if (!payload.isBackground || state.isListMissing) state.featuresList = payload.featureFlags;
      state.isListMissing = false;
    },
    requestFeatureFlagFailed(state) {
      state.status = 'REJECTED';
      state.isListMissing = true;
    },
    /** Without a value the override is removed. */
    setLocalFeatureFlag(state, { payload }: PayloadAction<{ featureId: NewFeaturesEnum; value?: boolean }>) {
      const entry = state.localFeaturesList.find(({ id }) => id === payload.featureId);
      if (!entry) return;
      if (payload.value === undefined) delete entry.isUsed;
      else entry.isUsed = payload.value;
    },
  },
});

const NO_FLAGS: FeatureFlagEntry[] = [];
const remoteFeaturesList = (state: StateWithFlags) => state.featureFlags?.featuresList ?? NO_FLAGS;
const localFeaturesList = (state: StateWithFlags) => state.featureFlags?.localFeaturesList ?? NO_FLAGS;
const featuresList = createSelector([remoteFeaturesList, localFeaturesList], mergeFeatureLists);
// Each picture and card asks whenever it is drawn: one look-up, and no search through the list. Backwards, so that of
// two entries the first is read, as everywhere.
const entriesById = createSelector([featuresList], (list) => new Map([...list].reverse().map((one) => [one.id, one])));

// Not the slice's own `selectors`: those throw on a state without the slice, where flags must read as off.
export const featureFlagSelectors = {
  status: (state: StateWithFlags) => state.featureFlags?.status,
  isListMissing: (state: StateWithFlags) => !!state.featureFlags?.isListMissing,
  lastSuccessTimestamp: (state: StateWithFlags) => state.featureFlags?.lastSuccessTimestamp,
  remoteFeaturesList,
  localFeaturesList,
  /** What the application reads: live list, overrides and defaults, merged. */
  featuresList,
  entry: (state: StateWithFlags, id: NewFeaturesEnum) => entriesById(state).get(id),
  isFeatureFlagUsed: (id: NewFeaturesEnum) => createSelector([featuresList], (list) => isUsedIn(list, id)),
};
