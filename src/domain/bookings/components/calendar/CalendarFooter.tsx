/*
 * Lays out the bottom of a calendar: a footer that stays open, ends with the host's last
 * confirmation and takes its content as children, and the rows meant to fill it. The rows hold no
 * state and read what they show from the calendar object they are given. Its period fills in the
 * dates and decides whether the submit button works, and its price summary fills in the total.
 * Both buttons call back into that same object, and the rows change when it comes back with new
 * values.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { formatDate } from '@/i18n/dates/formatDate';
import { formatIntlPrice } from '@/i18n/money/formatIntlPrice';
import { hasLargeLetters, Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import type { Period } from '@/ui/calendar/Period';
import { Row } from '@/ui/layout/Row';
import { Footer, type FooterProps } from '@/ui/overlay/Footer';
import { Tag } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import { isCompleteInterval } from '../../model/calendar/periodRules';
import { calendarModalT } from '../../texts';
import { CalendarLastUpdate } from './CalendarLastUpdate';
import type { RLXCalendar } from './hooks/useRLXCalendar';
import { t } from './texts';

/**
 * Narrowed to what a calendar may change on the footer: whether it is open isn't up to the caller.
 */
interface CalendarFooterProps extends Pick<FooterProps, 'children' | 'style' | 'onLayout'> {
  footerHeight?: number;
  /** When the host confirmed the calendar: a last line. */
  lastUpdated?: string;
}

/**
 * The caller's style comes last and so wins over the gap set here. The `!!` turns an empty
 * `lastUpdated` into false, as React Native wants no bare string outside a `Text`.
 */
export function CalendarFooter({ footerHeight, lastUpdated, style, children, ...rest }: CalendarFooterProps) {
  return (
    <Footer {...rest} isOpen contentHeight={footerHeight} style={[styles.footer, style]}>
      {children}
      {!!lastUpdated && <CalendarLastUpdate lastUpdate={lastUpdated} style={styles.centred} />}
    </Footer>
  );
}

/**
 * Either end may be missing: with an arrival alone, the left side shows its date and the right
 * side a dash.
 */
function CalendarFooterStartEndInfos({ selectedPeriod }: { selectedPeriod?: Period }) {
  return (
    <Row justify="space-between" gap={METRICS.SPACING_12}>
      <Bound label={t('startDate')} day={selectedPeriod?.start} align="flex-start" />
      <Bound label={t('endDate')} day={selectedPeriod?.end} align="flex-end" />
    </Row>
  );
}

/**
 * `accessible` joins the label and its date into one element, so a screen reader says them
 * together.
 */
function Bound({ label, day, align }: { label: string; day?: Date; align: 'flex-start' | 'flex-end' }) {
  return (
    <View accessible style={{ alignItems: align }}>
      <Text fontWeight={600} style={styles.text}>
        {label}
      </Text>
      <Text style={styles.text}>{day ? formatDate(day, 'P') : '-'}</Text>
    </View>
  );
}

/**
 * An amount that is left out counts as 0 in the row, so a price that hasn't come and a price of
 * zero look the same.
 */
interface Totals {
  currency: string;
  totalAmount?: number;
  /** Before the discount. */
  totalStrikethrough?: number;
}

/**
 * The props are plain strings and numbers, so `memo` can skip this row when only something else
 * changes, such as `isSubmitting`. With a total of 0 it shows a dash, and with a
 * `totalStrikethrough` of 0 no struck amount at all.
 */
const FooterDetailsRow = memo(function FooterDetailsRow({ currency, totalAmount = 0, totalStrikethrough = 0 }: Totals) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  // Two decimals at least, so that a total of 340 and a struck 380.5 are written alike.
  const format = (amount: number) => formatIntlPrice(amount, locale, currency, { minimumFractionDigits: 2 });

  return (
    <Row
      accessible
      testID="stay-total"
      align="center"
      gap={METRICS.SPACING_8}
      style={hasLargeLetters() && styles.wraps}
    >
      <Text fontWeight={600} style={[styles.text, hasLargeLetters() ? styles.whole : styles.grows]}>
        {t('totalPrice')}
      </Text>
      {totalStrikethrough > 0 && (
        <Text fontWeight={500} style={[styles.text, styles.struck]}>
          {format(totalStrikethrough)}
        </Text>
      )}
      <Text fontWeight={totalAmount > 0 ? 600 : 400} style={styles.text}>
        {totalAmount > 0 ? format(totalAmount) : '-'}
      </Text>
    </Row>
  );
});

/**
 * Takes only the fields that the rows read, so a plain object will do in place of the whole hook's
 * result.
 */
export interface StayRowsProps {
  calendar: Pick<
    RLXCalendar,
    | 'calendarDays'
    | 'selectedPeriod'
    | 'currency'
    | 'priceSummary'
    | 'calendarNotUpToDate'
    | 'clearSelection'
    | 'submit'
  >;
  submitText: string;
  /**
   * While true, the submit button shows that it is loading and has no press handler, so a second
   * press can't submit the stay again. Clearing stays possible.
   */
  isSubmitting?: boolean;
  /** False leaves out the dates and the total. */
  showsStay?: boolean;
}

/** What every calendar's footer holds: the chosen dates, their price, and the two buttons. */
export function StayRows({ calendar, submitText, isSubmitting = false, showsStay = true }: StayRowsProps) {
  const { selectedPeriod, priceSummary } = calendar;
  // A stay may be chosen from the start: its dates can't be judged before the calendar has come.
  const isCalendarKnown = Object.keys(calendar.calendarDays).length > 0;
  // Submitting needs both ends of the period and at least one known day. That holds with
  // `showsStay` false too: the dates are hidden then, but they still decide about the button.
  return (
    <>
      {showsStay && <CalendarFooterStartEndInfos selectedPeriod={selectedPeriod} />}
      {calendar.calendarNotUpToDate && <Tag tagTheme={TAG_THEMES.CALENDAR_NOT_UP_TO_DATE} />}
      {showsStay && (
        <FooterDetailsRow
          currency={calendar.currency}
          totalAmount={priceSummary?.total}
          totalStrikethrough={priceSummary?.totalStrikethrough}
        />
      )}
      <Row gap={METRICS.SPACING_12}>
        <Button
          type="tertiary"
          text={calendarModalT('buttons.clear')}
          onPress={calendar.clearSelection}
          buttonStyle={[styles.snug, styles.borderless]}
        />
        <Button
          text={submitText}
          isDisabled={!isCompleteInterval(selectedPeriod) || !isCalendarKnown}
          isLoading={isSubmitting}
          onPress={isSubmitting ? undefined : calendar.submit}
          style={styles.grows}
          buttonStyle={styles.snug}
        />
      </Row>
    </>
  );
}

/** "Réserver 4 nuits", or the verb alone. */
export const bookText = (nbNights: number) => calendarModalT('buttons.book', { nbNights }).trim();

/**
 * `grows` starts from no width and takes what the amounts leave over. `whole` starts from the
 * label's own width, so with large letters the row wraps instead of squeezing the label.
 */
const styles = StyleSheet.create({
  footer: { gap: METRICS.SPACING_12 },
  centred: { alignSelf: 'center' },
  text: { lineHeight: 24, color: COLORS.BLACK },
  struck: { color: COLORS.NEUTRAL_DARK_GRAY, textDecorationLine: 'line-through' },
  grows: { flex: 1 },
  // Beside the amounts the label would be a column of single words.
  wraps: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  whole: { flexGrow: 1 },
  snug: { paddingHorizontal: METRICS.SPACING_12 },
  borderless: { borderColor: 'transparent' },
});
