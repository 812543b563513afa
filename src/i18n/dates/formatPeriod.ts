import { formatDate } from './formatDate';
import { toLocalDate, type DateLike } from './toLocalDate';

const FULL = 'd MMM yyyy';

/** The earlier date says only what the later one doesn't. */
function patternOf(earlier: Date, later: Date) {
  if (earlier.getFullYear() !== later.getFullYear()) return FULL;
  if (earlier.getMonth() !== later.getMonth()) return 'd MMM';
  return earlier.getDate() !== later.getDate() ? 'd' : undefined;
}

export function formatPeriodAsPair(start: DateLike, end: DateLike): [earlier: string, later: string] {
  const [earlier, later] = [start, end].map(toLocalDate).sort((a, b) => +a - +b);
  const pattern = patternOf(earlier, later);
  return [pattern ? formatDate(earlier, pattern) : '', formatDate(later, FULL)];
}

/** "28 avr. - 5 mai 2024". */
export const formatPeriod = (start: DateLike, end: DateLike) =>
  formatPeriodAsPair(start, end).filter(Boolean).join(' - ');
