// The plural rules that a phone lacks are slow to load there: they wait for the first text that has a placeholder.
import '@/platform/device/intlPolyfills';
import { IntlMessageFormat } from 'intl-messageformat';

/**
 * Markup is left to `RichText`, and an apostrophe is always an apostrophe:
 * ICU would take those of `<a id='terms'>` and `d'{name}` for the start of a quotation.
 */
export const compileMessage = (message: string, language: string) =>
  new IntlMessageFormat(message.replaceAll("'", "''"), language, undefined, { ignoreTag: true });
