/*
 * Shows a rental's days month by month and lets a member choose a stay among them. A skeleton
 * stands in until the first days come, and a failed request puts a retry row above the months.
 * `Months` works out one value from the days, the period, the locale and the currency, and shares
 * it by context with the day cells that the list draws. The chosen period belongs to the caller: a
 * press ends in `onChange`, and the marks follow when the period comes back as a prop. Apart from
 * that, the list scrolls itself to the first useful month, and later keeps a lone arrival in view.
 */
import { addWeeks } from 'date-fns/addWeeks';
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { createContext, memo, use, useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { isAndroid } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { StatusType } from '@/core/StatusType';
import { useLatest } from '@/core/useLatest';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { CalendarDays } from '@/domain/classified/model/details/CalendarDay';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { DayProps } from '@/ui/calendar/BaseDay';
import { BaseMonth, type MonthProps } from '@/ui/calendar/BaseMonth';
import { CalendarV2, placeOfWeek, type CalendarHandle } from '@/ui/calendar/CalendarV2';
import { dayStyles, placeInPeriod, type PlaceInPeriod, type SelectedDays } from '@/ui/calendar/DayCell';
import { periodAfterPress, toDayKey, type Period } from '@/ui/calendar/Period';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { Row } from '@/ui/layout/Row';
import { RetryButton } from '@/ui/list/RetryButton';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { useHasSheetRisen } from '@/ui/sheet/useHasSheetRisen';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { blockDaysAfterStart, nextArrivalDay, refusalOf } from '../../model/calendar/dayRules';
import { BookingDay } from './BookingDay';
import { daysT } from './texts';

const SCROLL_DELAY_MS = 300;
const ROOM_ABOVE_MONTH = 100;

interface Selection {
  calendarDays: CalendarDays;
  selectedPeriod?: Period;
  currency: string;
  onChange(period: Period): void;
}

export interface ClassifiedCalendarProps extends Selection {
  /** Of the request for the days. It only shows while none is held. */
  daysStatus: StatusType;
  /**
   * Called from the retry button alone: the first request is up to the caller.
   */
  loadDays(): void;
}

/** The availability of a rental, for a `BottomSheet`. Its props are among what `useRLXCalendar` gives. */
export function ClassifiedCalendar(props: ClassifiedCalendarProps) {
  const { calendarDays, selectedPeriod, currency, onChange, daysStatus, loadDays } = props;
  // Once some days are held, a new request or its failure changes nothing on the screen.
  const isEmpty = !Object.keys(calendarDays).length;
  // Days that aren't known yet would all look taken.
  if (isEmpty && (daysStatus === 'IDLE' || daysStatus === 'PENDING')) return <MonthSkeleton />;

  // `Months` gets its four props by name. Passing on the status as well would make its `memo` draw
  // the months again each time a request starts or ends.
  return (
    <>
      {isEmpty && daysStatus === 'REJECTED' && (
        <Row align="center" gap={METRICS.SPACING_12} style={styles.failure}>
          <Text size="small" style={styles.failureText}>
            {daysT('failed')}
          </Text>
          <RetryButton onPress={loadDays} />
        </Row>
      )}
      <Months {...{ calendarDays, selectedPeriod, currency, onChange }} />
    </>
  );
}

interface ShownDays {
  days: CalendarDays;
  selected: SelectedDays;
  locale: string;
  currency: string;
  /**
   * Where a day would stand if it were pressed now, so that it can be marked before the new period
   * comes back.
   */
  placeAhead(date: string): PlaceInPeriod;
}

/**
 * There is no usable default: `Day` takes this value apart at once, so it has to be drawn below
 * the provider in `Months`.
 */
const ShownDaysContext = createContext<ShownDays>(undefined!);

/**
 * A missing period, or a missing end of one, stays undefined instead of becoming a key.
 */
const keysOf = ({ start, end }: Period = {}): SelectedDays => ({
  selectedStart: start && toDayKey(start),
  selectedEnd: end && toDayKey(end),
});

const Months = memo(function Months({ calendarDays, selectedPeriod, currency, onChange }: Selection) {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const latestPeriod = useLatest(selectedPeriod);
  // Reads the period through a ref, so the function stays the same when the selection changes and
  // gives no cell a reason to be drawn again. With the 11th chosen, asking for the 14th tries the
  // period from 11 to 14 and finds the 14th at its end.
  const placeAhead = useCallback(
    (date: string) => placeInPeriod(date, keysOf(periodAfterPress(latestPeriod.current ?? {}, date))),
    [latestPeriod],
  );
  // A new context value draws all its readers again, so it is only rebuilt when one of its parts
  // changes.
  const shownDays = useMemo(
    () => ({
      days: blockDaysAfterStart(calendarDays, selectedPeriod),
      selected: keysOf(selectedPeriod),
      locale,
      currency,
      placeAhead,
    }),
    [calendarDays, selectedPeriod, locale, currency, placeAhead],
  );

  const list = useRef<CalendarHandle>(null);
  const hasSheetRisen = useHasSheetRisen();
  const [firstMonth, setFirstMonth] = useState(0);
  // Runs when the list has loaded. The chosen arrival goes before the next possible one, and the
  // index counts from the current month: in May, an arrival in July gives 2. With neither day it
  // stays 0, and nothing scrolls.
  function findFirstMonth() {
    const day = selectedPeriod?.start ?? nextArrivalDay(calendarDays);
    if (day) setFirstMonth(differenceInCalendarMonths(toLocalDate(day), new Date()));
  }
  function showFirstMonth() {
    // A member who already looks for a day isn't taken back.
    if (list.current?.getAbsoluteLastScrollOffset()) return;
    void list.current?.scrollToIndex({ index: firstMonth, animated: true, viewOffset: -ROOM_ABOVE_MONTH });
  }
  // There is no delay to run until the sheet has risen and a later month was found, whichever
  // comes last.
  useTimeout(showFirstMonth, hasSheetRisen && firstMonth > 0 && SCROLL_DELAY_MS);

  const lastHeight = useRef(0);
  /** A footer that unfolds must hide neither the arrival that made it do so, nor the first departures after it. */
  function keepArrivalInSight({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Compared before the height is stored, or it would be measured against itself. The first
    // layout is compared with 0 and so never counts as shorter.
    const isShorter = layout.height < lastHeight.current;
    // A browser gives a covered screen no size.
    if (layout.height) lastHeight.current = layout.height;
    const { start, end } = latestPeriod.current ?? {};
    // Only an arrival without a departure is kept in sight: a complete stay leaves the list where
    // it is.
    if (!layout.height || !isShorter || !hasSheetRisen || !list.current || !start || end) return;
    const week = placeOfWeek(list.current, start);
    if (!week) return;
    // Aims for the bottom of the week after the arrival, or of its own week when the next has no
    // place. With a height of 400 and that bottom at 900, the offset is about 500. If the
    // arrival's week starts at 450, it stops at 450 so that the arrival stays visible.
    const { bottom } = placeOfWeek(list.current, addWeeks(start, 1)) ?? week;
    // On a small phone there may not be room for both.
    const offset = Math.min(bottom + METRICS.SPACING_12 - layout.height, week.top);
    // Only ever scrolls further down: an arrival that is already high enough isn't moved.
    if (offset > list.current.getAbsoluteLastScrollOffset()) list.current.scrollToOffset({ offset, animated: true });
  }

  return (
    <ShownDaysContext value={shownDays}>
      <CalendarV2
        ref={list}
        testID="months"
        value={selectedPeriod}
        onChange={onChange}
        visibleRangeInMonths={12}
        renderMonth={Month}
        renderScrollComponent={isAndroid() ? SheetListScrollView : undefined}
        contentContainerStyle={styles.months}
        onLoad={findFirstMonth}
        onLayout={keepArrivalInSight}
      />
    </ShownDaysContext>
  );
});

/**
 * Kept outside `Months` so that the list is given the same function at each drawing.
 */
const Month = (props: MonthProps) => <BaseMonth {...props} renderDay={Day} />;

/** It asks for all that a period changes, so that only the days that look different by it are drawn again. */
function Day(props: DayProps) {
  // `days` and `selected` are held back from the cell, since they are new objects after each
  // choice. It gets the refusal worked out from them instead.
  const { days, selected, ...shown } = use(ShownDaysContext);
  // A date without an entry falls back to the cell's own props, so `refusalOf` still has a day to
  // judge.
  const day = days[props.date] ?? props;
  const { priceNight, minNights } = day;
  return (
    <BookingDay
      {...shown}
      {...props}
      priceNight={priceNight}
      minNights={minNights}
      refusal={refusalOf(day, selected)}
    />
  );
}

const WEEKS = [0, 1, 2, 3, 4];
const WEEKDAYS = [...WEEKS, 5, 6];

/**
 * Shares its side padding and day squares with the real months, so the days appear where their
 * bones were. Weeks that don't fit are cut off.
 */
function MonthSkeleton() {
  return (
    <Skeleton gap={METRICS.SPACING_12} style={[styles.months, styles.skeleton]}>
      <Bone width={130} height={20} style={styles.monthTitle} />
      {WEEKS.map((week) => (
        <Row key={week}>
          {WEEKDAYS.map((day) => (
            <View key={day} style={dayStyles.square}>
              <Bone radius={8} style={styles.day} />
            </View>
          ))}
        </Row>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  months: { paddingHorizontal: METRICS.SPACING_24 },
  failure: {
    marginHorizontal: METRICS.SPACING_24,
    paddingHorizontal: METRICS.SPACING_12,
    borderRadius: 8,
    backgroundColor: COLORS.GREY_1,
  },
  failureText: { flex: 1, marginVertical: METRICS.SPACING_8, lineHeight: 20, color: COLORS.BLACK },
  skeleton: { flex: 1, overflow: 'hidden' },
  monthTitle: { marginTop: METRICS.SPACING_64, marginBottom: METRICS.SPACING_8 },
  day: { flex: 1, width: 'auto', margin: METRICS.SPACING_4 },
});
