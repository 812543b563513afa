/*
 * Converts between a search and the parameters of a results address. Writing goes from
 * `fromClassifiedSavedSearch` to `toUrlPath`; reading goes from `fromUrl` to `toClassifiedSearch`.
 * Reading borrows the path of saved searches: the link's place is put into `ui`, so that
 * `fromApiModel` can rebuild the filters and the location together.
 */
import { isRecord } from '@/core/isRecord';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { filterParameters } from '../query/filterParameters';
import { omitAbsent, type SearchQuery } from '../query/SearchQuery';
import { ClassifiedSavedSearchHelper } from './ClassifiedSavedSearchHelper';
import { readSearchLink } from './readSearchLink';
import type { SavedFilters, SavedSearchUi } from './SavedSearch';

const RESULTS_PATH = '/ui/results';

function toClassifiedSavedSearch(link: SearchQuery, config: ClassifiedSearchFiltersConfig) {
  const location = {
    id: link.location_id,
    lat: link.lat,
    lon: link.lon,
    name: link.location_name ?? link.locationDisplayName,
    type: link.location_type ?? link.locationTypes,
    radius: link.location_radius ?? link.locationBaseRadius,
    country: link.country,
    postcode: link.postcode,
    display_name: link.location_display_name,
  };
  // Two radii are kept apart: the one inside `location` is the extent of the place, the outer one
  // what was added around it.
  const ui = { isNotificationAllowed: false, location, radius: link.radius } as SavedSearchUi;
  // `ui` follows the spread so that a link parameter of the same name can't replace it.
  return ClassifiedSavedSearchHelper.fromApiModel({ ...link, ui }, config);
}

const toClassifiedSearch = (link: SearchQuery, config: ClassifiedSearchFiltersConfig) =>
  ClassifiedSavedSearchHelper.toClassifiedSearchFilters(toClassifiedSavedSearch(link, config));

/** Each filter is also written under its parameters, where `fromUrl` looks for it; a range only there. */
function fromClassifiedSavedSearch(
  { ui, location, ...search }: SavedFilters,
  config: ClassifiedSearchFiltersConfig,
): SearchQuery {
  const { id, provider } = location?.locationValue ?? {};
  const uiLocation = ui.location ?? {};
  // Later entries win: a translated parameter replaces a raw field of the same name, and the
  // place's entries replace both. Those without a value stay undefined until `toUrlPath` omits
  // them.
  return {
    ...Object.fromEntries(Object.entries(search).filter(([, value]) => !isRecord(value))),
    ...filterParameters(search, config),
    location_display_name: uiLocation.display_name,
    location_name: uiLocation.name,
    location_type: uiLocation.type,
    location_radius: uiLocation.radius,
    location_id: uiLocation.id,
    country: uiLocation.country,
    postcode: uiLocation.postcode,
    radius: location?.radius,
    osmIds: provider === 'qvl' ? [id] : undefined,
    googlePlaceIds: provider === 'google' ? [id] : undefined,
  };
}

function toUrlPath(link: SearchQuery) {
  // `String` joins a list with commas, so `['en', 'fr']` becomes the single pair
  // `language=en%2Cfr` if that is its key. `readSearchLink` splits such text again for filters
  // with several choices.
  const pairs = Object.entries(omitAbsent(link)).map(
    ([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`,
  );
  return pairs.length > 0 ? `${RESULTS_PATH}?${pairs.join('&')}` : RESULTS_PATH;
}

/** A search as an address of the web site. To open one: `toClassifiedSearch(fromUrl(address, config), config)`. */
export const ClassifiedSearchLinkHelper = {
  fromUrl: readSearchLink,
  toClassifiedSearch,
  fromClassifiedSavedSearch,
  toUrlPath,
};
