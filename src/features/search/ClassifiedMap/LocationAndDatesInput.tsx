import type { Ref } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { LocationInputSearchClassified } from '@/domain/search/components/inputs/LocationInputSearchClassified';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedSearchFiltersConfigHelper } from '@/domain/search/model/filters/ClassifiedSearchFiltersConfigHelper';
import { readDateRange } from '@/domain/search/model/filters/readDateRange';
import { ClassifiedFiltersSelectors } from '@/domain/search/store/ClassifiedFiltersSlice';
import { MAX_TIGHT_FONT_SCALE, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { toDayKey, type Period } from '@/ui/calendar/Period';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { dateRangeText } from '../components/chips/chipText';
import { CalendarV2Input } from '../components/inputs/CalendarV2Input';
import { filtersOfPlace } from './searchAreas';
import { inputsT, t } from './texts';

const { getConfigByFieldName } = ClassifiedSearchFiltersConfigHelper;

export type CalendarHandle = Pick<SheetHandle, 'open' | 'close'>;

export interface LocationAndDatesProps {
  isCustomLocation: boolean;
  isEverywhereLocation: boolean;
  onLocationFilterChange(changes: ActiveFilters): void;
  onDatesFilterChange(changes: ActiveFilters): void;
  calendarRef: Ref<CalendarHandle>;
}

function placeText({ locationValue: { name }, radius }: LocationSelection) {
  // A place that comes from a link may have no name.
  const text = name || t('locationPlaceholder');
  return radius ? `${text} - ${radius} km` : text;
}

const toDateRange = ({ start, end }: Period) => ({
  startDate: start && toDayKey(start),
  endDate: end && toDayKey(end),
});

/** Where and when, in one bar. */
export function LocationAndDatesInput(props: LocationAndDatesProps) {
  const { isCustomLocation, isEverywhereLocation, onLocationFilterChange, onDatesFilterChange, calendarRef } = props;
  const { location, vacations_rentals_dates: dates } = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  const { filters } = useTypedSelector(ClassifiedFiltersSelectors.filterConfig);
  const placeFilter = getConfigByFieldName('location', filters);
  if (placeFilter?.type !== 'location' || !getConfigByFieldName('vacations_rentals_dates', filters)) return null;

  function locationText() {
    if (isCustomLocation) return inputsT('custom');
    return isEverywhereLocation ? inputsT('everywhere') : location && placeText(location);
  }

  return (
    <View style={styles.bar}>
      <LocationInputSearchClassified
        value={location}
        defaultRadius={placeFilter.defaultRadius}
        onChange={(selection) => onLocationFilterChange(filtersOfPlace(selection))}
        renderInputComponent={(_, open) => (
          <InputHalf
            name={inputsT('locationAccessibilityLabel')}
            value={locationText()}
            placeholder={t('locationPlaceholder')}
            onPress={open}
          />
        )}
      />
      <CalendarV2Input
        ref={calendarRef}
        aria-label={inputsT('datesAccessibilityLabel')}
        visibleRangeInMonths={12}
        value={readDateRange(dates)}
        onChange={(period) => onDatesFilterChange({ vacations_rentals_dates: period && toDateRange(period) })}
        renderInputComponent={(_, open) => (
          <InputHalf
            name={inputsT('datesAccessibilityLabel')}
            value={dateRangeText(dates)}
            placeholder={t('datesPlaceholder')}
            onPress={open}
            style={styles.dates}
          />
        )}
      />
    </View>
  );
}

interface HalfProps {
  name: string;
  value?: string;
  placeholder: string;
  onPress(): void;
  style?: ViewStyle;
}

function InputHalf({ name, value, placeholder, onPress, style }: HalfProps) {
  return (
    <RipplePressable
      aria-label={value ? `${name}, ${value}` : name}
      onPress={() => onPress()}
      style={[styles.half, style]}
    >
      <Text
        numberOfLines={1}
        size={14}
        fontWeight={500}
        maxFontSizeMultiplier={MAX_TIGHT_FONT_SCALE}
        style={value ? styles.value : styles.placeholder}
      >
        {value || placeholder}
      </Text>
    </RipplePressable>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', gap: 1, borderRadius: METRICS.GRID_24, overflow: 'hidden' },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: METRICS.SPACING_8,
    backgroundColor: COLORS.GREY_1,
  },
  // On a small phone they need a little more than their half.
  dates: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minWidth: '50%', maxWidth: '60%' },
  value: { color: COLORS.BLACK },
  placeholder: { color: COLORS.NEUTRAL_400 },
});
