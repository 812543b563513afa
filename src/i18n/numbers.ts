// A formatter takes far longer to build than to use, above all on Hermes, and lists write a price in every row.
const formatters = new Map<string, Intl.NumberFormat>();

export function numberFormatOf(language: string, options: Intl.NumberFormatOptions = {}) {
  const key = JSON.stringify([language, options]);
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(language, options);
  formatters.set(key, formatter);
  return formatter;
}

const SEPARATORS = new Map(
  Object.entries({ fr: '\u202f', 'fr-FR': '\u202f', 'fr-PSEUDO': '\u202f', 'en-GB': ',', 'en-US': ',' }),
);

/**
 * A whole number as `Intl` writes it; nothing for any other number or language. The engine's formatters are so slow to
 * wake that the first price or plural would hold up a member's home.
 */
export function writeWhole(amount: number, language: string) {
  const separator = SEPARATORS.get(language);
  if (!separator || !Number.isSafeInteger(amount) || amount < 0 || Object.is(amount, -0)) return undefined;
  return String(amount).replace(/\B(?=(\d{3})+$)/g, separator);
}
