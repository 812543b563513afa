/*
 * Lets several values be chosen on a separate page and shows their labels, joined by commas, on
 * the button. It keeps no draft: the selection comes from `value` on each render, and a press
 * reports the complete new list.
 */
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import type { MultiSelectFilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { findFilterValues } from '@/domain/search/model/filters/filterValues';
import { SelectButton } from '@/forms/choice/SelectButton';
import { useModal } from '@/ui/sheet/useModal';
import { ChoiceStackNav } from './ChoiceStackNav';

interface Props extends FilterInputProps<string[], string[]> {
  filterConfig: MultiSelectFilterConfig;
}

/** Several values, on a page of their own. Each press is reported at once, the newest choice first. */
export function MultiSelectButton({ filterConfig: { label, values }, value, onChange, renderInputComponent }: Props) {
  const list = useModal();
  // Accepts a missing, single or listed value. The ids and the summary both come from the entries
  // found, so they describe the same selection.
  const chosenValues = findFilterValues(values, [value ?? []].flat());
  const ids = chosenValues.map((entry) => entry.value);
  const summary = chosenValues.map((entry) => entry.label).join(', ');

  // With ids ['a', 'b'], pressing 'c' reports ['c', 'a', 'b'], and pressing 'a' reports ['b'].
  return (
    <>
      {renderInputComponent ? (
        renderInputComponent(ids, list.open)
      ) : (
        <SelectButton text={summary || label} onPress={list.open} />
      )}
      <ChoiceStackNav
        isMultiple
        title={label}
        options={values}
        chosenIds={ids}
        summary={summary}
        isVisible={list.isVisible}
        onDismiss={list.handleClose}
        onPick={(id) => onChange(ids.includes(id) ? ids.filter((other) => other !== id) : [id, ...ids])}
      />
    </>
  );
}
