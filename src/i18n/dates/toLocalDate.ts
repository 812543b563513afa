import { parseISO } from 'date-fns/parseISO';

export type DateLike = Date | string | number;

/**
 * `new Date('2024-05-03')` is midnight in London, still 2 May in New York: a bare day is read as the local one. The
 * service's null is no date, where `new Date(null)` is in 1970.
 */
export const toLocalDate = (date: DateLike | null) =>
  typeof date === 'string' ? parseISO(date) : new Date(date ?? NaN);
