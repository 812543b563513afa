import { fromHundredths, toHundredths } from '@/core/hundredths';
import { PRICE_TYPE } from '../attributes/ClassifiedAttributes';
import type { NewClassified } from './NewClassified';

const NIGHTS_A_WEEK = 7;

type DefaultPrice = Pick<NewClassified, 'defaultPrice' | 'defaultPriceType' | 'defaultPricePerNight'>;

export const isLetByWeek = ({ defaultPriceType }: DefaultPrice) => defaultPriceType === PRICE_TYPE.WEEK;

/** What the ad's own price makes for a night: calendars, lists and bookings count in nights. */
export function nightPriceOf(ad: DefaultPrice) {
  if (!ad.defaultPrice || !isLetByWeek(ad)) return ad.defaultPrice;
  return fromHundredths(Math.round(toHundredths(ad.defaultPrice) / NIGHTS_A_WEEK));
}

/** What a night costs guests: the calendar may have another price for it than a seventh of the week's. */
export const guestNightPriceOf = (ad: DefaultPrice) => (isLetByWeek(ad) && ad.defaultPricePerNight) || nightPriceOf(ad);
