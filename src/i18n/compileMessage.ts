import { IntlMessageFormat, type Formatters } from 'intl-messageformat';
import { numberFormatOf, writeWhole } from './numbers';
import { PluralRules } from './PluralRules';

// The phone's engine has none, and the library looks for them even where it is given others.
(Intl as { PluralRules?: unknown }).PluralRules ??= PluralRules;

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
