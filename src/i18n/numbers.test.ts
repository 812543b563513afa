import { formatQVLLocaleToIntlLocale, PSEUDO_LOCALE, QVL_LOCALE } from './locales';
import { formatIntlPrice } from './money/formatIntlPrice';
import { writeWhole } from './numbers';

const AMOUNTS = [0, 7, 999, 1000, 12_345, 250_000, 1_234_567, Number.MAX_SAFE_INTEGER];
const OTHERS = [-0, -1500, 12.5, 2 ** 60, NaN, Infinity];

test.each([...Object.values(QVL_LOCALE), 'fr_FR', PSEUDO_LOCALE])(
  '"%s" writes whole numbers as Intl does',
  (locale) => {
    const language = formatQVLLocaleToIntlLocale(locale);
    const euros = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR', minimumFractionDigits: 0 });
    expect(AMOUNTS.map((amount) => writeWhole(amount, language))).toEqual(
      AMOUNTS.map(new Intl.NumberFormat(language).format),
    );
    expect(OTHERS.map((amount) => writeWhole(amount, language))).toEqual(OTHERS.map(() => undefined));
    expect(AMOUNTS.map((amount) => formatIntlPrice(amount, locale))).toEqual(AMOUNTS.map(euros.format));
  },
);
