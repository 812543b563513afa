/*
 * Verifies an email address in two steps: a flow is opened and given an address, then the mailed
 * link is opened in a browser. The two steps share only `verificationLinks`, where the token leads
 * back to the address.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { describeFlow, flowOf, openFlow } from './flows';
import { identityOf, memberAtAddress, plainAddress } from './identities';
import { sendVerificationLink, verificationLinks } from './verificationLinks';

export default sandboxModule(({ identity }) => {
  identity.get('/self-service/verification/api', (c) => c.json(describeFlow(openFlow(c, 'verification'))));

  // The answer is the same for a stranger's address, so that nobody learns who is a member.
  identity.post('/self-service/verification', async (c) => {
    const flow = flowOf(c, 'verification');
    const { email } = await bodyOf<{ email: string }>(c);
    // The plain form is what the link remembers, and the page below compares it strictly with the
    // member's other addresses.
    if (memberAtAddress(email)) sendVerificationLink(plainAddress(email));
    return c.json(describeFlow(flow, { id: 1080001, text: 'A verification link has been sent.', type: 'info' }));
  });

  identity.get('/self-service/verification', (c) => {
    const token = c.req.query('token') ?? '';
    const address = verificationLinks.get(token);
    const member = address && memberAtAddress(address);
    if (!member) return webPage(c, { title: 'Lien non valide', text: 'Ce lien a expiré ou a déjà servi.' });

    // Makes the link work once: a second opening finds no address and gets the page above. Other
    // links mailed to the same address keep working.
    verificationLinks.delete(token);
    const other = identityOf(member).otherAddresses.find(({ value }) => value === address);
    // An address that isn't among the others is taken to be the member's main one.
    if (other) other.verified = true;
    else member.isEmailVerified = true;
    return webPage(c, { title: 'Adresse vérifiée', text: `Merci, ${address} est maintenant vérifiée.` });
  });
});
