import { ClassifiedSearchFiltersConfigHelper } from '@/domain/search/model/filters/ClassifiedSearchFiltersConfigHelper';
import type { ClassifiedSearchFiltersConfig } from '@/domain/search/model/filters/FilterConfig';
import { categoryLabel } from '@/domain/search/model/filters/filterValues';

/** A parent category reads as its own name. All categories, and an unknown one, have none. */
export function categoryName(id: string | undefined, { filters }: ClassifiedSearchFiltersConfig) {
  const filter = ClassifiedSearchFiltersConfigHelper.getConfigByFieldName('category', filters);
  return filter?.type === 'category' ? categoryLabel(filter.values, id) : undefined;
}
