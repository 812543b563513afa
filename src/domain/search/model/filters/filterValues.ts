import type { FilterListValue, FilterTextValue, FilterValue } from './FilterConfig';

export const isFilterTextValueType = (entry: FilterValue): entry is FilterTextValue => entry.type === 'text';

export const isFilterListValueType = (entry: FilterValue): entry is FilterListValue => entry.type === 'listValues';

/** Depth first, each group before its members. */
const allEntries = (entries: readonly FilterValue[]): FilterValue[] =>
  entries.flatMap((entry) => (isFilterListValueType(entry) ? [entry, ...allEntries(entry.values)] : [entry]));

/** The first value that can be chosen and passes the test. Groups are searched, never tested. */
export const findFilterValueByPredicate = (
  entries: readonly FilterValue[],
  test: (entry: FilterTextValue) => boolean,
) => allEntries(entries).filter(isFilterTextValueType).find(test);

/** A copy of the tree without the entries that fail the test. A group that fails takes its members with it. */
export const filterConfigFilterValueByPredicate = (
  entries: readonly FilterValue[],
  test: (entry: FilterValue) => boolean,
): FilterValue[] =>
  entries
    .filter(test)
    .map((entry) =>
      isFilterListValueType(entry)
        ? { ...entry, values: filterConfigFilterValueByPredicate(entry.values, test) }
        : entry,
    );

/** A member that repeats the value of its group wins: a parent category reads "Toute la catégorie". */
export function configFilterValueLabelByValue(entries: readonly FilterValue[]) {
  // Without a prototype: the values that are looked up may come from a link.
  const labels: Record<string, string | undefined> = Object.create(null);
  for (const entry of allEntries(entries)) {
    if (isFilterTextValueType(entry) || isFilterListValueType(entry)) labels[entry.value] = entry.label;
  }
  return labels;
}

/** The values of the tree that have these ids, in the order of the ids. An unknown id gives none. */
export const findFilterValues = (entries: readonly FilterValue[], ids: readonly string[]) =>
  ids.flatMap((id) => findFilterValueByPredicate(entries, ({ value }) => value === id) ?? []);

/** A parent category reads as its group, not as "Toute la catégorie". All categories, the empty id, have no label. */
export const categoryLabel = (entries: readonly FilterValue[], id?: string) =>
  id ? allEntries(entries).find(({ value }) => value === id)?.label : undefined;
