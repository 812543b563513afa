import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isVacationRental } from '@/core/isVacationRental';
import { amountOf } from '../../model/records/amountOf';
import type { NewClassified } from '../../model/records/NewClassified';
import { nightPriceOf } from '../../model/records/nightPriceOf';
import { keepLocalFields, PRICE_FIELDS } from './keepLocalFields';

/** What this phone has made of an ad since its edition began. */
interface Edition {
  item?: NewClassified;
  changed?: string[];
  amountsHere?: number[];
}

/** A rental has its currency in `price`, and a flat's rent goes with its charges. */
const ALL_PRICE_FIELDS = [...PRICE_FIELDS, 'price', 'rentalCharge'];

/** Whoever seeks a holiday rental has their budget where an offered one has its price. */
const ownPriceOf = (ad: NewClassified = {}) =>
  (ad.category === CategoryEnum.VACATIONS_RENTALS ? ad.defaultPrice : amountOf(ad.price)) || 0;

/** Whatever the servers may answer as the price of this ad: a rental's calendar has that of a night, or none. */
export const amountsIn = (ad: NewClassified) =>
  isVacationRental(ad)
    ? [ad.defaultPrice, ad.defaultPricePerNight, nightPriceOf(ad)].map((amount) => amount || 0)
    : [ownPriceOf(ad)];

/**
 * What giving the edition up goes back to, now that the ad was read again: `formerAd` in what was changed here. A price
 * that was set elsewhere meanwhile stays, though: the member has it in front of them.
 */
export function formerAdAfter(
  fetchedAd: NewClassified,
  formerAd: NewClassified,
  { item, changed = [], amountsHere = [] }: Edition,
  unsavedFields: string[],
): NewClassified {
  const heldPrice = ownPriceOf(item);
  // Until the held price has arrived, the servers may have any earlier one of this phone's. A calendar never takes a 0.
  const hasArrived = !!heldPrice && !unsavedFields.some((name) => ALL_PRICE_FIELDS.includes(name));
  const knownPrices = hasArrived ? [heldPrice] : [...amountsIn(formerAd), ...amountsHere];

  const nextFormerAd = keepLocalFields(fetchedAd, formerAd, changed);
  if (knownPrices.includes(ownPriceOf(fetchedAd))) return nextFormerAd;
  return {
    ...nextFormerAd,
    ...Object.fromEntries(ALL_PRICE_FIELDS.map((name) => [name, Reflect.get(fetchedAd, name)])),
  };
}
