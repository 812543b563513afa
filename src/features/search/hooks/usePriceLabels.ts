import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { formatAdPrice } from '@/domain/classified-cards/components/ClassifiedCardView';
import { selectSearchedStay } from '@/domain/classified-cards/components/rental/selectSearchedStay';
import { resultsT } from '../texts';

/** Two wordings of a holiday's price, for the `renderPriceLabel` of cards. */
export function usePriceLabels() {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const stay = useTypedSelector(selectSearchedStay);
  return {
    /** Only in a search with both dates is a fixed price that of the whole stay. */
    stayPriceLabel: (ad: Classified) =>
      stay && ad.isFixedPrice
        ? resultsT('classifiedCard.vacations_rental.priceTotalNight', {
            price: formatAdPrice(ad, locale),
            nights: stay.nights,
          })
        : undefined,
    nightPriceLabel: (ad: Classified) =>
      resultsT('classifiedCard.vacations_rental.pricePerNight', { price: formatAdPrice(ad, locale) }),
  };
}
