import type { Day, Locale, Month } from 'date-fns';

// The calendar's `LocaleConfig` is this class. Taking it from the calendar would load all its views at start.
const LocaleConfig: { locales: Record<string, object>; defaultLocale: string } = require('xdate');

const MONTHS: Month[] = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
const DAYS_FROM_SUNDAY: Day[] = [0, 1, 2, 3, 4, 5, 6];

/** Gives every calendar the names of months and days of this locale. */
export function setCalendarLocale({ localize }: Locale) {
  LocaleConfig.locales.current = {
    monthNames: MONTHS.map((month) => localize.month(month, { width: 'wide' })),
    monthNamesShort: MONTHS.map((month) => localize.month(month, { width: 'abbreviated' })),
    dayNames: DAYS_FROM_SUNDAY.map((day) => localize.day(day, { width: 'wide' })),
    dayNamesShort: DAYS_FROM_SUNDAY.map((day) => localize.day(day, { width: 'abbreviated' })),
    today: 'Today',
  };
  LocaleConfig.defaultLocale = 'current';
}
