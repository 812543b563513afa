import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { ActivityCategorySelectors } from '@/domain/pros/store/ActivityCategorySlice';
import { currentProProfileSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import type { AdChoices } from './useAdChoices';

export type Eligibility = ReturnType<typeof useEligibility>;

/** What these choices demand of this member, or offer them. */
export function useEligibility({ ownerType, category, type }: AdChoices, isReservedJob: boolean) {
  const proProfile = useTypedSelector(currentProProfileSelector);
  const activities = useTypedSelector(ActivityCategorySelectors.items);
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const hasOffers = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_OFFERS)?.isUsed;
  const hasRecruitingSpace = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOB_AD_SHADOW)?.isUsed;

  const isPro = ownerType === OwnerTypes.PRO;
  const isOffer = type === ClassifiedsTypes.OFFERS_TYPE;
  const isProWithOffers = hasOffers && isPro;
  const hasProActivityCategory = !!activities?.some(({ id }) => id === proProfile?.activityCategory);
  const isLinkedToProfile = isProWithOffers && hasProActivityCategory;
  const needsProProfileForJob = isReservedJob && isPro && (!proProfile || proProfile.status === 'unpublished');
  const goesThroughRecruitingSpace = needsProProfileForJob && hasRecruitingSpace && !proProfile;

  return {
    proProfile,
    isLinkedToProfile,
    needsProProfileCard: isProWithOffers && !hasProActivityCategory,
    needsProProfileForJob,
    goesThroughRecruitingSpace,
    /** The only way on is to make a profile, or to publish it again. */
    isJobBlocked: needsProProfileForJob && !goesThroughRecruitingSpace,
    needsSubscriptionNotice:
      isLinkedToProfile && category === CategoryEnum.REALESTATE_BUY && !proProfile?.activeSubscriptionId,
    isVacationRentalOffer: isOffer && category === CategoryEnum.VACATIONS_RENTALS,
    isGuestRoomOffer: isOffer && category === CategoryEnum.VACATIONS_GUEST_ROOM,
    needsTenantPack:
      category === CategoryEnum.REALESTATE_RENT && type === ClassifiedsTypes.RESEARCHES_TYPE && !isPriorityTenant,
    showsUnitJobAdOptions: !!proProfile && isOffer && !!category?.startsWith('job'),
  };
}
