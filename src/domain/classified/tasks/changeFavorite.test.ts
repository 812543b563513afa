/*
 * Drives bookmark taps through a signed-in store against the sandbox service, and checks that the
 * lists, the saved ads, the favourites state and the toasts agree with what the service accepted.
 * Each test begins with browse(), which fills four lists with the same three ads and returns
 * helpers to wait for outcomes and to load the saved ads. Faults are set on the sandbox before the
 * taps that should meet them.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { RootState } from '@/core/storeAccess';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import type { ClassifiedKeys } from '../model/records/sharedFields';
import { NewClassifiedDetailsSelectors } from '../store/details/NewClassifiedDetailSlice';
import { FavoriteClassifiedsSlice } from '../store/FavoriteClassifiedsSlice';
import { ClassifiedExtendedResultsSlice } from '../store/lists/ClassifiedExtendedResultsSlice';
import { ClassifiedsSlice, SearchClassifiedsSlice } from '../store/lists/classifiedListSlices';
import { savedClassifiedSelectors, SavedClassifiedSlice } from '../store/lists/SavedClassifiedSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '../store/lists/UserClassifiedsSlice';

const sandbox = withSandbox();
const { requestAddFavorite, requestRemoveFavorite, failureAddFavoriteClassifieds } = FavoriteClassifiedsSlice.actions;
const { vanity } = memberOf('seller');

const [armchair, pot, books] = ['fauteuil-en-velours', 'cocotte-en-fonte', 'quarante-romans-relies'].map(keysOfAd);

/**
 * Gives the slugs of the starred ads for each of the four lists. A list that isn't held gives
 * undefined rather than an empty array, so it can't pass for one without hearts.
 */
const starredIn = (state: RootState) =>
  [
    state.Classifieds.items,
    state.SearchClassifieds.items,
    state.ClassifiedExtendedResults.byType.boundingBox?.items,
    UserClassifiedsSelectors.classifieds(state, vanity),
  ].map((ads) => ads?.filter(({ isStarred }) => isStarred).map(({ slug }) => slug));
/**
 * The 4 must match the number of lists that starredIn reads. The slugs are compared in list order,
 * so name the ads as browse() lists them: armchair, pot, books. Without arguments it expects four
 * empty lists.
 */
const everywhere = (...ads: ClassifiedKeys[]) => Array(4).fill(ads.map(({ slug }) => slug));

async function browse() {
  const { store, actions, until, toasts } = await signedInStore(sandbox);
  const items = [armchair, pot, books];
  const page = { items, page: 1, nextPage: 0, lastPage: 1, totalItems: 3, searchId: null, dateTo: '@1' };
  store.dispatch(ClassifiedsSlice.actions.classifiedsSuccess(page));
  store.dispatch(SearchClassifiedsSlice.actions.classifiedsSuccess(page));
  store.dispatch(ClassifiedExtendedResultsSlice.actions.extendedResultsSuccess({ type: 'boundingBox', items }));
  store.dispatch(UserClassifiedsSlice.actions.listSuccess({ vanity, items, page: 1, nbResults: 3 }));

  // Keeps the actions by which the favourites slice is told of an end, and leaves out the requests
  // and the lists' own actions.
  const outcomes = () => actions.filter(({ type }) => /^FavoriteClassifieds\/(success|failure)/.test(type));
  // The saved ads must have been loaded first, because nothing stands in for a missing list here.
  const saved = () => savedClassifiedSelectors.items(store.getState())!.map(({ slug, uuid }) => ({ slug, uuid }));
  return {
    store,
    toasts,
    until,
    outcomes,
    saved,
    // The count runs from the start of the store, not from the last wait, so a test that waits
    // twice asks for the running total.
    untilOutcomes: (count: number) => until(() => outcomes().length === count),
    async loadSaved() {
      // Page 1 is asked for whatever the state says, as hasNext may be unknown or left from an
      // earlier load. From page 2 on it decides, and is read once the page before has arrived.
      for (let page = 1; page === 1 || savedClassifiedSelectors.paged(store.getState()).hasNext; page++) {
        store.dispatch(SavedClassifiedSlice.actions.request({ page }));
        await until(({ savedClassifieds }) => !savedClassifieds.isFetching && !savedClassifieds.isFetchingNext);
      }
      return saved();
    },
    // A card sends two actions: one asks the service, the other takes the ad out of the saved list
    // without waiting for the answer.
    removeFromCard(ad: ClassifiedKeys) {
      store.dispatch(requestRemoveFavorite(ad));
      store.dispatch(SavedClassifiedSlice.actions.remove(ad));
    },
  };
}

