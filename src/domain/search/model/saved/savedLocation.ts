import { isDeepEqual } from '@/core/isDeepEqual';
import { isQvlLocation, type LocationSelection, type LocationValue } from '@/domain/location/model/LocationValue';
import type { Coordinate } from '@/platform/position/Coordinate';
import { isFilterSet } from '../filters/ActiveFilters';
import type { LocationFilterConfig } from '../filters/FilterConfig';
import { withoutAbsent, type SearchQuery } from '../query/SearchQuery';
import type { SavedSearchUi, UiLocation } from './SavedSearch';

export function toUiLocation(place?: LocationValue): UiLocation {
  const record = isQvlLocation(place) ? place.rawInfos : undefined;
  return withoutAbsent({
    id: place?.id,
    lat: place?.coordinate?.latitude || undefined,
    lon: place?.coordinate?.longitude || undefined,
    name: place?.name,
    type: record?.type,
    radius: place?.radius,
    country: record?.address?.country,
    postcode: record?.address?.postCode,
    display_name: place?.infos,
  });
}

/** The two ways in which the service answers that a search has no place. */
export const isNoPlace = (location: unknown) => isDeepEqual(location, []) || isDeepEqual(location, { id: 0 });

const isOsmId = (id: string) => /^\d+$/.test(id) && Number(id) < 2 ** 64;

const qvlRecord = (id: string, seen: UiLocation, latitude: number, longitude: number) => ({
  displayName: seen.display_name ?? '',
  address: { country: seen.country, postCode: seen.postcode },
  latitude,
  longitude,
  name: seen.name,
  osmId: parseInt(id, 10),
  radius: seen.radius,
  type: seen.type ?? '',
});

const googleRecord = (seen: UiLocation, lat: number, lng: number) => ({
  place_id: typeof seen.id === 'string' ? seen.id : undefined,
  geometry: { location: { lat, lng }, viewport: { northeast: { lat, lng }, southwest: { lat, lng } } },
});

/** The place of a saved search or of a link. Without an id there is none. */
export function readSavedLocation(
  filter: LocationFilterConfig,
  query: SearchQuery,
  ui: SavedSearchUi,
): LocationSelection | undefined {
  const seen = (!isNoPlace(ui.location) && ui.location) || {};
  const seenId = String(seen.id ?? '');
  const osmIds = query[filter.exactQvlLocationQueryParameterName];
  const isQvl = isFilterSet(osmIds) || isOsmId(seenId);
  const [queriedId] = [isQvl ? osmIds : query[filter.exactGoogleLocationQueryParameterName]].flat();
  const id = seenId || String(queriedId ?? '');
  if (!id) return undefined;

  // A search by id holds no centre, and will need one as soon as the member adds a radius.
  const coordinate = {
    latitude: query[filter.latitudeQueryParameterName] ?? seen.lat,
    longitude: query[filter.longitudeQueryParameterName] ?? seen.lon,
  } as Coordinate;
  const lat = seen.lat ?? coordinate.latitude ?? 0;
  const lon = seen.lon ?? coordinate.longitude ?? 0;

  const place = { id, name: seen.name ?? '', infos: seen.display_name ?? '', radius: seen.radius ?? 0, coordinate };
  return {
    locationValue: isQvl
      ? { ...place, provider: 'qvl', rawInfos: qvlRecord(id, seen, lat, lon) }
      : { ...place, provider: 'google', rawInfos: googleRecord(seen, lat, lon) },
    radius: ui.radius ?? 0,
  };
}
