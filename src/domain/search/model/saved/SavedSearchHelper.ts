/*
 * Prepares a search for saving and reads saved ones back. `formatPayload` builds the record with
 * its name, address and filters, and `toApiModel` then swaps the filters for the stored query.
 * `normalizeSavedSearch` does the reverse for an answer of the service.
 */
import type { ActiveFilters } from '../filters/ActiveFilters';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { ClassifiedSearchFiltersHelper } from '../query/ClassifiedSearchFiltersHelper';
import { ClassifiedSavedSearchHelper } from './ClassifiedSavedSearchHelper';
import { ClassifiedSearchLinkHelper } from './ClassifiedSearchLinkHelper';
import { isNoPlace } from './savedLocation';
import type { NewSavedSearch, SavedSearch, SavedSearchResponse } from './SavedSearch';

/** A search that finds too many ads would never stop alerting: it is saved without, and stays so. */
export function formatPayload(
  activeFilters: ActiveFilters,
  name: string,
  hasTooManyResults: boolean,
  config: ClassifiedSearchFiltersConfig,
): NewSavedSearch {
  const isNotificationAllowed = !hasTooManyResults;
  // This has to come before the address is made, which takes the name, type and extent of the
  // place from the `ui` added here.
  const search = ClassifiedSearchFiltersHelper.toClassifiedSavedSearch(activeFilters, { isNotificationAllowed });
  const parameters = ClassifiedSearchLinkHelper.fromClassifiedSavedSearch(search, config);
  const path = ClassifiedSearchLinkHelper.toUrlPath(parameters);
  return { name, path, search, notificationEnabled: isNotificationAllowed };
}

const toApiModel = ({ search, ...record }: NewSavedSearch, config: ClassifiedSearchFiltersConfig) => ({
  ...record,
  search: ClassifiedSavedSearchHelper.toApiModel(search, config),
});

export const SavedSearchHelper = { toApiModel };

export function normalizeSavedSearch(
  { type: _type, search: savedQuery, ...record }: SavedSearchResponse,
  config: ClassifiedSearchFiltersConfig,
): SavedSearch {
  // A record without a search is read as an empty query. The result still has a `ui`, which the
  // next line relies on.
  const search = ClassifiedSavedSearchHelper.fromApiModel(savedQuery ?? {}, config);
  const { location, ...placeless } = search.ui;
  // Only the place in `ui` is removed when it stands for none; the filters and the rest of `ui`
  // stay as read.
  return { ...record, search: isNoPlace(location) ? { ...search, ui: placeless } : search };
}
