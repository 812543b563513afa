import { coordinatesOf } from '@/core/coordinatesOf';
import { toInternationalNumber } from '@/forms/phone/toInternationalNumber';
import { splitPhoneNumber } from '../splitPhoneNumber';
import type { ProProfile, ProProfileLocation } from './ProProfile';

interface LocationResponse {
  address?: string;
  latitude?: number;
  longitude?: number;
  placeId?: string;
  /** In kilometres. */
  radius?: number;
  provider?: 'google' | 'locationiq';
  /** These two only in answers. */
  postalCode?: string;
  city?: string;
}

/** A professional profile as the service gives and takes it. */
export interface ProProfileResponse extends Omit<ProProfile, 'legalName' | 'phoneNumber' | 'location'> {
  legalName?: string | null;
  /** International, without spaces. */
  phoneNumber?: string | null;
  location?: LocationResponse | null;
}

function normalizeLocation(location: LocationResponse): ProProfileLocation | undefined {
  const { address, placeId, radius, postalCode, city } = location;
  const { latitude, longitude } = coordinatesOf(location);
  if (!address || !latitude || !longitude || !placeId) return undefined;
  const provider = 'google';
  return {
    locationValue: { coordinate: { latitude, longitude }, id: placeId, infos: '', name: address, radius: 0, provider },
    radius: radius || 0,
    provider,
    placeId,
    postalCode,
    city,
  };
}

/** What its owner may empty. The service leaves out what has no value, and the record is merged over the held one. */
const EMPTIED_FIELDS: ProProfile = {
  activityCategoryOther: undefined,
  activityDescription: undefined,
  jobs: undefined,
  companyName: undefined,
  siren: undefined,
  website: undefined,
  companyDescription: undefined,
};

export function normalizeProProfile({ phoneNumber, location, ...fields }: ProProfileResponse): ProProfile {
  const { countryCode, number = '' } = splitPhoneNumber(phoneNumber);
  return {
    ...EMPTIED_FIELDS,
    ...fields,
    phoneNumber: { countryCode: countryCode ? `+${countryCode}` : '', number },
    legalName: fields.legalName ?? '',
    // Written even without a value: the record is merged over the held one, which would bring these two back.
    location: normalizeLocation(location ?? {}),
    activeSubscriptionId: fields.activeSubscriptionId ?? undefined,
  };
}

function toLocationResponse(location?: ProProfileLocation): LocationResponse | undefined {
  const place = location?.locationValue;
  if (!place?.name || !place.coordinate?.latitude || !place.coordinate.longitude) return undefined;
  return {
    address: place.name,
    latitude: place.coordinate.latitude,
    longitude: place.coordinate.longitude,
    radius: (location?.radius ?? 0) + (place.radius ?? 0),
    placeId: place.id,
    provider: place.provider === 'google' ? 'google' : 'locationiq',
  };
}

export const toProProfileResponse = ({ phoneNumber, location, ...fields }: ProProfile): ProProfileResponse => ({
  ...fields,
  phoneNumber: toInternationalNumber(phoneNumber?.number, phoneNumber?.countryCode),
  location: toLocationResponse(location),
});

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileList: ProProfileResponse[];
    updateProProfile: ProProfileResponse;
  }
}
