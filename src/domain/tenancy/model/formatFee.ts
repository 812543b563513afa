import { fromHundredths } from '@/core/hundredths';
import { centsIfAny, formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';

/** Rents and fees are in euros, written the French way in every language. */
export function formatFee(amount100: number, fallback = '') {
  const amount = fromHundredths(amount100);
  return formatIntlPriceOr(fallback)(amount, undefined, undefined, centsIfAny(amount));
}
