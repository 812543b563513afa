import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { ActiveFilters, FilterFieldName } from './ActiveFilters';

export interface FilterCondition {
  type: 'condition';
  fieldName: FilterFieldName;
  values: string[];
  /** Whether the field must hold one of the values, or none of them. */
  shouldMatch: boolean;
}

export type FilterRequirement = FilterCondition | { type: 'and' | 'or'; requirements: FilterRequirement[] };

// `Label` is a key of the catalogue in the tables, and a text in a configuration that has been built.

export interface FilterTextValue<Label = string> {
  type: 'text';
  /** What the search holds and sends. */
  value: string;
  label: Label;
  /** Among its siblings, highest first. */
  weight: number;
  requirement?: FilterRequirement;
}

/** A parent category, a system of sizes. */
export interface FilterListValue<Label = string> {
  type: 'listValues';
  /** Also the value of its first member. */
  value: string;
  label: Label;
  weight: number;
  values: FilterValue<Label>[];
}

export type FilterValue<Label = string> = FilterTextValue<Label> | FilterListValue<Label>;

interface Definition<Label> {
  /** Definitions that share one have requirements that never hold together. */
  fieldName: FilterFieldName;
  label: Label;
  /** The rank on the form, highest first; equal weights keep the order of the list. */
  weight: number;
  /** On the form before the member asks for more filters. */
  displayedByDefault: boolean;
  /** A multiple choice is made on a page of its own. */
  detailsInNewPage: boolean;
  /** Its value counts in the number shown on the all-filters chip. */
  enableShortcutAccess: boolean;
  requirement?: FilterRequirement;
  /** Never a field of the form, though its value is held and sent. */
  isHidden?: boolean;
  defaultValue?: ActiveFilters[FilterFieldName];
}

export interface CategoryFilterConfig<Label = string> extends Definition<Label> {
  type: 'category';
  queryParameterName: string;
  values: FilterValue<Label>[];
  /** The suggested categories, with labels of their own. */
  defaultValues: FilterTextValue<Label>[];
}

export interface LocationFilterConfig<Label = string> extends Definition<Label> {
  type: 'location';
  latitudeQueryParameterName: string;
  longitudeQueryParameterName: string;
  radiusQueryParameterName: string;
  exactGoogleLocationQueryParameterName: string;
  exactQvlLocationQueryParameterName: string;
  radiusLabel: Label;
  minRadiusValue: number;
  maxRadiusValue: number;
  unit: string;
  /** What the picker starts with while the filter holds no radius. */
  defaultRadius: number;
  /** The value stays when a new category resets the other filters. */
  experimental_persistCategoryChange: boolean;
}

export interface DateRangeFilterConfig<Label = string> extends Definition<Label> {
  type: 'date_range';
  startedAtQueryParameterName: string;
  endedAtQueryParameterName: string;
  startedAtLabel: Label;
  endedAtLabel: Label;
  visibleRangeInMonths?: number;
}

export interface IntRangeFilterConfig<Label = string> extends Definition<Label> {
  type: 'int_range';
  minQueryParameterName: string;
  maxQueryParameterName: string;
  minLabel: Label;
  maxLabel: Label;
  minValue: number;
  maxValue: number;
  /** May be empty. */
  unit: string;
}

export interface MultiSelectFilterConfig<Label = string> extends Definition<Label> {
  type: 'multi_select';
  queryParameterName: string;
  values: FilterValue<Label>[];
  defaultValue?: string[];
}

export interface SelectFilterConfig<Label = string> extends Definition<Label> {
  type: 'select';
  queryParameterName: string;
  values: FilterTextValue<Label>[];
  defaultValue?: string;
}

interface ToggleFilterConfig<Label = string> extends Definition<Label> {
  type: 'toggle';
  queryParameterName: string;
  defaultValue?: undefined;
  /** Its chip is shown only while it is on. */
  suggestionDisappearWhenDisabled: boolean;
  icon: 'tag';
}

interface NumberFilterConfig<Label = string> extends Definition<Label> {
  type: 'number';
  queryParameterName: string;
  min: number;
  max?: number;
  defaultValue?: number;
  /** Stays a key: it is formatted with `value` each time that it is shown. */
  icuLabel: 'vacations_min_nb_bedroom.label' | 'min_nb_sleeping_place.label';
}

/** Set by the map, edited by no input: its label is never shown, so never translated. */
interface StringFilterConfig extends Definition<string> {
  type: 'string';
  queryParameterName: string;
}

export type FilterConfig<Label = string> =
  | CategoryFilterConfig<Label>
  | LocationFilterConfig<Label>
  | DateRangeFilterConfig<Label>
  | IntRangeFilterConfig<Label>
  | MultiSelectFilterConfig<Label>
  | SelectFilterConfig<Label>
  | ToggleFilterConfig<Label>
  | NumberFilterConfig<Label>
  | StringFilterConfig;

export type FilterType = FilterConfig['type'];

export interface SuggestedFiltersShortcut {
  requirement?: FilterRequirement;
  fieldNameList: FilterFieldName[];
}

export interface ClassifiedSearchFiltersConfig<Label = string> {
  /** That of its labels, as the translation runtime names it. */
  language?: string;
  filters: FilterConfig<Label>[];
  /** The one-tap chips of the search screen. */
  suggestedCategories: CategoryEnum[];
  /** The chips above the results: the first entry whose requirement holds wins. */
  suggestedFiltersShortcuts: SuggestedFiltersShortcut[];
}
