import { fromHundredths } from '@/core/hundredths';
import { isDay } from '@sandbox/kit/isDay';
import type { Query } from '@sandbox/kit/queryOf';
import { dayOf, daysUntil } from '../calendars/calendars';
import { priceOfStay } from '../calendars/priceOfStay';
import type { Ad } from './Ad';

export interface Stay {
  arrival: string;
  departure: string;
}

/** The stay that a search asks for. An arrival alone is none. */
export function stayOf({ availabilityDateFrom, availabilityDateTo }: Query): Stay | undefined {
  const [arrival, departure] = [String(availabilityDateFrom), String(availabilityDateTo)];
  return isDay(arrival) && isDay(departure) && arrival < departure ? { arrival, departure } : undefined;
}

const hasCalendar = ({ category, type }: Ad) => category === 'vacations__rentals' && type === 'offering';

export function canHost(ad: Ad, { arrival, departure }: Stay) {
  if (!hasCalendar(ad)) return true;
  const nights = daysUntil(ad, arrival, departure);
  const [{ minNights, isChangeover }] = nights;
  const keepsRules = nights.length >= minNights && isChangeover && dayOf(ad, departure).isChangeover;
  return keepsRules && nights.every(({ isAvailable }) => isAvailable);
}

/** What replaces a rental's price of a night in a list that was asked for with dates: the total of its quote. */
export function pricesOfStay(ad: Ad, stay?: Stay) {
  if (!stay || !hasCalendar(ad)) return undefined;
  const { totalAmount100, totalDiscountAmount100 } = priceOfStay(ad, stay.arrival, stay.departure).amounts;
  const hasDiscount = totalDiscountAmount100 > 0;
  return {
    price: fromHundredths(totalAmount100),
    initialPrice: hasDiscount ? fromHundredths(totalAmount100 + totalDiscountAmount100) : undefined,
    hasDiscount,
    isFixedPrice: true,
  };
}
