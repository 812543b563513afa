import { invalid, VALID } from './ValidationResult';

/** It is written "732 829 320", and sent without its blanks. */
export const plainSiren = (typed: string) => typed.replace(/\s/g, '');

/** A French company number: nine digits that pass the Luhn check. */
export function validateSirenNumber(typed?: string | null) {
  if (!typed) return VALID;
  const siren = plainSiren(typed);
  if (!/^\d{9}$/.test(siren)) return invalid('errorProSiren');
  const products = [...siren].map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  const sum = products.reduce((total, product) => total + (product > 9 ? product - 9 : product), 0);
  return sum % 10 === 0 ? VALID : invalid('errorProSiren');
}
