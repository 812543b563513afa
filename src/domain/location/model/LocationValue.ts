import { isRecord } from '@/core/isRecord';
import type { Coordinate } from '@/platform/position/Coordinate';
import type { GooglePlace } from './Google';
import type { PlaceAddress, PlaceInfos } from './PlaceInfos';

/** "qvl" is the platform's geocoder; "local" is none: a member's own address, a point of a link or of an answer. */
export type LocationProvider = 'qvl' | 'google' | 'local';

/** How a place came to be selected on the map. */
export enum FocusType {
  CLICKED = 0,
  /** @public */
  USER_DEFAULT = 1,
  SEARCHED = 2,
  PREV_SEARCH = 3,
  /** @public */
  GEOLOCATION = 4,
}

// Recent places are kept on the device under these very names.
interface Located {
  /** The Google place id or the OpenStreetMap id; empty when there is none. */
  id: string;
  name: string;
  /** The line under the name. */
  infos: string;
  /** The extent of the place itself, in kilometres: 0 for a point. */
  radius: number;
  coordinate: Coordinate;
  focusType?: FocusType;
  /** These three only on the address of an ad. */
  city?: string;
  postalCode?: string;
  countryCode?: string;
}

export interface QvlLocationValue extends Located {
  provider: 'qvl';
  rawInfos: PlaceInfos;
}

export interface GoogleLocationValue extends Located {
  provider: 'google';
  /** The address of a professional profile comes without. */
  rawInfos?: GooglePlace;
}

export interface LocalLocationValue extends Located {
  provider: 'local';
  rawInfos?: { address: PlaceAddress };
}

/** A place whose coordinate is known. */
export type LocationValue = QvlLocationValue | GoogleLocationValue | LocalLocationValue;

export interface LocationSelection {
  locationValue: LocationValue;
  /** What the member added around the place, in kilometres. A search covers this and the place's own radius. */
  radius: number;
}

export const isLocation = (value: unknown): value is LocationValue =>
  !!(value as Partial<Located> | null | undefined)?.coordinate;

export const isQvlLocation = (value: unknown): value is QvlLocationValue =>
  isLocation(value) && value.provider === 'qvl';

export const isGoogleLocation = (value: unknown): value is GoogleLocationValue =>
  isLocation(value) && value.provider === 'google';

export const isLocalLocation = (value: unknown): value is LocalLocationValue =>
  isLocation(value) && value.provider === 'local';

/** For what is read back from the device: screens count on a place's name, and on the platform's record of it. */
export const isWholeLocation = (value: unknown): value is LocationValue =>
  isLocation(value) && typeof value.name === 'string' && (value.provider !== 'qvl' || isRecord(value.rawInfos));

export function isLocationSelection(value: unknown): value is LocationSelection {
  const { locationValue, radius } = (value ?? {}) as Partial<LocationSelection>;
  return isWholeLocation(locationValue) && typeof radius === 'number';
}

/** `type` is one of Google's: "locality", "postal_code", "country"… */
export const getAddressPartFromGoogleLocation = ({ rawInfos }: GoogleLocationValue, type: string) =>
  rawInfos?.address_components?.find(({ types }) => types.includes(type))?.short_name;

/** The location of an ad, as the ads API takes it. */
export const toNewClassifiedLocationResponse = (location: LocationValue) => ({
  address: location.name,
  latitude: location.coordinate.latitude,
  longitude: location.coordinate.longitude,
  placeId: isGoogleLocation(location) ? location.rawInfos?.place_id : undefined,
});
