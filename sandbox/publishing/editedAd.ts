import { isVacationRental } from '@/core/isVacationRental';
import type { Ad } from '@sandbox/ads/Ad';
import { isLetByWeek } from '@sandbox/calendars/calendars';
import { seeded } from '@sandbox/kit/seeded';
import { findPlace, gazetteer } from '@sandbox/places/gazetteer';
import { nearest } from '@sandbox/places/lookUp';

type Address = Pick<Ad, 'location' | 'city' | 'zip'>;

/**
 * By an ad's uuid, the addresses that it has had. The client writes a loaded address back without its place, also when
 * it gives an edition up and puts the former one back.
 */
const formerAddresses = seeded(() => new Map<string, Address[]>());

const towns = gazetteer.filter(({ city, street }) => city && !street);

function addressOf(ad: Ad, given?: Ad['location']): Address {
  if (!given) return { location: undefined, city: undefined, zip: undefined };
  const { address, latitude, longitude, placeId } = given;

  const current = { location: ad.location, city: ad.city, zip: ad.zip };
  const former = formerAddresses.get(ad.uuid) ?? [];
  const isGiven = ({ location: held }: Address) =>
    held?.address === address && held.latitude === latitude && held.longitude === longitude;
  if (isGiven(current)) return current;
  formerAddresses.set(ad.uuid, [current, ...former]);

  const place = findPlace(placeId) ?? nearest(towns, given);
  return (
    former.find(isGiven) ?? {
      location: { address, latitude, longitude, placeId, osmId: place?.osmId, countryCode: place?.country },
      city: place?.city,
      zip: place?.zip,
    }
  );
}

/** The ad with what its owner may change taken from `body`. Statuses, counters and options are the service's own. */
export function editedAd(ad: Ad, body: Partial<Ad> & { defaultMinimumNights?: number }): Ad {
  const { category = ad.category, type = ad.type, ownerType = ad.ownerType } = body;
  // What is let has its minimum stay in its calendar, and changes it there alone. What is sought or exchanged has none.
  const sent = isVacationRental({ category, type }) ? undefined : body.defaultMinimumNights;
  const attributes: Ad['attributes'] = { ...body.attributes, defaultMinNights: sent ?? ad.attributes.defaultMinNights };
  return {
    ...ad,
    ...addressOf(ad, body.location),
    category,
    type,
    ownerType,
    pro: ownerType === 'pro',
    attributes,
    title: body.title ?? '',
    description: body.description ?? '',
    photos: body.photos ?? [],
    price: isLetByWeek({ attributes }) ? ad.price : ((attributes.defaultPrice as number) ?? body.price ?? undefined),
    currency: body.currency ?? ad.currency,
    advantage: body.advantage,
    visibility: body.visibility ?? ad.visibility,
    phoneNumber: body.phoneNumber || undefined,
    phoneNumberHidden: body.phoneNumberHidden ?? false,
    smsNotificationEnabled: body.smsNotificationEnabled ?? false,
    secureBookingActivated: ad.mustHaveSecureBooking || body.secureBookingActivated,
  };
}
