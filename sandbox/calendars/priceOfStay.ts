import type { Ad } from '@sandbox/ads/Ad';
import { daysUntil } from './calendars';

const DEPOSIT_PERCENTAGE = 30;
const FEES_PERCENTAGE = 3;

/** Nights in a row at one price. Both amounts are those of one night. */
interface Run {
  firstNight: string;
  lastNight: string;
  price100: number;
  discount100: number;
}

/** The one pricing of quotes and bookings. It doesn't ask whether the nights are free. */
export function priceOfStay(ad: Ad, arrival: string, departure: string) {
  const runs: Run[] = [];
  let rent100 = 0;
  let totalDiscountAmount100 = 0;

  for (const { date, price100, discount100 } of daysUntil(ad, arrival, departure)) {
    const run = runs.at(-1);
    if (run?.price100 === price100 && run.discount100 === discount100) run.lastNight = date;
    else runs.push({ firstNight: date, lastNight: date, price100, discount100 });
    rent100 += price100;
    totalDiscountAmount100 += discount100;
  }

  const feesAmount100 = Math.round((rent100 * FEES_PERCENTAGE) / 100);
  const depositAmount100 = Math.round((rent100 * DEPOSIT_PERCENTAGE) / 100);
  return {
    runs,
    amounts: {
      totalAmount100: rent100 + feesAmount100,
      totalDiscountAmount100,
      feesAmount100,
      feesPercentage: FEES_PERCENTAGE,
      depositAmount100,
      depositPercentage: DEPOSIT_PERCENTAGE,
      depositTotalAmount100: depositAmount100 + feesAmount100,
      balanceAmount100: rent100 - depositAmount100,
    },
  };
}
