import { isDepartmentValid } from './departments';
import { formatLocation } from './locationNames';
import type { PlaceInfos } from './PlaceInfos';

const EXCLUDED_OSM_IDS = [6038068, 406367740, 5482217450, 5316910727, 406368033, 406369196, 406368756];
const KIND_ORDER = ['country', 'state', 'city', 'administrative', 'island', 'town', 'village', 'suburb'];
const SHARED_BY_DUPLICATES = ['state', 'country', 'postCode'] as const;

/** The centre that the geocoder gives an island may lie at one end of it. */
function correctIslandCentroid(place: PlaceInfos): PlaceInfos {
  if (place.type !== 'island' || !place.boundingBox) return place;
  const [south, north, west, east] = place.boundingBox;
  return { ...place, latitude: (south + north) / 2, longitude: (west + east) / 2 };
}

/** Of all administrative areas, members look for French departments only. */
const isLocationSupportedAdminstrative = ({ type, name, address }: PlaceInfos) =>
  type !== 'administrative' || (isDepartmentValid(name) && address?.country === 'France');

const isLocationNotBlacklisted = ({ osmId }: PlaceInfos) => !osmId || !EXCLUDED_OSM_IDS.includes(osmId);

const isOffered = (place: PlaceInfos) =>
  isLocationSupportedAdminstrative(place) && isLocationNotBlacklisted(place) && place.type !== 'county';

const handleRadiusFilter = ({ type }: PlaceInfos) => type === 'city';

/** 0 for two different places. Of two duplicates, -1 keeps the first and 1 the second. */
function handleLocationDuplications(first: PlaceInfos, second: PlaceInfos) {
  const shares = (part: (typeof SHARED_BY_DUPLICATES)[number]) => first.address?.[part] === second.address?.[part];
  const areDuplicates =
    (first.latitude === second.latitude && first.longitude === second.longitude) ||
    SHARED_BY_DUPLICATES.every(shares) ||
    (first.type === 'suburb' && first.displayName === second.displayName && shares('postCode'));
  if (!areDuplicates) return 0;
  // A city often comes twice, as a point and as an area: the area is the one to search in.
  return handleRadiusFilter(first) && handleRadiusFilter(second) && !first.radius && second.radius ? 1 : -1;
}

function removeDuplications(places: PlaceInfos[]) {
  let uniquePlaces: PlaceInfos[] = [];
  for (const place of places) {
    const verdicts = uniquePlaces.map((earlier) => handleLocationDuplications(earlier, place));
    if (!verdicts.includes(-1)) uniquePlaces = [...uniquePlaces.filter((_, index) => verdicts[index] === 0), place];
  }
  return uniquePlaces;
}

const rankOf = ({ type = '' }: PlaceInfos) =>
  KIND_ORDER.includes(type) ? KIND_ORDER.indexOf(type) : KIND_ORDER.length;
const sortLocationType = (first: PlaceInfos, second: PlaceInfos) => rankOf(first) - rankOf(second);
const sortByLocationType = (places: PlaceInfos[]) => [...places].sort(sortLocationType);

/** What a geocoder found, as the list that a member chooses from. */
export function processGeocodingData(places: PlaceInfos[]) {
  const offeredPlaces = places.map(correctIslandCentroid).map(formatLocation).filter(isOffered);
  return sortByLocationType(removeDuplications(offeredPlaces));
}
