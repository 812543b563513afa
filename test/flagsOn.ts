import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

export type FlagName = keyof typeof NewFeaturesEnum;

/** The actions that force these flags on and every other off, whatever their defaults. */
export const flagsOn = (...names: (FlagName | undefined)[]) =>
  Object.entries(NewFeaturesEnum).map(([name, featureId]) =>
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: names.includes(name as FlagName) }),
  );
