/*
 * Checks through HTTP calls that refused requests leave members unchanged, that a saved edit shows
 * in the other service without leaking to strangers, and that deletion ends access. The records
 * taken at the top serve only to build addresses and bodies; the state is read back through the
 * API.
 */
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberOf } from './members';

const { sandbox, call } = testedSandbox();
const [member, host] = [memberOf('member'), memberOf('host')];

// The second row pairs a valid city with a bad number, to show that neither is saved. The last one
// succeeds, yet roles has no rule in changeMember and is ignored.
test.each([
  ['PUT', `/api/v2/members/${host.vanity}`, { city: 'Lille' }, 403],
  ['PUT', `/api/v2/members/${member.vanity}`, { city: 'Lille', cellphone: '06' }, 400],
  ['POST', `/api/v2/membership/members/${host.uuid}/delete-reason`, { reason: 'other' }, 403],
  ['POST', '/api/v2/membership/blocked_members', { memberId: member.uuid }, 422],
  ['PUT', `/api/v2/members/${member.vanity}`, { roles: ['ROLE_ADMIN'] }, 200],
])('%s %s with %j is answered %i and changes nothing', async (method, path, body, status) => {
  const token = await sandbox.signIn('member');
  const both = async () => (await call(`/api/v2/members?uuids[]=${member.uuid}&uuids[]=${host.uuid}`, { token })).data;
  const before = await both();
  expect((await call(path, { method, token, body })).status).toBe(status);
  // The length is checked too, since two empty answers would also be equal.
  expect([before.length, await both()]).toEqual([2, before]);
});

test('what one service saves the other tells, and a stranger learns nothing private', async () => {
  const token = await sandbox.signIn('member');
  const body = { street: '2 rue Basse', cellphone: '+33639980000' };
  await call(`/api/v2/members/${member.vanity}`, { method: 'PUT', token, body });
  const own = await call('/membership/public/user', { token });
  expect(own.data).toMatchObject({ location: { address: body.street }, phoneNumber: '33639980000' });

  // Finding the first name proves that a real profile came back, so the absence of the street and
  // number means something.
  const seen = await call(`/membership/public/members/${member.uuid}`, { token: await sandbox.signIn('host') });
  expect([seen.data.firstName, JSON.stringify(seen.data)]).toEqual([
    'Camille',
    expect.not.stringMatching(/Basse|3363998/),
  ]);
});

test('a deleted member has no session and no profile, and is not found', async () => {
  // Both sign in beforehand: the 401 below then shows that an existing session was ended.
  const [token, other] = [await sandbox.signIn('member'), await sandbox.signIn('host')];
  await call(`/api/v2/membership/members/${member.uuid}/delete-reason`, { token, body: { reason: 'other' } });

  expect((await call('/membership/public/user', { token })).status).toBe(401);
  expect((await call(`/api/v2/members/${member.vanity}`, { token: other })).status).toBe(404);
  expect((await call('/api/v2/members?terms=camille+durand', { token: other })).data).toEqual([]);
});
