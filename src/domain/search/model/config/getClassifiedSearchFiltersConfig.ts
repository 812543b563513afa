/*
 * Builds the search configuration from tables whose labels are keys. The flags choose the tables'
 * content first; then a recursive walk copies them and swaps keys for texts, so a caller gets a
 * tree of its own. The language is read only during that walk, through `textOf`.
 */
import { isRecord } from '@/core/isRecord';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { ClassifiedSearchFiltersConfig } from '../filters/FilterConfig';
import { filterDefinitions } from './filterDefinitions';
import { SHORTCUTS } from './shortcuts';
import { t, type FilterTextKey } from './texts';

type TextOf = (key: FilterTextKey) => string;

/**
 * A property missing from this set keeps its key: `icuLabel` does, on purpose. A new kind of label
 * must be added here to be translated, except on `string` filters, whose label is plain text.
 */
const LABELS = new Set(['label', 'radiusLabel', 'minLabel', 'maxLabel', 'startedAtLabel', 'endedAtLabel']);

/** A deep copy of the tables, with texts in place of the keys. */
function withTexts(node: unknown, textOf: TextOf): unknown {
  if (Array.isArray(node)) return node.map((item) => withTexts(item, textOf));
  if (!isRecord(node)) return node;
  return Object.fromEntries(
    Object.entries(node).map(([name, value]) => [
      name,
      LABELS.has(name) && node.type !== 'string' ? textOf(value as FilterTextKey) : withTexts(value, textOf),
    ]),
  );
}

/** Its labels are in the language of this moment, and stay so. */
export function getClassifiedSearchFiltersConfig(
  flags: { [Flag in NewFeaturesEnum]?: boolean } = {},
  textOf: TextOf = t,
) {
  const tables: ClassifiedSearchFiltersConfig<FilterTextKey> = {
    filters: filterDefinitions(!!flags[NewFeaturesEnum.SEARCH_CLASSIFIED_RADIUS_10_KM_BY_DEFAULT]),
    suggestedCategories: ['vacations__rentals', 'realestate__rent', 'realestate__sale', 'home__furniture'],
    suggestedFiltersShortcuts: SHORTCUTS,
  };
  return withTexts(tables, textOf) as ClassifiedSearchFiltersConfig;
}
