/*
 * Completes a sign-in that went away to a provider. The callback finds the handover by its
 * `state`, notes in it the member whom the provider named and a fresh code, then sends the browser
 * back with that code. The application trades this code, together with the one it got when it
 * opened the flow, for a session, and the handover is deleted.
 */
import { randomUUID } from 'node:crypto';
import { findMember } from '../members/members';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { admit } from './admit';
import { handovers } from './handovers';
import { identityError } from './identityError';
import { memberAtProvider } from './memberAtProvider';
import { isAnotherSignedIn } from './sessions';

export default sandboxModule(({ identity, site }) => {
  identity.get('/self-service/methods/oidc/callback/:provider', (c) => {
    const handover = handovers.get(c.req.query('state') ?? '');
    // One test covers both cases: an unknown `state` gives undefined, which differs from the
    // provider in the path just as another provider's name does.
    if (handover?.provider !== c.req.param('provider')) throw identityError('self_service_flow_not_found');

    const member = memberAtProvider(handover.provider, c.req.query('code'));
    // Without a member `agreed` stays undefined, and the browser returns without a code.
    handover.agreed = member && { memberUuid: member.uuid, code: randomUUID() };
    const location = handover.agreed ? `${handover.returnTo}?code=${handover.agreed.code}` : handover.returnTo;
    // A page's `fetch` can't follow a redirection to "qvl://": the browser's stand-in asks to be told instead.
    const isTold = !location.startsWith('http') && c.req.header('accept') === 'application/json';
    return isTold ? c.json({ location }) : c.redirect(location, 303);
  });

  site.get('/extract_apple', (c) => c.json({ code: c.req.query('code') }));

  identity.get('/sessions/token-exchange', (c) => {
    const { init_code, return_to_code } = c.req.query();
    for (const [state, { initCode, agreed }] of handovers) {
      if (!agreed || !initCode || initCode !== init_code || agreed.code !== return_to_code) continue;
      // Deleted before the identity check, so a pair of codes serves once even when the exchange
      // is then refused.
      handovers.delete(state);
      const member = findMember(agreed.memberUuid)!;
      if (isAnotherSignedIn(c, member)) throw identityError('security_identity_mismatch');
      return admit(c, member, 'aal1');
    }
    throw identityError('self_service_flow_not_found');
  });
});
