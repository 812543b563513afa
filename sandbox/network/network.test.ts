/*
 * Tests sponsorship from both ends, through the older referrals endpoints and the membership ones.
 * `sponsor` grants, `askFor` requests, and `receivedBy` reads the requests waiting for an account,
 * so a test can act as one member and check the effect on the other. The expected numbers rest on
 * the seeded ties and quotas.
 */
import type { AccountName } from '@sandbox/accounts';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberOf, memberUuid } from '@sandbox/members/members';

const { sandbox, call } = testedSandbox();

const as = async (account: AccountName, path: string, body?: object) =>
  call(`/api/v2/${path}`, { token: await sandbox.signIn(account), body });
const sponsor = (account: AccountName, vanity: string, relationship = 'Voisins') =>
  as(account, 'referrals', { confirmed: true, vanity, relationship });
/**
 * The default of 30 characters is the shortest motivation accepted.
 */
const askFor = (account: AccountName, key: string, length = 30) =>
  as(account, 'membership/referral_requests', { requestedTo: memberUuid(key), motivation: 'x'.repeat(length) });
/**
 * `OUT` follows the sponsorship and not the request: the account would be the sponsor.
 */
const receivedBy = async (account: AccountName) =>
  (await as(account, 'membership/relations?status=PENDING&direction=OUT')).data;

test('a newcomer becomes a member at the third sponsor, and can then sponsor in return', async () => {
  const lucas = memberOf('pending').vanity;
  await askFor('pending', 'member');
  expect((await receivedBy('member'))[0]).toMatchObject({
    relatedMember: { vanity: lucas, status: 'INV', picture: expect.stringContaining('/images/defaults/') },
    outward: { status: 'PENDING', referralRequestSent: true, motivation: 'x'.repeat(30) },
  });

  expect((await sponsor('member', lucas)).data.member).toMatchObject({ referee: true, status: 'pending' });
  // A newcomer has nobody to sponsor yet; the same list fills once the account is verified.
  expect(await receivedBy('pending')).toEqual([]);
  // Two grants make three sponsors, because the seed already gives this newcomer one.
  expect((await sponsor('professional', lucas)).data.member).toMatchObject({ status: 'verified', nbReferrers: 3 });
  expect((await as('pending', `members/${lucas}/pending_referrers`)).data).toEqual([]);
  const inReturn = { inward: { status: 'ACCEPTED', relationship: 'Voisins' }, outward: { referralRequestSent: false } };
  // Arrays must match in length too, so exactly two sponsors wait to be sponsored in return.
  expect(await receivedBy('pending')).toMatchObject([inReturn, inReturn]);
});

test('only newcomers count towards the month, and only once each', async () => {
  const statuses = [];
  for (const vanity of ['emma-barbier', 'emma-barbier', 'theo-rolland', 'adrien-lacroix', 'marc-dubois']) {
    statuses.push((await sponsor('member', vanity)).status);
  }
  // The first newcomer counts once for two calls and the second fills the limit of 2, so the third
  // gets 422. The last member still passes, being no newcomer, and the count stays at 2.
  expect(statuses).toEqual([201, 201, 201, 422, 201]);
  const { data } = await call('/membership/public/unverified_sponsored_users', {
    token: await sandbox.signIn('member'),
  });
  expect(data).toEqual({ sponsorshipLimit: 2, sponsorshipCount: 2 });
});

// The attempts are functions, so that no request leaves while the table is being built. The last
// one empties the quota first and then sends a request that is otherwise valid.
test.each<[string, () => Promise<{ status: number }>, number]>([
  ['a newcomer who sponsors', () => sponsor('pending', 'marc-dubois'), 403],
  ['a blank relationship', () => sponsor('member', 'marc-dubois', '   '), 422],
  ['a request from an unverified address', () => askFor('unverifiedEmail', 'member'), 403],
  ['a motivation of 151 characters', () => askFor('pending', 'member', 151), 422],
  ['a second request to one member', () => askFor('pending', 'professional'), 422],
  ['a request to a newcomer', () => askFor('pending', 'emma-barbier'), 422],
  ['another member’s relations', () => as('host', `membership/relations?memberId=${memberUuid('member')}`), 403],
  [
    'a request too many',
    () =>
      sandbox
        .control('sponsorship-quotas', { account: 'pending', requestsLeft: 0 })
        .then(() => askFor('pending', 'member')),
    422,
  ],
])('%s is refused', async (_, attempt, status) => {
  expect((await attempt()).status).toBe(status);
});
