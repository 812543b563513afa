import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { isCategoryIn } from '@/domain/classified/model/categories/categoryGroups';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { ClassifiedContextValue } from './ClassifiedContext';

const { REALESTATE_BUY, REALESTATE_RENT } = CategoryEnum;

/** The homes that private owners sell or let: for an agent, a first message about one is a paid option. */
export const isPrivateHome = (ad?: NewClassified) =>
  ad?.ownerType === OwnerTypes.INDIVIDUAL && isCategoryIn([REALESTATE_BUY, REALESTATE_RENT], ad.category);

/**
 * A private seller goes without their last name. Until the ad's current record has come, so does whoever may be one by
 * the card's.
 */
export function isPrivateSeller({ classified, newClassified: ad }: ClassifiedContextValue) {
  if (ad) return ad.category === REALESTATE_BUY && ad.ownerType === OwnerTypes.INDIVIDUAL;
  const { category, ownerType = OwnerTypes.INDIVIDUAL } = classified ?? {};
  return !category || (category === REALESTATE_BUY && ownerType === OwnerTypes.INDIVIDUAL);
}
