import type { Day } from 'date-fns';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { memo, useMemo, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { useLanguage } from '@/i18n/useLanguage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BaseDay, type DayProps } from './BaseDay';
import { dayStyles, placeInPeriod, type SelectedDays } from './DayCell';
import { useToday } from './useToday';

export interface MonthProps extends SelectedDays {
  /** The key of its first day. */
  month: string;
  weekStartsOn?: Day;
  onDayPress(date: string): void;
}

export const WEEK_GAP = METRICS.SPACING_12;

/** Rows of seven day keys, with nothing in the places of the neighbouring months. */
export function weeksOf(month: string, weekStartsOn: Day) {
  const first = toLocalDate(month);
  const leadingDays = (first.getDay() - weekStartsOn + 7) % 7;
  const count = getDaysInMonth(first);
  const keyOf = (day: number) =>
    day >= 1 && day <= count ? `${month.slice(0, -2)}${String(day).padStart(2, '0')}` : undefined;

  return Array.from({ length: Math.ceil((leadingDays + count) / 7) }, (_week, row) =>
    Array.from({ length: 7 }, (_day, column) => keyOf(row * 7 + column - leadingDays + 1)),
  );
}

export const BaseMonth = memo(function BaseMonth({
  month,
  weekStartsOn = 1,
  onDayPress,
  renderDay: DayView = BaseDay,
  ...selected
}: MonthProps & { renderDay?: ComponentType<DayProps> }) {
  const language = useLanguage();
  const today = useToday();
  const weeks = useMemo(() => weeksOf(month, weekStartsOn), [month, weekStartsOn]);

  return (
    <View>
      <Text role="heading" fontWeight={600} style={styles.title}>
        {formatDate(month, 'MMMM yyyy')}
      </Text>
      {/* Days are memoised, and far too many to follow the language and the date each by itself. */}
      <View key={`${language} ${today}`} style={styles.grid}>
        {weeks.map((week, row) => (
          <View key={row} style={styles.week}>
            {week.map((date, column) =>
              date ? (
                <DayView key={`day_${date}`} {...placeInPeriod(date, selected)} date={date} onPress={onDayPress} />
              ) : (
                <View key={column} style={dayStyles.square} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: METRICS.SPACING_20, color: COLORS.BLACK, textTransform: 'capitalize' },
  grid: { gap: WEEK_GAP },
  week: { flexDirection: 'row' },
});
