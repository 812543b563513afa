/*
 * Ties the flags slice to the saga that answers its requests and to what is kept between two
 * starts. The status and the time of the last success are left out of the persisted fields, so
 * both begin anew with the process.
 */
import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { createLens, field } from '@/core/persistence/lens';
import type { FeatureFlagEntry } from './FeatureFlagEntry';
import { FeatureFlagSlice } from './FeatureFlagSlice';
import { getFeatureFlag } from './getFeatureFlag';

const flagList = is.listOf(
  is.record<FeatureFlagEntry>({
    id: is.text,
    label: is.text,
    desc: is.text,
    isUsed: is.optional(is.boolean),
    isAbTest: is.optional(is.boolean),
  }),
);

/** The running build decides which flags exist and what they are called: only the on and off choices come back. */
const localFeatures = createLens(FeatureFlagSlice, {
  schema: flagList,
  getState: (state) => state.localFeaturesList,
  setState(state, stored: FeatureFlagEntry[]) {
    const choices = new Map(stored.map(({ id, isUsed }) => [id, isUsed]));
    state.localFeaturesList = state.localFeaturesList.map((entry) => {
      const isUsed = choices.get(entry.id);
      // An explicit false is a choice and must survive, hence the test on the type. A flag that
      // wasn't stored, or was stored without a value, gives undefined and keeps its entry as it
      // is.
      return typeof isUsed === 'boolean' ? { ...entry, isUsed } : entry;
    });
  },
});

export const flags = feature({
  slices: [FeatureFlagSlice],
  bindings: [latest(FeatureFlagSlice.actions.requestFeatureFlag, getFeatureFlag)],
  persisted: {
    features: field(FeatureFlagSlice, 'featuresList', flagList),
    localFeatures,
    isFeatureListMissing: field(FeatureFlagSlice, 'isListMissing', is.boolean),
    downloadedFeatureListCache: field(FeatureFlagSlice, 'downloadedFeatureListCache', flagList),
  },
});
