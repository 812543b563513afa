/*
 * Converts a saved search between the filters of the app and the query that the service stores.
 * `fromApiModel` rebuilds filters one by one, each judged by its requirement against those already
 * read. `toApiModel` goes the other way through the ordinary search query and keeps `ui` beside
 * it. `toClassifiedSearchFilters` drops `ui` to give a search that can be run.
 */
import { isFilterSet, type ActiveFilters } from '../filters/ActiveFilters';
import { createExhaustiveFilterGetter } from '../filters/createExhaustiveFilterGetter';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { matchRequirement, orderConfigByRequirements } from '../filters/requirements';
import { ClassifiedSearchFiltersHelper } from '../query/ClassifiedSearchFiltersHelper';
import { omitAbsent, type SearchQuery } from '../query/SearchQuery';
import { readSavedLocation } from './savedLocation';
import type { ClassifiedSavedSearch, SavedFilters, SavedSearchUi } from './SavedSearch';

type SavedParameters = { query: SearchQuery; ui: SavedSearchUi };

const readParameter = ({ queryParameterName }: { queryParameterName: string }, { query }: SavedParameters) =>
  query[queryParameterName];

const valueOf = createExhaustiveFilterGetter<SavedParameters>({
  category: readParameter,
  select: readParameter,
  toggle: readParameter,
  number: readParameter,
  string: readParameter,
  multi_select(filter, saved) {
    const value = readParameter(filter, saved);
    return Array.isArray(value) ? value.map(String) : value;
  },
  // A missing bound gets no key: a query with only the maximum 900 gives `{ max: 900 }`.
  int_range: (filter, { query }) =>
    omitAbsent({ min: query[filter.minQueryParameterName], max: query[filter.maxQueryParameterName] }),
  date_range: (filter, { query }) =>
    omitAbsent({
      startDate: query[filter.startedAtQueryParameterName],
      endDate: query[filter.endedAtQueryParameterName],
    }),
  location: (filter, { query, ui }) => readSavedLocation(filter, query, ui),
});

/** Older searches hold a list of accepted counts where there now is a minimum. */
function smallestOf(counts: unknown) {
  // The arrow function matters: `map` would otherwise pass the index to `parseInt` as its radix.
  // `['4', '5', 'x']` becomes 4 and 5.
  const numbers = Array.isArray(counts) ? counts.map((count) => parseInt(count, 10)).filter(Number.isFinite) : [];
  // Without the length check an empty list would give Infinity. A smallest count of 0 also becomes
  // undefined, so it sets no minimum.
  return (numbers.length > 0 && Math.min(...numbers)) || undefined;
}

function fromApiModel(
  { ui: storedUi, ...query }: ClassifiedSavedSearch,
  { filters }: ClassifiedSearchFiltersConfig,
): SavedFilters {
  const ui = storedUi ?? {};
  const filledFilters: Record<string, unknown> = typeof query.terms === 'string' ? { terms: query.terms } : {};
  // A link without a type will be run with the default one, so its prices and sizes do apply.
  const defaults: Record<string, unknown> = {};

  // A requirement looks at fields filled earlier in this loop, hence the ordering. A filter whose
  // requirement fails is skipped even if the query has a value for it, and filters that depend on
  // it then see no value there.
  for (const filter of orderConfigByRequirements(filters)) {
    if (!matchRequirement(filter.requirement, { ...defaults, ...filledFilters })) continue;
    const value = valueOf(filter, { query, ui });
    // Defaults serve only to judge later requirements and never reach the returned filters.
    if (isFilterSet(value)) filledFilters[filter.fieldName] = value;
    else defaults[filter.fieldName] = filter.defaultValue;
  }

  const minima = {
    // A property's bedrooms are another filter, of the same parameter.
    vacations_min_nb_bedroom: filledFilters.vacations_nb_bedroom ? undefined : smallestOf(query.nbBedrooms),
    min_nb_sleeping_place: smallestOf(query.nbSleeps),
  };
  // The minima come last and win over what the loop read. Omitting absent ones is essential, since
  // an undefined one would wipe out a value already read.
  return { ui, ...filledFilters, ...omitAbsent(minima) };
}

/**
 * Zero and false are real choices, such as a minimum year of 0, so they are stored whatever
 * `isFilterSet` says of them.
 */
const isWorthSaving = (value: unknown) => value === 0 || value === false || isFilterSet(value);

function toApiModel({ ui, ...search }: SavedFilters, config: ClassifiedSearchFiltersConfig): ClassifiedSavedSearch {
  const parameters = Object.entries(ClassifiedSearchFiltersHelper.toApiModel(search, config));
  return { ui, ...Object.fromEntries(parameters.filter(([, value]) => isWorthSaving(value))) };
}

const toClassifiedSearchFilters = ({ ui: _ui, ...search }: SavedFilters): ActiveFilters => search;

export const ClassifiedSavedSearchHelper = { toApiModel, fromApiModel, toClassifiedSearchFilters };
