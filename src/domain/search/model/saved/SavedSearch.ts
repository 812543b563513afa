import type { ActiveFilters } from '../filters/ActiveFilters';
import type { SearchQuery } from '../query/SearchQuery';

/** The place as the member saw it. */
export interface UiLocation {
  /** The service answers that of a platform place as a number. */
  id?: string | number;
  lat?: number;
  lon?: number;
  name?: string;
  /** The line under the name. */
  display_name?: string;
  /** The place's own extent, in kilometres. */
  radius?: number;
  /** These three only for a platform place. */
  type?: string;
  country?: string;
  postcode?: string;
}

/** What a query alone can't give back. */
export interface SavedSearchUi {
  /** False when the search found too many ads on the day that it was saved. */
  isNotificationAllowed?: boolean;
  location?: UiLocation;
  /** What the member added around the place. */
  radius?: number;
}

export type SavedFilters = ActiveFilters & { ui: SavedSearchUi };

export type ClassifiedSavedSearch = SearchQuery & { ui?: SavedSearchUi | null };

export interface SavedSearch {
  uuid: string;
  name: string;
  /** The address of its results on the web site. */
  path: string;
  search: SavedFilters;
  notificationEnabled: boolean;
}

export type NewSavedSearch = Omit<SavedSearch, 'uuid'>;

export interface SavedSearchResponse extends Omit<SavedSearch, 'search'> {
  search?: ClassifiedSavedSearch | null;
  type?: unknown;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getSavedSearchList: SavedSearchResponse[];
    saveSearch: SavedSearchResponse;
  }
}
