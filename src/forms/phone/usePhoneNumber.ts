import { useState } from 'react';
import { FRANCE_PHONE_CODE, getCountries, getCountryByCountryCode } from '../country/countries';
import type { CountryItem } from '../country/countryChoice';
import { phoneNumbers } from '../rules/phoneNumbers';

export interface PhoneNumberValue {
  country?: CountryItem;
  /** The whole number, from its plus on. */
  formatedNumber: string | null;
  /** Digits alone. */
  countryCode: string | null;
  /** As typed, without what only helps to read it. */
  number: string | null;
}

export interface PhoneProps {
  /** Read once, when the input first shows. */
  value?: { countryCode?: string | null; number?: string | null } | null;
  onChange?(value: PhoneNumberValue): void;
}

const digitsOf = (code: string) => code.replace(/\D/g, '');

// Anguilla's "+1 264" is reported as "1264", and must be found again from that.
const countryOf = (code: string) =>
  getCountryByCountryCode(code) ?? getCountries().find((entry) => digitsOf(entry.code) === digitsOf(code));

/** No number of the world is longer. */
const MAX_DIGITS = 15;

/** A number that is pasted is written to be read: "06 12.34-56 78", or with its code: "+33…", "0033…". */
function readNumber(text: string) {
  const internationalText = text.trim().replace(/^00/, '+');
  const parsedNumber = internationalText.startsWith('+')
    ? phoneNumbers().parsePhoneNumberFromString(internationalText)
    : undefined;
  // Two zeros may also be a slip of the finger before a number of the country itself.
  const isInternational = text.trim().startsWith('+') || parsedNumber?.isPossible();
  const country = parsedNumber && isInternational && countryOf(parsedNumber.countryCallingCode);
  if (country) return { country, number: String(parsedNumber.nationalNumber) };
  return { number: text.replace(/[\s./()-]/g, '').slice(0, MAX_DIGITS) };
}

/** The chosen country and the typed number of a phone input. `format` writes both as one number. */
export function usePhoneNumber(
  { value, onChange }: PhoneProps,
  format: (number: string, code: string) => string | undefined,
) {
  const [phone, setPhone] = useState(() => ({
    country: countryOf(value?.countryCode || FRANCE_PHONE_CODE) as CountryItem | undefined,
    number: value?.number ?? null,
  }));

  function change(changed: Partial<typeof phone>) {
    const { country, number } = { ...phone, ...changed };
    setPhone({ country, number });
    const formatedNumber = (country && number && format(number, country.code)) || null;
    onChange?.({ country, formatedNumber, countryCode: country ? digitsOf(country.code) : null, number });
  }

  return {
    /** Props of a picker of dialling codes. */
    picker: {
      value: phone.country,
      onChange: (country: CountryItem) => change({ country }),
      inputTextSelector: ({ code }: CountryItem) => code,
    },
    number: phone.number ?? '',
    setNumber: (text: string) => change(readNumber(text)),
  };
}
