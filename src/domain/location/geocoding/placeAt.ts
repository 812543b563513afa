import type { Coordinate } from '@/platform/position/Coordinate';
import type { LocationSearchTypes } from '../model/LocationSearchTypes';
import type { LocationProvider, LocationValue } from '../model/LocationValue';
import type { GeocodingResult } from './GeocodingResult';
import { GeolocationServiceGoogle } from './GeolocationServiceGoogle';
import { GeolocationServiceQVLLocation } from './GeolocationServiceQVLLocation';

/** Whom a picker asks, and for which kinds of place. Unless it is Google, it is the platform's geocoder. */
export interface Geocoding {
  provider?: LocationProvider;
  searchTypes?: LocationSearchTypes;
}

export function placeAt(
  coordinate: Coordinate,
  { provider, searchTypes }: Geocoding,
): Promise<GeocodingResult<LocationValue>> {
  return provider === 'google'
    ? GeolocationServiceGoogle.retrieveMarkerDataFromCoordinate(coordinate, { types: searchTypes?.google })
    : GeolocationServiceQVLLocation.retrieveMarkerDataFromCoordinate(coordinate, { type: searchTypes?.qvl?.[0] });
}
