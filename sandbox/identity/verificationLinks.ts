/*
 * Mails a link with a random token and remembers which address it verifies, for the page that
 * opens it. A reset empties the Map, so links mailed earlier stop working.
 */
import { randomUUID } from 'node:crypto';
import { origin } from '@sandbox/kit/origin';
import { seeded } from '@sandbox/kit/seeded';
import { sendMail } from '@sandbox/kit/sendMail';

/** The address that each mailed link verifies, by its token. */
export const verificationLinks = seeded(() => new Map<string, string>());

export function sendVerificationLink(to: string) {
  const token = randomUUID();
  verificationLinks.set(token, to);
  const link = `${origin()}/identity/self-service/verification?token=${token}`;
  sendMail({ to, subject: 'Vérifiez votre adresse e-mail', text: `Ouvrez ce lien : ${link}`, link });
}
