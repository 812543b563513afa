/*
 * Turns the service's current form of an ad into the flat record behind the detail and the
 * creation flow. Fields that change name or shape are taken out of the answer first; the remainder
 * is copied, and the converted values are laid over it. Attributes end up at the top level, and
 * the location is put together from the ad and its nested record.
 */
import { v4 as newUuid } from 'uuid';
import { coordinatesOf } from '@/core/coordinatesOf';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { normalizeAttributes } from '../attributes/normalizeAttributes';
import { normalizeAdsVisibility } from '../statuses/AdsVisibility';
import { normalizeClassifiedStatus } from '../statuses/ClassifiedStatus';
import { normalizeOwnerType } from '../statuses/ownerTypeForms';
import type {
  FetchedClassified,
  FetchedClassifiedResponse,
  NewClassified,
  NewClassifiedResponse,
} from './NewClassified';
import { normalizeSharedFields } from './normalizeSharedFields';

function locationOf({ location, city, zip }: NewClassifiedResponse) {
  if (!location || Array.isArray(location)) return undefined;
  const { address, osmId, placeId, countryCode } = location;
  const { latitude, longitude } = coordinatesOf(location);
  // One id is enough. Without any, both coordinates must be present and other than 0: latitude 0
  // with longitude 4 gives no location.
  if (!osmId && !placeId && !(latitude && longitude)) return undefined;
  return {
    provider: 'qvl',
    id: `${osmId ?? ''}`,
    name: address ?? '',
    infos: '',
    radius: 0,
    coordinate: { latitude, longitude },
    city,
    postalCode: zip,
    countryCode,
    rawInfos: { latitude, longitude, placeId, displayName: address, osmId },
  } as LocationValue;
}

/**
 * For callers whose answer has `uuid` and `slug`: both pass through `rest` unchanged, so the
 * result has them too.
 */
export function normalizeNewClassifiedResponse(ad: FetchedClassifiedResponse): FetchedClassified;
export function normalizeNewClassifiedResponse(ad: NewClassifiedResponse): NewClassified;
export function normalizeNewClassifiedResponse(ad: NewClassifiedResponse): NewClassified {
  // prettier-ignore
  const {
    anonymous, attributes, currency, favorite, ownerType, phoneNumberHidden, photos, price, pro, secureBookingActivated,
    smsNotificationEnabled, status, tenantPack, urgent, visibility, ...rest
  } = ad;

  // `rest` still holds the served `advantage` and statuses, so the shared fields must come after
  // it to replace them. A price needs an amount other than 0 and a currency: 2558 with CHF gives
  // the text 2558 and CHF, while 0 leaves the key out. The served audiences are kept because
  // `visibility` alone does not tell which list it came from.
  return {
    ...rest,
    ...normalizeAttributes(attributes),
    ...normalizeSharedFields(ad),
    ...(price && currency ? { price: { price: `${price}`, currency } } : {}),
    currency,
    tenantPack,
    isFavorite: favorite,
    isPhoneNumberHidden: phoneNumberHidden,
    isSmsNotificationEnabled: smsNotificationEnabled,
    location: locationOf(ad),
    photos: photos?.map((uri) => ({ uri, type: 'image/jpeg', key: newUuid() })),
    ownerType: normalizeOwnerType(ownerType),
    status: normalizeClassifiedStatus(status),
    visibility: visibility ? normalizeAdsVisibility(visibility) : undefined,
    servedAudiences: visibility ?? undefined,
  };
}
