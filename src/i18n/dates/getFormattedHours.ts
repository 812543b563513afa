import { formatDate } from './formatDate';

/** The labels of the whole hours from one to the other, both included. */
export function getFormattedHours(startHour: number, endHour: number, pattern = 'HH:mm:ss') {
  const first = Math.max(startHour, 0);
  const length = Math.min(endHour, 23) - first + 1;
  // Not today: the day on which clocks go forward lacks an hour.
  return Array.from({ length }, (_, index) => formatDate(new Date(2001, 0, 15, first + index), pattern));
}
