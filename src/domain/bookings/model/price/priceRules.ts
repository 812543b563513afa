import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import { fromHundredths, toHundredths } from '@/core/hundredths';
import { dayOf } from '@/core/stayDays';
import type { Booking } from '../booking/Booking';
import type { BookingAmountDetails } from '../booking/BookingPriceDetails';

const REFUND_NOTICE_DAYS = 30;

/** The booking's status, with a cancellation that came early enough to refund the deposit told apart. */
export function depositCaseOf({ status, startedAt, updatedAt }: Pick<Booking, 'status' | 'startedAt' | 'updatedAt'>) {
  if (status !== 'canceled') return status;
  const notice = differenceInDays(parseISO(startedAt), parseISO(updatedAt));
  return notice >= REFUND_NOTICE_DAYS ? 'canceledEarly' : 'canceled';
}

/** The deposit is due on the day of arrival, unless the service names another. */
export const payoutDayOf = ({ payLandlordAt, startedAt }: Booking) => payLandlordAt ?? startedAt;

const nightOf = (sent: string) => parseISO(dayOf(sent));
const nightsIn = ({ startedAt, endedAt }: BookingAmountDetails) =>
  differenceInCalendarDays(nightOf(endedAt), nightOf(startedAt)) + 1;

// Added in hundredths, so that equal prices are equal numbers.
const fullPriceOf = ({ price, discountAmount100 }: BookingAmountDetails) =>
  fromHundredths(toHundredths(price) + (discountAmount100 ?? 0));

/** How many nights cost each price, before any discount: whole prices first, rising, then the others as they come. */
export function getDetail(amountDetails: readonly BookingAmountDetails[]) {
  const nightDetails = new Map<number, number>();
  for (const run of amountDetails) {
    const price = fullPriceOf(run);
    if (run.isSplittable && price >= 1) nightDetails.set(price, (nightDetails.get(price) ?? 0) + nightsIn(run));
  }
  const lines = [...nightDetails].map(([price, count]) => ({ price, count }));
  return [
    ...lines.filter(({ price }) => Number.isInteger(price)).sort((a, b) => a.price - b.price),
    ...lines.filter(({ price }) => !Number.isInteger(price)),
  ];
}

/** Each night that has a special offer, and what they save together. */
export function discountedNightsOf(amountDetails: readonly BookingAmountDetails[]) {
  const runs = amountDetails.filter((run) => run.discountAmount100 && nightsIn(run) > 0);
  return {
    nights: runs.flatMap((run) =>
      Array.from({ length: nightsIn(run) }, (_, index) => ({
        day: addDays(nightOf(run.startedAt), index),
        price: run.price,
        priceStrikethrough: fullPriceOf(run),
        percentage: fromHundredths(run.discountPercentage100 ?? 0),
      })),
    ),
    total: fromHundredths(runs.reduce((sum, run) => sum + (run.discountAmount100 ?? 0) * nightsIn(run), 0)),
  };
}
