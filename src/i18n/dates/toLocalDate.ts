import { parseISO } from 'date-fns/parseISO';

export type DateLike = Date | string | number;

/** `new Date('2024-05-03')` is midnight in London, still 2 May in New York: a bare day is read as the local one. */
export const toLocalDate = (date: DateLike) => (typeof date === 'string' ? parseISO(date) : new Date(date));
