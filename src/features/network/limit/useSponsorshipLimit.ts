import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { SponsorshipLimitCountSelectors, SponsorshipLimitCountSlice } from './SponsorshipLimitCountSlice';

/** Whether the limit is in force, and the props of its card. The caller asks for the figures. */
export function useSponsorshipLimit() {
  const dispatch = useDispatch();
  const isEnabled = !!useFeatureFlag(NewFeaturesEnum.SPONSORSHIP_CENTER_SPONSORSHIP_LIMIT_ENABLED)?.isUsed;
  const figures = useTypedSelector(SponsorshipLimitCountSelectors.sponsorshipLimitCount);
  const isLoading = useTypedSelector(SponsorshipLimitCountSelectors.isFetching);

  // A new month may have begun.
  const readAgain = () => dispatch(SponsorshipLimitCountSlice.actions.request({ isSilent: true }));
  useSubscriptionWhileFocus(onLongAbsence, readAgain, { didMount: true });
  return { isEnabled, card: { ...figures, isLoading } };
}
