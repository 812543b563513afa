import { DateDefaults } from './DateDefaults';
import { i18n } from './i18n';
import { languageOf } from './languageOf';
import { QVL_LOCALE } from './locales';
import { setCalendarLocale } from './setCalendarLocale';

/** Switches texts, dates and calendars together. */
export function changeLanguage(code: string = QVL_LOCALE.fr_FR) {
  const { language, locale } = languageOf(code);
  // The runtime comes last: its switch is what draws the screens again.
  DateDefaults.setDefaultOptions({ locale });
  setCalendarLocale(locale);
  return i18n.changeLanguage(language);
}
