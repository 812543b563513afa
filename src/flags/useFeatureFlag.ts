import { useSelector } from 'react-redux';
import { featureFlagSelectors, type StateWithFlags } from './FeatureFlagSlice';
import type { NewFeaturesEnum } from './NewFeaturesEnum';

/** The entry of a flag, or nothing for one that this build doesn't know: test `?.isUsed`. */
export const useFeatureFlag = (id: NewFeaturesEnum) =>
  useSelector((state: StateWithFlags) => featureFlagSelectors.entry(state, id));

/** @public */
export const useFeatureFlagsList = () => useSelector(featureFlagSelectors.featuresList);
