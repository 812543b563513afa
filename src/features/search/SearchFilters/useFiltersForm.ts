import { useCallback, useMemo, useState } from 'react';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  isFilterSet,
  NO_BOUNDING_BOX,
  type ActiveFilters,
  type FilterFieldName,
} from '@/domain/search/model/filters/ActiveFilters';
import { withoutHiddenFilters } from '@/domain/search/model/filters/applicableFilters';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { isNewCategory, resetForCategory } from '../model/resetForCategory';

/** A default is a text or a list of texts, whose order says nothing. */
const toComparable = (value: unknown) => JSON.stringify([value].flat().sort());

const differsFromDefaults = (search: ActiveFilters, defaults: ActiveFilters) =>
  Object.entries(search).some(
    ([name, value]) => isFilterSet(value) && toComparable(value) !== toComparable(defaults[name as FilterFieldName]),
  );

/** A copy of the given search, or else of the current one, and the fields that edit it. */
export function useFiltersForm(givenSearch?: ActiveFilters) {
  const currentSearch = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const defaults = useTypedSelector(ClassifiedFiltersSelectors.defaultFilters);
  const { filters } = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const resetsOnNewCategory = useFeatureFlag(
    NewFeaturesEnum.SEARCH_CLASSIFIED__RESET_FILTER_ON_CATEGORY_CHANGE,
  )?.isUsed;

  // With a key for every field: the store would give one that is missing a default that the form never showed.
  const [values, setValues] = useState<ActiveFilters>({ ...defaults, ...(givenSearch ?? currentSearch) });
  const [isExpanded, setExpanded] = useState(() => differsFromDefaults(values, defaults));

  const fields = useMemo(
    () =>
      filters
        // Several definitions may share a name.
        .map((filter, key) => ({ filter, key }))
        .filter(({ filter }) => !filter.isHidden && (isExpanded || filter.displayedByDefault))
        .sort((one, other) => other.filter.weight - one.filter.weight || one.key - other.key),
    [filters, isExpanded],
  );

  const change = useCallback(
    (fieldName: FilterFieldName, value: unknown) =>
      setValues((before) => {
        // Within the map's former area, another town would find nothing.
        const changed = { ...before, ...(fieldName === 'location' && NO_BOUNDING_BOX), [fieldName]: value };
        const startsOver = resetsOnNewCategory && fieldName === 'category' && isNewCategory(before, value);
        return startsOver ? resetForCategory(changed, defaults, filters) : changed;
      }),
    [resetsOnNewCategory, defaults, filters],
  );

  useUpdate(() => {
    if (resetsOnNewCategory) setValues((before) => resetForCategory(before, defaults, filters));
  }, [filters]);

  return {
    /** What the form shows, and searches for. A hidden value is kept, and comes back with its field. */
    values: useMemo(() => withoutHiddenFilters(values, filters), [values, filters]),
    fields,
    change,
    isExpanded,
    expand: () => setExpanded(true),
    reset: () => setValues({ ...defaults, terms: values.terms }),
  };
}
