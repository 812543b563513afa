/*
 * Gives a gazetteer place the forms that Google's answers have: a full place for geocoding and
 * details, a shorter suggestion for autocompletion. Both take their types from `GOOGLE_TYPES` and
 * put names of countries in the language asked for.
 */
import { countryName, nameOf } from './lookUp';
import type { Place, PlaceKind } from './Place';

/**
 * Also read as a filter by `placesOf`, so a change here alters what a search by type finds.
 * Cities, towns and villages are all "locality", and can't be told apart by it.
 */
export const GOOGLE_TYPES: Record<PlaceKind, string[]> = {
  country: ['country', 'political'],
  state: ['administrative_area_level_1', 'political'],
  administrative: ['administrative_area_level_2', 'political'],
  county: ['administrative_area_level_3', 'political'],
  island: ['natural_feature', 'establishment'],
  city: ['locality', 'political'],
  town: ['locality', 'political'],
  village: ['locality', 'political'],
  suburb: ['neighborhood', 'political'],
  postcode: ['postal_code'],
  street: ['route'],
  house: ['street_address'],
};

function addressComponents(place: Place, language?: string) {
  const rows: [types: string[], long?: string, short?: string][] = [
    [['street_number'], place.number],
    [GOOGLE_TYPES.street, place.street],
    [GOOGLE_TYPES.city, place.city],
    [GOOGLE_TYPES.administrative, place.department],
    [GOOGLE_TYPES.state, place.state],
    [GOOGLE_TYPES.country, countryName(place.country, language), place.country],
    [GOOGLE_TYPES.postcode, place.zip],
  ];
  // Parts that the place lacks are dropped. The short name repeats the long one except for a
  // country, where it is the code: "France" and "FR".
  return rows.flatMap(([types, long, short = long]) => (long ? [{ long_name: long, short_name: short, types }] : []));
}

/** "27 Rue des Tilleuls, 69003 Lyon, France" */
function formattedAddress(place: Place, language?: string) {
  const { kind, name, zip, city } = place;
  // These names would appear twice: the country ends the address anyway, and a postcode or a town
  // is already in "69003 Lyon".
  const isSaidLater = kind === 'country' || kind === 'postcode' || name === city;
  const parts = [!isSaidLater && name, city && `${zip} ${city}`, countryName(place.country, language)];
  return parts.filter(Boolean).join(', ');
}

export function toGooglePlace(place: Place, language?: string) {
  const { latitude, longitude } = place;
  // A place without a box gets a viewport shrunk to its own point.
  const [south, north, west, east] = place.box ?? [latitude, latitude, longitude, longitude];
  return {
    place_id: place.googleId,
    types: GOOGLE_TYPES[place.kind],
    formatted_address: formattedAddress(place, language),
    address_components: addressComponents(place, language),
    geometry: {
      location: { lat: latitude, lng: longitude },
      viewport: { northeast: { lat: north, lng: east }, southwest: { lat: south, lng: west } },
    },
  };
}

export function toGoogleSuggestion(place: Place, language?: string) {
  const main = nameOf(place, language);
  // Leaves out what the main text already says: a town gives "Lyon, France", and a country stands
  // alone, with no secondary text.
  const around = [place.city, countryName(place.country, language)].filter((part) => part && part !== main);
  return {
    place_id: place.googleId,
    description: [main, ...around].join(', '),
    structured_formatting: { main_text: main, secondary_text: around.join(', ') || undefined },
    types: [...GOOGLE_TYPES[place.kind], 'geocode'],
  };
}
