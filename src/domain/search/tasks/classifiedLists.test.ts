/*
 * Runs the ad list sagas against a sandbox service, from a signed-in store to the slices that
 * screens read. A test dispatches a filter change or a request, waits for the fetching flags or a
 * given state, then checks both the rows in the store and the queries that the sandbox received.
 * Faults set on a path make an answer slow, refused or malformed. They are set just before the
 * request that should meet them.
 */
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ClassifiedExtendedResultsSlice } from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';
import {
  ClassifiedsSlice,
  CountClassifiedsSlice,
  SearchClassifiedsSlice,
} from '@/domain/classified/store/lists/classifiedListSlices';
import { withSandbox } from '@sandbox/withSandbox';
import { qvlPlace } from '@test/searchPlaces';
import { signedInStore } from '@test/signedInStore';
import { ClassifiedFiltersSlice } from '../store/ClassifiedFiltersSlice';

const sandbox = withSandbox();
afterEach(() => jest.restoreAllMocks());

const path = '/v2/ads';
const filters = ClassifiedFiltersSlice.actions;
const { requestClassifieds } = SearchClassifiedsSlice.actions;

/**
 * The box that the map is dragged to, 0.1 degree of latitude high. Its upper edge, 47.13, is the
 * one to compare with the wider area of the nearby rentals.
 */
const BOURGES = { latitude_min: '47.03', latitude_max: '47.13', longitude_min: '2.33', longitude_max: '2.47' };

/**
 * The queries that reached the service, in order of arrival. Their values are text, hence '1' and
 * '20' in the checks.
 */
const queries = async () => (await sandbox.requests(path)).map(({ query }) => query);

async function open() {
  const opened = await signedInStore(sandbox);
  const results = () => opened.store.getState().SearchClassifieds;
  // Dispatches, then waits until neither a first page nor a further one is being fetched. This
  // works because a request sets its flag during the dispatch itself. An action that starts
  // nothing, such as { type: 'wait' }, only waits for what is already on its way.
  async function after(action: Parameters<typeof opened.store.dispatch>[0]) {
    opened.store.dispatch(action);
    await opened.until(() => !results().isFetching && !results().isFetchingNext);
    return results();
  }
  return { ...opened, results, after };
}

test('a new search comes by twenty under one date, and a changed filter starts it afresh', async () => {
  const { store, results, after } = await open();
  const first = await after(filters.setSearchActiveFilters({ terms: 'velo' }));
  expect(first).toMatchObject({ nextPage: 2, hasTooManyResults: false, searchId: expect.any(String) });
  expect(first.items).toHaveLength(20);

  // Puts the clock five minutes ahead (300,000 ms). A date taken anew for page 2 would then differ
  // from that of page 1, and the comparison at the end would show it.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000);
  // The itemsPerPage of 5 has no effect, since the saga asks for its own page size: 20 rows held
  // and 20 more make 40.
  expect((await after(requestClassifieds({ page: 2, itemsPerPage: 5 }))).items).toHaveLength(40);

  store.dispatch(filters.updateSearchActiveFilters({ price: { max: 100 } }));
  // Read straight after the dispatch, with no wait between: the old rows must already be gone and
  // the new request begun.
  expect(results()).toMatchObject({ items: undefined, isFetching: true });
  const { items = [] } = await after({ type: 'wait' });
  expect(items.length).toBeGreaterThan(0);
  expect(items.filter(({ price }) => price! > 100)).toEqual([]);

  const [one, two, three] = await queries();
  expect(one).toMatchObject({ page: '1', perPage: '20', terms: 'velo', type: 'offering' });
  expect(one).not.toHaveProperty('imageProvided');
  // Page 2 repeats the date of page 1, while the search under the changed filter takes a new one.
  expect([two.dateTo === one.dateTo, three.dateTo === one.dateTo]).toEqual([true, false]);
});

test('a slow answer never replaces a newer search', async () => {
  const { store, results, after } = await open();
  await sandbox.fault({ path, delay: 300, times: 1 });
  store.dispatch(filters.setSearchActiveFilters({ category: 'animals' }));
  // Waits until the slow request has reached the service. Otherwise the second search could
  // replace it before it was sent, and would itself meet the delay, which is good for one request.
  while ((await queries()).length === 0);
  const { items } = await after(filters.setSearchActiveFilters({ category: 'job' }));
  // Outlasts the delay of 300 ms, so a late answer about animals would have had time to land. The
  // check after it asks for the very same array, not just equal rows.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(results().items).toBe(items);
  expect(items?.[0].category).toMatch(/^job/);
});

