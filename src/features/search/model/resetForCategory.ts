import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import type { FilterConfig } from '@/domain/search/model/filters/FilterConfig';

/** No category and "all categories" are the same search. */
export const isNewCategory = (search: ActiveFilters, category: unknown) => (search.category ?? '') !== (category ?? '');

/** What is left of a search that has just changed category. Merged into the former one, it clears the rest. */
export function resetForCategory(
  search: ActiveFilters,
  defaultFilters: ActiveFilters,
  filters: readonly FilterConfig[],
): ActiveFilters {
  const keptFields = filters
    .filter((filter) => filter.type === 'location' && filter.experimental_persistCategoryChange)
    .map(({ fieldName }) => [fieldName, search[fieldName]]);
  return { ...defaultFilters, ...Object.fromEntries(keptFields), terms: search.terms, category: search.category };
}
