import { isFilterSet, type ActiveFilters, type FilterFields } from './ActiveFilters';
import type { ClassifiedSearchFiltersConfig, FilterConfig } from './FilterConfig';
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
