import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { BottomSheetShareT as t } from './texts';

export interface ShareContent {
  title?: string;
  url: string;
  /** Of an e-mail. */
  subject: string;
  message: string;
}

export interface SharedAd {
  title?: string;
  url?: string | null;
  price?: number | null;
  /** The price as the server wrote it. */
  priceCurrency?: string | null;
  currency?: string | null;
}

export function shareContentOf(
  { title, url, price, priceCurrency, currency }: SharedAd,
  locale?: string,
): ShareContent {
  const priceText = price ? formatIntlPriceOr(priceCurrency ?? '')(price, locale, currency ?? undefined) : '';
  const message = [title, priceText && `(${priceText})`].filter(Boolean).join(' ');
  return { title, url: url ?? '', subject: t('emailObject'), message };
}
