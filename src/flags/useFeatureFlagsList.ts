import { useSelector } from 'react-redux';
import { featureFlagSelectors } from './FeatureFlagSlice';

export const useFeatureFlagsList = () => useSelector(featureFlagSelectors.featuresList);
