import { isCompleteInterval } from '@/domain/bookings/model/calendar/periodRules';
import { formatDate } from '@/i18n/dates/formatDate';
import type { Period } from '@/ui/calendar/Period';

const FULL = 'EEE dd MMMM yyyy';

/** "ven. 31 juillet - sam. 08 août 2026": the arrival says only what the departure doesn't. */
export function toLongPeriodDateString(period?: Period) {
  if (!isCompleteInterval(period)) return '';
  const { start, end } = period;
  const inSameYear = start.getMonth() === end.getMonth() ? 'EEE dd' : 'EEE dd MMMM';
  return `${formatDate(start, start.getFullYear() === end.getFullYear() ? inSameYear : FULL)} - ${formatDate(end, FULL)}`;
}
