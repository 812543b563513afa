import { isIos } from '@/core/flavour';
import { joinAtQuery, writeQuery } from './query';

/** The recipient is often another member's own text: it must not add fields such as "?bcc=" to the message. */
const encodeRecipient = (text: string) => text.replace(/[?&#%\r\n]/g, encodeURIComponent);

export const buildEmailLink = (address: string, subject?: string, body?: string) =>
  joinAtQuery({ base: `mailto:${encodeRecipient(address)}`, query: writeQuery({ subject, body }), fragment: '' });

export const buildSmsLink = (number: string, body?: string) =>
  `sms:${encodeRecipient(number)}${body ? `${isIos() ? '&' : '?'}${writeQuery({ body })}` : ''}`;

export const buildTelLink = (number: string) => `tel:${number}`;

export const buildWhatsappLink = (text: string) => `whatsapp://send?${writeQuery({ text })}`;
