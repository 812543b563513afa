import { seeded } from './seeded';

export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** What the reader is asked to open or to type, apart from the text so that tests needn't parse it. */
  link?: string;
  code?: string;
}

export const mails = seeded<Mail[]>(() => []);

export function sendMail(mail: Mail) {
  mails.push(mail);
}
