import { min } from 'date-fns/min';
import { toLocalDate, type DateLike } from './toLocalDate';

/** Empty entries are ignored; at least one must be a date. */
export const getEarliest = (dates: readonly (DateLike | null | undefined)[]) =>
  min(dates.flatMap((date) => (date ? [toLocalDate(date)] : [])));
