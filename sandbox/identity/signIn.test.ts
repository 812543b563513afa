/*
 * Checks signing in and what a session then gives access to, mostly through requests as a client
 * would send them. The helpers form a chain: opening a login flow gives the address to submit to,
 * the submission gives a token, and the token gives the member's profile. The last test calls the
 * identity functions directly instead and changes their shared state.
 */
import { accounts } from '@sandbox/accounts';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberOf } from '@sandbox/members/members';
import { identityOf } from './identities';
import { memberAtProvider } from './memberAtProvider';

const { sandbox, call } = testedSandbox();

/**
 * Gives the address that the flow's form must be posted to, which is what ties a submission to its
 * flow.
 */
const openLogin = async (query = 'refresh=true', token?: string): Promise<string> =>
  (await call(`/identity/self-service/login/api?${query}`, { token })).data.ui.action;

const submit = (action: string, { email, password }: { email: string; password: string }) =>
  call(action, { body: { method: 'password', identifier: email, password } });

const whoAmI = (token: string) => call('/identity/sessions/whoami', { token });

/**
 * Takes the uuid from the identity server and the profile from the members' API, so it works only
 * if both accept the token.
 */
async function ownProfile(token: string) {
  const { uuid } = (await whoAmI(token)).data.identity.metadata_public;
  return (await call(`/api/v2/members/${uuid}`, { token })).data;
}

// Only the listed fields are compared, so each account states just what sets it apart.
test.each([
  ['member', { status: 'verified', isEmailVerified: true, locale: 'fr', nbReferrers: 3, nbAdPosts: 3 }],
  ['pending', { status: 'pending', hasPicture: false }],
  ['professional', { status: 'verified', category: 'PRO' }],
  ['host', { status: 'verified', category: 'INDIVIDUAL' }],
  ['english', { locale: 'en_GB' }],
  ['unverifiedEmail', { isEmailVerified: false }],
] as const)('the account "%s" signs in by password and gets its profile', async (name, profile) => {
  const { data } = await submit(await openLogin(), accounts[name]);
  expect(await ownProfile(data.session_token)).toMatchObject({ email: accounts[name].email, ...profile });
});

// The two leaked cases belong together: the same account answers 4019901 with its right password
// but 4000006 with a wrong one, which shows that the password is checked first.
test.each([
  ['a wrong password', { ...accounts.member, password: 'wrong' }, 4000006],
  ['an unknown address', { ...accounts.member, email: 'nobody@example.com' }, 4000006],
  ['a leaked password', accounts.leakedPassword, 4019901],
  ['a wrong password, without telling of the leak', { ...accounts.leakedPassword, password: 'wrong' }, 4000006],
])('refuses %s', async (_case, credentials, id) => {
  const answer = await submit(await openLogin(), credentials);
  expect(answer).toMatchObject({ status: 400, data: { ui: { messages: [{ id }] } } });
});

test('a session opens nothing until its second factor is given', async () => {
  const token = (await submit(await openLogin(), accounts.secondFactor)).data.session_token;
  // Opens a new flow for each code, with the first-factor token both there and in the submission.
  const sendCode = async (totp_code: string) =>
    call(await openLogin('aal=aal2', token), { token, body: { method: 'totp', totp_code } });

  expect(await sendCode('000000')).toMatchObject({ status: 400, data: { ui: { messages: [{ id: 4000008 }] } } });
  // The refused code left the session as it was: it still exists but names nobody yet. The
  // members' API answers 401 for the same token.
  expect((await whoAmI(token)).data.error.id).toBe('session_aal2_required');
  expect((await call('/api/v2/members/ines-rousseau', { token })).status).toBe(401);

  const { data } = await sendCode(accounts.secondFactor.code);
  // Uses the token from this answer, since the right code ends the first session.
  expect((await ownProfile(data.session_token)).vanity).toBe('ines-rousseau');
});

