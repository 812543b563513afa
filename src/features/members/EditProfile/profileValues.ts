import { postcodeValidator, postcodeValidatorExistsForCountry } from 'postcode-validator';
import type { User } from '@/core/member/User';
import type { ProfileChanges } from '@/domain/members/store/ProfileDetailsSlice';
import { getCountryByISO, getDefaultCountry } from '@/forms/country/countries';
import type { CountryItem } from '@/forms/country/countryChoice';
import { toInternationalNumber } from '@/forms/phone/toInternationalNumber';
import type { PhoneProps } from '@/forms/phone/usePhoneNumber';
import { readDatePartsWithShortYear, toDateParts, type DateParts } from '@/forms/rules/DateParts';
import { toDayKey } from '@/ui/calendar/Period';

export const TWITTER_LENGTH = 15;

type UnconvertedField = 'firstName' | 'lastName' | 'description' | 'greetings' | 'zip' | 'city' | 'webpage' | 'viadeo';

/** What the form holds. */
export interface ProfileValues extends Pick<ProfileChanges, UnconvertedField | 'civility' | 'locale'> {
  birthdate: DateParts;
  phone: PhoneProps['value'];
  address?: string;
  country: CountryItem;
  /** With its "@". */
  twitter?: string | null;
}

/** What is typed into the Twitter field, less all that no handle may hold. */
export function toTwitterValue(text?: string | null) {
  const handle = text?.replace(/\W/g, '').slice(0, TWITTER_LENGTH);
  return handle ? `@${handle}` : undefined;
}

export function toProfileValues(user: Partial<User> = {}): ProfileValues {
  const { civility, firstName, lastName, description, greetings, phone, zip, city, locale, webpage, viadeo } = user;
  return {
    ...{ civility, firstName, lastName, description, greetings, phone, zip, city, locale, webpage, viadeo },
    birthdate: toDateParts(user.birthdate) ?? { day: '', month: '', year: '' },
    address: user.street,
    country: getCountryByISO(user.country) ?? getDefaultCountry(),
    twitter: user.twitter ? `@${user.twitter}` : undefined,
  };
}

export function toProfileChanges(values: ProfileValues, imageUrl?: string): ProfileChanges {
  const { birthdate, phone, address, country, twitter, ...unconverted } = values;
  const parsedBirthdate = readDatePartsWithShortYear(birthdate);
  return {
    ...unconverted,
    // The service refuses an empty one, and keeps what is left out: some members have none.
    lastName: unconverted.lastName || undefined,
    street: address,
    country: country.iso,
    birthdate: parsedBirthdate && toDayKey(parsedBirthdate),
    // A number that the record holds without a dialling code goes back as it came.
    cellphone: toInternationalNumber(phone?.number, phone?.countryCode) ?? (phone?.number || null),
    // An emptied field is null. Left out, it would keep the old handle on the server.
    twitter: twitter === null ? '' : twitter?.replaceAll('@', ''),
    imageUrl,
  };
}

/** Where we know no form of postal code, and some countries have none, anything goes. */
export const isPostalCodeOf = (iso: string, code?: string | null) =>
  !postcodeValidatorExistsForCountry(iso) || postcodeValidator(code ?? '', iso);

/** Whether a number pad is enough to type the country's codes. */
export const hasNumericPostalCodes = (iso: string) =>
  postcodeValidatorExistsForCountry(iso) && ['1000', '10000', '100000'].some((code) => postcodeValidator(code, iso));
