/*
 * Offers the categories as a tree of single choices, opened from a button or a custom input. The
 * configured values are sorted by weight at every level, then handed to the stacked list together
 * with the icons and the current choice. Picking a row reports its id, and the list closes itself.
 */
import { useMemo, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { FilterInputProps } from '@/domain/search/components/inputs/FilterInputProps';
import type { CategoryFilterConfig, FilterValue } from '@/domain/search/model/filters/FilterConfig';
import { categoryLabel, isFilterListValueType } from '@/domain/search/model/filters/filterValues';
import { SelectButton } from '@/forms/choice/SelectButton';
import type { IconProps } from '@/theme/icons/icon';
import {
  IconAssoLight,
  IconCarLight,
  IconClothLight,
  IconEventLight,
  IconHobbiesLight,
  IconHouseLight,
  IconImmoLight,
  IconJobLight,
  IconPetLight,
  IconRealestateRentLight,
  IconServicesLight,
} from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { useModal } from '@/ui/sheet/useModal';
import { ChoiceStackNav } from './ChoiceStackNav';

/** The empty text stands for all categories. */
type CategoryId = CategoryEnum | '';

/**
 * Partial on purpose of its type: a category without an entry is valid and gets an empty icon box.
 */
const ICONS: { [Id in CategoryId]?: ComponentType<IconProps> } = {
  non_profit: IconAssoLight,
  vacations: IconRealestateRentLight,
  vehicles: IconCarLight,
  clothing: IconClothLight,
  event: IconEventLight,
  hobbies: IconHobbiesLight,
  home: IconHouseLight,
  realestate: IconImmoLight,
  job: IconJobLight,
  animals: IconPetLight,
  service: IconServicesLight,
};

function iconOf(option: FilterValue) {
  // Only groups are looked up, so a plain value has no icon even when its id is in the table.
  const Icon = isFilterListValueType(option) && ICONS[option.value as CategoryId];
  // A row without one keeps its room, so that the labels line up.
  return <View style={styles.icon}>{Icon && <Icon size={METRICS.GRID_24} color={COLORS.BLACK} />}</View>;
}

/**
 * Heaviest first, at each depth: weights 1, 3, 2 come out as 3, 2, 1. `map` makes a new array and
 * groups are copied before their values are replaced, so the in-place `sort` never reorders the
 * shared configuration. Equal weights keep their configured order.
 */
const byWeight = (entries: readonly FilterValue[]): FilterValue[] =>
  entries
    .map((entry) => (isFilterListValueType(entry) ? { ...entry, values: byWeight(entry.values) } : entry))
    .sort((one, other) => other.weight - one.weight);

interface Props extends FilterInputProps<CategoryId, CategoryId> {
  filterConfig: CategoryFilterConfig;
}

/** The category of a search, picked in the tree of categories. */
export function CategoryInput({ filterConfig: { label, values }, value, onChange, renderInputComponent }: Props) {
  const list = useModal();
  // Sorting copies the whole tree, so it is redone only when the configuration changes.
  const options = useMemo(() => byWeight(values), [values]);
  // Looked up in the unsorted values, as order doesn't matter here. Without a label, the button
  // falls back to the filter's own.
  const chosenLabel = categoryLabel(values, value);

  return (
    <>
      {renderInputComponent ? (
        renderInputComponent(value, list.open)
      ) : (
        <SelectButton text={chosenLabel ?? label} isSelected={!!value} onPress={list.open} />
      )}
      <ChoiceStackNav
        title={label}
        options={options}
        iconOf={iconOf}
        chosenIds={value ? [value] : []}
        summary={chosenLabel}
        isVisible={list.isVisible}
        onDismiss={list.handleClose}
        onPick={(id) => onChange(id as CategoryId)}
      />
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: METRICS.GRID_24 } });