test('two quick bookmarks are marked in every list and saved; one that is removed leaves at once', async () => {
  const { store, untilOutcomes, saved, loadSaved, removeFromCard } = await browse();
  store.dispatch(requestAddFavorite(armchair));
  store.dispatch(requestAddFavorite(pot));
  await untilOutcomes(2);
  expect(starredIn(store.getState())).toEqual(everywhere(armchair, pot));
  // The member may have other saved ads, so the two are looked for among them.
  expect(await loadSaved()).toEqual(expect.arrayContaining([armchair, pot]));

  removeFromCard(armchair);
  // Read before any wait: the ad has to be gone while the service is still being asked.
  expect(saved()).not.toContainEqual(armchair);
  await untilOutcomes(3);
  expect(starredIn(store.getState())).toEqual(everywhere(pot));
  const left = saved();
  // A fresh load has to give the same ads in the same order as the list from which the card was
  // removed.
  expect(await loadSaved()).toEqual(left);

  store.dispatch(requestAddFavorite(armchair));
  await untilOutcomes(4);
  expect(await loadSaved()).toContainEqual(armchair);
});

test('refused removals come back to their places among the saved ads, with one toast', async () => {
  const { untilOutcomes, saved, loadSaved, removeFromCard, toasts } = await browse();
  const before = await loadSaved();
  await sandbox.fault({ path: '/bookmark', abort: true });

  // Two neighbours leave, the later one first, so each has to find its place again while the other
  // may still be missing.
  removeFromCard(before[2]);
  removeFromCard(before[1]);
  expect(saved()).toHaveLength(before.length - 2);
  await untilOutcomes(2);
  expect(saved()).toEqual(before);
  expect(toasts()).toEqual(['Problème de connexion Internet. Veuillez réessayer ultérieurement.']);
});

test.each([
  ['ecran-27-pouces', undefined, 'Cette annonce n’est plus en ligne.'],
  [pot.slug, 400, 'Une erreur inconnue est survenue…'],
])('a refused bookmark of %s names its ad, marks nothing and is told', async (slug, status, error) => {
  const { store, untilOutcomes, outcomes, toasts } = await browse();
  // The first row sets no fault: the sandbox refuses that ad by itself. The second forces a 400 on
  // an ad that it would accept.
  if (status) await sandbox.fault({ path: '/bookmark', status });
  store.dispatch(requestAddFavorite(keysOfAd(slug)));
  await untilOutcomes(1);

  expect(outcomes()).toEqual([failureAddFavoriteClassifieds({ ...keysOfAd(slug), error })]);
  expect(store.getState().FavoriteClassifieds).toMatchObject({ statusType: 'REJECTED', statusText: error });
  expect(starredIn(store.getState())).toEqual(everywhere());
  expect(toasts()).toEqual([error]);
});

test('the late answer to a tap that was taken back marks nothing', async () => {
  const { store, untilOutcomes } = await browse();
  await sandbox.fault({ path: '/bookmark', method: 'POST', delay: 150, status: 200 });
  store.dispatch(requestAddFavorite(pot));
  store.dispatch(requestRemoveFavorite(pot));
  await untilOutcomes(1);
  // The pause of 300 ms outlasts the delay of 150 ms, so a late answer that still marked the ad
  // would show in the lists.
  await sleep(300);
  expect(starredIn(store.getState())).toEqual(everywhere());
});

// With two taps and a failing DELETE, the POST was agreed, so the ad stays. With both failing,
// nothing was agreed and it stays out. Three taps end on the same wish as the first, so the
// removal is skipped and its fault never matters.
test.each([
  { taps: 2, failing: [], isKept: false },
  { taps: 2, failing: ['DELETE'], isKept: true },
  { taps: 2, failing: ['POST', 'DELETE'], isKept: false },
  { taps: 3, failing: ['DELETE'], isKept: true },
])('after $taps quick taps with $failing failing, every heart agrees with the service', async (row) => {
  const { store, until, loadSaved } = await browse();
  for (const method of row.failing) await sandbox.fault({ path: '/bookmark', method, status: 500 });
  // Even taps add and odd ones remove. They are sent in one go, before an answer can arrive
  // between them.
  for (let tap = 0; tap < row.taps; tap++) store.dispatch((tap % 2 ? requestRemoveFavorite : requestAddFavorite)(pot));
  await until((state) => state.FavoriteClassifieds.statusType !== 'PENDING');

  expect((await loadSaved()).some(({ slug }) => slug === pot.slug)).toBe(row.isKept);
  expect(starredIn(store.getState())).toEqual(row.isKept ? everywhere(pot) : everywhere());
  // A missing record would give undefined, which is not false, so the detail must be held in the
  // rows that lose the ad too.
  expect(NewClassifiedDetailsSelectors.item(store.getState(), pot.slug)?.isFavorite).toBe(row.isKept);
});
