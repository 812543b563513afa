/*
 * Chooses which invitation to publish a professional sees, and starts the matching ad when it is
 * pressed. The promotion comes first, and the tip renders only when the promotion doesn't and the
 * profile has no ad. Each press is tracked before the navigation action is dispatched. Closing the
 * promotion writes a date to the store, while closing the tip changes only local state.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { isPromptDue } from '@/core/isPromptDue';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { proTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { proT as t } from '@/domain/pros/texts';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { IconMibbleHand1 } from '@/theme/illustrations/illustrations';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { InfoCard } from '@/ui/card/InfoCard';
import { ActionBanner } from './ActionBanner';

const DAYS_BETWEEN_PROMOTIONS = 14;

interface Props {
  proProfile?: ProProfile;
  /** The profile's ads have come, and there is none. */
  hasNoAd: boolean;
}

/** One invitation to publish at most: the promotion of job ads, or else the tip for a first ad. */
export function AdPrompts({ proProfile, hasNoAd }: Props) {
  const dispatch = useDispatch();
  // The close button stores `Date.now()` here, so the promotion stops being due and the tip can
  // take its place at once.
  const closedAt = useTypedSelector(profileProSelectors.proDashboardPAUJobPromotionalBannerCloseDate);
  // The flag hook must stay on the left of `&&`: on the right it would be skipped on some renders,
  // which React's hook rules forbid. With 14 days between promotions, one closed 15 days ago is
  // back and one closed 13 days ago is not.
  const isPromoting =
    !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOBS_DASHBOARD_PROMOTION)?.isUsed &&
    isPromptDue(closedAt, DAYS_BETWEEN_PROMOTIONS);
  const tracking = { ...proTracking(proProfile), is_owner: true };

  function createJobAd() {
    trackQvlEvent('pro - dashboard pau job promo banner clicked', tracking);
    dispatch(navigateToClassifiedSelectTypeScreenAction({ ownerType: OwnerTypes.PRO, category: CategoryEnum.JOB }));
  }

  // Passes no owner type or category, whereas the job ad sets both.
  function createFirstAd() {
    trackQvlEvent('pro - dashboard tips create first ad clicked', tracking);
    dispatch(navigateToClassifiedSelectTypeScreenAction());
  }

  return (
    <>
      <ActionBanner
        visible={isPromoting}
        illustration={IconMibbleHand1}
        title={t('PAUJobPromotionalBanner.title')}
        description={t('PAUJobPromotionalBanner.description')}
        cta={<Button size="medium" text={t('PAUJobPromotionalBanner.cta')} onPress={createJobAd} />}
        onClose={() =>
          dispatch(proProfileSlice.actions.setProDashboardPAUJobPromotionalBannerCloseDate({ date: Date.now() }))
        }
      />
      {hasNoAd && !isPromoting && <FirstAdBanner onLinkPress={createFirstAd} />}
    </>
  );
}

/**
 * Mounted only while the tip may show, so a tip that was closed starts open again if the promotion
 * has replaced it in between.
 */
function FirstAdBanner({ onLinkPress }: { onLinkPress(): void }) {
  const hasTips = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__HELP_AND_TIPS)?.isUsed;
  const [isShown, setIsShown] = useState(true);
  if (!hasTips || !isShown) return null;

  return (
    <InfoCard
      icon={<IconMibbleHand1 />}
      title={t('firstAdBanner.title')}
      text={t('firstAdBanner.text')}
      linkText={t('firstAdBanner.link')}
      onPressLink={onLinkPress}
      onClose={() => setIsShown(false)}
    />
  );
}
