import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Day } from 'date-fns';
import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarWeeks } from 'date-fns/differenceInCalendarWeeks';
import { endOfMonth } from 'date-fns/endOfMonth';
import { setDay } from 'date-fns/setDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { memo, useCallback, useMemo, type ComponentType, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeSentence } from '@/core/capitalizeSentence';
import { useLatest } from '@/core/useLatest';
import { DateDefaults } from '@/i18n/DateDefaults';
import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { useLanguage } from '@/i18n/useLanguage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BaseDay } from './BaseDay';
import { BaseMonth, WEEK_GAP, type MonthProps } from './BaseMonth';
import { periodAfterPress, toDayKey, type Period } from './Period';
import { useToday } from './useToday';

const MONTHS_IN_YEAR = 12;
const MONTH_GAP = METRICS.SPACING_24;
const MAX_WIDTH = 440;

export type CalendarHandle = FlashListRef<string>;

interface Props extends Omit<FlashListProps<string>, 'data' | 'renderItem'> {
  value?: Period | null;
  onChange?(period: Period): void;
  /** A component: a new one at each render would mount every month anew. */
  renderMonth?: ComponentType<MonthProps>;
  /** Its month comes first. */
  startDate?: Date;
  /** How many months follow the first: a year's at most. */
  visibleRangeInMonths?: number;
  ref?: Ref<CalendarHandle>;
}

/** A list of months in which a member presses an arrival, then a departure. The caller keeps the period. */
export function CalendarV2({
  value,
  onChange,
  renderMonth: Month = BaseMonth,
  startDate,
  visibleRangeInMonths = 0,
  ...listProps
}: Props) {
  useLanguage();
  const today = useToday();
  const { locale, weekStartsOn = locale.options?.weekStartsOn ?? 1 } = DateDefaults.getTypedDefaultOptions();
  const firstMonth = toDayKey(startOfMonth(startDate ?? toLocalDate(today)));
  const length = 1 + (visibleRangeInMonths > 0 ? Math.min(visibleRangeInMonths, MONTHS_IN_YEAR) : MONTHS_IN_YEAR);
  const months = useMemo(
    () => Array.from({ length }, (_, index) => toDayKey(addMonths(toLocalDate(firstMonth), index))),
    [firstMonth, length],
  );

  const latestProps = useLatest({ value, onChange });
  const onDayPress = useCallback(
    (date: string) => latestProps.current.onChange?.(periodAfterPress(latestProps.current.value ?? {}, date)),
    [latestProps],
  );
  const selectedStart = value?.start && toDayKey(value.start);
  const selectedEnd = value?.end && toDayKey(value.end);
  const renderItem = useCallback(
    ({ item }: { item: string }) => (
      <View style={styles.column}>
        <Month month={item} {...{ weekStartsOn, onDayPress, selectedStart, selectedEnd }} />
      </View>
    ),
    [Month, weekStartsOn, onDayPress, selectedStart, selectedEnd],
  );

  // The weekdays stand over their columns, whatever side margins the months are given.
  const { padding, paddingHorizontal = padding } = StyleSheet.flatten(listProps.contentContainerStyle) ?? {};
  return (
    <View style={styles.calendar}>
      <View style={[styles.header, { paddingHorizontal }]}>
        <Weekdays weekStartsOn={weekStartsOn} />
      </View>
      <FlashList
        keyExtractor={keyOfMonth}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={Gap}
        ListFooterComponent={Gap}
        {...listProps}
        data={months}
        renderItem={renderItem}
      />
    </View>
  );
}
CalendarV2.BaseMonth = BaseMonth;
CalendarV2.BaseDay = BaseDay;

/** Where in the list the week of this day stands; nothing for a month that isn't listed, or not laid out yet. */
export function placeOfWeek(list: CalendarHandle, day: Date) {
  const months = list.props.data ?? [];
  const index = months.indexOf(toDayKey(startOfMonth(day)));
  const month = list.getLayout(index);
  if (!month) return undefined;
  const gapBelow = index < months.length - 1 ? MONTH_GAP : 0;
  const height = Math.min(month.width, MAX_WIDTH) / 7;
  const weeksBelow = differenceInCalendarWeeks(endOfMonth(day), day);
  const bottom = list.getFirstItemOffset() + month.y + month.height - gapBelow - weeksBelow * (height + WEEK_GAP);
  return { top: bottom - height, bottom };
}

const keyOfMonth = (month: string) => month;
const Gap = () => <View style={styles.gap} />;

const Weekdays = memo(function Weekdays({ weekStartsOn }: { weekStartsOn: Day }) {
  useLanguage();
  return (
    <View aria-hidden style={[styles.column, styles.weekdays]}>
      {Array.from({ length: 7 }, (_, column) => (
        <Text key={column} size="tiny" style={styles.weekday}>
          {capitalizeSentence(formatDate(setDay(new Date(), (weekStartsOn + column) % 7), 'iii'))}
        </Text>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  calendar: { flex: 1 },
  header: { paddingVertical: METRICS.SPACING_12, borderBottomWidth: 1, borderColor: COLORS.GREY_1 },
  // Days are squares: across a whole tablet they would be huge.
  column: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
  weekdays: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', color: COLORS.GREY_3 },
  gap: { height: MONTH_GAP },
});
