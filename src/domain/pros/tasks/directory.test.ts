/*
 * Runs the directory's searches, profession suggestions and links against the sandbox, from the
 * dispatched action to the request sent, the state and the toasts. Most cases wait for a given
 * outcome action and then compare the body of the last search request. Faults set on the sandbox
 * stand for refusals and for answers of a special shape.
 */
import { proSearchRequests } from '@/links/linkRequests';
import { isNavigationAction } from '@/navigation/actions';
import { withSandbox } from '@sandbox/withSandbox';
import { qvlPlace } from '@test/places';
import { signedInStore } from '@test/signedInStore';
import { JobsSlice } from '../store/JobsSlice';
import { ProParamsSlice } from '../store/ProParamsSlice';
import { initialQueryFilters, ProProfileListHomeSlice, ProProfileSearchSlice } from '../store/proSearchSlices';

const sandbox = withSandbox();
const search = ProProfileSearchSlice.actions;
const home = ProProfileListHomeSlice.actions;
const jobs = JobsSlice.actions;
/**
 * Takes the newest search request, so it must be read before another search is run.
 */
const lastBody = async () => (await sandbox.requests('/v2/profile_search')).at(-1)?.body;

const coordinate = { latitude: 48.8566, longitude: 2.3522 };
/**
 * The place has a radius of its own, 10, to which the one chosen by the user is added.
 */
const paris = { id: '', name: 'Paris', infos: '', provider: 'local', coordinate, radius: 10 } as const;

test('a search adds both radii and pages by the stored query; a refused page can be asked for again', async () => {
  const { run, store, toasts } = await signedInStore(sandbox);
  const filters = { location: { locationValue: paris, radius: 5 } };
  await run(search.getProProfileSearchRequest({ filters }), search.getProProfileSearchSuccess);
  // 10 of the place plus 5 of the user make 15, sent as 15,000: the state counts in kilometres,
  // the service in metres.
  expect(await lastBody()).toEqual({
    filters: { keywords: '', location: { lat: 48.8566, lng: 2.3522, radius: 15_000 } },
    offset: 0,
    limit: 30,
    orderBy: {},
  });

  // The stored query is sent back as it stands, the way a list asks for more. It must have moved
  // on to the second page by now.
  const next = search.getProProfileSearchRequest(store.getState().ProProfileSearch.queryFilters);
  // Only one request is aborted, so the same action succeeds when it is run again below.
  await sandbox.control('faults', { path: '/v2/profile_search', abort: true, times: 1 });
  expect((await run(next, search.getProProfileSearchFailure)).ProProfileSearch.statusType).toBe('REJECTED');
  expect(toasts()).toEqual([expect.stringMatching(/\w/)]);

  const { items } = (await run(next, search.getProProfileSearchSuccess)).ProProfileSearch;
  // Two pages of 30 make 60 different profiles. Had the refused attempt skipped or repeated a
  // page, the count would not fit.
  expect(new Set(items.map(({ profileId }) => profileId)).size).toBe(60);
  // The error of the refused attempt is withdrawn by the one that succeeds.
  expect(toasts()).toEqual([]);
});

test('the home list sends its own query over a whole region, trims titles and leaves the directory alone', async () => {
  const { run } = await signedInStore(sandbox);
  const body = { items: [{ profileId: 'p', title: ' Le piano ' }], nbItems: 1 };
  await sandbox.control('faults', { path: '/v2/profile_search', status: 200, body });
  const brittany = qvlPlace('Bretagne', { type: 'state', radius: 160 });
  // A user radius of 0 adds nothing: the 160 of the region alone gives 160,000.
  const filters = { keywords: 'piano', location: { locationValue: brittany, radius: 0 } };
  const query = { ...initialQueryFilters, filters };
  const state = await run(home.getProProfileSearchRequest(query), home.getProProfileSearchSuccess);

  expect(await lastBody()).toMatchObject({ filters: { keywords: 'piano', location: { radius: 160_000 } } });
  expect(state.ProProfileListHome.items).toEqual([{ profileId: 'p', title: 'Le piano' }]);
  // Both lists run through the same task, so this proves that the answer went only to the slice
  // that asked.
  expect(state.ProProfileSearch.items).toEqual([]);
});

test('ten professions are kept, and none that arrives after a reset', async () => {
  const found = Array.from({ length: 15 }, (_, index) => ({ id: `${index}`, label: `Métier ${index}` }));
  // The promise is shared by both requests of this test, and awaiting it below marks the moment
  // when the answer is there.
  const answer = Promise.resolve({ ok: true, data: found } as const);
  const { run, store } = await signedInStore(sandbox, 'member', { platform: { getJobs: () => answer } });
  const request = jobs.getJobsRequest({ label: 'mé' });
  expect((await run(request, jobs.getJobsSuccess)).Jobs.items).toEqual(found.slice(0, 10));

  // Request and reset follow each other without a pause, so the answer can only arrive after the
  // reset.
  store.dispatch(request);
  store.dispatch(jobs.resetJobs());
  await answer;
  expect(store.getState().Jobs).toEqual({ items: [], statusType: 'IDLE' });
});

test('links open the directory on their first page; one without a place keeps the last', async () => {
  const { run, actions } = await signedInStore(sandbox);
  // The exact coordinates don't matter here, only that the link's place was turned into some.
  const around = { lat: expect.any(Number), lng: expect.any(Number), radius: 20_000 };

  // The order counts: the second link names no place and relies on the Paris that the first one
  // has left in the stored filters.
  for (const [link, keywords] of [
    [proSearchRequests.getLocationAndJobParamsRequest({ locationSlug: 'paris', jobSlug: 'plombier' }), 'Plombier'],
    [proSearchRequests.getJobParamsRequest({ slug: 'jardinier' }), 'Jardinier'],
  ] as const) {
    const { ProProfileSearch, ProParams } = await run(link, search.getProProfileSearchSuccess);
    expect(await lastBody()).toMatchObject({ filters: { keywords, location: around }, offset: 0 });
    expect(ProProfileSearch.items).toHaveLength(ProProfileSearch.nbItems);
    expect(ProProfileSearch.locationUi).toEqual({ userRadius: 1, locationName: 'Paris' });
    // The parameters of a link are cleared once it is handled, so opening the same link again
    // starts afresh.
    expect(ProParams).toEqual({});
    expect(actions.filter(isNavigationAction)).toMatchObject([{ routeName: 'PRO_PROFILE_SEARCH' }]);
  }
});

// In the first row neither the place nor the profession is known, and the message about the place
// wins. The second row has only the profession wrong.
test.each([
  ['atlantide', 'dompteur', 'Cette ville ne figure pas dans l’annuaire.'],
  ['paris', 'dompteur', 'Ce métier ne figure pas dans l’annuaire.'],
])('the link to %s and %s goes nowhere, and says why', async (locationSlug, jobSlug, detail) => {
  const { run, actions, toasts } = await signedInStore(sandbox);
  const link = proSearchRequests.getLocationAndJobParamsRequest({ locationSlug, jobSlug });
  const { ProParams } = await run(link, ProParamsSlice.actions.getLocationAndJobParamsFailure);
  // The error is held under `job`, also when it was the place that failed.
  expect(ProParams.job?.error).toMatchObject({ detail });
  expect(toasts()).toEqual([detail]);
  expect(actions.some(isNavigationAction)).toBe(false);
});
