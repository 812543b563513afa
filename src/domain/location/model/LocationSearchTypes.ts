import { searchOsmTags, type LocationType } from './LocationType';

/** The kinds of place that each provider may answer with. An empty or missing list allows all. */
export interface LocationSearchTypes {
  qvl?: readonly LocationType[];
  google?: readonly string[];
}

export const SEARCH_TYPES = {
  /** The location filter of a search, and the home location. */
  filter: { qvl: searchOsmTags, google: ['political', 'postal_code', 'neighborhood', 'natural_feature'] },
  vacationRental: { qvl: searchOsmTags, google: [] },
  adCreation: { qvl: searchOsmTags, google: ['street_address', 'street_number', 'route', 'postal_code', 'locality'] },
} satisfies Record<string, LocationSearchTypes>;
