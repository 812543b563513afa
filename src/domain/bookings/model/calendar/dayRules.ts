import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { calendarDate } from '@/core/stayDays';
import type { CalendarDay, CalendarDays } from '@/domain/classified/model/details/CalendarDay';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import type { SelectedDays } from '@/ui/calendar/DayCell';
import { todayKey, type Period, type periodStatus } from '@/ui/calendar/Period';

export type DayRefusal = Exclude<(typeof periodStatus)[number], 'selected'>;

/** A day that the service hasn't told of has its date alone. */
export type ShownDay = Partial<CalendarDay> & Pick<CalendarDay, 'date'>;

/** Why a press on the day leaves the period as it is; nothing for a day that can be chosen. */
export function refusalOf(
  day: ShownDay,
  { selectedStart: start, selectedEnd: end }: SelectedDays,
): DayRefusal | undefined {
  const { date } = day;
  if (!day.isAvailable || date < todayKey()) return 'notAvailable';
  // A press after a complete choice starts afresh, as one before the arrival does.
  if ((!start || end || date < start) && !day.isArrivalAllowed) return 'notAllowedNoArrival';
  if (!start || date < start) return undefined;
  if (!day.isDepartureAllowed && !end && date > start) return 'notAllowedNoDeparture';
  const nights = differenceInCalendarDays(toLocalDate(date), toLocalDate(start));
  return nights < (day.minNights ?? 1) ? 'notAllowedMinNights' : undefined;
}

function endsEveryStay(day: CalendarDay, eve?: CalendarDay, morrow?: CalendarDay) {
  if (!day.isAvailable) return true;
  // In a rental that is let by the week, nobody comes or goes before the changeover day, which must stay in reach.
  const isMidweek = !day.isDepartureAllowed && !eve?.isDepartureAllowed;
  return !day.isArrivalAllowed && !!morrow?.isArrivalAllowed && !isMidweek;
}

/** While only the arrival is chosen, the days that no stay from it can reach are shown as unavailable. */
export function blockDaysAfterStart(calendarDays: CalendarDays, period?: Period): CalendarDays {
  if (!period?.start || period.end) return calendarDays;
  const start = calendarDate(period.start);
  const days = Object.keys(calendarDays)
    .sort()
    .map((date) => calendarDays[date]);
  const last = days.findIndex((day, at) => day.date > start && endsEveryStay(day, days[at - 1], days[at + 1]));
  if (last < 0) return calendarDays;
  return Object.fromEntries(days.map((day, at) => [day.date, at > last ? { ...day, isAvailable: false } : day]));
}

export function nextArrivalDay(calendarDays: CalendarDays) {
  const today = todayKey();
  return Object.values(calendarDays).find((day) => day.isAvailable && day.isArrivalAllowed && day.date > today)?.date;
}
