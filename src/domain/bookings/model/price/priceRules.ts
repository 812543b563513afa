import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { parseISO } from 'date-fns/parseISO';
import { fromHundredths, toHundredths } from '@/core/hundredths';
import { dayOf } from '@/core/stayDays';
import type { Booking } from '../booking/Booking';
import type { BookingAmountDetails } from '../booking/BookingPriceDetails';

const REFUND_NOTICE_HOURS = 30 * 24;

type Stay = Pick<Booking, 'status' | 'startedAt' | 'updatedAt' | 'approvedAt' | 'canceledAt'>;

/** A cancelled booking may change again, as when its refund is made. */
export const cancellationOf = ({ canceledAt, updatedAt }: Pick<Stay, 'canceledAt' | 'updatedAt'>) =>
  canceledAt ?? updatedAt;

/**
 * What became of the amount that is paid in advance: the booking's status, with three cancellations told apart. Before
 * the host's approval nothing was debited, and one that came early enough refunds the deposit.
 */
export function depositCaseOf(booking: Stay) {
  const { status, startedAt, approvedAt } = booking;
  if (status !== 'canceled') return status;
  if (!approvedAt) return 'canceledUnanswered';
  // A bare day parses as its midnight in UTC: no phone's clock may decide on a refund.
  const notice = differenceInHours(Date.parse(startedAt.slice(0, 10)), parseISO(cancellationOf(booking)));
  return notice >= REFUND_NOTICE_HOURS ? 'canceledEarly' : 'canceled';
}

type Payout = Stay & Pick<Booking, 'paidAt' | 'payLandlordAt'>;

/** The one day that a host reads of: that of the transfer, or else the day on which it is due. */
export const payoutDayOf = ({ paidAt, payLandlordAt, startedAt }: Omit<Payout, 'status'>) =>
  paidAt ?? payLandlordAt ?? startedAt;

const PAID_CASES = {
  approvedUpcoming: 'paidUpcoming',
  approvedInProgress: 'paidInProgress',
  approvedFinished: 'paidFinished',
} as const;

/** The same for the host, whom the service pays later than it debits the guest: the transfer is due, or has to wait. */
export function payoutCaseOf(booking: Payout) {
  const deposit = depositCaseOf(booking);
  if (deposit !== 'approvedUpcoming' && deposit !== 'approvedInProgress' && deposit !== 'approvedFinished')
    return deposit;
  if (booking.paidAt) return PAID_CASES[deposit];
  return differenceInCalendarDays(parseISO(payoutDayOf(booking)), Date.now()) < 0 ? 'payoutWaiting' : 'payoutDue';
}

const nightOf = (sent: string | null) => parseISO(dayOf(sent ?? ''));
const nightsIn = ({ startedAt, endedAt }: BookingAmountDetails) =>
  differenceInCalendarDays(nightOf(endedAt), nightOf(startedAt)) + 1;

// Added in hundredths, so that equal prices are equal numbers.
const fullPriceOf = ({ price, discountAmount100 }: BookingAmountDetails) =>
  fromHundredths(toHundredths(price) + (discountAmount100 ?? 0));

/**
 * How many nights cost each price: whole prices first, rising, then the others as they come. They are the prices before
 * any discount, unless the discount has no row of its own.
 */
export function getDetail(amountDetails: readonly BookingAmountDetails[], hasDiscountRow = true) {
  const nightDetails = new Map<number, number>();
  for (const run of amountDetails) {
    const price = hasDiscountRow ? fullPriceOf(run) : run.price;
    const nights = nightsIn(run);
    // Days that can't be read make no number of nights.
    if (run.isSplittable && price >= 1 && nights > 0) nightDetails.set(price, (nightDetails.get(price) ?? 0) + nights);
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
