import type { Coordinate, MapRegion } from '@/platform/position/Coordinate';
import type { GoogleGeometry, GoogleLatLng } from './Google';
import { DEFAULT_LATITUDE_DELTA, DEFAULT_LONGITUDE_DELTA } from './mapDefaults';
import type { BoundingBox } from './PlaceInfos';

export interface Viewport {
  northeast: Coordinate;
  southwest: Coordinate;
}

const EARTH_RADIUS_KM = 6371;
const RADIANS = Math.PI / 180;
const METRES_A_DEGREE = EARTH_RADIUS_KM * 1000 * RADIANS;

export const fromLatLng = ({ lat, lng }: GoogleLatLng): Coordinate => ({ latitude: lat, longitude: lng });

export const viewportOfGeometry = ({ viewport }: GoogleGeometry): Viewport => ({
  northeast: fromLatLng(viewport.northeast),
  southwest: fromLatLng(viewport.southwest),
});

export const viewportOfBox = ([south, north, west, east]: BoundingBox): Viewport => ({
  northeast: { latitude: north, longitude: east },
  southwest: { latitude: south, longitude: west },
});

/** As the crow flies, in kilometres. */
export function crowDistance(latitude1: number, longitude1: number, latitude2: number, longitude2: number) {
  const haversine = (degrees: number) => Math.sin((degrees * RADIANS) / 2) ** 2;
  const narrowing = Math.cos(latitude1 * RADIANS) * Math.cos(latitude2 * RADIANS);
  const arc = haversine(latitude2 - latitude1) + narrowing * haversine(longitude2 - longitude1);
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(Math.min(arc, 1)));
}

/** Of the circle that holds the viewport, in whole kilometres. The corners may be swapped. */
export const getRadius = ({ northeast, southwest }: Viewport) =>
  Math.ceil(crowDistance(northeast.latitude, northeast.longitude, southwest.latitude, southwest.longitude) / 2);

/** The spans that show `metres` on every side of the centre. */
export function getDeltas({ latitude }: Coordinate, metres: number) {
  const degrees = (2 * metres) / METRES_A_DEGREE;
  return {
    latitudeDelta: Math.min(degrees, 180),
    longitudeDelta: Math.min(degrees / Math.cos(latitude * RADIANS), 360),
  };
}

export function getCenterWithDeltasFromBounds(southwest: Coordinate, northeast: Coordinate): MapRegion {
  const height = northeast.latitude - southwest.latitude;
  // Across the date line the eastern edge has the smaller longitude.
  const width = northeast.longitude - southwest.longitude + (northeast.longitude < southwest.longitude ? 360 : 0);
  const longitude = southwest.longitude + width / 2;
  return {
    latitude: southwest.latitude + height / 2,
    longitude: longitude > 180 ? longitude - 360 : longitude,
    // A saved search keeps a single point of its place: the map would zoom in to the pavement.
    latitudeDelta: Math.abs(height) || DEFAULT_LATITUDE_DELTA,
    longitudeDelta: width || DEFAULT_LONGITUDE_DELTA,
  };
}

export function getCoordinateWithDeltasFromGeometry(geometry: GoogleGeometry) {
  const { southwest, northeast } = viewportOfGeometry(geometry);
  return getCenterWithDeltasFromBounds(southwest, northeast);
}
