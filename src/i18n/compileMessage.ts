// The plural rules that a phone lacks are slow to load there: they wait for the first text that has a placeholder.
import '@/platform/device/intlPolyfills';
import { IntlMessageFormat } from 'intl-messageformat';

// It only chooses how a placeholder would write hours, and a browser takes 20 ms to find it. A phone's engine has none either.
IntlMessageFormat.resolveLocale = () => undefined;

/**
 * Markup is left to `RichText`, and an apostrophe is always an apostrophe:
 * ICU would take those of `<a id='terms'>` and `d'{name}` for the start of a quotation.
 */
export const compileMessage = (message: string, language: string) =>
  new IntlMessageFormat(message.replaceAll("'", "''"), language, undefined, { ignoreTag: true });
