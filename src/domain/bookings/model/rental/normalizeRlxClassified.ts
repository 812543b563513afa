import { coordinatesOf } from '@/core/coordinatesOf';
import type { ClassifiedAttributes } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { FetchedClassified, NewClassified } from '@/domain/classified/model/records/NewClassified';
import { DEFAULT_LOCATION } from '@/domain/location/model/mapDefaults';
import type { Nullable, RlxClassified, RlxClassifiedResponse } from './RlxClassified';

function locationOf({ city, countryCode, zip, ...point }: Nullable<RlxClassified['location']>) {
  const { latitude, longitude } = coordinatesOf(point);
  return {
    city: city ?? '',
    countryCode: countryCode ?? '',
    zip: zip ?? '',
    latitude: latitude ?? DEFAULT_LOCATION.latitude,
    longitude: longitude ?? DEFAULT_LOCATION.longitude,
  };
}

const ownerOf = ({ id, firstName, fullName, avatarUrl }: Nullable<RlxClassified['owner']>) => ({
  id: id ?? '',
  firstName: firstName ?? '',
  fullName: fullName ?? '',
  avatarUrl: avatarUrl ?? '',
});

type Stay = Record<'nbSleepingPlaces' | 'nbBedrooms', number> &
  Record<'arrivalTime' | 'departureTime' | 'residenceType', string>;

const stayOf = (stay?: Nullable<Stay> | null) => ({
  nbSleepingPlaces: stay?.nbSleepingPlaces ?? 0,
  nbBedrooms: stay?.nbBedrooms ?? 0,
  arrivalTime: stay?.arrivalTime ?? undefined,
  departureTime: stay?.departureTime ?? undefined,
  propertyType: stay?.residenceType ?? undefined,
});

const servicesOf = ({ equipments = [] }: ClassifiedAttributes = {}) => ({
  animals: equipments.includes('petsAllowed'),
  bedding: equipments.includes('bedding'),
  towels: equipments.includes('towels'),
  cleaning: equipments.includes('cleaning'),
  pmrAccess: equipments.includes('pmrAccess'),
  parking: equipments.includes('freeParking'),
});

export const normalizeLabelsFromGenericClassifed = ({
  hasSuperHost,
  advantage,
  isUrgent,
}: Pick<Classified | NewClassified, 'hasSuperHost' | 'advantage' | 'isUrgent'>) =>
  [hasSuperHost && 'super host', advantage !== 'none' && advantage, isUrgent && 'urgent'].flatMap(
    (label) => label || [],
  );

/** What both records of the platform hold under the same names. */
const platformFieldsOf = (ad: Classified | FetchedClassified) => ({
  id: ad.uuid,
  slug: ad.slug,
  title: ad.title ?? '',
  description: ad.description ?? '',
  labels: normalizeLabelsFromGenericClassifed(ad),
  equipments: [],
  currency: ad.currency,
  hasOnlinePayment: ad.isSecureBookingActivated,
  isPaused: ad.isBlockedUntilMessagesAnswered,
  url: ad.url,
});

/** The one complete source. */
export const normalizeRlxClassifiedResponse = ({
  details,
  location,
  owner,
  ...ad
}: RlxClassifiedResponse): RlxClassified => ({
  id: ad.id,
  slug: ad.slug,
  status: ad.status ?? undefined,
  coverPhoto: ad.coverPhoto ?? undefined,
  title: ad.title ?? '',
  description: details?.description ?? '',
  photos: ad.photos ?? [],
  location: locationOf({ ...location, countryCode: location?.alpha2CountryCode }),
  details: {
    ...stayOf(details),
    animals: !!details?.animals?.isAllowed,
    bedding: !!details?.bedding?.isIncluded,
    towels: !!details?.towels?.isIncluded,
    cleaning: !!details?.cleaning?.isIncluded,
    pmrAccess: !!details?.PMRAccess?.isIncluded,
    parking: !!details?.parking?.isIncluded,
    displayTime: details?.displayDate ?? '',
    registrationNumber: details?.registrationNumber ?? '',
  },
  labels: ad.labels ?? [],
  owner: ownerOf({ ...owner, avatarUrl: owner?.details?.avatarUrl }),
  equipments: details?.equipmentsByCategory ?? [],
  hasOnlinePayment: ad.hasOnlinePayment ?? undefined,
  url: ad.url ?? undefined,
});

export const normalizeGenericClassifedToRlxClassified = (ad: Classified): RlxClassified => ({
  ...platformFieldsOf(ad),
  status: ad.isBlockedUntilMessagesAnswered ? 'paused' : (ad.status ?? undefined),
  coverPhoto: ad.thumbnail,
  isFavorite: ad.favorite,
  photos: ad.thumbnail ? [ad.thumbnail] : [],
  location: locationOf({}),
  details: {
    ...stayOf(ad.attributes),
    ...servicesOf(ad.attributes),
    displayTime: ad.displayDate ? new Date(ad.displayDate * 1000).toISOString() : '',
    registrationNumber: '',
  },
  owner: ownerOf({ ...ad.owner, id: ad.owner?.uuid, avatarUrl: ad.owner?.face }),
});

export const normalizeNewClassifiedToRlxClassified = (ad: FetchedClassified): RlxClassified => ({
  ...platformFieldsOf(ad),
  status: ad.publicationStatus,
  coverPhoto: ad.imageUrl,
  isFavorite: ad.isFavorite,
  photos: ad.photos?.slice(0, ad.nbPhotosToDisplay ?? 0).map(({ uri }) => uri) ?? [],
  location: locationOf({ ...ad.location, ...ad.location?.coordinate, zip: ad.zip }),
  details: {
    ...stayOf(ad),
    ...servicesOf(ad),
    displayTime: ad.displayDate ?? '',
    registrationNumber: ad.registrationNumber ?? '',
  },
  owner: ownerOf({ ...ad.owner, id: ad.owner?.uuid }),
});
