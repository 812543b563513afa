/*
 * Lays out a scrolling calendar above a footer that repeats the chosen start and end and holds the
 * caller's buttons. It has no state: the period comes from the caller, and each change goes
 * straight back through `onChange`. The footer therefore follows the caller's draft before it is
 * validated.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/i18n/dates/formatDate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { CalendarV2 } from '@/ui/calendar/CalendarV2';
import type { Period } from '@/ui/calendar/Period';
import { Footer } from '@/ui/overlay/Footer';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { calendarT as t } from './texts';

/**
 * No day gives an empty text, which leaves a text field free to show its placeholder and lets the
 * footer fall back to a dash.
 */
export const shortDate = (day?: Date) => (day ? formatDate(day, 'P') : '');

interface Props {
  value?: Period;
  onChange(period: Period): void;
  visibleRangeInMonths?: number;
  /** The buttons. */
  children: ReactNode;
}

/** The body of a sheet: months to scroll, over a footer with the two days that are chosen. */
export function PeriodPicker({ children, ...calendar }: Props) {
  // The calendar scrolls through the sheet's own scroll view, while the footer stays outside it
  // and in sight.
  return (
    <>
      <CalendarV2 {...calendar} renderScrollComponent={SheetListScrollView} contentContainerStyle={styles.months} />
      <Footer isOpen style={styles.footer}>
        <View style={styles.pair}>
          <ChosenDay caption={t('startDate')} day={calendar.value?.start} />
          <ChosenDay caption={t('endDate')} day={calendar.value?.end} />
        </View>
        {children}
      </Footer>
    </>
  );
}

function ChosenDay({ caption, day }: { caption: string; day?: Date }) {
  // `accessible` makes one element of the caption and its day, so a screen reader reads them
  // together.
  return (
    <View accessible style={styles.half}>
      <Text size={16} fontWeight={600} style={styles.line}>
        {caption}
      </Text>
      <Text size={16} style={styles.line}>
        {shortDate(day) || '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  months: { paddingHorizontal: METRICS.SPACING_20 },
  footer: { minHeight: 164, justifyContent: 'space-around', gap: METRICS.SPACING_12 },
  pair: { flexDirection: 'row', gap: METRICS.SPACING_24 },
  half: { flex: 1 },
  line: { lineHeight: 24, color: COLORS.BLACK },
});
