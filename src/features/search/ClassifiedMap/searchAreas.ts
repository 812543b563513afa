import {
  getCenterWithDeltasFromBounds,
  getCoordinateWithDeltasFromGeometry,
  getDeltas,
  viewportOfGeometry,
} from '@/domain/location/model/geometry';
import { isGoogleLocation, isQvlLocation, type LocationSelection } from '@/domain/location/model/LocationValue';
import { extentOf } from '@/domain/location/model/reachOf';
import {
  hasFiltersBoundingBox,
  NO_BOUNDING_BOX,
  type ActiveFilters,
  type BoundingBoxFilters,
} from '@/domain/search/model/filters/ActiveFilters';
import type { Coordinate, MapRegion } from '@/platform/position/Coordinate';

const PLACE_SPANS = { latitudeDelta: 0.2, longitudeDelta: 0.2 };

function geometryOf(selection?: LocationSelection) {
  const place = selection?.locationValue;
  const geometry = isGoogleLocation(place) ? place.rawInfos?.geometry : undefined;
  return geometry?.viewport && geometry;
}

// A place that comes from a link may have an id alone.
const isPoint = (point?: Coordinate): point is Coordinate =>
  Number.isFinite(point?.latitude) && Number.isFinite(point?.longitude);

export const boxOfCorners = (southWest: Coordinate, northEast: Coordinate): BoundingBoxFilters => ({
  latitude_min: String(southWest.latitude),
  latitude_max: String(northEast.latitude),
  longitude_min: String(southWest.longitude),
  longitude_max: String(northEast.longitude),
});

/** A place with its own viewport, or else without any box: in the former one, another town would find nothing. */
export function filtersOfPlace(location?: LocationSelection): ActiveFilters {
  const geometry = geometryOf(location);
  const viewport = geometry && viewportOfGeometry(geometry);
  return { location, ...(viewport ? boxOfCorners(viewport.southwest, viewport.northeast) : NO_BOUNDING_BOX) };
}

export function getRegionFromLocation(selection?: LocationSelection): MapRegion | null {
  const geometry = geometryOf(selection);
  if (geometry) return getCoordinateWithDeltasFromGeometry(geometry);
  const place = selection?.locationValue;
  if (!isPoint(place?.coordinate)) return null;
  const { latitude, longitude } = place.coordinate;
  // A region or an island reaches far beyond a town: so close, none of its homes would be in sight.
  const spans = getDeltas(place.coordinate, isQvlLocation(place) ? 1000 * extentOf(place.rawInfos) : 0);
  return {
    latitude,
    longitude,
    latitudeDelta: Math.max(spans.latitudeDelta, PLACE_SPANS.latitudeDelta),
    longitudeDelta: Math.max(spans.longitudeDelta, PLACE_SPANS.longitudeDelta),
  };
}

export function regionOfBox(search: ActiveFilters) {
  if (!hasFiltersBoundingBox(search)) return null;
  const southWest = { latitude: Number(search.latitude_min), longitude: Number(search.longitude_min) };
  const northEast = { latitude: Number(search.latitude_max), longitude: Number(search.longitude_max) };
  return isPoint(southWest) && isPoint(northEast) ? getCenterWithDeltasFromBounds(southWest, northEast) : null;
}

/** Where a search looks: at its place, or else at its box. */
export function regionOfSearch(search: ActiveFilters) {
  const place = search.location?.locationValue;
  return place?.id && isPoint(place.coordinate) ? getRegionFromLocation(search.location) : regionOfBox(search);
}
