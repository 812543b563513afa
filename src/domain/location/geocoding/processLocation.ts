/*
 * Decides whether a place needs an outline, then takes it from `outlineCache` or else from the
 * platform's geocoder, and stores what it fetched.
 */
import { logger } from '@/core/logger';
import { FocusType, isQvlLocation, type LocationValue, type QvlLocationValue } from '../model/LocationValue';
import { isQvlPrediction, type Prediction } from '../model/Prediction';
import { GeolocationServiceQVLLocation } from './GeolocationServiceQVLLocation';
import { outlineCache } from './outlineCache';

/** Completes an area of the platform's geocoder with its outline. Anything else, or on a failure, stays as it is. */
export async function processLocation<Place extends LocationValue | Prediction>(
  place: Place,
): Promise<Place | QvlLocationValue> {
  if (!isQvlLocation(place) && !isQvlPrediction(place)) return place;
  const { id, rawInfos } = place;
  // A place without type counts as a relation, and is asked for as one.
  const osmType = rawInfos.osmType ?? 'relation';
  if (osmType !== 'relation' || rawInfos.geojson) return place;

  const geojson = outlineCache.get(id);
  // A copy, so that the caller's place isn't changed.
  if (geojson) return { ...place, rawInfos: { ...rawInfos, geojson } };

  const result = await GeolocationServiceQVLLocation.getLocationDetails({ ...rawInfos, osmType });
  if (!result.ok) {
    logger.warn('The outline of a place could not be loaded', result.error);
    return place;
  }
  // Reached only on success, so a failure is asked for again next time.
  outlineCache.add(result.value.id, result.value.rawInfos.geojson);
  return { ...result.value, focusType: FocusType.SEARCHED };
}
