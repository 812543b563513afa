/** The locales that a profile holds. The runtime has codes of its own, with a hyphen: don't mix them up. */
export const QVL_LOCALE = { fr_FR: 'fr', en_GB: 'en_GB', en_US: 'en_US' } as const;
export type QVL_LOCALE = (typeof QVL_LOCALE)[keyof typeof QVL_LOCALE];

export const QVL_LOCALE_READABLE: Record<QVL_LOCALE, string> = {
  fr: 'Français',
  en_GB: 'English (United Kingdom)',
  en_US: 'English (United States)',
};

/** @public */
export const QVL_ADS_LANGUAGE = [
  { value: 'fr', name: 'Français' },
  { value: 'en', name: 'English' },
] as const;

/** French in disguise, for the staff: it shows which texts escape translation, and which layouts break on long ones. */
export const PSEUDO_LOCALE = 'fr-PSEUDO';

export const getLanguageFromLocale = (locale = 'fr') => locale.slice(0, 2);

/** "en_GB" as `Intl` wants it: "en-GB". */
export function formatQVLLocaleToIntlLocale(locale: string): string;
export function formatQVLLocaleToIntlLocale(locale?: string): string | undefined;
export function formatQVLLocaleToIntlLocale(locale?: string) {
  return locale && locale.replace('_', '-');
}
