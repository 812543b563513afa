import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { calendarDate, lastNightOf } from '@/core/stayDays';
import type { CalendarDays } from '@/domain/classified/model/details/CalendarDay';
import type { Period } from '@/ui/calendar/Period';

/** From the day of arrival to the day of departure. */
export type CompletePeriod = Required<Period>;

export const isCompleteInterval = (period?: Period | null): period is CompletePeriod => !!period?.start && !!period.end;

export const nightsOf = (period?: Period) =>
  isCompleteInterval(period) ? differenceInCalendarDays(period.end, period.start) : 0;

/** A stay as bookings name it: by its first and its last night. */
export const toStayNights = ({ start, end }: CompletePeriod) => ({
  startedAt: calendarDate(start),
  endedAt: lastNightOf(end),
});

/** The day of departure must be known and free, like the nights before it. */
export function isPeriodInvalid(period: Period, calendarDays: CalendarDays) {
  if (!isCompleteInterval(period) || nightsOf(period) < 1) return true;
  const days = eachDayOfInterval(period).map((day) => calendarDays[calendarDate(day)]);
  return !days.every((day) => day?.isAvailable) || !days[0].isArrivalAllowed || !days.at(-1)?.isDepartureAllowed;
}

export const isTooShort = (period: CompletePeriod, calendarDays: CalendarDays) =>
  nightsOf(period) < (calendarDays[calendarDate(period.start)]?.minNights ?? 1);

export function getCurrentDayPeriodStatus(day: Date, periods: readonly Period[]) {
  const date = calendarDate(day);
  for (const period of periods) {
    const [start, end] = [period.start, period.end].map((bound) => bound && calendarDate(bound));
    if (date === start) return date === end ? 'start-end' : 'start';
    if (start && end && start < date && date <= end) return date === end ? 'end' : 'current';
  }
  return 'none';
}

/** Runs of items: a new one starts at each item that satisfies the predicate. */
export function splitByPredicate<Item>(predicate: (item: Item) => boolean, items: readonly Item[]) {
  const runs: Item[][] = [];
  for (const item of items) {
    if (predicate(item) || !runs.length) runs.push([]);
    runs[runs.length - 1].push(item);
  }
  return runs;
}
