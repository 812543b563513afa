import { toLocalDate } from '@/i18n/dates/toLocalDate';
import type { ClassifiedAttributes } from '../attributes/ClassifiedAttributes';
import { amountOf } from './amountOf';
import type { Classified } from './Classified';
import type { NewClassified } from './NewClassified';

const secondsOf = (date?: string) => (date ? toLocalDate(date).getTime() / 1000 : undefined);

/** For the cards and lists that take the older record. The attributes stay flat. */
export function toClassified({ location, photos, ...ad }: NewClassified): Classified & ClassifiedAttributes {
  const pictures = photos?.length ? photos : undefined;
  return {
    ...ad,
    // The preview of an ad that was never saved.
    uuid: ad.uuid ?? '',
    slug: ad.slug ?? '',
    address: location?.name,
    latitude: location?.coordinate.latitude,
    longitude: location?.coordinate.longitude,
    price: amountOf(ad.price),
    currency: ad.price?.currency || ad.currency,
    // Only a refusal counts as one.
    agencyOK: ad.openToAgencyCalls !== false,
    displayDate: secondsOf(ad.displayDate),
    tenantPack: {
      startDate: secondsOf(ad.tenantPack?.startDate) ?? 0,
      endDate: secondsOf(ad.tenantPack?.endDate) ?? 0,
    },
    images: pictures?.map(({ uri }, id) => ({ id, mini: uri, original: uri, thumb: uri })),
    nbImages: pictures?.length,
    thumbnail: pictures?.[0].uri,
  };
}
