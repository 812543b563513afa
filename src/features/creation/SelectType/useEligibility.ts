import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { useOwnProfileKnown } from '@/domain/pros/hooks/useOwnProfileKnown';
import { ActivityCategorySelectors, ActivityCategorySlice } from '@/domain/pros/store/ActivityCategorySlice';
import { currentProProfileSelector } from '@/domain/pros/store/profile/profileProSelectors';
import { useTenantPack } from '@/domain/tenancy/components/useTenantPack';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { useKnown } from '@/ui/hooks/useKnown';
import type { AdChoices } from './useAdChoices';

export type Eligibility = ReturnType<typeof useEligibility>;

/** The activities that a professional may have, asked for again where the sign-in failed to bring them. */
function useActivities(isNeeded: boolean) {
  const dispatch = useDispatch();
  const activities = useTypedSelector(ActivityCategorySelectors.items);
  const status = useTypedSelector(ActivityCategorySelectors.statusType);
  const ask = () => dispatch(ActivityCategorySlice.actions.requestActivityCategories());
  useKnown({ isKnown: !!activities, status, ask }, isNeeded);
  return activities;
}

/** What these choices demand of this member, or offer them. Nothing is said of a profile that isn't known yet. */
export function useEligibility({ ownerType, category, type }: AdChoices, isReservedJob: boolean) {
  const proProfile = useTypedSelector(currentProProfileSelector);
  const hasOffers = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE_OFFERS)?.isUsed;
  const hasRecruitingSpace = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__JOB_AD_SHADOW)?.isUsed;

  const isPro = ownerType === OwnerTypes.PRO;
  const isOffer = type === ClassifiedsTypes.OFFERS_TYPE;
  const isProWithOffers = hasOffers && isPro;
  const isProJob = isReservedJob && isPro;
  const ownProfile = useOwnProfileKnown(isProWithOffers || isProJob);
  const hasNoProfile = ownProfile.status === 'RESOLVED' && !proProfile;
  const activities = useActivities(isProWithOffers && !!proProfile);

  const hasProActivityCategory = activities?.some(({ id }) => id === proProfile?.activityCategory);
  const isLinkedToProfile = isProWithOffers && !!hasProActivityCategory;
  const needsProProfileForJob = isProJob && (hasNoProfile || proProfile?.status === 'unpublished');
  const goesThroughRecruitingSpace = needsProProfileForJob && hasRecruitingSpace && !proProfile;

  const isTenantSearch = category === CategoryEnum.REALESTATE_RENT && type === ClassifiedsTypes.RESEARCHES_TYPE;
  const pack = useTenantPack(NavigateToBuyTenantPackSource.ClassifiedCreation, isTenantSearch);

  return {
    proProfile,
    /** Where it decides how the ad begins. */
    awaitedProfile: isProJob ? ownProfile : undefined,
    isLinkedToProfile,
    needsProProfileCard: isProWithOffers && (hasNoProfile || hasProActivityCategory === false),
    needsProProfileForJob,
    goesThroughRecruitingSpace,
    /** The only way on is to make a profile, or to publish it again. */
    isJobBlocked: needsProProfileForJob && !goesThroughRecruitingSpace,
    needsSubscriptionNotice:
      isLinkedToProfile && category === CategoryEnum.REALESTATE_BUY && !proProfile?.activeSubscriptionId,
    isVacationRentalOffer: isOffer && category === CategoryEnum.VACATIONS_RENTALS,
    isGuestRoomOffer: isOffer && category === CategoryEnum.VACATIONS_GUEST_ROOM,
    needsTenantPack: isTenantSearch && !pack.isPriorityTenant,
    buyTenantPack: pack.buy,
    isBuyingTenantPack: pack.isWaiting,
    showsUnitJobAdOptions: !!proProfile && isOffer && !!category?.startsWith('job'),
  };
}
