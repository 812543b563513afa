import { isFilterSet, NO_BOUNDING_BOX, type ActiveFilters, type FilterFields } from './ActiveFilters';
import type { ClassifiedSearchFiltersConfig, FilterConfig } from './FilterConfig';
import { filterConfigFilterValueByPredicate, findFilterValueByPredicate } from './filterValues';
import { matchRequirement, orderConfigByRequirements } from './requirements';

/**
 * The definitions that apply to a search, in dependency order: those whose requirement holds on the search itself,
 * or on the search with the defaults of the definitions before them laid over it.
 */
export function generateMatchingFilterConfig(search: FilterFields, filters: readonly FilterConfig[]): FilterConfig[] {
  const withDefaults = { ...search };
  return orderConfigByRequirements(filters).filter(({ fieldName, requirement, defaultValue }) => {
    if (!matchRequirement(requirement, withDefaults)) return matchRequirement(requirement, search);
    if (isFilterSet(defaultValue)) withDefaults[fieldName] = defaultValue;
    return true;
  });
}

/** A key for each filter that applies to the search, also for those that have no default. */
export const getDefaultConfigForSelectedProps = (
  search: FilterFields,
  { filters }: Pick<ClassifiedSearchFiltersConfig, 'filters'>,
): ActiveFilters =>
  Object.fromEntries(
    generateMatchingFilterConfig(search, filters).map(({ fieldName, defaultValue }) => [fieldName, defaultValue]),
  );

/** What is left of a value among the options that its field offers. */
function offeredValue(filter: FilterConfig, value: unknown, search: FilterFields) {
  if (filter.type !== 'select' && filter.type !== 'multi_select') return value;
  const options = filterConfigFilterValueByPredicate(
    filter.values,
    (entry) => !('requirement' in entry) || matchRequirement(entry.requirement, search),
  );
  const isOffered = (id: unknown) => !!findFilterValueByPredicate(options, (option) => option.value === id);
  if (!Array.isArray(value)) return isOffered(value) ? value : undefined;
  // The same list while nothing leaves it: the form's fields are drawn again only for another value.
  return value.every(isOffered) ? value : value.filter(isOffered);
}

/**
 * A form's search, without what the form doesn't show: left there, the number of rooms of a flat would find no land.
 * What depends on a field that isn't shown goes with it. Such a field stays, empty, or the store would give it a default.
 */
export function withoutHiddenFilters(search: ActiveFilters, filters: readonly FilterConfig[]): ActiveFilters {
  const shown: Record<string, unknown> = { ...search };
  for (const { fieldName } of orderConfigByRequirements(filters)) {
    const value = shown[fieldName];
    if (!isFilterSet(value) || fieldName in NO_BOUNDING_BOX) continue;
    const definition = filters.find((one) => one.fieldName === fieldName && matchRequirement(one.requirement, shown));
    shown[fieldName] = definition && offeredValue(definition, value, shown);
  }
  return shown;
}
