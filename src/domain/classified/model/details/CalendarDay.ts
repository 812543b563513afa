import { fromHundredths } from '@/core/hundredths';
import type { CalendarDefaultsResponse } from '../records/mergeWithCalendar';

export interface CalendarHeaderResponse extends CalendarDefaultsResponse {
  /** Absent when the host has never updated the calendar by hand. */
  manually_updated_at?: string | null;
  calendarNotUpToDate?: boolean | null;
}

interface DayRules {
  /** "yyyy-MM-dd". */
  date: string;
  isArrivalAllowed: boolean;
  isDepartureAllowed: boolean;
  /** Of a stay that begins on this day. */
  minNights?: number;
}

export interface CalendarDayResponse extends DayRules {
  availability: string;
  priceNight100: number;
}

/** One day of a vacation rental's calendar. */
export interface CalendarDay extends DayRules {
  isAvailable: boolean;
  /** In whole units of the currency. */
  priceNight: number;
}

/** By their date. */
export type CalendarDays = Record<string, CalendarDay>;

export const toCalendarDay = (day: CalendarDayResponse): CalendarDay => ({
  date: day.date,
  isArrivalAllowed: day.isArrivalAllowed,
  isDepartureAllowed: day.isDepartureAllowed,
  minNights: day.minNights,
  isAvailable: day.availability === 'available',
  priceNight: fromHundredths(day.priceNight100),
});
