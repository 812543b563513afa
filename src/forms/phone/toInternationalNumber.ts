import { mergeNationalNumberAndCountryCode } from './mergeNationalNumberAndCountryCode';

/** A number as servers take it, "+33639981234". A typed national zero goes, unless it is dialled from abroad too. */
export const toInternationalNumber = (number?: string | null, countryCode?: string | null) =>
  mergeNationalNumberAndCountryCode(number, countryCode)?.replace(/\s/g, '');
