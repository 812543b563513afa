import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';

/** Amounts as the member writes them, in euros unless told otherwise; empty for what is no amount. */
export function useFormatPrice() {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const formatPrice = (amount: number, currency?: string, options?: Intl.NumberFormatOptions) =>
    formatIntlPriceOr('')(amount, locale, currency, options);
  // Adding zero drops the sign of a negative zero.
  return {
    formatPrice,
    formatRounded: (amount: number, currency?: string) => formatPrice(Math.round(amount) + 0, currency),
  };
}
