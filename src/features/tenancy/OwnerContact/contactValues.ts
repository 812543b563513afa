import type { CountryCode } from 'libphonenumber-js';
import type { PhoneNumberValue } from '@/forms/phone/usePhoneNumber';
import { phoneNumbers } from '@/forms/rules/phoneNumbers';

export interface ContactValues {
  subject: string;
  message: string;
  phone: Partial<PhoneNumberValue>;
  answerExpected: boolean;
}

function phoneText({ country, number }: ContactValues['phone'], locale: string) {
  if (!country || !number) return '';
  const parsed = phoneNumbers().parsePhoneNumberFromString(number, country.iso.toUpperCase() as CountryCode);
  return parsed?.format(locale === 'fr' ? 'NATIONAL' : 'INTERNATIONAL') ?? '';
}

export const toContactMessage = ({ subject, message, phone, answerExpected }: ContactValues, locale: string) => ({
  title: subject,
  content: message,
  phoneNumber: phoneText(phone, locale),
  replyExpected: answerExpected,
});
