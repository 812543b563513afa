/*
 * Runs the tasks for ads, boosters and contacts in a signed-in store against the sandbox, then
 * looks at the state, the dispatched actions and the toasts. `asProfessional` first settles the
 * two conditions on which the follow-up requests depend: holding the profile and having the
 * booster flag. Sandbox faults delay, replace or refuse chosen answers, so each must be set before
 * the dispatch it is meant for. `run` and `until` then wait for the outcome to be read.
 */
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import {
  ProProfileClassifiedsByStatusSelector as tabs,
  ProProfileClassifiedsByStatusSlice,
  type ProProfileClassifiedsStatusEnum as Tab,
} from '@/domain/pros/store/profile/ProProfileClassifiedsByStatusSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { findAd } from '@sandbox/ads/ads';
import { slugOf } from '@sandbox/kit/slugOf';
import { contacts } from '@sandbox/pro-ads/audience';
import { PRO_ADS } from '@sandbox/pro-ads/proAds.seed';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { boostStatusOf } from '../model/boostRules';
import { ProBoosterPacksSlice } from '../store/ProBoosterPacksSlice';
import { ProContactsSlice } from '../store/ProContactsSlice';

const sandbox = withSandbox();
const proProfileId = profileIdOf('professional');
const boosters = ProBoosterPacksSlice.actions;
const byStatus = ProProfileClassifiedsByStatusSlice.actions;
const { getProContactsRequest, getProContactsSuccess, getProContactsFailure } = ProContactsSlice.actions;

/**
 * The ad has to exist in the sandbox under the slug of its seed; otherwise this throws before
 * anything is checked.
 */
const uuidOf = (name: keyof typeof PRO_ADS) => findAd(slugOf(PRO_ADS[name]))!.uuid;
/**
 * Without a status this asks for all ads, and without a page the task takes the first one.
 */
const askTab = (classifiedsStatus?: Tab, page?: number) =>
  byStatus.getProClassifiedsListByStatus({ proProfileId, classifiedsStatus, pagination: { page, itemsPerPage: 10 } });

/**
 * With `isOwn` off the session is still the professional's, but its list of profile ids is empty,
 * and that alone holds back both follow-ups.
 */
async function asProfessional({ isOwn = true, hasBoosters = true } = {}) {
  const session = await signedInStore(sandbox, 'professional');
  const featureId = NewFeaturesEnum.PRO_PROFILE_BOOSTER;
  session.store.dispatch(CurrentUserSlice.actions.setProProfileUuidList(isOwn ? [proProfileId] : []));
  session.store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: hasBoosters }));
  return session;
}

test('tabs load side by side, each ends by its own count, and all their ads get their figures', async () => {
  const { store, until } = await asProfessional();
  // The delay keeps the answers back long enough for the four tabs' requests to overlap instead of
  // ending one by one.
  for (const path of ['my-classifieds', 'stats/individual', 'push_ups']) await sandbox.fault({ path, delay: 100 });
  const statuses = [undefined, 'searchable', 'waiting', 'removed'] as const;
  for (const status of statuses) store.dispatch(askTab(status));
  await until((state) => statuses.every((status) => tabs.getStatus(state, proProfileId, status) === 'RESOLVED'));

  // One snapshot serves for both the next pages and the ads, as the store may go on changing while
  // the figures arrive.
  const held = store.getState();
  const nextPages = statuses.map((status) => tabs.getProClassifiedsListByStatusNextPage(held, proProfileId, status));
  // The first two tabs have more than 10 ads and so a page 2. The other two fit on one page, which
  // is then its own next page.
  expect(nextPages).toEqual([2, 2, 1, 1]);
  const ads = statuses.flatMap((status) => tabs.getProClassifiedsListByStatus(held, proProfileId, status)!);
  // The tabs request their figures separately, so a batch lost from any of them would leave an ad
  // without its entry and keep this wait from ending.
  await until(({ ProClassifiedsStatsSlice: stats, ProBoosterPacksSlice: boosts }) =>
    ads.every(({ uuid }) => stats.statsByClassifiedUuid[uuid!] && boosts.boostHistoryByClassified[uuid!]),
  );

  const records = store.getState().ProBoosterPacksSlice.boostHistoryByClassified;
  const names = ['boostable', 'justCreated', 'justBoosted', 'planned'] as const;
  // `planned` comes out as currently boosted because it has occurrences left; its planned date
  // plays no part in the status.
  expect(names.map((name) => boostStatusOf(records[uuidOf(name)]))).toEqual([
    'boostable',
    'recently_created',
    'recently_boosted',
    'currently_boosted',
  ]);
});

