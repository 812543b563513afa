export const Google = { RESPONSE_STATUS: { OK: 'OK', ZERO_RESULTS: 'ZERO_RESULTS' } } as const;

export interface GoogleLatLng {
  lat: number;
  lng: number;
}

export interface GoogleGeometry {
  location: GoogleLatLng;
  viewport: { northeast: GoogleLatLng; southwest: GoogleLatLng };
}

/** A result of geocoding or of place details. One that is rebuilt from a saved search holds only a few fields. */
export interface GooglePlace {
  place_id?: string;
  types?: string[];
  address_components?: { short_name: string; long_name?: string; types: string[] }[];
  geometry?: GoogleGeometry;
  formatted_address?: string;
}

export interface GoogleSuggestion {
  place_id: string;
  /** A country has no secondary text. */
  structured_formatting: { main_text: string; secondary_text?: string };
  types?: string[];
}

/** What an address is looked for: a search, an ad, or an ad that needs its street. */
export type AutoCompleteType = 'default' | 'creation' | 'preciseCreation';
