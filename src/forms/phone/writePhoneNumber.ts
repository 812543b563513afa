import type { CountryCode } from 'libphonenumber-js';
import { phoneNumbers } from '../rules/phoneNumbers';

/**
 * A number as it is read, or nothing when it is none. French readers get a French number in its national form;
 * any other keeps its country code, without which it would ring somebody else.
 */
export function writePhoneNumber(number: string, isFrench: boolean, typedIn = 'FR') {
  const parsed = phoneNumbers().parsePhoneNumberFromString(number, typedIn.toUpperCase() as CountryCode);
  return parsed?.format(isFrench && parsed.countryCallingCode === '33' ? 'NATIONAL' : 'INTERNATIONAL');
}
