import { randomUUID } from 'node:crypto';
import { origin } from '@sandbox/kit/origin';
import { seeded } from '@sandbox/kit/seeded';
import { sendMail } from '@sandbox/kit/sendMail';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Member } from './Member';

/** The token of the last link mailed, by the hash of the address. */
export const confirmationLinks = seeded(() => new Map<string, string>());

/** The platform's own link, which the application opens. The identity server's leads to a web page. */
export function sendConfirmationLink({ email }: Member) {
  const [hash, token] = [uuidOf(email), randomUUID()];
  confirmationLinks.set(hash, token);
  const link = `${origin()}/email-address/${hash}/verify/${token}`;
  sendMail({ to: email, subject: 'Confirmez votre adresse e-mail', text: `Ouvrez ce lien : ${link}`, link });
}
