import { fromHundredths } from '@/core/hundredths';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';

/** Rents and fees are in euros, written the French way in every language. */
export const formatFee = (amount100: number, fallback = '') => formatIntlPriceOr(fallback)(fromHundredths(amount100));