test('the home feed asks for ten ads with pictures at the home place; a count, for its own filters', async () => {
  const { store, until } = await open();
  store.dispatch(filters.setHomeActiveFilter({ location: { locationValue: qvlPlace(), radius: 0 } }));
  store.dispatch(ClassifiedsSlice.actions.requestClassifieds({}));
  store.dispatch(CountClassifiedsSlice.actions.requestClassifieds({ page: 1, filters: { type: 'offering' } }));
  // Both values must be truthy, so a count of 0 would keep this waiting.
  await until((state) => state.Classifieds.items && state.CountClassifieds.totalItems);

  const { Classifieds, CountClassifieds, SearchClassifieds } = store.getState();
  // The pattern is an array of ten, so it fixes the number of ads as well as the city and picture
  // of each.
  expect(Classifieds.items).toMatchObject(Array(10).fill({ city: 'Lyon', thumbnail: expect.any(String) }));
  expect(await queries()).toContainEqual(expect.objectContaining({ perPage: '10', imageProvided: 'true' }));
  // The search list stays undefined: the feed and the count each write to their own slice, and a
  // new home filter starts no search.
  expect([CountClassifieds.hasTooManyResults, SearchClassifieds.items]).toEqual([true, undefined]);
});

// Each row holds the fault, the text expected in the slice and the number of calls to
// logger.error. A refusal and an answer without a body are not logged, while a body of the wrong
// shape is logged once.
test.each([
  [{ status: 401, body: { message: 'Jeton inconnu.' } }, 'Jeton inconnu.', 0],
  [{ status: 200 }, 'Une erreur inconnue est survenue…', 0],
  [{ body: { not: 'a list' } }, 'Une erreur inconnue est survenue…', 1],
])('a later page that meets %j fails with a text and keeps the rows', async (fault, error, nbReports) => {
  const reported = jest.spyOn(logger, 'error').mockImplementation();
  const { after } = await open();
  const { items } = await after(filters.setSearchActiveFilters({}));
  await sandbox.fault({ path, ...fault });
  // The rows of page 1 must still be there beside the error, so a failed page 2 costs the member
  // nothing already on screen.
  expect(await after(requestClassifieds({ page: 2 }))).toMatchObject({ items, error });
  expect(reported).toHaveBeenCalledTimes(nbReports);
});

test('a revoked session signs the member out, without a word to the service', async () => {
  const { store, actions, until } = await open();
  // Replaces the token of a session that was already open, so the search that follows is the first
  // list request to carry the revoked one.
  store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: 'revoked' }));
  store.dispatch(CurrentUserSlice.actions.setLoggedIn());
  store.dispatch(filters.setSearchActiveFilters({}));
  await until(() => actions.some(CurrentUserSlice.actions.logoutSuccess.match));
  expect(actions).toContainEqual(CurrentUserSlice.actions.logoutRequest({ logoutAPI: false }));
});

test('a drag keeps the ads until those of the area come; the rentals nearby lie in a wider one', async () => {
  const { store, results, after, until } = await open();
  const { items } = await after(filters.setSearchActiveFilters({ category: 'vacations__rentals' }));
  store.dispatch(filters.requestClassifiedsFromMapLocation(BOURGES));
  // Unlike a changed filter, which empties the list at once, a drag leaves the same rows in place
  // while the request runs.
  expect(results()).toMatchObject({ items, isFetching: true });
  expect((await after({ type: 'wait' })).items).toMatchObject(Array(3).fill({ city: 'Bourges' }));

  // Asks for the rentals nearby and waits for the given end status, so a refusal can be awaited as
  // well as a success. The calls below expect RESOLVED, REJECTED and RESOLVED in turn, so no wait
  // is met by the status that the call before it left.
  async function extend(status: string) {
    store.dispatch(ClassifiedExtendedResultsSlice.actions.extendedResultsRequest({ type: 'boundingBox' }));
    await until((state) => state.ClassifiedExtendedResults.byType.boundingBox?.status === status);
    return store.getState().ClassifiedExtendedResults.byType.boundingBox!;
  }
  const nearby = await extend('RESOLVED');
  // The area searched reaches 0.45 degree above the upper edge of the box: 47.13 + 0.45 = 47.58.
  expect(nearby.params?.latitudeMax).toBeCloseTo(47.58);
  // Sorted first, so the order in which the service lists the towns doesn't matter.
  expect(nearby.items?.map(({ city }) => city).sort()).toEqual(['Mehun-sur-Yèvre', 'Nançay', 'Sancerre', 'Vierzon']);
  expect(nearby.items?.[0]).toMatchObject({
    price: expect.any(Number),
    nbImages: expect.any(Number),
    thumbnail: expect.stringContaining('http'),
    isStarred: false,
    user: { firstName: expect.any(String), picture: expect.stringContaining('http'), vanity: '' },
  });

  await sandbox.fault({ path: '/v2/classified-suggestions', status: 400, body: { title: 'Zone inconnue' }, times: 1 });
  expect((await extend('REJECTED')).error).toBe('Zone inconnue');
  // An empty answer has no first entry to read, and must still end as a success with no rows.
  await sandbox.fault({ path: '/v2/classified-suggestions', body: [] });
  expect((await extend('RESOLVED')).items).toEqual([]);
});
