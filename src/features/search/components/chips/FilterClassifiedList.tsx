import { useMemo, type Ref } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { isFilterSet, type ActiveFilters, type FilterFieldName } from '@/domain/search/model/filters/ActiveFilters';
import type { FilterConfig, FilterType } from '@/domain/search/model/filters/FilterConfig';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { IconFilter, IconTag } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { Chips } from '@/ui/toggle/Chips';
import { isNewCategory, resetForCategory } from '../../model/resetForCategory';
import { FieldSelector, opensInPlace } from '../inputs/FieldSelector';
import { countSuffix, shortcutFilters } from './chipsOfSearch';
import { chipText } from './chipText';
import { t } from './texts';

const NARROW_TYPES: readonly FilterType[] = ['category', 'location', 'number'];

interface Props {
  /** To be merged into the search: a field without a value clears it. */
  onChangeFilters(changes: ActiveFilters): void;
  onNavigateToAllFilters(): void;
  /** Its flag decides unless this is given. */
  enableResetFilterOnCategoryChange?: boolean;
  hiddenSuggestedFilters?: readonly FilterFieldName[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
}

/** The strip of chips over the results of the current search. */
export function FilterClassifiedList(props: Props) {
  const { onChangeFilters, onNavigateToAllFilters, hiddenSuggestedFilters = [], contentContainerStyle, ref } = props;
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const defaultFilters = useTypedSelector(ClassifiedFiltersSelectors.defaultFilters);
  const config = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const resetFlag = useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED__RESET_FILTER_ON_CATEGORY_CHANGE);
  const { enableResetFilterOnCategoryChange = resetFlag?.isUsed } = props;

  const shortcuts = useMemo(() => shortcutFilters(search, config), [search, config]);
  const count = useMemo(() => countSuffix(search, config.filters), [search, config]);

  function change({ fieldName, type }: FilterConfig, value: unknown) {
    const changes = { [fieldName]: value };
    const resets = type === 'category' && enableResetFilterOnCategoryChange && isNewCategory(search, value);
    onChangeFilters(resets ? resetForCategory({ ...search, ...changes }, defaultFilters, config.filters) : changes);
  }

  return (
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.strip, contentContainerStyle]}
    >
      <Chips
        type="secondary"
        icon={<IconFilter size={16} color={COLORS.WHITE} />}
        text={t('allFilters') + count}
        label={TOUCH.NAVIGATE_TO_ALL_FILTERS}
        onPress={() => onNavigateToAllFilters()}
      />
      {shortcuts
        .filter(({ fieldName }) => !hiddenSuggestedFilters.includes(fieldName))
        .map((filter) => (
          <FilterChip
            key={filter.fieldName}
            {...{ filter, search, onNavigateToAllFilters }}
            onChange={(value) => change(filter, value)}
          />
        ))}
    </ScrollView>
  );
}

interface ChipProps extends Pick<Props, 'onNavigateToAllFilters'> {
  filter: FilterConfig;
  search: ActiveFilters;
  onChange(value: unknown): void;
}

function FilterChip({ filter, search, onChange, onNavigateToAllFilters }: ChipProps) {
  const value = search[filter.fieldName];
  const renderChip = (onPress: () => void) => (
    <Chips
      text={chipText(filter, value)}
      icon={filter.type === 'toggle' && filter.icon === 'tag' && <IconTag size={16} color={COLORS.BLACK} />}
      isSelected={isFilterSet(value) || value === 0}
      numberOfLines={1}
      label={filter.type === 'number' ? undefined : TOUCH.SEARCH_TAG}
      onPress={() => onPress()}
      style={NARROW_TYPES.includes(filter.type) && styles.narrow}
    />
  );

  if (filter.type === 'string') return null;
  if (filter.type === 'toggle') {
    const isOn = value === true;
    return (isOn || !filter.suggestionDisappearWhenDisabled) && renderChip(() => onChange(!isOn || undefined));
  }
  if (!opensInPlace(filter)) return renderChip(onNavigateToAllFilters);
  return (
    <FieldSelector
      filterConfig={filter}
      search={search}
      onChange={onChange}
      renderInputComponent={(_, open) => renderChip(open)}
    />
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', gap: METRICS.SPACING_8 },
  narrow: { maxWidth: 180 },
});
