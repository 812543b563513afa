import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { uuidOf } from '@sandbox/kit/uuidOf';
import { webPage } from '@sandbox/kit/webPage';
import { addressesOf } from '../identity/identities';
import { confirmationLinks, sendConfirmationLink } from './confirmationLinks';
import type { Member } from './Member';
import { members } from './members';

/** The main one first. No date of a verification is kept: that of the sign-up stands in. */
const addressRecordsOf = (member: Member) =>
  addressesOf(member).map(({ value, verified }) => ({
    id: uuidOf(value),
    email: value,
    createdAt: member.signedUpAt,
    verifiedAt: verified ? member.signedUpAt : null,
  }));

/** Uses up a mailed link, and gives the member whose address it has verified. */
function confirm(hash: string, token?: string) {
  const member = members.find(({ email }) => uuidOf(email) === hash);
  if (!member || !token || token !== confirmationLinks.get(hash)) return undefined;
  confirmationLinks.delete(hash);
  member.isEmailVerified = true;
  return member;
}

export default sandboxModule(({ api, site }) => {
  api.get('/v2/membership/email_addresses', (c) => {
    const wanted = c.req.query('email');
    return c.json(addressRecordsOf(signedIn(c)).filter(({ email }) => !wanted || email === wanted));
  });

  api.post('/v2/membership/members/resend-verification', (c) => {
    sendConfirmationLink(signedIn(c));
    return c.body(null, 204);
  });

  api.post('/v2/membership/email_addresses/:hash/verify', async (c) => {
    const { token } = await bodyOf<{ token: string }>(c);
    const member = confirm(c.req.param('hash'), token);
    if (!member) throw problem(400, 'Ce lien n’est pas valide.');
    return c.json(addressRecordsOf(member)[0]);
  });

  // The mailed link, where it opens outside the application.
  site.get('/email-address/:hash/verify/:token', (c) => {
    const member = confirm(c.req.param('hash'), c.req.param('token'));
    return webPage(c, { title: member ? 'Adresse e-mail confirmée' : 'Ce lien n’est pas valide.' });
  });
});
