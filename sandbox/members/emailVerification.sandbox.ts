import { randomUUID } from 'node:crypto';
import { bodyOf } from '../bodyOf';
import { origin } from '../origin';
import { problem } from '../problem';
import { sandboxModule } from '../sandboxModule';
import { seeded } from '../seeded';
import { sendMail } from '../sendMail';
import { signedIn } from '../signedIn';
import { uuidOf } from '../uuidOf';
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
