import type { Geometry } from 'geojson';
import { GeoJsonType } from './GeoJsonType';
import { LocationType } from './LocationType';
import { getAddressPartFromGoogleLocation, isGoogleLocation, isQvlLocation, type LocationValue } from './LocationValue';

const GOOGLE_AREAS = ['administrative_area_level_1', 'administrative_area_level_2', 'country'];
const SETTLEMENTS: LocationType[] = ['city', 'island', 'town', 'village', 'suburb'];

/** "Lyon, Auvergne-Rhône-Alpes, France" */
export const formatAddress = (location?: LocationValue) => [location?.name, location?.infos].filter(Boolean).join(', ');

/** One searches around a town, but within a region or a country. */
export function takesRadius(location: LocationValue) {
  if (isGoogleLocation(location)) return !!location.rawInfos?.types?.every((type) => !GOOGLE_AREAS.includes(type));
  return isQvlLocation(location) && SETTLEMENTS.some((kind) => kind === location.rawInfos.type);
}

/** "Lyon (69006)". Google names a postcode by itself: its town then says more. */
export function nameWithPostcode(location: LocationValue) {
  let { name } = location;
  let postcode = isQvlLocation(location) ? location.rawInfos.address?.postCode : undefined;
  if (isGoogleLocation(location)) {
    postcode = getAddressPartFromGoogleLocation(location, 'postal_code');
    if (name === postcode) name = getAddressPartFromGoogleLocation(location, 'locality') ?? name;
  }
  return postcode ? `${name} (${postcode})` : name;
}

/** The boundary that a map draws in place of the circle. A point has none, and an island keeps its circle. */
export function outlineOf(location?: LocationValue): Geometry | undefined {
  if (!isQvlLocation(location)) return;
  const { geojson, type } = location.rawInfos;
  return geojson?.type === GeoJsonType.POINT || type === LocationType.ISLAND ? undefined : geojson;
}
