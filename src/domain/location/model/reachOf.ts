import { crowDistance } from './geometry';
import { LocationType } from './LocationType';
import { isQvlLocation, type LocationValue } from './LocationValue';
import type { PlaceInfos } from './PlaceInfos';

const { COUNTRY, STATE, COUNTY, ADMINISTRATIVE, ISLAND, SUBURB } = LocationType;
const AREAS: unknown[] = [COUNTRY, STATE, COUNTY, ADMINISTRATIVE, ISLAND, SUBURB];

/** Most boxes that reach farther hold land overseas. */
const WIDE_KM = 1000;

/**
 * How far an area's land lies from its centre, in kilometres. The box of France holds Réunion and Tahiti too, and
 * spans the world: beyond `WIDE_KM`, no side counts for more than twice the way to the nearer border.
 */
export function extentOf({ latitude, longitude, boundingBox, radius = 0 }: PlaceInfos) {
  if (!boundingBox || radius <= WIDE_KM) return radius;
  const [south, north] = boundingBox;
  const toBorder = Math.min(...[south, north].map((border) => crowDistance(latitude, longitude, border, longitude)));
  return Math.min(radius, Math.ceil(2 * toBorder));
}

/** How far a search for this place looks, before the member adds anything: a town's keeps to its centre. */
export function reachOf(place: LocationValue) {
  const isArea = isQvlLocation(place) && AREAS.includes(place.rawInfos?.type);
  return Math.max(place.radius ?? 0, isArea ? extentOf(place.rawInfos) : 0);
}
