import { toLocalDate } from '@/i18n/dates/toLocalDate';

export interface DateRange {
  startDate?: Date | string | null;
  endDate?: Date | string | null;
}

const toWholeSecond = (date?: Date | string | null) => Math.floor(toLocalDate(date ?? NaN).getTime() / 1000) * 1000;

/** How much of a period has passed, from 0 to 100; 0 when it is empty or lacks a date. */
export function elapsedPercent(period?: DateRange | null, now = Date.now()) {
  const start = toWholeSecond(period?.startDate);
  const length = toWholeSecond(period?.endDate) - start;
  return length > 0 ? Math.min(Math.max(((now - start) * 100) / length, 0), 100) : 0;
}
