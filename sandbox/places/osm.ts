import { gazetteer } from './gazetteer';
import { countryName, matching, nameOf, nearest } from './lookUp';
import type { Place, PlaceKind, Point } from './Place';

/** What is found at each zoom of a reverse geocoding, and at those before it. */
const KINDS_BY_ZOOM: [zoom: number, kinds: PlaceKind[]][] = [
  [3, ['country']],
  [5, ['state']],
  [8, ['county', 'administrative']],
  [10, ['city', 'town', 'village']],
  [14, ['suburb']],
  [16, ['street']],
];

const known = gazetteer.filter(({ kind }) => kind !== 'postcode');

const classOf = ({ kind }: Place) => (kind === 'administrative' ? 'boundary' : 'place');

/** `tag` is a list such as "place:city,boundary:administrative". */
export function searchOsm(text?: string, tag?: string, limit = 10) {
  const allowed = known.filter((place) => !tag || tag.split(',').includes(`${classOf(place)}:${place.kind}`));
  return matching(allowed, text).slice(0, limit);
}

export function reverseOsm(point: Point, zoom?: string) {
  const [, kinds = ['house']] = KINDS_BY_ZOOM.find(([upTo]) => Number(zoom) <= upTo) ?? [];
  const ofKind = known.filter(({ kind, box }) => box && kinds.includes(kind));
  return nearest(ofKind, point);
}

function osmTypeOf({ kind, box }: Place) {
  if (!box || kind === 'house') return 'node';
  return kind === 'street' ? 'way' : 'relation';
}

/** An id means nothing without its type: a node and a relation may have the same. */
export const findOsm = (id?: string, type?: string) =>
  known.find((place) => `${place.osmId}` === id && osmTypeOf(place) === type);

/** The outline of an area, when it is asked for; else its centre. */
export const toGeometry = (place: Place, withOutline: boolean) =>
  withOutline && place.outline && osmTypeOf(place) === 'relation'
    ? { type: 'Polygon', coordinates: [[...place.outline, place.outline[0]]] }
    : { type: 'Point', coordinates: [place.longitude, place.latitude] };

export function toLocationIQPlace(place: Place, language?: string) {
  const { kind, number, street, city, department, state, zip } = place;
  const name = nameOf(place, language);
  const country = countryName(place.country, language);
  return {
    place_id: `32${place.osmId}`,
    osm_id: `${place.osmId}`,
    osm_type: osmTypeOf(place),
    class: classOf(place),
    type: kind,
    lat: `${place.latitude}`,
    lon: `${place.longitude}`,
    boundingbox: place.box?.map(String),
    display_name: [...new Set([name, city, department, state, zip, country])].filter(Boolean).join(', '),
    address: {
      name,
      house_number: number,
      road: street,
      suburb: kind === 'suburb' ? name : undefined,
      [kind === 'town' || kind === 'village' ? kind : 'city']: city,
      county: department,
      state,
      postcode: zip,
      country,
      country_code: place.country.toLowerCase(),
    },
  };
}

/** The platform asks LocationIQ, renames what it gets, and hands the address on untouched under `extra`. */
export function toPlatformPlace(place: Place, language?: string) {
  const { address, ...found } = toLocationIQPlace(place, language);
  return {
    osmId: found.osm_id,
    osmType: found.osm_type,
    class: found.class,
    type: found.type,
    displayName: found.display_name,
    latitude: found.lat,
    longitude: found.lon,
    boundingBox: found.boundingbox,
    details: {
      name: address.name,
      street: place.street,
      postalCode: place.zip,
      city: place.city,
      state: place.state,
      country: address.country,
      countryCode: place.country,
    },
    extra: { address },
  };
}
