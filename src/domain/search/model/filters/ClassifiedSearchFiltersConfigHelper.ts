import type { ActiveFilters } from './ActiveFilters';
import type { FilterConfig } from './FilterConfig';
import { findFilterValueByPredicate } from './filterValues';

/** The first of that name, whether it applies or not. */
const getConfigByFieldName = (fieldName: string, filters: readonly FilterConfig[]) =>
  filters.find((filter) => filter.fieldName === fieldName);

/** "All categories" is no category: the empty id finds nothing. */
function getCategoryInfoById(id: string | null | undefined, filters: readonly FilterConfig[]) {
  const filter = getConfigByFieldName('category', filters);
  if (!id || filter?.type !== 'category') return undefined;
  return findFilterValueByPredicate(filter.values, ({ value }) => value === id);
}

/** What a reset returns to. The keys without a value matter: merged into a search, they clear its fields. */
function getDefaultValue(filters: readonly FilterConfig[]): ActiveFilters | undefined {
  try {
    return Object.fromEntries(
      filters.map(({ fieldName, type, defaultValue }) => [
        fieldName,
        type === 'select' || type === 'multi_select' ? defaultValue : undefined,
      ]),
    );
  } catch {
    return undefined;
  }
}

export const ClassifiedSearchFiltersConfigHelper = { getConfigByFieldName, getCategoryInfoById, getDefaultValue };
