import { useTypedSelector } from '@/core/useTypedSelector';
import { featureFlagSelectors } from './FeatureFlagSlice';
import type { NewFeaturesEnum } from './NewFeaturesEnum';

/** The entry of a flag, or nothing for one that this build doesn't know: test `?.isUsed`. */
export const useFeatureFlag = (id: NewFeaturesEnum) =>
  useTypedSelector((state) => featureFlagSelectors.entry(state, id));

/** @public */
export const useFeatureFlagsList = () => useTypedSelector(featureFlagSelectors.featuresList);
