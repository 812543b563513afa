import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import type { ActiveFilters, FilterFieldName } from '@/domain/search/model/filters/ActiveFilters';
import type { FilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { isFilterTextValueType } from '@/domain/search/model/filters/filterValues';
import { flattenRequirementMatcher, matchRequirement } from '@/domain/search/model/filters/requirements';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { GLIDE, useLayoutTransition } from '@/ui/layout/useLayoutTransition';
import { FieldSelector } from '../components/inputs/FieldSelector';

interface Props {
  filterConfig: FilterConfig;
  values: ActiveFilters;
  onChange(fieldName: FilterFieldName, value: unknown): void;
}

/** Its own field, and those that decide whether it is shown and what it offers. */
function fieldsReadBy(filter: FilterConfig): FilterFieldName[] {
  const options =
    'values' in filter ? filter.values.flatMap((entry) => (isFilterTextValueType(entry) ? entry : [])) : [];
  const conditions = [filter, ...options].flatMap(({ requirement }) => flattenRequirementMatcher(requirement));
  const names = [filter, ...conditions].map(({ fieldName }) => fieldName);
  return filter.type === 'location' ? [...names, 'category'] : names;
}

const looksTheSame = (before: Props, now: Props) =>
  before.filterConfig === now.filterConfig &&
  before.onChange === now.onChange &&
  fieldsReadBy(now.filterConfig).every((name) => before.values[name] === now.values[name]);

/** One field of the form, while its requirement holds. Typing in another doesn't draw it again. */
export const FieldWrapper = memo(function FieldWrapper({ filterConfig, values, onChange }: Props) {
  const { fieldName, label, requirement } = filterConfig;
  const layoutTransition = useLayoutTransition(GLIDE);
  if (!matchRequirement(requirement, values)) return null;

  return (
    <Animated.View
      testID={`filter_${fieldName}`}
      entering={FadeIn}
      exiting={FadeOut}
      layout={layoutTransition}
      style={styles.field}
    >
      <Text role="heading" size={16} fontWeight={600} style={styles.label}>
        {label}
      </Text>
      <FieldSelector filterConfig={filterConfig} search={values} onChange={(value) => onChange(fieldName, value)} />
    </Animated.View>
  );
}, looksTheSame);

const styles = StyleSheet.create({
  field: { gap: METRICS.SPACING_12, marginBottom: METRICS.SPACING_28 },
  label: { lineHeight: 24, color: COLORS.BLACK },
});
