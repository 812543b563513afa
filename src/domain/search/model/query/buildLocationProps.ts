import { LocationType } from '@/domain/location/model/LocationType';
import { isGoogleLocation, isQvlLocation } from '@/domain/location/model/LocationValue';
import { reachOf } from '@/domain/location/model/reachOf';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { ActiveFilters } from '../filters/ActiveFilters';

interface LocationProps {
  lat?: number;
  lon?: number;
  radius?: number;
  osmIds?: string[];
  googlePlaceIds?: string[];
}

const { STATE, COUNTY, CITY, TOWN, VILLAGE, ADMINISTRATIVE, STREET } = LocationType;

/** The service finds ads by the id of these. Countries, islands and suburbs are searched as circles. */
const KINDS_SEARCHED_BY_ID: unknown[] = [STATE, COUNTY, CITY, TOWN, VILLAGE, ADMINISTRATIVE, STREET];
const GOOGLE_TYPES_WITHOUT_BORDER = ['neighborhood', 'natural_feature'];
const GOOGLE_REGIONS = ['country', 'administrative_area_level_1', 'administrative_area_level_2', 'colloquial_area'];

function isGooglePlaceOf(types: string[], { location }: ActiveFilters) {
  const place = location?.locationValue;
  return isGoogleLocation(place) && !!place.rawInfos?.types?.some((type) => types.includes(type));
}

/** The map's area never narrows the search of a whole region. */
export const isLocationTypeWithNoBoundingBox = (search: ActiveFilters) => isGooglePlaceOf(GOOGLE_REGIONS, search);

function shouldIncludeOsmIds({ location }: ActiveFilters) {
  const place = location?.locationValue;
  return isQvlLocation(place) && KINDS_SEARCHED_BY_ID.includes(place.rawInfos?.type) && !location?.radius;
}

/** A place goes to the service as its id, or as a centre and a radius. One of no geocoder means everywhere. */
export function buildLocationProps(search: ActiveFilters): LocationProps {
  const { locationValue: place, radius } = search.location ?? {};
  if (!isGoogleLocation(place) && !isQvlLocation(place)) return {};

  const { latitude: lat, longitude: lon } = place.coordinate;
  const circle = { lat, lon, radius: (radius ?? 0) + reachOf(place) };
  // A link may name a place by its id alone, and a circle without a centre would search everywhere.
  const hasCentre = lat !== undefined && lon !== undefined;

  if (place.provider === 'qvl') {
    const osmIds = [String(place.id)];
    if (shouldIncludeOsmIds(search)) return { osmIds };
    return hasCentre ? circle : { osmIds, radius: radius || undefined };
  }

  const placeId = place.rawInfos?.place_id || place.id;
  if (!placeId) return circle;
  const googlePlaceIds = [placeId];
  if (FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.SEARCH_CLASSIFIED__MIXED_STRATEGY_LOCATION)) {
    return { googlePlaceIds, radius };
  }
  if (!radius && !isGooglePlaceOf(GOOGLE_TYPES_WITHOUT_BORDER, search)) return { googlePlaceIds };
  return hasCentre ? circle : { googlePlaceIds, radius };
}