test.each([
  [{ isOwn: false }, []],
  [{ hasBoosters: false }, ['getProClassifiedsStatsRequest']],
  [{}, ['getProClassifiedsStatsRequest', 'boostHistoryClassifiedRequest']],
])('an empty list ends at once; with %j it is followed by %j', async (situation, followUps) => {
  const { run, actions } = await asProfessional(situation);
  // With neither items nor aggregations in the answer, the task falls back to an empty list and a
  // count of 0. The last page is then 0, and the next page stays at 1.
  await sandbox.fault({ path: 'my-classifieds', body: { nbItems: 0 } });
  const state = await run(askTab(), byStatus.getProClassifiedsListByStatusSuccess);
  expect(tabs.getProClassifiedsListByStatusNextPage(state, proProfileId)).toBe(1);
  // Keeps the part of the action type after the slash, and only if it ends in `Request`. The
  // action that asks for the tab does not, so what remains is the follow-ups, in their order.
  expect(actions.flatMap(({ type }) => /\w+Request$/.exec(type) ?? [])).toEqual(followUps);
});

// A refusal with a title shows that title. A bare 200 and an `items` that is not a list are
// failures as well, told in the general wording.
test.each([
  [{ status: 403, body: { title: 'Accès refusé' } }, 'Accès refusé'],
  [{ status: 200 }, 'Une erreur inconnue est survenue…'],
  [{ body: { items: 1 } }, 'Une erreur inconnue est survenue…'],
])('a second page answered %j keeps the first', async (fault, error) => {
  jest.spyOn(console, 'error').mockImplementation();
  // Not holding the profile keeps the follow-up requests out, so only the list itself is at work.
  const { run } = await asProfessional({ isOwn: false });
  // The first page has to be in the store before the fault is set, or the fault would strike it
  // and there would be nothing to keep.
  await run(askTab(), byStatus.getProClassifiedsListByStatusSuccess);
  await sandbox.fault({ path: 'my-classifieds', ...fault });
  const state = await run(askTab(undefined, 2), byStatus.getProClassifiedsListByStatusFailure);
  expect(tabs.getError(state, proProfileId)).toEqual(error);
  // The ten ads are those of the first page: a failure stores its error and leaves the list alone.
  expect(tabs.getProClassifiedsListByStatus(state, proProfileId)).toHaveLength(10);
});

test('two boosts at once both end, and one beyond the stock is told and forgotten', async () => {
  const { store, until, toasts } = await asProfessional();
  const boost = (name: keyof typeof PRO_ADS) =>
    store.dispatch(
      boosters.boostClassifiedPost({ pushUp: { classifiedUuid: uuidOf(name), duration: 1 }, profileId: proProfileId }),
    );
  // Both orders leave before either is answered, so handling the second must not cancel the first.
  boost('boostable');
  boost('twoDays');
  await until(({ ProBoosterPacksSlice: { boostHistoryByClassified: records } }) =>
    [uuidOf('boostable'), uuidOf('twoDays')].every((uuid) => boostStatusOf(records[uuid]) === 'recently_boosted'),
  );
  // The stock is known only once the options have been read again. Waiting for 0 makes sure that
  // the next order goes beyond it.
  await until(({ ProProfileOptions }) => ProProfileOptions.items?.items?.[0].total === 0);

  boost('twelveDays');
  await until(() => toasts().length);
  expect(toasts()).toEqual(['Une erreur est survenue']);
  // The failure is reset at once, so the entry is idle by the time the toast is seen. `toEqual`
  // ignores the `error` key, which is left there as undefined.
  expect(store.getState().ProBoosterPacksSlice.boostByClassified[uuidOf('twelveDays')]).toEqual({ status: 'IDLE' });

  // As when the answer to an earlier press was lost.
  boost('justBoosted');
  // No earlier step of this test asks for this ad's history, so the record has to come from the
  // reading that follows the order, whichever way that ended.
  await until(
    ({ ProBoosterPacksSlice: { boostHistoryByClassified: records } }) =>
      boostStatusOf(records[uuidOf('justBoosted')]) === 'recently_boosted',
  );
});

test('contacts are gathered from every page of ads, and a refusal leaves no half count', async () => {
  const { run } = await asProfessional();
  // A total of 51 against a single ad in the answer makes the task go on to a second page.
  const firstPage = { items: [{ uuid: uuidOf('planned') }], aggregations: { all: 51 } };
  const secondPage = { ...firstPage, items: [{ uuid: uuidOf('boostable') }] };
  // Each fault serves one request, so their order decides which page gets which: the first page is
  // answered, the second refused.
  await sandbox.fault({ path: 'my-classifieds', body: firstPage, times: 1 });
  await sandbox.fault({ path: 'my-classifieds', status: 500, times: 1 });
  expect((await run(getProContactsRequest({ proProfileId }), getProContactsFailure)).ProContacts.times).toBeUndefined();

  for (const body of [firstPage, secondPage]) await sandbox.fault({ path: 'my-classifieds', body, times: 1 });
  const { times } = (await run(getProContactsRequest({ proProfileId }), getProContactsSuccess)).ProContacts;
  // The expected number is counted from the sandbox's own contacts for the two ads, so it follows
  // the seed, and contacts of other ads must not be included.
  const expected = contacts.filter(({ adUuid }) => [uuidOf('planned'), uuidOf('boostable')].includes(adUuid));
  expect(times).toHaveLength(expected.length);
});
