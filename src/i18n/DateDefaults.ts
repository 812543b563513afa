import type { Day, Locale } from 'date-fns';
import { fr } from 'date-fns/locale/fr';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';

interface DateOptions {
  locale: Locale;
  weekStartsOn?: Day;
}

let currentOptions: DateOptions;

/** The options that every date function takes when it is given none. */
export const DateDefaults = {
  setDefaultOptions(options: DateOptions) {
    currentOptions = options;
    // The library merges: what isn't given must be cleared by name.
    setDefaultOptions({ weekStartsOn: undefined, ...options });
  },
  getTypedDefaultOptions: () => currentOptions,
};

// Like the texts, dates are French until a language is chosen.
DateDefaults.setDefaultOptions({ locale: fr });
