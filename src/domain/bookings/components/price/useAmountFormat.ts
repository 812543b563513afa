import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';

export type AmountFormat = (amount: number) => string;

/** A booking's amounts keep their cents, in the member's own notation. */
export function useAmountFormat(currency?: string): AmountFormat {
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  return (amount) => formatIntlPriceOr('')(amount, locale, currency || 'EUR', { minimumFractionDigits: 2 });
}
