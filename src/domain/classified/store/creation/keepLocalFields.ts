import { isDeepEqual } from '@/core/isDeepEqual';
import type { NewClassified } from '../../model/records/NewClassified';

const photoUrisOf = ({ photos }: NewClassified) => photos?.map(({ uri }) => uri);

/** One price: an amount says nothing without its unit, and the calendar's own goes with both. */
export const PRICE_FIELDS = ['defaultPrice', 'defaultPriceType', 'defaultPricePerNight'];

/** An ad as it was just read, in which these fields stay as the phone holds them. */
export function keepLocalFields(
  fetchedAd: NewClassified,
  localAd: NewClassified,
  localFields: readonly string[],
): NewClassified {
  const isPriceLocal = localFields.includes('defaultPrice') || localFields.includes('defaultPriceType');
  const keptFields = isPriceLocal ? [...localFields, ...PRICE_FIELDS] : localFields;
  const localValues = Object.fromEntries(keptFields.map((name) => [name, Reflect.get(localAd, name)]));
  // Each reading draws new keys, under which the same pictures would pass for others.
  const hasSamePhotos = isDeepEqual(photoUrisOf(fetchedAd), photoUrisOf(localAd));
  return { ...fetchedAd, ...(hasSamePhotos && { photos: localAd.photos }), ...localValues };
}
