/*
 * Chooses the tags of an ad from its record and three feature flags. The flags are read first, at
 * each call, and the two inner functions then return at their first match.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';

/** At most one tag on an ad's picture, and one under its price. */
export function useClassifiedTag(ad: Classified) {
  const showsHosts = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__HOST_EXCEPTION_LABEL)?.isUsed;
  const saysFavorite = useFeatureFlag(NewFeaturesEnum.RLX__TRAVELERS_FAVORITE_LABEL)?.isUsed;
  const showsDiscounts = useFeatureFlag(NewFeaturesEnum.RLX__BOOKING_DISCOUNT)?.isUsed;

  // Urgency wins over the host's tag. With neither, the result is undefined and the picture has no
  // tag.
  function pictureTag() {
    if (ad.isUrgent) return TAG_THEMES.URGENT;
    if (showsHosts && ad.hasSuperHost) return saysFavorite ? TAG_THEMES.TRAVELERS_FAVORITE : TAG_THEMES.SUPERHOST;
  }

  // The order is the priority: a new building with a discount shows the discount, but its category
  // tag once the discount flag is off.
  function footerTag() {
    if (showsDiscounts && ad.hasDiscount) return TAG_THEMES.BOOKING_DISCOUNT;
    if (ad.category === CategoryEnum.REALESTATE_BUY_NEW) return TAG_THEMES.REALESTATE_BUY_NEW;
    if (ad.isTenantPackActive) return TAG_THEMES.TENANT_PACK;
    if (ad.type === ClassifiedsTypes.GIFTS_TYPE) return TAG_THEMES.GIFT;
  }

  return { pictureTag: pictureTag(), footerTag: footerTag() };
}
