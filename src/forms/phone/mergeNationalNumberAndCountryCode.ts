import { phoneNumbers } from '../rules/phoneNumbers';

/** "0639981234" and "33" or "+33" give "+33 6 39 98 12 34". Nothing when one of them is missing. */
export function mergeNationalNumberAndCountryCode(number?: string | null, countryCode?: string | null) {
  const [code, digits] = [countryCode, number].map((text) => text?.replace(/\D/g, ''));
  if (!code || !digits) return undefined;
  return phoneNumbers().parsePhoneNumberFromString(`+${code}${digits}`)?.formatInternational() ?? `+${code} ${digits}`;
}
