/*
 * Defines the values of the contact form and turns them into the message to send.
 */
import type { PhoneNumberValue } from '@/forms/phone/usePhoneNumber';
import { writePhoneNumber } from '@/forms/phone/writePhoneNumber';

export interface ContactValues {
  subject: string;
  message: string;
  phone: Partial<PhoneNumberValue>;
  answerExpected: boolean;
}

/**
 * Gives an empty string, never undefined, when the country or number is missing or
 * writePhoneNumber returns nothing.
 */
function formatPhone({ country, number }: ContactValues['phone'], locale: string) {
  if (!country || !number) return '';
  return writePhoneNumber(number, locale === 'fr', country.iso) ?? '';
}

export const toContactMessage = ({ subject, message, phone, answerExpected }: ContactValues, locale: string) => ({
  title: subject,
  content: message,
  phoneNumber: formatPhone(phone, locale),
  replyExpected: answerExpected,
});
