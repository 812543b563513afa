/*
 * Translates filter values into query parameters, guided by the definitions in the configuration.
 * `filterParameters` walks through the search, finds the definition of each field and merges what
 * `parametersOf` returns for that kind of filter. Parameters without a value may remain in the
 * result, so callers have to omit them afterwards.
 */
import { logger } from '@/core/logger';
import { toDayKey } from '@/ui/calendar/Period';
import type { ActiveFilters, DateRange, IntRange } from '../filters/ActiveFilters';
import { createExhaustiveFilterGetter } from '../filters/createExhaustiveFilterGetter';
import type { ClassifiedSearchFiltersConfig, FilterConfig } from '../filters/FilterConfig';
import { readDateRange } from '../filters/readDateRange';
import { omitAbsent, type SearchQuery } from './SearchQuery';

const dayOf = (date?: Date) => date && toDayKey(date);

const singleParameter = ({ queryParameterName }: { queryParameterName: string }, value: unknown) => ({
  [queryParameterName]: value,
});

const parametersOf = createExhaustiveFilterGetter<unknown, SearchQuery>({
  category: singleParameter,
  select: singleParameter,
  multi_select: singleParameter,
  toggle: singleParameter,
  number: singleParameter,
  string: singleParameter,
  int_range(filter, value) {
    const { min, max } = value as IntRange;
    // Both bounds are returned even when one is undefined, so that a later filter with the same
    // parameters replaces the pair and not half of it.
    return { [filter.minQueryParameterName]: min, [filter.maxQueryParameterName]: max };
  },
  date_range(filter, value) {
    const { start, end } = readDateRange(value as DateRange);
    return { [filter.startedAtQueryParameterName]: dayOf(start), [filter.endedAtQueryParameterName]: dayOf(end) };
  },
  // A place has rules of its own: `buildLocationProps`.
  location: () => ({}),
});

function getFilterValue(filter: FilterConfig, value: unknown) {
  try {
    return parametersOf(filter, value);
  } catch (error) {
    // A value that throws costs only its own filter: `Object.assign` ignores the undefined
    // returned here, and the other parameters are still sent.
    logger.warn(`The filter "${filter.fieldName}" could not be sent`, error);
    return undefined;
  }
}

/**
 * The parameters of every filter that has a value, whether it applies or not. Where several share parameters, the
 * last of the search decides on all of them.
 */
export function filterParameters(search: ActiveFilters, config?: Partial<ClassifiedSearchFiltersConfig>) {
  const definitions = new Map<string, FilterConfig>(config?.filters?.map((filter) => [filter.fieldName, filter]));
  const parameters: SearchQuery = {};
  // The order is that of the search's own keys, not of the configuration, and it settles which
  // filter wins a shared parameter. Fields without a definition are passed over.
  for (const [fieldName, value] of Object.entries(omitAbsent(search))) {
    const filter = definitions.get(fieldName);
    if (filter) Object.assign(parameters, getFilterValue(filter, value));
  }
  return parameters;
}
