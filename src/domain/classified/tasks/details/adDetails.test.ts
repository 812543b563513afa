/*
 * Loads the sections of an ad's details through a signed-in store and the sandbox, then inspects
 * the entries held by slug. A test calls start() once and sends its requests through the function
 * it returns, which waits until they have settled. The cases cover ads opened together, rentals
 * with their calendar, former slugs, subscriptions that lapse, and failures that must not lose
 * what was held.
 */
import type { Action } from '@reduxjs/toolkit';
import { profileIdOf } from '@sandbox/pros/profiles';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { ClassifiedDetailsSlice } from '../../store/details/ClassifiedDetailsSlice';
import type { DetailSections } from '../../store/details/DetailEntry';

const sandbox = withSandbox();
const { actions } = ClassifiedDetailsSlice;
/**
 * The names follow the order of the slugs below, so a slug that is moved must take its name along.
 */
const [house, chalet, table, flat] = [
  HOUSE,
  CHALET,
  'table-de-ferme-en-chene-massif',
  'appartement-traversant-pres-du-parc',
].map(keysOfAd);
const proProfileId = profileIdOf('professional');

async function start() {
  const { store, until } = await signedInStore(sandbox, 'host');
  /** Dispatches all at once, and gives the entries by slug once none is pending. Nobody reads under the empty slug. */
  return async (...requests: Action[]) => {
    requests.forEach((request) => store.dispatch(request));
    // Searching the serialised state finds a pending section of any ad. The entry under the empty
    // slug is set to undefined, which JSON leaves out, so it can't hold up the wait.
    await until((state) => !JSON.stringify({ ...state.ClassifiedDetails.bySlug, '': undefined }).includes('"PENDING"'));
    return store.getState().ClassifiedDetails.bySlug!;
  };
}

test('ads that are opened together each get both records and all that goes with them', async () => {
  const load = await start();
  // Three ads with four requests each go out together, so an answer filed under the wrong ad would
  // show.
  const held = await load(
    ...[house, table, flat].flatMap((ad) => [
      actions.request(ad),
      actions.requestNewClassified(ad),
      actions.classifiedSuggestionRequest(ad),
      actions.classifiedUsedOptionsRequest(ad),
    ]),
    actions.requestNewClassified({ ...table, slug: '' }),
    actions.getClassifiedOwnerProProfile({ ...flat, proProfileId }),
  );

  for (const ad of [house, table, flat]) {
    // Each record has to carry the slug and uuid of the ad it is filed under.
    const loaded = { statusType: 'RESOLVED', item: ad };
    expect(held[ad.slug]).toMatchObject({ LegacyClassifiedDetails: loaded, NewClassifiedDetails: loaded });
  }
  const similar = held[table.slug].ClassifiedSuggestion!.list!;
  // Exactly three suggestions are expected, each in the table's category and with its user.
  expect(similar.map(({ category, user }) => [category, !!user])).toEqual(Array(3).fill(['home__furniture', true]));
  expect(held[flat.slug]).toMatchObject({
    ClassifiedUsedOptions: { items: { items: [{ type: 'booster' }] } },
    ClassifiedOwnerProProfile: { item: { id: proProfileId, location: { provider: 'google' } } },
  });
  // One calendar was read in all, that of the house: the other ads are not rentals and must not
  // cause a call.
  expect((await sandbox.requests('/calendar')).map(({ path }) => path)).toEqual([expect.stringContaining(house.uuid)]);
});

test('a rental takes its price and minimum stay from its calendar', async () => {
  const load = await start();
  // The price comes in hundredths: 19,950 becomes 199.5 in the record.
  await sandbox.fault({ path: '/calendar', body: { defaultMinNights: 4, defaultPriceNight100: 19_950 } });
  const held = await load(actions.requestNewClassified(house));
  expect(held[HOUSE].NewClassifiedDetails?.item).toMatchObject({ defaultMinimumNights: 4, defaultPrice: 199.5 });
});

test('an ad that is asked for by a former slug arrives under that one too', async () => {
  const load = await start();
  // The answer to the former slug carries the table's present keys, so the record must be found
  // under both slugs.
  await sandbox.fault({ path: '/v2/ads/ancienne-table', body: table });
  const held = await load(actions.request({ slug: 'ancienne-table' }));
  expect([held['ancienne-table'], held[table.slug]]).toMatchObject(
    Array(2).fill({ LegacyClassifiedDetails: { item: table } }),
  );
});

test('only an active subscription is held, and it goes once it has lapsed', async () => {
  const load = await start();
  const held = await load(...[house, chalet].map((ad) => actions.classifiedRentalSubscriptionRequest(ad)));
  expect(held[HOUSE].ClassifiedRentalSubscription?.rentalSubscription?.isActive).toBe(true);
  // Having no active subscription is an answer and not a failure: the section is resolved and
  // holds nothing more.
  expect(held[CHALET].ClassifiedRentalSubscription).toEqual({ statusType: 'RESOLVED' });

  // The house now has only an inactive subscription, and the one held from the first load must not
  // survive it.
  await sandbox.fault({ path: '/rental_subscriptions', body: [{ isActive: false }] });
  const later = await load(actions.classifiedRentalSubscriptionRequest(house));
  expect(later[HOUSE].ClassifiedRentalSubscription).toEqual({ statusType: 'RESOLVED' });
});

/**
 * Keyed by the section that each request fills, so that the failure test can match requests with
 * results.
 */
const REQUESTS = {
  LegacyClassifiedDetails: actions.request(house),
  NewClassifiedDetails: actions.requestNewClassified(house),
  ClassifiedSuggestion: actions.classifiedSuggestionRequest(house),
  ClassifiedUsedOptions: actions.classifiedUsedOptionsRequest(house),
  ClassifiedRentalSubscription: actions.classifiedRentalSubscriptionRequest(house),
  ClassifiedPriceAlert: actions.classifiedPriceAlertRequestList(house),
};

// An ad that has gone does not count as loaded.
const GONE = {
  LegacyClassifiedDetails: { isGone: true, loadedAt: undefined },
  NewClassifiedDetails: { isGone: true },
};

// A 200 counts as a failure too, as no body is given for it. Only the 410 marks the ad as gone.
test.each([
  [{ status: 410 }, GONE],
  [{ status: 500 }, {}],
  [{ status: 200 }, {}],
  [{ abort: true }, {}],
])(
  'an answer %j ends each request as failed, and keeps what is held',
  async (fault, marks: { [Name in keyof DetailSections]?: object }) => {
    const load = await start();
    // Loaded before the fault is set, so that there is something to keep.
    const before = (await load(...Object.values(REQUESTS)))[HOUSE];
    await sandbox.fault({ path: '/api/v2/', ...fault });
    // Asked for only once the fault is in place, so this section has no earlier content and should
    // hold just its status and error.
    const profile = actions.getClassifiedOwnerProProfile({ ...house, proProfileId });
    const held = (await load(...Object.values(REQUESTS), profile))[HOUSE];

    for (const name of [...Object.keys(REQUESTS), 'ClassifiedOwnerProProfile'] as (keyof DetailSections)[]) {
      const failed = { statusType: 'REJECTED', error: expect.anything(), ...marks[name] };
      // What was held is spread first and the failure laid over it. The name is compared along
      // with the section, so that a mismatch tells which one it was.
      expect([name, held[name]]).toEqual([name, { ...before[name], ...failed }]);
    }
  },
);
