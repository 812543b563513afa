import { DateDefaults } from './DateDefaults';
import { i18n } from './i18n';
import { languageOf } from './languageOf';
import { QVL_LOCALE } from './locales';

/** Switches texts and dates together; calendars name their months and days through the latter. */
export function changeLanguage(code: string = QVL_LOCALE.fr_FR) {
  const { language, locale } = languageOf(code);
  // The runtime comes last: its switch is what draws the screens again.
  DateDefaults.setDefaultOptions({ locale });
  return i18n.changeLanguage(language);
}
