import type { Geometry } from 'geojson';
import type { Coordinate } from '@/platform/position/Coordinate';

export type BoundingBox = [south: number, north: number, west: number, east: number];

export interface PlaceAddress {
  name?: string;
  street?: string;
  postCode?: string;
  city?: string;
  state?: string;
  country?: string;
  countryCode?: string;
}

/**
 * A place of OpenStreetMap. Whatever else the geocoder sent stays in the record. Little is certain: the address of
 * an ad and the place of a saved search fill in only what they know.
 */
export interface PlaceInfos extends Coordinate {
  osmId?: number;
  /** "node", "way" or "relation". */
  osmType?: string;
  /** A `LocationType`, or another kind that the geocoder knows. */
  type?: string;
  class?: string;
  name?: string;
  displayName?: string;
  address?: PlaceAddress;
  boundingBox?: BoundingBox;
  /** Half the diagonal of the box, in whole kilometres. */
  radius?: number;
  placeId?: string;
  /** The address parts under their OpenStreetMap names. */
  extra?: { address?: Record<string, string | undefined> };
  /** The outline, once the details have been asked for. */
  geojson?: Geometry;
}

/** Misspelt as the platform has always received it. */
export const normalizedOsmTypeToLongString = (osmType?: string) => osmType ?? 'unknwown';
