import type { Day, Locale } from 'date-fns';
import { fr } from 'date-fns/locale/fr';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';

interface DateOptions {
  locale: Locale;
  weekStartsOn?: Day;
}

let current: DateOptions;

/** The options that every date function takes when it is given none. */
export const DateDefaults = {
  setDefaultOptions(options: DateOptions) {
    current = options;
    // The library merges: what isn't given must be cleared by name.
    setDefaultOptions({ weekStartsOn: undefined, ...options });
  },
  getTypedDefaultOptions: () => current,
};

// Like the texts, dates are French until a language is chosen.
DateDefaults.setDefaultOptions({ locale: fr });
