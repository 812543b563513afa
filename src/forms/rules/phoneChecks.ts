import { phoneNumbers } from './phoneNumbers';
import { invalid, VALID } from './ValidationResult';

/** A half-filled value passes: that is for the input and for `required` to refuse. */
export function validatePhoneNumber(phone?: { countryCode?: string | null; number?: string | null } | null) {
  if (!phone?.countryCode || !phone.number) return VALID;
  const { number } = phone;
  // A saved number's code comes with its plus, a typed one's without.
  const countryCode = phone.countryCode.replace(/^\+/, '');
  const isValid = /^\d+$/.test(number) && phoneNumbers().isValidPhoneNumber(`+${countryCode}${number}`);
  return isValid ? VALID : invalid('errorPhoneOnlyDigit');
}

/** A number typed in one box: French, unless it has an international prefix. */
export const validatePhoneText = (text?: string | null) =>
  !text || phoneNumbers().isValidPhoneNumber(text, 'FR') ? VALID : invalid('errorPhoneOnlyDigit');
