import { randomUUID } from 'node:crypto';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { origin } from '@sandbox/kit/origin';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { sendMail } from '@sandbox/kit/sendMail';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { members } from './members';

/** The token of the last link mailed, by the hash of the address. */
const tokens = seeded(() => new Map<string, string>());

export default sandboxModule(({ api }) => {
  api.post('/v2/membership/members/resend-verification', (c) => {
    const { email } = signedIn(c);
    const [hash, token] = [uuidOf(email), randomUUID()];
    tokens.set(hash, token);
    const link = `${origin()}/email-address/${hash}/verify/${token}`;
    sendMail({ to: email, subject: 'Confirmez votre adresse e-mail', text: `Ouvrez ce lien : ${link}`, link });
    return c.body(null, 204);
  });

  api.post('/v2/membership/email_addresses/:hash/verify', async (c) => {
    const hash = c.req.param('hash');
    const { token } = await bodyOf<{ token: string }>(c);
    const member = members.find(({ email }) => uuidOf(email) === hash);
    if (!member || !token || token !== tokens.get(hash)) throw problem(400, 'Ce lien n’est pas valide.');
    tokens.delete(hash);
    member.isEmailVerified = true;
    return c.json({ email: member.email, verified: true });
  });
});
