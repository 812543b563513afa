/*
 * Checks the seeded data as a whole. The first test reads the arrays imported into its own
 * process; the others ask the server, signed in as a member, and compare its answers with those
 * arrays or with expected fields.
 */
import { ads } from './ads/ads';
import { testedSandbox } from './kit/testedSandbox';
import { members } from './members/members';

const { sandbox, call } = testedSandbox();

/**
 * Compares values within one key, never across keys. In a, b, a the last value has index 2 but is
 * first found at 0, so it is returned. Rows that both lack a value count as a repeat too.
 */
const repeated = <Row>(rows: Row[], keys: (keyof Row)[]) =>
  keys.flatMap((key) => rows.map((row) => row[key]).filter((value, index, all) => all.indexOf(value) !== index));

test('no two folders seed the same member or ad, and every sponsor exists', () => {
  expect(repeated(members, ['uuid', 'id', 'vanity', 'email'])).toEqual([]);
  expect(repeated(ads, ['uuid', 'id', 'slug'])).toEqual([]);
  const known = new Set(members.map(({ uuid }) => uuid));
  const orphans = members.filter(({ sponsorUuids }) => sponsorUuids.some((uuid) => !known.has(uuid)));
  expect(orphans.map(({ vanity }) => vanity)).toEqual([]);
});

test('after a reset the server holds the ads that a test imports, those of every folder', async () => {
  const served = await call('/api/v2/ads?perPage=5000', { token: await sandbox.signIn('member') });
  const slugs = served.data.map(({ slug }: { slug: string }) => slug);
  expect(slugs).toContain('commode-louis-philippe-en-noyer');
  // This goes one way: a served slug must be among the imported ones, but an imported ad that
  // isn't served passes.
  expect(ads.map(({ slug }) => slug)).toEqual(expect.arrayContaining(slugs));
});

test.each([
  ['julien-marty', { nbCommonFriends: 1 }],
  ['marc-dubois', { nbCommonFriends: 2 }],
  ['charlotte-marquet', { nbCommonFriends: 7 }],
  ['sophie-lefevre', { nbReferrers: 12 }],
  ['arthur-garnier', { donatorBadge: true }],
  ['julie-carpentier', { isPriorityTenant: true }],
  ['emma-barbier', { status: 'pending' }],
])('the member sees %s with %j', async (vanity, fields) => {
  const { data } = await call(`/api/v2/members/${vanity}`, { token: await sandbox.signIn('member') });
  expect(data).toMatchObject(fields);
});
