import { isCompleteInterval } from '@/domain/bookings/model/calendar/periodRules';
import { formatDate } from '@/i18n/dates/formatDate';
import type { Period } from '@/ui/calendar/Period';

const FULL_FORMAT = 'EEE dd MMMM yyyy';

/** "ven. 31 juillet - sam. 08 août 2026": the arrival says only what the departure doesn't. */
export function toLongPeriodDateString(period?: Period) {
  if (!isCompleteInterval(period)) return '';
  const { start, end } = period;
  const formatInSameYear = start.getMonth() === end.getMonth() ? 'EEE dd' : 'EEE dd MMMM';
  return `${formatDate(start, start.getFullYear() === end.getFullYear() ? formatInSameYear : FULL_FORMAT)} - ${formatDate(end, FULL_FORMAT)}`;
}
