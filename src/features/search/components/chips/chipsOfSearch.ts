import { isFilterSet, type ActiveFilters, type FilterFieldName } from '@/domain/search/model/filters/ActiveFilters';
import { generateMatchingFilterConfig } from '@/domain/search/model/filters/applicableFilters';
import type { ClassifiedSearchFiltersConfig, FilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { matchRequirement, orderConfigByRequirements } from '@/domain/search/model/filters/requirements';

const MAX_COUNT = 10;

/** The filters that the configuration suggests for a search and that apply to it, in the order of their chips. */
export function shortcutFilters(search: ActiveFilters, config: ClassifiedSearchFiltersConfig): FilterConfig[] {
  // One that applies by its defaults alone has no field on the form, and what is picked would be dropped. But a value that
  // came with a link is at work, and only its chip tells.
  const isUsable = ({ fieldName, requirement }: FilterConfig) =>
    matchRequirement(requirement, search) || isFilterSet(search[fieldName]);
  const applicable = new Map(
    generateMatchingFilterConfig(search, config.filters)
      .filter(isUsable)
      .map((filter) => [filter.fieldName, filter]),
  );
  const shortcuts = config.suggestedFiltersShortcuts.find(({ requirement }) => matchRequirement(requirement, search));
  return shortcuts?.fieldNameList.flatMap((name) => applicable.get(name) ?? []) ?? [];
}

/** " 3", " +10" or nothing. A value left from another category doesn't count, nor do those that depend on it. */
export function countSuffix(search: ActiveFilters, filters: readonly FilterConfig[]) {
  const appliedFilters: { [Name in FilterFieldName]?: unknown } = {};
  const countedFields = new Set<FilterFieldName>();
  for (const { fieldName, requirement, enableShortcutAccess } of orderConfigByRequirements(filters)) {
    if (!isFilterSet(search[fieldName]) || !matchRequirement(requirement, appliedFilters)) continue;
    appliedFilters[fieldName] = search[fieldName];
    if (enableShortcutAccess) countedFields.add(fieldName);
  }
  if (countedFields.size > MAX_COUNT) return ` +${MAX_COUNT}`;
  return countedFields.size ? ` ${countedFields.size}` : '';
}
