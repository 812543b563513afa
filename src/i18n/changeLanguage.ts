import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { fr } from 'date-fns/locale/fr';
import { DateDefaults } from './DateDefaults';
import { i18n } from './i18n';
import { PSEUDO_LOCALE, QVL_LOCALE } from './locales';
import { setCalendarLocale } from './setCalendarLocale';

const FRENCH = { language: 'fr', locale: fr };
const OTHERS = new Map([
  [QVL_LOCALE.en_US, { language: 'en-US', locale: enUS }],
  [QVL_LOCALE.en_GB, { language: 'en-GB', locale: enGB }],
  [PSEUDO_LOCALE, { language: PSEUDO_LOCALE, locale: fr }],
]);

/** Switches texts, dates and calendars together. Only "en_GB" and "en_US" give English. */
export function changeLanguage(code: string = QVL_LOCALE.fr_FR) {
  const { language, locale } = OTHERS.get(code) ?? FRENCH;
  // The runtime comes last: its switch is what draws the screens again.
  DateDefaults.setDefaultOptions({ locale });
  setCalendarLocale(locale);
  return i18n.changeLanguage(language);
}
