/*
 * Exercises the professional's routes from end to end: boosting, refusals, access by other
 * accounts, archiving and buying a pack. Each test signs in through `as`, which bundles a token
 * with shortcuts for calls. The expected figures rely on every test starting from the seed, with a
 * stock of 2 boosters: the first test spends both, and later ones still count from 2.
 */
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { slugOf } from '@sandbox/kit/slugOf';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { profileIdOf } from '@sandbox/pros/profiles';
import { PRO_ADS } from './proAds.seed';

const { sandbox, call } = testedSandbox();
const profileId = profileIdOf('professional');
const adOf = (title: string) => findAd(slugOf(title))!;
const { uuid, slug } = adOf(PRO_ADS.boostable);

async function as(account: AccountName) {
  const token = await sandbox.signIn(account);
  const send = (path: string, body?: object, method?: string) => call(`/api/v2/${path}`, { token, body, method });
  const get = async (path: string) => (await send(path)).data;
  // Derives the periodicity that the route demands for the count, so a refusal in these tests
  // comes from the ad or the stock and not from a mismatched field.
  const boost = (classifiedUuid: string, occurrences: number) =>
    send('classified_push_ups', { classifiedUuid, occurrences, periodicity: occurrences > 1 ? 'weekly' : 'manual' });
  const stock = async () => (await get(`profiles/${profileId}/options`)).items[0].total;
  return { token, send, get, boost, stock };
}

test('a push-up spends boosters, plans the rest and puts the ad first', async () => {
  const [owner, visitor] = [await as('professional'), await as('member')];
  expect((await owner.boost(uuid, 2)).status).toBe(201);
  expect(await owner.stock()).toBe(0);
  // Two boosters were ordered and one was used at once, so one remains planned.
  expect(await owner.get(`push_ups?classifiedUuids[]=${uuid}`)).toMatchObject([
    { remainingOccurrences: 1, plannedPushUpDate: expect.any(String) },
  ]);
  expect((await visitor.get('ads'))[0].uuid).toBe(uuid);
});

// Three boosters exceed the stock of 2, hence 422. The 409 cases are, in order, an ad less than an
// hour old, one boosted minutes ago, one with push-ups still planned, and one that is archived.
test.each([
  [PRO_ADS.boostable, 3, 422],
  [PRO_ADS.justCreated, 1, 409],
  [PRO_ADS.justBoosted, 1, 409],
  [PRO_ADS.planned, 1, 409],
  ['Rez-de-jardin à Écully', 1, 409],
])('%s is refused %i boosters, and nothing is spent', async (title, count, status) => {
  const owner = await as('professional');
  expect([(await owner.boost(adOf(title).uuid, count)).status, await owner.stock()]).toEqual([status, 2]);
});

test('lists, figures and push-ups are the owner’s; others get her ads that are online', async () => {
  const { send, get, boost } = await as('proCustomPlan');
  const answers = await Promise.all([
    send(`my-classifieds?profileId=${profileId}`),
    send(`profiles/${profileId}/classifieds/stats/individual`),
    send(`profiles/${profileId}/classifieds/stats/aggregations?since=${daysAgo(1)}`),
    send(`push_ups?classifiedUuids[]=${uuid}`),
    boost(uuid, 1),
  ]);
  // The signed-in account is a professional too, so these refusals show that ownership is checked,
  // not just the kind of account.
  expect(answers.map(({ status }) => status)).toEqual(Array(5).fill(403));

  const { aggregations } = await (await as('professional')).get(`my-classifieds?profileId=${profileId}`);
  // The public list has to agree with the owner's own count of online ads.
  expect(await get(`ads?profileId=${profileId}&pro=true`)).toHaveLength(aggregations.searchable);
  expect(await get(`ads?profileId=${profileId}&pro=false`)).toEqual([]);
});

test('archiving moves an ad to another tab, and a call counts as a contact', async () => {
  const { get, send } = await as('professional');
  const archived = async () => (await get(`my-classifieds?profileId=${profileId}&status=removed`)).nbItems;
  const stats = async () =>
    (await get(`profiles/${profileId}/classifieds/stats/individual?classifiedUuids[]=${uuid}`)).items[0];
  const [nbArchived, { phoneNumberSeenAt, visitHistoryInLast90Days }] = [await archived(), await stats()];
  // One entry for each day of the longest seeded history.
  expect(visitHistoryInLast90Days).toHaveLength(90);

  await (await as('member')).get(`ads/${slug}/phone_number`);
  await send(`ads/${uuid}/unpublish`, {}, 'PUT');
  expect(await archived()).toBe(nbArchived + 1);
  // The figures are still served after archiving, because a removed ad keeps a tab. The call was
  // made before that, while the ad was online.
  expect((await stats()).phoneNumberSeenAt).toHaveLength(phoneNumberSeenAt.length + 1);
});

test('a pack is credited and billed to its buyer alone', async () => {
  const [owner, stranger] = [await as('professional'), await as('member')];
  const [pack] = (await owner.get('products?productTypes[]=professional-profile__booster-options')).items;
  for (const { token } of [stranger, owner])
    await call(`/ui/profiles/${profileId}/webview/product/payment?productId=${pack.id}`, { token, method: 'POST' });

  // Two seeded boosters plus a pack of 5. The stranger posts first with the same pack, so
  // crediting both requests would give 12.
  expect(await owner.stock()).toBe(7);
  const [invoice] = await owner.get(`invoices?profileId=${profileId}`);
  // Amounts are in hundredths: the pack costs 3000 with tax, of which 2500 is the price before
  // tax.
  expect(invoice).toMatchObject({ product: pack.type, prices: [{ amount: 2500 }, { type: 'vat', amount: 3000 }] });
});
