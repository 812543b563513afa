import { addYears } from 'date-fns/addYears';
import { startOfMonth } from 'date-fns/startOfMonth';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch } from 'react-redux';
import { calendarDate } from '@/core/stayDays';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useLatest } from '@/core/useLatest';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { CalendarDays } from '@/domain/classified/model/details/CalendarDay';
import { ClassifiedCalendarDaysSelectors as calendar } from '@/domain/classified/store/details/ClassifiedCalendarDaysSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { BRIEF_MS } from '@/services/answers/askAndTell';
import { toDayKey, type Period } from '@/ui/calendar/Period';
import { useToday } from '@/ui/calendar/useToday';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import {
  isCompleteInterval,
  isPeriodInvalid,
  isTooShort,
  type CompletePeriod,
} from '../../../model/calendar/periodRules';
import { ClassifiedsSelectors } from '../../../store/rlx/ClassifiedsSlice';
import { calendarModalT } from '../../../texts';
import { useActiveFilterBookingDate } from './useActiveFilterBookingDate';
import { useCalendarLastUpdate } from './useCalendarLastUpdate';

const { actions } = ClassifiedDetailsSlice;

const NO_DAYS: CalendarDays = {};

export interface RLXCalendarOptions {
  /** The ad's uuid. */
  classifiedId: string;
  /** That of the rental, where the caller has it; else it is that of the guest's record. */
  currency?: string;
  /** Wins over the dates of the search. */
  initialPeriod?: Period;
  onClear?(): void;
  /** With each press on a day, and when the choice is cleared. */
  onSelectionChange?(): void;
  /** With each new complete period. */
  onChange?(period: CompletePeriod): void;
  /** With a submitted period that may be booked. */
  onConfirm(period: CompletePeriod): void;
  /** Nothing is asked of the service meanwhile. */
  skip?: boolean;
}

export type RLXCalendar = ReturnType<typeof useRLXCalendar>;

/** Holds the period that is being chosen on a rental's calendar, and loads all that the calendar shows. */
export function useRLXCalendar(options: RLXCalendarOptions) {
  const { classifiedId: uuid, initialPeriod, onClear, onChange: onComplete, onConfirm, skip = false } = options;
  const dispatch = useDispatch();
  // A later screen may take nights, or put another stay's price in the store: both are asked for again at each return.
  const isIdle = !useIsInFront() || skip;
  const today = useToday();
  const nbReturns = useLongAbsences(isIdle);
  const days = useCalendarDays(uuid, today, nbReturns, isIdle);
  const { lastUpdated } = useCalendarLastUpdate(uuid, { skip });
  const storedCurrency = useTypedSelector((state) => ClassifiedsSelectors.selectItemById(state, uuid)?.currency);
  const currency = options.currency || storedCurrency || 'EUR';
  const calendarNotUpToDate = useTypedSelector((state) => !!calendar.calendarNotUpToDate(state, uuid));

  const searchedPeriod = useActiveFilterBookingDate(uuid);
  const [chosenPeriod, setChosenPeriod] = useState<Period | undefined>(initialPeriod ?? searchedPeriod);
  const [lastSearchedPeriod, setLastSearchedPeriod] = useState(searchedPeriod);
  if (searchedPeriod !== lastSearchedPeriod) {
    setLastSearchedPeriod(searchedPeriod);
    setChosenPeriod(initialPeriod ?? searchedPeriod);
  }
  // A stay that was asked for here is taken by itself once it is paid. Days that aren't known take nothing.
  const [submittedPeriod, setSubmittedPeriod] = useState<Period>();
  const areDaysKnown = Object.keys(days.calendarDays).length > 0;
  const isSubmitted = !!chosenPeriod && chosenPeriod === submittedPeriod;
  if (isSubmitted && areDaysKnown && isPeriodInvalid(chosenPeriod, days.calendarDays)) setChosenPeriod(undefined);
  const isPast = !!chosenPeriod?.start && toDayKey(chosenPeriod.start) < today;
  const selectedPeriod = isPast ? undefined : chosenPeriod;
  const priceSummary = usePriceOf(uuid, selectedPeriod, nbReturns, isIdle);

  const onSelectionChange = useLatest(options.onSelectionChange);
  // A new function would draw every day again, as when a price arrives.
  const onChange = useCallback(
    (period: Period) => {
      onSelectionChange.current?.();
      setChosenPeriod(period);
      if (isCompleteInterval(period)) onComplete?.(period);
    },
    [onComplete, onSelectionChange],
  );

  function clearSelection() {
    dispatch(actions.classifiedCalendarDaysPriceReset({ uuid }));
    setChosenPeriod(undefined);
    onSelectionChange.current?.();
    onClear?.();
  }

  function submit() {
    if (!isCompleteInterval(selectedPeriod)) return;
    if (isTooShort(selectedPeriod, days.calendarDays) || isPeriodInvalid(selectedPeriod, days.calendarDays)) {
      const message = { title: calendarModalT('invalidPeriod.title'), text: calendarModalT('invalidPeriod.text') };
      dispatch(ToastSlice.actions.pushError({ message, duration: BRIEF_MS }));
    } else {
      setSubmittedPeriod(selectedPeriod);
      onConfirm(selectedPeriod);
    }
  }

  return {
    ...days,
    currency,
    selectedPeriod,
    lastUpdated,
    priceSummary,
    calendarNotUpToDate,
    onChange,
    clearSelection,
    submit,
  };
}

/** Counts the returns after which nights that were free may be taken. */
function useLongAbsences(skip: boolean) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (skip) return;
    const subscription = onLongAbsence(() => setCount((before) => before + 1));
    return () => subscription.remove();
  }, [skip]);
  return count;
}

/** A year of them from this month, asked for anew each day and at each return. */
function useCalendarDays(uuid: string, today: string, nbReturns: number, skip: boolean) {
  const dispatch = useDispatch();
  const start = useMemo(() => startOfMonth(toLocalDate(today)), [today]);
  const calendarDays = useTypedSelector((state) => calendar.calendarDays(state, uuid)) ?? NO_DAYS;
  const daysStatus = useTypedSelector((state) => calendar.fetchingStatus(state, uuid)?.[calendarDate(start)]) ?? 'IDLE';

  const loadDays = useCallback(() => {
    dispatch(actions.classifiedCalendarDaysRequest({ uuid, interval: { start, end: addYears(start, 1) } }));
  }, [dispatch, uuid, start]);
  useEffect(() => {
    if (!skip) loadDays();
  }, [loadDays, nbReturns, skip]);

  return { calendarDays, daysStatus, loadDays };
}

function usePriceOf(uuid: string, period: Period | undefined, nbReturns: number, skip: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (skip) return;
    if (isCompleteInterval(period)) {
      const [from, to] = [period.start, period.end].map(calendarDate);
      dispatch(actions.classifiedCalendarDaysPriceRequest({ uuid, from, to }));
    } else dispatch(actions.classifiedCalendarDaysPriceReset({ uuid }));
  }, [dispatch, uuid, period, nbReturns, skip]);

  return useTypedSelector((state) => calendar.priceSummary(state, uuid));
}
