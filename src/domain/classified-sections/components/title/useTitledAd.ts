import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { useClassifiedContext } from '../ClassifiedContext';

/** A conversation may not know whether its ad is an offer, nor what is paid on top of a rent: lists tell all attributes. */
const isPriceKnown = ({ type, category, rentalCharge, attributes }: Partial<Classified>) =>
  !!type && (category !== CategoryEnum.REALESTATE_RENT || rentalCharge != null || !!attributes);

/** What the title section tells of the ad. Until the current record comes, its card's record tells the same. */
export function useTitledAd(): Omit<NewClassified, 'displayDate'> {
  const { classified = {}, newClassified } = useClassifiedContext();
  if (newClassified) return newClassified;

  const { title, type, category, price, currency = '', rentalCharge } = classified;
  const { advantage, handledBy, isInvestorEligible, isPro, isSecureBookingActivated, isUrgent } = classified;
  return {
    ...{ title, type, category, rentalCharge },
    ...{ advantage, handledBy, isInvestorEligible, isPro, isSecureBookingActivated, isUrgent },
    price: price && isPriceKnown(classified) ? { price: `${price}`, currency } : undefined,
  };
}
