import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';

/** The days that a member chose, as local dates. */
export interface Period {
  start?: Date;
  end?: Date;
}

/** "2024-05-03". Such keys are compared as texts. */
export const toDayKey = (date: Date) => formatDate(date, 'yyyy-MM-dd');

export const todayKey = () => toDayKey(new Date());

/** A later day ends a period that has only a start, if that isn't past; any other press starts a new one. */
export function periodAfterPress({ start, end }: Period, dayKey: string): Period {
  const day = toLocalDate(dayKey);
  const isMissingDeparture = start && !end && toDayKey(start) >= todayKey();
  return isMissingDeparture && dayKey > toDayKey(start) ? { start, end: day } : { start: day, end: undefined };
}

/** What a day of an ad's availability can be. */
export const periodStatus = [
  'selected',
  'notAvailable',
  'notAllowedMinNights',
  'notAllowedNoArrival',
  'notAllowedNoDeparture',
] as const;
