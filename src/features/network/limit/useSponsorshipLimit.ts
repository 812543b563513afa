import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { SponsorshipLimitCountSelectors } from './SponsorshipLimitCountSlice';

/** Whether the limit is in force, and the props of its card. The caller asks for the figures. */
export function useSponsorshipLimit() {
  const isEnabled = !!useFeatureFlag(NewFeaturesEnum.SPONSORSHIP_CENTER_SPONSORSHIP_LIMIT_ENABLED)?.isUsed;
  const figures = useTypedSelector(SponsorshipLimitCountSelectors.sponsorshipLimitCount);
  const isLoading = useTypedSelector(SponsorshipLimitCountSelectors.isFetching);
  return { isEnabled, card: { ...figures, isLoading } };
}
