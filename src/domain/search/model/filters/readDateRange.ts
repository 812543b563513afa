import { isValid } from 'date-fns/isValid';
import { startOfDay } from 'date-fns/startOfDay';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import type { DateRange } from './ActiveFilters';

function readDay(text?: string) {
  // A link can bring anything, a list included.
  const day = typeof text === 'string' ? startOfDay(toLocalDate(text)) : undefined;
  return isValid(day) ? day : undefined;
}

/** The local midnights of the days that a range names. An end that is missing or unreadable gives none. */
export const readDateRange = (range?: DateRange | null) => ({
  start: readDay(range?.startDate),
  end: readDay(range?.endDate),
});
