import { formatQVLLocaleToIntlLocale } from '../locales';
import { numberFormatOf, writeWhole } from '../numbers';

/** Whole euros, which most prices are. */
function writeEuros(amount: number, language: string, { minimumFractionDigits, ...others }: Intl.NumberFormatOptions) {
  const euros = minimumFractionDigits === 0 && !Object.keys(others).length && writeWhole(amount, language);
  return euros && (language.startsWith('fr') ? `${euros}\u00a0€` : `€${euros}`);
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
    const language = formatQVLLocaleToIntlLocale(locale);
    return (
      (currency === 'EUR' && writeEuros(amount, language, options)) ||
      numberFormatOf(language, { style: 'currency', currency, ...options }).format(amount)
    );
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
