import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToScoutingScreen } from '@/navigation/destinations/classifiedManagement';
import { navigateToClassifiedTenantFeeContactAction } from '@/navigation/destinations/longTermRentals';
import { navigateToContactClassifiedWebviewAction, navigateToConversation } from '@/navigation/destinations/messaging';
import type { RunUnlessBlocked } from './useRunUnlessBlocked';
import { useConversationWithAuthor } from './useConversationWithAuthor';

const { REALESTATE_BUY, REALESTATE_RENT } = CategoryEnum;

/** Leads to where the member writes to the ad's author. */
export function useWriteToAuthor(runUnlessBlocked: RunUnlessBlocked) {
  const dispatch = useDispatch();
  const { classified: { slug = '', category, user, isAnonymous } = {}, newClassified: ad } = useClassifiedContext();
  const conversationId = useConversationWithAuthor();
  const isPriorityTenant = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPriorityTenant);
  const hasTenantMatching = useFeatureFlag(NewFeaturesEnum.TENANT_MATCHING_MVP)?.isUsed;
  const profile = useCurrentProProfile();

  const isAgent =
    profile?.status === 'published' &&
    !!profile.activeSubscriptionId &&
    profile.activityCategory === KnownActivityCategory.REAL_ESTATE;
  // An agent who holds the tenant pack is looking for a home of their own.
  const isScouting =
    isAgent &&
    ad?.ownerType === OwnerTypes.INDIVIDUAL &&
    (ad.category === REALESTATE_BUY || (!isPriorityTenant && category === REALESTATE_RENT));
  const isPrivateRental = !ad?.isPro && ad?.category === REALESTATE_RENT && ad.type === ClassifiedsTypes.OFFERS_TYPE;

  const firstName = (!isAnonymous && user?.firstName) || '';
  const firstContactAction = () =>
    hasTenantMatching && isPrivateRental
      ? navigateToClassifiedTenantFeeContactAction(ad)
      : navigateToContactClassifiedWebviewAction({ slug, firstName });

  return () => {
    if (conversationId) dispatch(navigateToConversation(conversationId));
    else if (isScouting) dispatch(navigateToScoutingScreen(slug));
    else runUnlessBlocked(() => dispatch(firstContactAction()));
  };
}
