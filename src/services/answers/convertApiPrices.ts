/** Hundredths as a text with a decimal comma: 12345 gives "123,45", nothing and 0 give "". */
export function convertApiPrices(amount?: number, { shouldDisplayDecimal = true } = {}) {
  if (!amount) return '';
  const digits = String(Math.abs(amount)).padStart(3, '0');
  const text = `${amount < 0 ? '-' : ''}${digits.slice(0, -2)},${digits.slice(-2)}`;
  return shouldDisplayDecimal ? text : text.replace(/,00$/, '');
}
