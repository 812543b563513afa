import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import { toHundredths } from '@/core/hundredths';
import { calendarDate } from '@/core/stayDays';
import type { Ad } from '@sandbox/ads/Ad';
import { takerOf } from '@sandbox/bookings/bookings';
import { seeded } from '@sandbox/kit/seeded';

/** Nights that differ from the defaults, from `first` to `last` included. All days are "yyyy-MM-dd". */
export interface Period {
  first: string;
  last: string;
  isClosed?: boolean;
  /** Before any discount. */
  price100?: number;
  discountPercentage?: number;
  minNights?: number;
  /** The only day of the week on which guests arrive and leave; 6 is Saturday. */
  changeoverDay?: number;
}

/** The default price and minimum stay are the ad's own attributes, so that ad and calendar can't disagree. */
interface Calendar {
  /** The host's last change by hand. */
  updatedAt?: string;
  /** Where they overlap, the later one prevails field by field. */
  periods: Period[];
}

const calendars = seeded(() => new Map<string, Calendar>());

/** Made at first use: a rental may be created at any time. */
export function calendarOf({ uuid }: Ad) {
  if (!calendars.has(uuid)) calendars.set(uuid, { periods: [] });
  return calendars.get(uuid)!;
}

/** The ad's own attribute is a week's price then. What a night costs is listed, and changed through the calendar alone. */
export const isLetByWeek = ({ attributes }: Pick<Ad, 'attributes'>) => attributes.defaultPriceType === 'week';

export const defaultsOf = ({ attributes, price }: Ad) => ({
  defaultPriceNight100: toHundredths(
    Number((isLetByWeek({ attributes }) ? price : (attributes.defaultPrice ?? price)) ?? 0),
  ),
  defaultMinNights: Number(attributes.defaultMinNights ?? 1),
});

export const dayAfter = (day: string, count = 1) => calendarDate(addDays(parseISO(day), count));
export const inDays = (count: number) => calendarDate(addDays(new Date(), count));
export const noonOf = (day: string) => `${day}T12:00:00+00:00`;

export function dayOf(ad: Ad, date: string) {
  const defaults = defaultsOf(ad);
  const periods = calendarOf(ad).periods.filter(({ first, last }) => first <= date && date <= last);
  const rules: Partial<Period> = Object.assign({}, ...periods);

  // An ad that is listed with a struck-out price has that discount on all its ordinary nights.
  const usual100 = rules.price100 ?? defaults.defaultPriceNight100;
  const listed100 = rules.price100 ?? Math.max(usual100, toHundredths(ad.older?.initialPrice ?? 0));
  const price100 = Math.round(usual100 * (1 - (rules.discountPercentage ?? 0) / 100));
  const isOpen = date >= inDays(0) && !rules.isClosed;
  return {
    date,
    /** The host offers it, booked or not. */
    isOpen,
    isAvailable: isOpen && !takerOf(ad.uuid, date),
    isChangeover: rules.changeoverDay === undefined || parseISO(date).getDay() === rules.changeoverDay,
    minNights: rules.minNights ?? defaults.defaultMinNights,
    /** With the discount taken off. */
    price100,
    discount100: listed100 - price100,
  };
}

/** The days from `first` to the eve of `end`: the nights of a stay, given its arrival and departure. */
export function daysUntil(ad: Ad, first: string, end: string) {
  const days = [];
  for (let date = first; date < end; date = dayAfter(date)) days.push(dayOf(ad, date));
  return days;
}
