import countryToCurrency from 'country-to-currency';

export const CURRENCIES_ENUM = { EUR: 'EUR', USD: 'USD', GBP: 'GBP', CHF: 'CHF' } as const;
type Currency = keyof typeof CURRENCIES_ENUM;

const CURRENCIES_ENUM_ICON: Record<Currency, string> = { EUR: '€', USD: '$', GBP: '£', CHF: 'CHF' };

/** In the order in which pickers offer them. */
export const Currencies = Object.values(CURRENCIES_ENUM).map((value) => ({ value, icon: CURRENCIES_ENUM_ICON[value] }));

export const getCurrencyIcon = (code?: string | null) =>
  Currencies.find(({ value }) => value === code)?.icon ?? CURRENCIES_ENUM_ICON.EUR;

/** The currency of a country such as "CH", which may be none of our four. */
export const getDefaultCurrency = (countryCode = ''): string =>
  Object.hasOwn(countryToCurrency, countryCode)
    ? countryToCurrency[countryCode as keyof typeof countryToCurrency]
    : CURRENCIES_ENUM.EUR;

const BY_LANGUAGE: Partial<Record<string, Currency>> = { 'en-GB': 'GBP', 'en-US': 'USD' };

/** The currency that a new price starts with, by the runtime's language code. */
export const preferedCurrency = (language = '') => BY_LANGUAGE[language] ?? CURRENCIES_ENUM.EUR;
