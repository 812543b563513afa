import type { IntlMessageFormat } from 'intl-messageformat';
import { logger } from '@/core/logger';
import type { TextValues } from './Catalogue';
import { compileMessage } from './compileMessage';
import { escapeMarkup } from './escapeMarkup';

const compiled = new Map<string, IntlMessageFormat>();

function format(message: string, language: string, values: TextValues) {
  const id = `${language} ${message}`;
  if (!compiled.has(id)) compiled.set(id, compileMessage(message, language));
  // A member may be called "<b>": a value is never markup.
  const escaped = Object.entries(values).map(([name, value]) => [
    name,
    typeof value === 'string' ? escapeMarkup(value) : value,
  ]);
  return String(compiled.get(id)!.format(Object.fromEntries(escaped)));
}

/** Makes the runtime read its messages as ICU. */
export const icuFormat = {
  type: 'i18nFormat' as const,
  parse(message: unknown, options: { replace?: object }, language: string, _namespace: string, key: string) {
    // The key names a branch of its catalogue, not a text.
    if (typeof message !== 'string') return key;
    if (!message.includes('{')) return message;
    try {
      return format(message, language, (options.replace ?? options) as TextValues);
    } catch (error) {
      logger.warn(`The text "${key}" could not be filled in`, error);
      return message;
    }
  },
  // Plurals and selects stand inside the message: there are no suffixed keys to look for.
  addLookupKeys() {},
};
