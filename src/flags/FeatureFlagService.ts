import { isUsedIn, type FeatureFlagApiRecord, type FeatureFlagEntry } from './FeatureFlagEntry';
import { featureFlagSelectors, type StateWithFlags } from './FeatureFlagSlice';
import { builtInFeature } from './features';
import type { NewFeaturesEnum } from './NewFeaturesEnum';

let store: { getState(): StateWithFlags } | undefined;

/** Flags for code that can't use a selector: schemas, validators, callbacks of kits. */
export const FeatureFlagService = {
  setStore(created: NonNullable<typeof store>) {
    store = created;
  },
  /** Every flag is off until the store exists. */
  isFeatureFlagUsed: (id: NewFeaturesEnum, list?: FeatureFlagEntry[]) =>
    !!store && isUsedIn(list ?? featureFlagSelectors.featuresList(store.getState()), id),
  isKnownFeatureType: ({ name }: FeatureFlagApiRecord) => !!builtInFeature(name),
  /** The side of each A/B test that this list is on, as analytics want it. */
  getAbTestEvaluations: (list: FeatureFlagEntry[]): Record<string, boolean> =>
    Object.fromEntries(list.filter(({ isAbTest }) => isAbTest).map(({ id, isUsed }) => [id, isUsed ?? false])),
};
