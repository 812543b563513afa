// The plural rules that a phone lacks are slow to load there: they wait for the first text that has a placeholder.
import '@/platform/device/intlPolyfills';
import { IntlMessageFormat, type Formatters } from 'intl-messageformat';
import { PluralRules } from '@/platform/device/PluralRules';
import { numberFormatOf, writeWhole } from './numbers';

// Only a pattern for the hours of a time needs it, and to ask the engine wakes all of its formatters.
IntlMessageFormat.resolveLocale = () => undefined;

/** For all texts: each would build its own. */
const formatters = {
  getNumberFormat: (language: string, options?: Intl.NumberFormatOptions) => ({
    format: (value: number) =>
      (!options && writeWhole(value, language)) || numberFormatOf(language, options).format(value),
  }),
  getDateTimeFormat: (...given: ConstructorParameters<typeof Intl.DateTimeFormat>) => new Intl.DateTimeFormat(...given),
  getPluralRules: (language: string) => new PluralRules(language),
} as unknown as Formatters;

/**
 * Markup is left to `RichText`, and an apostrophe is always an apostrophe:
 * ICU would take those of `<a id='terms'>` and `d'{name}` for the start of a quotation.
 */
export const compileMessage = (message: string, language: string) =>
  new IntlMessageFormat(message.replaceAll("'", "''"), language, undefined, { ignoreTag: true, formatters });
