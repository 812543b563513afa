import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { PSEUDO_LOCALE, QVL_LOCALE } from './locales';

const FRENCH = { language: 'fr', locale: fr };
const OTHER_LANGUAGES = new Map([
  [QVL_LOCALE.en_US, { language: 'en-US', locale: enUS }],
  [QVL_LOCALE.en_GB, { language: 'en-GB', locale: enGB }],
  [PSEUDO_LOCALE, { language: PSEUDO_LOCALE, locale: fr }],
]);

/** The runtime's language and the dates' locale for a profile's locale. Only "en_GB" and "en_US" give English. */
export const languageOf = (code: string) => OTHER_LANGUAGES.get(code) ?? FRENCH;
