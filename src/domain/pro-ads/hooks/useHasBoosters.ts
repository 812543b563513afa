import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';

/** Whether boosters exist at all. */
export const useHasBoosters = () => !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_BOOSTER)?.isUsed;
