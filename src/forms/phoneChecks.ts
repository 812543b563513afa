import { invalid, VALID } from './ValidationResult';

// The numbering plans of the world are heavy, and most forms have no phone field.
const phoneNumbers = (): typeof import('libphonenumber-js') => require('libphonenumber-js');

/** A half-filled value passes: that is for the input and for `required` to refuse. */
export function validatePhoneNumber(phone?: { countryCode?: string; number?: string } | null) {
  if (!phone?.countryCode || !phone.number) return VALID;
  const { countryCode, number } = phone;
  const isValid = /^\d+$/.test(number) && phoneNumbers().isValidPhoneNumber(`+${countryCode}${number}`);
  return isValid ? VALID : invalid('errorPhoneOnlyDigit');
}

/** A number typed in one box: French, unless it has an international prefix. */
export const validatePhoneText = (text?: string | null) =>
  !text || phoneNumbers().isValidPhoneNumber(text, 'FR') ? VALID : invalid('errorPhoneOnlyDigit');
