/*
 * Tells who holds a session, and opens or ends sessions outside the sign-in flows. Everything goes
 * through the shared `sessions` map, so a change made by one route shows in the next request. The
 * control routes let tests sign in directly or make sessions old.
 */
import type { AccountName } from '../accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { memberOf } from '../members/members';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { describeSession } from './describeSession';
import { identityError } from './identityError';
import { memberOfSession, openSession, PRIVILEGED_FOR, sessions } from './sessions';

export default sandboxModule(({ identity, api, control }) => {
  identity.get('/sessions/whoami', (c) => {
    const session = sessions.get(c.req.header('x-session-token') ?? '');
    if (!session) throw identityError('session_inactive');
    const member = memberOfSession(session.token);
    // The session exists, so a missing member here means above all a second factor still owed:
    // 403, against 401 for an unknown token.
    if (!member) throw identityError('session_aal2_required');
    return c.json(describeSession(session, member));
  });

  // How an installation that holds only the older application token gets a session.
  api.get('/v2/membership/accounts_session', (c) => c.json({ accountsSessionToken: openSession(signedIn(c)).token }));

  api.post('/member/logout', (c) => {
    const member = signedIn(c, 'ApiError');
    const token = c.req.header('x-session-token');
    // With a session token only that session ends, and the member's others go on. Without one, the
    // application token is withdrawn instead.
    if (token) sessions.delete(token);
    else delete member.credentials.appToken;
    return c.json({ success: true });
  });

  control.post('/sessions/age', (c) => {
    for (const session of sessions.values()) {
      // Puts the sign-in exactly 15 minutes back, which the settings already count as too old. The
      // sessions themselves stay valid.
      session.authenticatedAt = new Date(Date.now() - PRIVILEGED_FOR).toISOString();
    }
    return c.body(null, 204);
  });

  control.post('/sessions', async (c) => {
    const { account = 'member' } = await bodyOf<{ account: AccountName }>(c);
    // Opened at the level the member needs, so a test can skip the second factor.
    return c.json({ token: openSession(memberOf(account)).token });
  });
});
