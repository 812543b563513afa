import { getLanguageFromLocale } from './locales';

/** By two-letter code; where a country has several names, the official one comes first. */
type Names = Record<string, string | string[] | undefined>;

const NAMES: Record<string, (() => Names) | undefined> = {
  fr: () => require('i18n-iso-countries/langs/fr.json').countries,
  en: () => require('i18n-iso-countries/langs/en.json').countries,
};

/** The name of a country for addresses. `language` may also be a member's locale. */
export function getTranslatedCountryName(code: string | null | undefined, language = 'fr') {
  const name = code ? NAMES[getLanguageFromLocale(language)]?.()[code.toUpperCase()] : undefined;
  return Array.isArray(name) ? name[0] : name;
}
