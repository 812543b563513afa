import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

export type FlagName = keyof typeof NewFeaturesEnum;

/** The action that forces one flag, and leaves the others alone. */
export const flag = (name: FlagName, value = true) =>
  FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum[name], value });

/** The actions that force these flags on and every other off, whatever their defaults. */
export const flagsOn = (...names: (FlagName | undefined)[]) =>
  (Object.keys(NewFeaturesEnum) as FlagName[]).map((name) => flag(name, names.includes(name)));
