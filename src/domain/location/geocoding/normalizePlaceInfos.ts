/*
 * Brings places from the platform and from LocationIQ to the one shape, `PlaceInfos`, that the
 * geocoders work with. LocationIQ's fields are first renamed to the platform's, then go through
 * the same conversion, so the rules on ids, numbers and radius are written once.
 */
import { getRadius, viewportOfBox } from '../model/geometry';
import type { BoundingBox, PlaceAddress, PlaceInfos } from '../model/PlaceInfos';

/**
 * Numbers may arrive as text, and are converted below.
 */
type Figure = number | string;

/** A place as the platform sends it. */
export interface PlatformPlace extends Pick<PlaceInfos, 'osmType' | 'type' | 'class' | 'displayName' | 'extra'> {
  osmId?: Figure | null;
  details?: Omit<PlaceAddress, 'postCode'> & { postalCode?: string };
  boundingBox?: Figure[] | null;
  latitude: Figure;
  longitude: Figure;
}

/** The same place as LocationIQ sends it. */
export interface LocationIQPlace extends Pick<PlaceInfos, 'type' | 'class'> {
  place_id?: string;
  osm_id?: Figure;
  osm_type?: string;
  display_name?: string;
  address?: Omit<PlaceAddress, 'postCode' | 'countryCode'> & { postcode?: string; country_code?: string };
  boundingbox?: string[];
  lat: string;
  lon: string;
}

function normalizeAddress(details: PlatformPlace['details']): PlaceAddress {
  const { postalCode, ...parts } = details ?? {};
  return { ...parts, postCode: postalCode };
}

const normalizeBoundingBox = (box: PlatformPlace['boundingBox']) => box?.map(Number) as BoundingBox | undefined;

/**
 * `place` is spread first, so that converted values replace the raw ones. An `osmId` of `'1003'`
 * becomes 1003; null, a missing one, 0 or a text without leading digits becomes undefined. Without
 * a bounding box the radius is 0.
 */
export function normalizePlaceInfos({ details, osmId, ...place }: PlatformPlace): PlaceInfos {
  const boundingBox = normalizeBoundingBox(place.boundingBox);
  return {
    ...place,
    osmId: Number.parseInt(String(osmId), 10) || undefined,
    name: details?.name,
    address: normalizeAddress(details),
    boundingBox,
    latitude: Number(place.latitude),
    longitude: Number(place.longitude),
    radius: boundingBox ? getRadius(viewportOfBox(boundingBox)) : 0,
  };
}

export function normalizeLocationIQPlace(place: LocationIQPlace): PlaceInfos {
  const { place_id, osm_id, osm_type, display_name, address, boundingbox, lat, lon, ...rest } = place;
  const { postcode, country_code, ...parts } = address ?? {};
  const infos = normalizePlaceInfos({
    ...rest,
    osmId: osm_id,
    osmType: osm_type,
    displayName: display_name,
    details: { ...parts, postalCode: postcode, countryCode: country_code },
    boundingBox: boundingbox,
    latitude: lat,
    longitude: lon,
  });
  // Added afterwards, because `PlatformPlace` has no such field.
  return { ...infos, placeId: place_id };
}