test('a flow serves once, and not after it has expired', async () => {
  // Both are opened before anything expires, so they differ only in what happens next: the first
  // is used, and the second is left to expire.
  const [used, expired] = [await openLogin(), await openLogin()];
  await submit(used, accounts.member);
  await sandbox.control('flows/expire', {});
  // The used flow was removed when it served, so expiring the rest doesn't touch it: it is
  // unknown, not expired.
  expect((await submit(used, accounts.member)).status).toBe(404);
  expect((await submit(expired, accounts.member)).data.error.id).toBe('self_service_flow_expired');
});

test('logging out ends that session alone', async () => {
  // Two sessions of one member, so that the second shows whether logging out reaches further than
  // its own token.
  const [token, other] = [await sandbox.signIn('member'), await sandbox.signIn('member')];
  await call('/api/member/logout', { method: 'POST', token });
  expect(await call('/api/v2/ads', { token })).toMatchObject({
    status: 401,
    data: { message_key: 'member.error.wrong-password' },
  });
  expect((await whoAmI(other)).status).toBe(200);
});

test('an application token is traded for a session, by its own member only', async () => {
  // The application token stays the same in both trades and only the member's name changes, so the
  // refusal comes from the mismatch.
  const trade = (appVanity: string) =>
    call('/api/v2/membership/accounts_session', { headers: { appVanity, appToken: 'app-token-camille-durand' } });
  expect(await trade('antoine-girard')).toMatchObject({ status: 401, data: { title: 'Unauthorized' } });
  expect((await ownProfile((await trade('camille-durand')).data.accountsSessionToken)).vanity).toBe('camille-durand');
});

test('another member comes with their ties and without their private fields', async () => {
  const { data } = await call('/api/v2/members/antoine-girard', { token: await sandbox.signIn('member') });
  expect(data).toMatchObject({ fullName: 'Antoine Girard', referrer: true, referee: false });
  // Searches the whole answer as text, so that a private value is found at any depth and not just
  // in expected fields.
  expect(JSON.stringify(data)).not.toMatch(/@example|\+33|password|birthdate/);
});

test('the mailed link verifies an address, until a reset', async () => {
  const token = await sandbox.signIn('unverifiedEmail');
  await call('/api/v2/membership/members/resend-verification', { method: 'POST', token });
  const [{ to, link = '' }] = await sandbox.mails();
  // Of the last three parts of the path, the first is the address's hash and the third the secret;
  // the middle one is skipped. A link ending in "/H/x/S" gives H and S.
  const [hash, , secret] = link.split('/').slice(-3);
  const verify = (token: string) => call(`/api/v2/membership/email_addresses/${hash}/verify`, { body: { token } });

  expect(to).toBe(accounts.unverifiedEmail.email);
  // A wrong secret must fail before the right one is tried, or the address would already be
  // verified.
  expect((await verify('guessed')).status).toBe(400);
  await verify(secret);
  // Read with the session opened before the verification: it sees the change without a new
  // sign-in.
  expect((await ownProfile(token)).isEmailVerified).toBe(true);

  await sandbox.reset();
  expect(await sandbox.mails()).toEqual([]);
  // A reset also ends sessions, so the old token is refused and the last check has to sign in
  // again.
  expect((await whoAmI(token)).status).toBe(401);
  expect((await ownProfile(await sandbox.signIn('unverifiedEmail'))).isEmailVerified).toBe(false);
});

test('a provider signs in the member who has linked its account, and nobody once it is unlinked', () => {
  const camille = memberOf('member');
  // "apple:" names no address and so stands for the first account's. This account has no Apple
  // link yet: the call itself creates it.
  expect(memberAtProvider('apple', 'apple:')).toBe(camille);
  identityOf(camille).links.apple = false;
  // The stored `false` keeps the call from linking the account again, although the address is
  // still this member's own.
  expect(memberAtProvider('apple', 'apple:')).toBeUndefined();
  identityOf(memberOf('host')).links.apple = camille.email;
  // The link decides, not the main address: the host is found although the address is another
  // member's.
  expect(memberAtProvider('apple', 'apple:')).toBe(memberOf('host'));
});
