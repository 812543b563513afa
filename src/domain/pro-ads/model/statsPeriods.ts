import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { subWeeks } from 'date-fns/subWeeks';

export const ProViewsStatsPeriod = {
  ONE_DAY: 'one_day',
  ONE_WEEK: 'one_week',
  ONE_MONTH: 'one_month',
  CURRENT_WEEK: 'current_week',
  CURRENT_MONTH: 'current_month',
} as const;
export type ProViewsStatsPeriod = (typeof ProViewsStatsPeriod)[keyof typeof ProViewsStatsPeriod];

export type PreviousProViewsStatsPeriod = `previous_${ProViewsStatsPeriod}`;

export const previousOf = <Period extends ProViewsStatsPeriod>(period: Period) => `previous_${period}` as const;

/** Where a period starts, `back` periods earlier. The week's first day is the language's. */
const STARTS: Record<ProViewsStatsPeriod, (now: Date, back: number) => Date> = {
  one_day: (now, back) => subDays(now, back + 1),
  one_week: (now, back) => subWeeks(now, back + 1),
  one_month: (now, back) => subMonths(now, back + 1),
  current_week: (now, back) => subWeeks(startOfWeek(now), back),
  current_month: (now, back) => subMonths(startOfMonth(now), back),
};

/** The instants at which a period and the one before it start. */
export const startsOf = (period: ProViewsStatsPeriod, now = new Date()) => ({
  since: STARTS[period](now, 0).toISOString(),
  previousSince: STARTS[period](now, 1).toISOString(),
});
