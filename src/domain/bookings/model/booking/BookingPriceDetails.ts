import { fromHundredths as price100ToPrice, toHundredths as priceToPrice100 } from '@/core/hundredths';

interface NightRun {
  /** The first and the last night. */
  startedAt: string;
  endedAt: string;
  /** Off each night. Like every field whose name ends in 100, it stays in hundredths. */
  discountAmount100?: number;
  /** 1500 is 15 %. */
  discountPercentage100?: number;
}

interface BookingAmountDetailsResponse extends NightRun {
  price100: number;
  splittable: boolean;
}

/** Nights in a row at one price. */
export interface BookingAmountDetails extends NightRun {
  /** Of one night, with the discount taken off. */
  price: number;
  /** Priced night by night. */
  isSplittable: boolean;
  isAvailable: boolean;
}

interface Rates {
  depositPercentage: number;
  feesPercentage: number;
  totalDiscountAmount100?: number;
}

export interface BookingPriceDetailsResponse extends Rates {
  amountDetails?: BookingAmountDetailsResponse[] | null;
  totalAmount100: number;
  feesAmount100: number;
  depositAmount100: number;
  depositTotalAmount100: number;
  balanceAmount100: number;
}

/** In units of the currency. The host receives `total` less `fees`. */
export interface BookingPriceDetails extends Rates {
  amountDetails: BookingAmountDetails[];
  total: number;
  fees: number;
  /** The share of the rent that is paid in advance. */
  deposit: number;
  /** What the guest pays through the platform: deposit and fees. */
  depositTotal: number;
  /** Paid to the host on arrival. */
  balance: number;
}

const normalizeBookingAmountDetails = ({
  price100,
  splittable,
  ...rest
}: BookingAmountDetailsResponse): BookingAmountDetails => ({
  ...rest,
  price: price100ToPrice(price100),
  isSplittable: splittable,
  isAvailable: true,
});

export function normalizeBookingPriceDetails(summary: BookingPriceDetailsResponse): BookingPriceDetails {
  const { totalAmount100, feesAmount100, depositAmount100, depositTotalAmount100, balanceAmount100, ...rest } = summary;
  return {
    ...rest,
    amountDetails: summary.amountDetails?.map(normalizeBookingAmountDetails) ?? [],
    total: price100ToPrice(totalAmount100),
    fees: price100ToPrice(feesAmount100),
    deposit: price100ToPrice(depositAmount100),
    depositTotal: price100ToPrice(depositTotalAmount100),
    balance: price100ToPrice(balanceAmount100),
  };
}

const toBookingAmountDetailsResponse = (run: BookingAmountDetails): BookingAmountDetailsResponse => ({
  startedAt: run.startedAt,
  endedAt: run.endedAt,
  price100: priceToPrice100(run.price),
  splittable: run.isSplittable,
  discountAmount100: run.discountAmount100,
  discountPercentage100: run.discountPercentage100,
});

export function toBookingPriceDetailsResponse(details: BookingPriceDetails): BookingPriceDetailsResponse {
  const { total, fees, deposit, depositTotal, balance, ...rest } = details;
  return {
    ...rest,
    amountDetails: details.amountDetails.map(toBookingAmountDetailsResponse),
    totalAmount100: priceToPrice100(total),
    feesAmount100: priceToPrice100(fees),
    depositAmount100: priceToPrice100(deposit),
    depositTotalAmount100: priceToPrice100(depositTotal),
    balanceAmount100: priceToPrice100(balance),
  };
}
