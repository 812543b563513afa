/** The kinds of place, as OpenStreetMap calls them. */
export const LocationType = {
  COUNTRY: 'country',
  STATE: 'state',
  COUNTY: 'county',
  CITY: 'city',
  SUBURB: 'suburb',
  TOWN: 'town',
  VILLAGE: 'village',
  ISLAND: 'island',
  ADMINISTRATIVE: 'administrative',
  STREET: 'street',
} as const;
export type LocationType = (typeof LocationType)[keyof typeof LocationType];

function getLocationTypeNominatimType(kind: string) {
  if (kind === LocationType.ADMINISTRATIVE) return 'boundary';
  return Object.values<string>(LocationType).includes(kind) ? 'place' : undefined;
}

/** "place:city,boundary:administrative" */
export const toOsmTags = (kinds: readonly LocationType[]) =>
  kinds.map((kind) => `${getLocationTypeNominatimType(kind)}:${kind}`).join(',');

/** The first one also says what a point of the map is turned into. */
export const searchOsmTags: readonly LocationType[] = [
  'city',
  'country',
  'village',
  'town',
  'island',
  'suburb',
  'state',
  'administrative',
  'county',
];

export const osmTagsAsString = toOsmTags(searchOsmTags);
