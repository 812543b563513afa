const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** Its first digit tells how many components follow, and so its length. The image view throws on anything else. */
export function isBlurhash(value: unknown): value is string {
  if (typeof value !== 'string') return false;
  const size = DIGITS.indexOf(value[0]);
  const components = ((size % 9) + 1) * (Math.floor(size / 9) + 1);
  return value.length === 4 + 2 * components && value.split('').every((digit) => DIGITS.includes(digit));
}
