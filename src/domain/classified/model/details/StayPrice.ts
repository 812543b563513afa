import { fromHundredths } from '@/core/hundredths';

/** Nights in a row at one price. */
interface StayPeriodResponse {
  startedAt: string;
  /** The morning after the last of them. */
  endedAt: string;
  /** With the discount taken off. */
  priceNight100?: number;
  /** For one night. */
  discountAmount100?: number;
}

/** What a stay costs, as the vacation service computes it. */
export interface PaymentSummaryResponse {
  totalAmount100: number;
  feesAmount100: number;
  totalDiscountAmount100?: number;
  amountDetails?: StayPeriodResponse[];
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getComputePaymentSummary: PaymentSummaryResponse;
  }
}

/** In whole units of the currency. */
export interface StayPrice {
  total: number;
  /** The total before the discount; 0 when there is none to show. */
  totalStrikethrough: number;
  feesAmount: number;
}

export function toStayPrice(summary: PaymentSummaryResponse, showsDiscount: boolean): StayPrice {
  const discount = showsDiscount ? (summary.totalDiscountAmount100 ?? 0) : 0;
  return {
    total: fromHundredths(summary.totalAmount100),
    totalStrikethrough: discount > 0 ? fromHundredths(summary.totalAmount100 + discount) : 0,
    feesAmount: fromHundredths(summary.feesAmount100),
  };
}
