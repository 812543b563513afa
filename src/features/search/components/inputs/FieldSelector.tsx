/*
 * Chooses the input for a filter from the type of its definition and connects it to the matching
 * field of the search. The whole search comes in with the field's value, because some inputs need
 * other fields: the location input reads the category, and some options depend on requirements.
 * Inputs that open a page or sheet can have their trigger replaced, while the others are drawn in
 * place.
 */
import type { ReactNode } from 'react';
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import { LocationInputSearchClassified } from '@/domain/search/components/inputs/LocationInputSearchClassified';
import { t } from '@/domain/search/model/config/texts';
import type { ActiveFilters, FilterFieldName } from '@/domain/search/model/filters/ActiveFilters';
import { createExhaustiveFilterGetter } from '@/domain/search/model/filters/createExhaustiveFilterGetter';
import type { FilterConfig, FilterValue } from '@/domain/search/model/filters/FilterConfig';
import { filterConfigFilterValueByPredicate, isFilterListValueType } from '@/domain/search/model/filters/filterValues';
import { matchRequirement } from '@/domain/search/model/filters/requirements';
import { SelectButtonCheckboxGroup, SelectButtonRadioGroup } from '@/forms/choice/SelectButtonGroups';
import { ControlledToggleSwitch } from '@/ui/toggle/ControlledToggleSwitch';
import { CalendarRangePicker } from './CalendarRangePicker';
import { CategoryInput } from './CategoryInput';
import { MultiSelectButton } from './MultiSelectButton';
import { NumberInput } from './NumberInput';
import { NumberRange } from './NumberRange';

interface Props {
  filterConfig: FilterConfig;
  /** It holds the field's value, and those that decide what the input offers. */
  search: ActiveFilters;
  onChange(value: ActiveFilters[FilterFieldName]): void;
  /** Only the inputs that `opensInPlace` have one to replace. */
  renderInputComponent?(value: unknown, open: () => void): ReactNode;
}

/** Whether the input is a page or a sheet, which anything can open, rather than a part of the form. */
export const opensInPlace = ({ type, detailsInNewPage }: FilterConfig) =>
  type === 'multi_select' ? detailsInNewPage : ['category', 'location', 'date_range', 'number'].includes(type);

/**
 * Groups pass the test unconditionally; a plain value stays only if its requirement is met by the
 * current search.
 */
const offeredValues = (values: readonly FilterValue[], search: ActiveFilters) =>
  filterConfigFilterValueByPredicate(
    values,
    (entry) => isFilterListValueType(entry) || matchRequirement(entry.requirement, search),
  );

// The kind of a definition gives the type of its value, which the compiler can't follow through the field's name.
const renderInput = createExhaustiveFilterGetter<FilterInputProps<any> & Pick<Props, 'search'>, ReactNode>({
  // `search` is taken out before the rest is spread, so that it doesn't reach an input that has no
  // such prop.
  category: (filter, { search: _, ...input }) => <CategoryInput {...input} filterConfig={filter} />,
  location: ({ label, defaultRadius }, { search, ...input }) => (
    <LocationInputSearchClassified
      {...input}
      placeholder={label}
      defaultRadius={defaultRadius}
      searchedCategory={search.category ?? ''}
    />
  ),
  date_range: (filter, { search: _, ...input }) => <CalendarRangePicker {...input} filterConfig={filter} />,
  // Only the value and the callback are passed: a range sits directly in the form and has no
  // trigger to replace.
  int_range: (filter, { value, onChange }) => <NumberRange filterConfig={filter} value={value} onChange={onChange} />,
  // The value may be missing, single or a list, and the check boxes need a list. Wrapping and
  // flattening covers all three: undefined gives [], 'a' gives ['a'], and ['a', 'b'] is unchanged.
  multi_select: (filter, { search, ...input }) =>
    filter.detailsInNewPage ? (
      <MultiSelectButton {...input} filterConfig={filter} />
    ) : (
      <SelectButtonCheckboxGroup
        options={offeredValues(filter.values, search)}
        value={[input.value ?? []].flat()}
        onSetValue={input.onChange}
      />
    ),
  select: ({ values }, { search, value, onChange }) => (
    <SelectButtonRadioGroup options={offeredValues(values, search)} value={value} onSetValue={onChange} />
  ),
  toggle: ({ label }, { value, onChange }) => (
    <ControlledToggleSwitch label={label} value={value} onToggle={onChange} />
  ),
  // A 0 is reported as undefined, so it clears the filter instead of being stored. Without a value
  // there is no label either, and the button shows its default text.
  number: ({ label, icuLabel, min, max, defaultValue }, { value, onChange, renderInputComponent }) => (
    <NumberInput
      {...{ value, renderInputComponent, min, max, defaultValue }}
      title={label}
      label={value && t(icuLabel, { value })}
      onChange={(number) => onChange(number || undefined)}
    />
  ),
  // Has no input of its own, but needs an entry because the getter covers every type.
  string: () => null,
});

/** The input of one filter, on the form and behind its chip. */
export function FieldSelector({ filterConfig, ...input }: Props) {
  // Falsy values such as 0, false or an empty text reach the input as undefined, so it treats them
  // as not set. `value` comes after the spread so that it wins.
  return renderInput(filterConfig, { ...input, value: input.search[filterConfig.fieldName] || undefined });
}
