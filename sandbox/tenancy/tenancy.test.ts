/*
 * Checks the tenancy routes against the seeded data: first a table of calls that must be refused,
 * then what happens when a rental is let, and last when a fee applies. The requests in the two
 * later tests build on each other, so their order matters. Ids are taken from the seeds or
 * computed by the same functions as in the routes, never written out.
 */
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import type { AccountName } from '../accounts';
import { findAd } from '../ads/ads';
import { memberUuid } from '../members/members';
import { contacts } from './rentals';
import { rentalOf } from './rentals.seed';
import { findTenantFile, recommendationIdOf } from './tenantFiles';

const { sandbox, call } = testedSandbox();

/**
 * Signs the account in anew for each call and puts the common prefix before the path.
 */
const as = async (account: AccountName, method: string, path: string, body?: object) =>
  call(`/long-term-rentals/public/${path}`, { method, body, token: await sandbox.signIn(account) });

const house = `classifieds/${rentalOf('paidByLandlord').uuid}`;
const margaux = memberUuid('english');
/**
 * Takes the writer's first contact. For 'english', who wrote about two rentals, that is the one
 * about `house`.
 */
const conversationOf = (uuid: string) => contacts.find((one) => one.memberUuid === uuid)!.conversationId;
const token = `tenant_profile/${margaux}/shareable_token?conversationId=`;
const mainTenant = findTenantFile(margaux)!.persons[0];
const person = `tenant_profile/person/${mainTenant.personId}`;
/**
 * The host is the author and 'english' the tenant, so each is refused below on the route reserved
 * for the other.
 */
const written = recommendationIdOf(margaux, memberUuid('host'));
const archive = { deletionType: 'archive' };
const message = 'Quelques mots sur moi ?';

// Most rows break a single rule. The student's amount is a string, not a whole number; the
// guarantor lacks a relationship; 21 days is one over the limit; and 'seller' never wrote about
// the house. The host's token request fails although the host owns the ad, since that conversation
// holds another member's messages.
test.each<[number, AccountName, string, string, object?]>([
  [409, 'english', 'POST', 'tenant_profile'],
  [404, 'professional', 'PUT', person, mainTenant],
  [422, 'english', 'PUT', person, { ...mainTenant, revenues: [{ type: 'student', amount: '600' }] }],
  [422, 'english', 'DELETE', person],
  [422, 'english', 'POST', 'tenant_profile/person', { ...mainTenant, memberId: undefined, personType: 'guarantor' }],
  [403, 'member', 'GET', token + conversationOf(margaux)],
  [403, 'host', 'GET', token + conversationOf(memberUuid('member'))],
  [409, 'english', 'POST', 'recommendation_requests', { memberTo: memberUuid('host'), message }],
  [403, 'english', 'POST', 'recommendation_requests', { memberTo: memberUuid('seller'), message }],
  [403, 'member', 'GET', `recommendation_requests/${written}`],
  [403, 'english', 'PATCH', `recommendations/${written}`, { content: 'Parfaite. '.repeat(6) }],
  [403, 'host', 'POST', `recommendations/${written}/visibility`, { visibility: 'hidden' }],
  [403, 'member', 'GET', `${house}/contacts`],
  [403, 'member', 'PUT', `${house}/status`, { ...archive, reason: 'no_longer_rented' }],
  [403, 'member', 'PUT', `${house}/tenant_fee_applicable`, { payableBy: 'tenant' }],
  [422, 'host', 'PUT', `${house}/status`, { ...archive, reason: 'paused', durationInDays: 21 }],
  [422, 'host', 'PUT', `${house}/status`, { ...archive, reason: 'rented_external' }],
  [422, 'host', 'PUT', `${house}/status`, { ...archive, reason: 'rented_internal', memberId: memberUuid('seller') }],
])('case %# is answered %i: %s, %s', async (...[status, account, method, path, body]) => {
  expect((await as(account, method, path, body)).status).toBe(status);
});

// The member let to has written about both rentals, as 'rented_internal' demands. The number is
// the count of mails: one if the tenant pays, none if the landlord does.
test.each([
  ['paidByTenant', 1],
  ['paidByLandlord', 0],
] as const)('a rental %s that is let to a member mails %i link, and stays visible to them', async (name, nbMails) => {
  const { uuid } = rentalOf(name);
  await as('host', 'PUT', `classifieds/${uuid}/status`, { ...archive, reason: 'rented_internal', memberId: margaux });

  // Succeeds for both rentals, which shows that the fee exists even when no mail went out.
  const { tenantFeeId } = (await as('host', 'GET', `classifieds/${uuid}/tenant_fees?memberId=${margaux}`)).data;
  const links = (await sandbox.mails()).map(({ link }) => link);
  // Compares the whole list, so a surplus mail fails as well as a missing one; a count of 0
  // expects an empty list.
  expect(links).toEqual(Array(nbMails).fill(expect.stringContaining(`${uuid}/booking?tenantFeeId=${tenantFeeId}`)));

  const read = async (account: AccountName) => call(`/api/v2/ads/${uuid}`, { token: await sandbox.signIn(account) });
  expect((await read('english')).data).toMatchObject({ status: 'unpublished' });
  expect((await read('member')).status).toBe(404);
});

test.each([
  ['english', 'deux-pieces-meuble-sur-cour', true],
  ['professional', 'studio-refait-a-neuf', false],
  ['seller', 'fauteuil-en-velours', false],
] as const)('once %s has published %s, a fee applies: %s', async (account, slug, tenantFeeApplicable) => {
  const path = `classifieds/${findAd(slug)!.uuid}/tenant_fee_applicable`;
  // The POST works the answer out and stores it; the GET after it shows that the ad kept it.
  expect((await as(account, 'POST', path)).data).toMatchObject({ tenantFeeApplicable });
  expect((await as(account, 'GET', path)).data).toMatchObject({ tenantFeeApplicable });
});
