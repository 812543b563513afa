export interface Point {
  latitude: number;
  longitude: number;
}

export type Box = [south: number, north: number, west: number, east: number];

/** The corners of an outline, as GeoJSON writes them. */
export type Outline = [longitude: number, latitude: number][];

/** OpenStreetMap's kinds, and the postcodes that only Google knows. A department is "administrative". */
export type PlaceKind =
  | 'country'
  | 'state'
  | 'administrative'
  | 'county'
  | 'island'
  | 'city'
  | 'town'
  | 'village'
  | 'suburb'
  | 'postcode'
  | 'street'
  | 'house';

/** What lies around a place, as far as it has a meaning: a region has no town. */
export interface Address {
  number?: string;
  street?: string;
  zip?: string;
  city?: string;
  department?: string;
  state?: string;
  /** "FR" */
  country: string;
}

export interface Place extends Address, Point {
  osmId: number;
  /** Absent from the oddities of OpenStreetMap, which Google doesn't have. */
  googleId?: string;
  kind: PlaceKind;
  name: string;
  /** A mere point has neither. */
  box?: Box;
  outline?: Outline;
}
