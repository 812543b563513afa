/*
 * Converts a chosen place to the flat form kept in a saved search, and rebuilds a place from that
 * form or from a link's query. Saving goes through toUiLocation, which keeps a few fields of the
 * full record. Reading goes through readSavedLocation, which settles the id first, since the id
 * and the query decide which provider's record is built around the same common fields.
 */
import { isDeepEqual } from '@/core/isDeepEqual';
import { isQvlLocation, type LocationSelection, type LocationValue } from '@/domain/location/model/LocationValue';
import { reachOf } from '@/domain/location/model/reachOf';
import type { Coordinate } from '@/platform/position/Coordinate';
import { isFilterSet } from '../filters/ActiveFilters';
import type { LocationFilterConfig } from '../filters/FilterConfig';
import { omitAbsent, type SearchQuery } from '../query/SearchQuery';
import type { SavedSearchUi, UiLocation } from './SavedSearch';

/**
 * A coordinate of 0 is turned into undefined, so it is not stored as a position. Type, country and
 * postcode come from a qvl record; for another provider they are absent.
 */
export function toUiLocation(place?: LocationValue): UiLocation {
  const record = isQvlLocation(place) ? place.rawInfos : undefined;
  return omitAbsent({
    id: place?.id,
    lat: place?.coordinate?.latitude || undefined,
    lon: place?.coordinate?.longitude || undefined,
    name: place?.name,
    type: record?.type,
    radius: place && reachOf(place),
    country: record?.address?.country,
    postcode: record?.address?.postCode,
    display_name: place?.infos,
  });
}

/** The two ways in which the service answers that a search has no place. */
export const isNoPlace = (location: unknown) => isDeepEqual(location, []) || isDeepEqual(location, { id: 0 });

/**
 * Digits alone are not enough: twenty nines exceed 2 ** 64, so such an id is read as a Google one.
 */
const isOsmId = (id: string) => /^\d+$/.test(id) && Number(id) < 2 ** 64;

const qvlRecord = (id: string, uiLocation: UiLocation, latitude: number, longitude: number) => ({
  displayName: uiLocation.display_name ?? '',
  address: { country: uiLocation.country, postCode: uiLocation.postcode },
  latitude,
  longitude,
  name: uiLocation.name,
  osmId: parseInt(id, 10),
  radius: uiLocation.radius,
  type: uiLocation.type ?? '',
});

/**
 * Both viewport corners are the centre itself, so the rebuilt viewport has no extent.
 */
const googleRecord = (uiLocation: UiLocation, lat: number, lng: number) => ({
  place_id: typeof uiLocation.id === 'string' ? uiLocation.id : undefined,
  geometry: { location: { lat, lng }, viewport: { northeast: { lat, lng }, southwest: { lat, lng } } },
});

/** The place of a saved search or of a link. Without an id there is none. */
export function readSavedLocation(
  filter: LocationFilterConfig,
  query: SearchQuery,
  ui: SavedSearchUi,
): LocationSelection | undefined {
  // Both "no place" answers, and a missing location, become an empty object, so the fields below
  // can be read without further checks.
  const uiLocation = (!isNoPlace(ui.location) && ui.location) || {};
  const uiId = String(uiLocation.id ?? '');
  const osmIds = query[filter.exactQvlLocationQueryParameterName];
  const isQvl = isFilterSet(osmIds) || isOsmId(uiId);
  // A parameter may hold one value or a list; flat() levels the two and the first value is taken,
  // so [123, 456] gives 123. The id stored with the search still goes before it.
  const [queriedId] = [isQvl ? osmIds : query[filter.exactGoogleLocationQueryParameterName]].flat();
  const id = uiId || String(queriedId ?? '');
  if (!id) return undefined;

  // A search by id holds no centre, and will need one as soon as the member adds a radius.
  const coordinate = {
    latitude: query[filter.latitudeQueryParameterName] ?? uiLocation.lat,
    longitude: query[filter.longitudeQueryParameterName] ?? uiLocation.lon,
  } as Coordinate;
  // The provider's record needs numbers, hence the final 0, whereas the coordinate above may stay
  // undefined. The order also differs: here the stored position goes before the query's.
  const lat = uiLocation.lat ?? coordinate.latitude ?? 0;
  const lon = uiLocation.lon ?? coordinate.longitude ?? 0;

  const place = {
    id,
    name: uiLocation.name ?? '',
    infos: uiLocation.display_name ?? '',
    radius: uiLocation.radius ?? 0,
    coordinate,
  };
  return {
    locationValue: isQvl
      ? { ...place, provider: 'qvl', rawInfos: qvlRecord(id, uiLocation, lat, lon) }
      : { ...place, provider: 'google', rawInfos: googleRecord(uiLocation, lat, lon) },
    radius: ui.radius ?? 0,
  };
}
