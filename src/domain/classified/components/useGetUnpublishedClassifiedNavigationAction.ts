import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToUnpublishClassifiedAction } from '@/navigation/destinations/classifiedManagement';
import { navigateToUnpublishRentalClassifiedAction } from '@/navigation/destinations/longTermRentals';
import { isCategoryIn } from '../model/categories/categoryGroups';
import { ClassifiedsTypes } from '../model/categories/ClassifiedsTypes';
import type { NewClassified } from '../model/records/NewClassified';

const LONG_TERM_RENTALS = [CategoryEnum.REALESTATE_RENT, CategoryEnum.REALESTATE_FLATSHARE];

/**
 * The creator that opens the flow which takes this ad offline. Call it without argument, after `setClassified`: both
 * flows read the ad in `ClassifiedRemoveSlice`.
 */
export function useGetUnpublishedClassifiedNavigationAction(
  ad?: Pick<NewClassified, 'ownerType' | 'type' | 'category'> | null,
) {
  const hasRentalFlow = useFeatureFlag(NewFeaturesEnum.TENANT_PROFILE_UNPUBLISHED_AD_REVAMP)?.isUsed;
  const isLetByIndividual =
    ad?.ownerType === OwnerTypes.INDIVIDUAL &&
    ad.type === ClassifiedsTypes.OFFERS_TYPE &&
    isCategoryIn(LONG_TERM_RENTALS, ad.category);
  return hasRentalFlow && isLetByIndividual
    ? navigateToUnpublishRentalClassifiedAction
    : navigateToUnpublishClassifiedAction;
}
