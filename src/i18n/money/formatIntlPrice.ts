import { formatQVLLocaleToIntlLocale } from '../locales';

// A formatter takes far longer to build than to use, above all on Hermes, and lists write a price in every row.
const formatters = new Map<string, Intl.NumberFormat>();

function formatterOf(locale: string, options: Intl.NumberFormatOptions) {
  const key = JSON.stringify([locale, options]);
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(formatQVLLocaleToIntlLocale(locale), options);
  formatters.set(key, formatter);
  return formatter;
}

/** An amount in currency units, not hundredths, written as money; null when it can't be. */
export function formatIntlPrice(
  amount: number | null | undefined,
  locale = 'fr_FR',
  currency: string | null = 'EUR',
  options: Intl.NumberFormatOptions = { minimumFractionDigits: 0 },
) {
  // No price is better than "NaN €", or a missing one shown as free.
  if (amount == null || Number.isNaN(Number(amount)) || !currency) return null;
  try {
    return formatterOf(locale, { style: 'currency', currency, ...options }).format(amount);
  } catch {
    return null;
  }
}

/** Options for an amount that may have cents: "12 €" and "12,50 €", never "12,5 €". */
export const centsIfAny = (amount: number) => ({ minimumFractionDigits: Math.round(amount * 100) % 100 ? 2 : 0 });

export const formatIntlPriceOr =
  <Fallback>(fallback: Fallback) =>
  (...price: Parameters<typeof formatIntlPrice>) =>
    formatIntlPrice(...price) || fallback;
