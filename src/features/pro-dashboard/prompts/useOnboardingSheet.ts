/*
 * Decides when the welcome is due from a flag and the stored dashboard, and posts the
 * acknowledgement. Local state hides the sheet before the service has answered.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ProProfileDashboardSelectors,
  ProProfileDashboardSlice,
} from '@/domain/pros/store/profile/ProProfileDashboardSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';

/** The props of `ProProfileOnboardingModal`, which welcomes a professional whom the service hasn't seen onboarded. */
export function useOnboardingSheet(proProfileId: string) {
  const dispatch = useDispatch();
  const onboarded = useTypedSelector((state) => ProProfileDashboardSelectors.dashboard(state, proProfileId)?.onboarded);
  const status = useTypedSelector((state) => ProProfileDashboardSelectors.postOnboardStatus(state, proProfileId));
  // An undefined `onboarded`, as before the dashboard has loaded, doesn't make the welcome due.
  const isDue = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOB_AD_SHADOW)?.isUsed && onboarded === false;
  const [isDismissed, setIsDismissed] = useState(false);
  // Setting state while rendering is allowed here because the condition turns false straight
  // after. It lets the welcome show again if it falls due later.
  if (isDismissed && !isDue) setIsDismissed(false);

  return {
    isVisible: isDue && !isDismissed,
    isLoading: status === 'PENDING',
    onButtonPress() {
      dispatch(ProProfileDashboardSlice.actions.postProProfileDashboardOnboard({ proProfileId, onboarded: true }));
      setIsDismissed(true);
    },
  };
}
