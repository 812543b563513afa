/*
 * Works out what a place is called from its kind and its address. `formatLocation` settles the
 * name, the kind and the display name of a geocoder's answer, and the kind it settles on decides
 * how the display name is put together. The history title and subtitle are separate: they read the
 * kind just as the record holds it.
 */
import type { LocationType } from './LocationType';
import type { PlaceInfos } from './PlaceInfos';

/** The places whose kind the geocoder gets wrong, by OpenStreetMap id. */
const FORCED_KINDS = new Map<number, LocationType>([
  [6838449, 'city'],
  [5804873, 'city'],
  [109390, 'city'],
  [7385, 'administrative'],
]);

/**
 * In order of preference: the first part that is not empty becomes the title.
 */
const TITLE_PARTS = ['village', 'town', 'municipality', 'suburb', 'city_district', 'city', 'name'];

/**
 * Empty and undefined parts leave no stray comma; with no part left the result is an empty string.
 */
const joinParts = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');
/**
 * Without an aside the text comes back as it is, even undefined. Without a text only the brackets
 * remain, and `trim` removes the space before them.
 */
const withBrackets = (text: string | undefined, aside?: string) => (aside ? `${text ?? ''} (${aside})`.trim() : text);

/**
 * A missing id becomes NaN, which matches no key, and an id held as text still finds its number.
 */
const handleLocationTypesExceptions = ({ osmId }: { osmId?: number | string }) => FORCED_KINDS.get(Number(osmId));

/**
 * A forced kind wins over the one sent. Towns and villages count as cities from here on.
 */
const getLocationType = (place: PlaceInfos) =>
  handleLocationTypesExceptions(place) ?? (place.type === 'town' || place.type === 'village' ? 'city' : place.type);

/**
 * `find` skips empty address parts, but `??` does not skip an empty name: that one is returned as
 * the title.
 */
export function getLocationHistoryTitle({ type, address, extra, name, displayName }: PlaceInfos) {
  if (type === 'suburb' && address?.postCode) return address.postCode;
  return TITLE_PARTS.map((part) => extra?.address?.[part]).find(Boolean) ?? name ?? displayName;
}

/**
 * With neither state nor country, an administrative area gets undefined and the default case an
 * empty string.
 */
export function getLocationHistorySubtitle({ type, name, address }: PlaceInfos) {
  const { city, state, country } = address ?? {};
  switch (type) {
    case 'country':
      return name;
    case 'suburb':
      return city || state;
    case 'administrative':
      return joinParts(state, country) || undefined;
    case 'state':
      return country;
    default:
      return joinParts(state, country);
  }
}

/**
 * Expects the name to be filled in already, as `formatLocation` does. A suburb "X" with postcode
 * 29200 in Brest gives "29200 (Brest)": the postcode replaces the name.
 */
function getLocationDisplayName(place: PlaceInfos) {
  const { name } = place;
  const { city, state, country, postCode } = place.address ?? {};
  switch (getLocationType(place)) {
    case 'country':
      return country || name || '';
    case 'suburb':
      return withBrackets(postCode || name, city || state);
    case 'administrative':
      return joinParts(name, state, country);
    case 'state':
      return joinParts(name, country);
    case 'island':
    case 'city':
      return withBrackets(joinParts(name, state, country), postCode);
    default:
      return place.displayName;
  }
}

/** @public */
export const getAnalyticsLocationDisplayName = (location?: { name?: string; displayName?: string }) =>
  location?.name || location?.displayName || undefined;

/**
 * The name is settled first because the display name is built from it: a nameless town in Brest
 * becomes "Brest, Bretagne, France (29200)". The place passed in is left unchanged.
 */
export function formatLocation(place: PlaceInfos): PlaceInfos {
  const named = { ...place, name: place.name || place.address?.city };
  return { ...named, type: getLocationType(named), displayName: getLocationDisplayName(named) };
}
