import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { dayOf } from '@/core/stayDays';
import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import type { ClassifiedStats } from '../../model/ClassifiedStats';
import { graphT } from './texts';

export type VisitsHistory = ClassifiedStats['visitHistoryInLast90Days'];

export interface GraphPoint {
  count: number;
  /** Under the chart. */
  date: string;
  /** In the tooltip. */
  longDate: string;
}

const WEEKLY_FROM = 30;

function pointOf(count: number, day: string | number, labelOf = (date: string) => date): GraphPoint {
  return { count, date: labelOf(formatDate(day, 'do MMM')), longDate: labelOf(formatDate(day, 'do MMMM')) };
}

/** A point a day, or a week once the history is long; and how many of their labels the axis may show. */
export function graphOf(history: VisitsHistory) {
  if (history.length < WEEKLY_FROM) {
    return { points: history.map(({ count, date }) => pointOf(count, dayOf(date))), maxLabels: 5 };
  }

  const byMonday = new Map<number, number>();
  for (const { count, date } of history) {
    const monday = startOfISOWeek(toLocalDate(dayOf(date))).getTime();
    byMonday.set(monday, (byMonday.get(monday) ?? 0) + count);
  }
  const weekOf = (date: string) => graphT('statsGraph.weekDateLabel', { date });
  return { points: [...byMonday].map(([monday, count]) => pointOf(count, monday, weekOf)), maxLabels: 3 };
}

/** From 0 up to `top`, in a few round and whole steps. */
export function ticksUpTo(top: number) {
  const least = Math.max(1, top / 5);
  const power = 10 ** Math.floor(Math.log10(least));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= least) ?? 10);
  return Array.from({ length: Math.floor(top / step) + 1 }, (_, index) => index * step);
}
