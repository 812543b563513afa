import { isDeepEqual } from '@/core/isDeepEqual';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { getDefaultConfigForSelectedProps } from '@/domain/search/model/filters/applicableFilters';
import type { ClassifiedSearchFiltersConfig } from '@/domain/search/model/filters/FilterConfig';
import { ClassifiedSearchFiltersHelper } from '@/domain/search/model/query/ClassifiedSearchFiltersHelper';
import { ClassifiedSavedSearchHelper } from '@/domain/search/model/saved/ClassifiedSavedSearchHelper';
import { ClassifiedSearchLinkHelper } from '@/domain/search/model/saved/ClassifiedSearchLinkHelper';
import type { SavedSearch } from '@/domain/search/model/saved/SavedSearch';

const { fromUrl, toClassifiedSearch } = ClassifiedSearchLinkHelper;
const { toApiModel, fromApiModel, toClassifiedSearchFilters } = ClassifiedSavedSearchHelper;

/** What a search asks the service once it has been saved and read back, whatever the order and type of its values. */
function queryOf(search: ActiveFilters, config: ClassifiedSearchFiltersConfig) {
  const saved = ClassifiedSearchFiltersHelper.toClassifiedSavedSearch(search, { isNotificationAllowed: true });
  const { ui: _ui, ...query } = toApiModel(fromApiModel(toApiModel(saved, config), config), config);
  return Object.fromEntries(Object.entries(query).map(([name, value]) => [name, [value].flat().map(String).sort()]));
}

const subjectOf = ({ category, terms }: ActiveFilters) => `${category || ''} ${terms || ''}`;

/**
 * The saved search that stands for this one: it asks the same, or does once it is run over the defaults. One that was
 * opened by its own address asks what that does, which names a place without its centre.
 */
export function findSavedSearch<Saved extends SavedSearch>(
  list: readonly Saved[],
  search: ActiveFilters,
  config: ClassifiedSearchFiltersConfig,
) {
  const wantedQuery = queryOf(search, config);
  const asksTheSame = (other: ActiveFilters) => isDeepEqual(queryOf(other, config), wantedQuery);
  const withDefaults = (other: ActiveFilters) => ({ ...getDefaultConfigForSelectedProps(other, config), ...other });
  // On a phone, comparing queries takes a while, and this runs at each change of the search.
  const candidates = list.filter(({ search: other }) => subjectOf(other) === subjectOf(search));
  return (
    candidates.find((saved) => asksTheSame(toClassifiedSearchFilters(saved.search))) ??
    candidates.find((saved) => asksTheSame(withDefaults(toClassifiedSearchFilters(saved.search)))) ??
    (search.location &&
      candidates.find(({ path }) => asksTheSame(withDefaults(toClassifiedSearch(fromUrl(path, config), config)))))
  );
}
