/*
 * Converts between the payout member and what the identity form edits. `defaultsOf` splits the
 * birth date into parts and looks up the country; `identityOf` reverses both for sending.
 */
import { formatISO } from 'date-fns/formatISO';
import { postcodeValidator, postcodeValidatorExistsForCountry } from 'postcode-validator';
import { dayOf } from '@/core/stayDays';
import type { PayoutIdentity, PayoutMember } from '@/domain/payments/model/payoutReadiness';
import { getCountryByISO } from '@/forms/country/countries';
import type { CountryItem } from '@/forms/country/countryChoice';
import { readDatePartsWithShortYear, toDateParts, type DateParts } from '@/forms/rules/DateParts';
import { formatDate } from '@/i18n/dates/formatDate';

export type TextFieldName = 'firstName' | 'lastName' | 'email' | 'address' | 'postalCode' | 'city';

export interface IdentityValues extends Record<TextFieldName, string> {
  /**
   * Kept in parts so that a half-typed date can be held.
   */
  birthdate: DateParts;
  country: CountryItem;
  acknowledge: boolean;
}

export const defaultsOf = (knownMember: PayoutMember): Partial<IdentityValues> => ({
  ...knownMember,
  // The midnight that `identityOf` sends may come back by another clock.
  birthdate: toDateParts(knownMember.birthdate && formatDate(dayOf(knownMember.birthdate), 'yyyy-MM-dd')),
  country: getCountryByISO(knownMember.country),
});

/** For values that have passed their rules. */
export const identityOf = ({ birthdate, country, ...texts }: IdentityValues): Omit<PayoutIdentity, 'uuid'> => ({
  ...texts,
  birthdate: formatISO(readDatePartsWithShortYear(birthdate)!),
  country: country.iso,
});

/**
 * False when either is missing, or when no format is known for the country. That is checked first,
 * because `postcodeValidator` throws on an unknown country code.
 */
export const isPostalCodeOf = (iso: string | undefined, code: string | null | undefined) =>
  !!iso && !!code && postcodeValidatorExistsForCountry(iso) && postcodeValidator(code, iso);
