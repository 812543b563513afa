/*
 * Checks the reducers of the directory's search and of the home list by folding actions over each
 * slice's initial state. The search keeps the filters of its requests and moves its offset with
 * each page that comes, whereas the home list goes by the offset it was set to. The last test ties
 * the slices to the requests that links send.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { proSearchRequests } from '@/links/linkRequests';
import type { ProProfileSearchItem } from '../model/ProProfileSearch';
import { ProParamsSlice } from './ProParamsSlice';
import { initialQueryFilters, ProProfileListHomeSlice, ProProfileSearchSlice } from './proSearchSlices';

const search = ProProfileSearchSlice.actions;
const home = ProProfileListHomeSlice.actions;

const after = (slice: typeof ProProfileSearchSlice | typeof ProProfileListHomeSlice, ...actions: UnknownAction[]) =>
  actions.reduce(slice.reducer, slice.getInitialState());
const page = (profileId: string) => ({ items: [{ profileId } as ProProfileSearchItem], nbItems: 75 });
const placeOf = (locationValue: object) => ({ locationValue, radius: 0 }) as LocationSelection;
const paris = placeOf({ name: 'Paris', radius: 9, rawInfos: {} });

test('pages follow one another, a cleared search keeps its filters, and reset filters keep the results', () => {
  // The second request gives no place and the first no keywords: the held filters are a merge of
  // the two.
  const twoPages = [
    search.getProProfileSearchRequest({ filters: { location: paris } }),
    search.getProProfileSearchSuccess(page('a')),
    search.getProProfileSearchRequest({ filters: { keywords: 'four' } }),
    search.getProProfileSearchSuccess(page('b')),
  ];
  const filters = { keywords: 'four', location: paris };
  const items = [{ profileId: 'a' }, { profileId: 'b' }];
  // Two answers have moved the offset from 0 by the limit of 30 each, whatever number of items
  // they had: these pages hold one item.
  expect(after(ProProfileSearchSlice, ...twoPages)).toMatchObject({ items, queryFilters: { filters, offset: 60 } });
  expect(after(ProProfileSearchSlice, ...twoPages, search.clearProProfileResults())).toEqual({
    items: [],
    nbItems: 0,
    statusType: 'IDLE',
    queryFilters: { filters, offset: 0, limit: 30 },
  });

  const labelled = search.setLocationUiFilters({ locationName: 'Paris' });
  const reset = after(ProProfileSearchSlice, ...twoPages, labelled, search.resetFilters());
  expect([reset.items, reset.queryFilters, reset.locationUi]).toEqual([items, initialQueryFilters, undefined]);
});

test.each([placeOf({ name: 'Lyon' }), undefined])('the place %j keeps nothing of the last one', (location) => {
  // The radius of 9 and `rawInfos` belong to Paris: merged field by field, they would stay on
  // Lyon.
  const changes = [paris, location].map((one) => search.setFilters({ filters: { location: one } }));
  expect(after(ProProfileSearchSlice, ...changes).queryFilters.filters.location).toEqual(location);
});

test('the home list goes on from the offset that was set, not from that of a request', () => {
  const state = after(
    ProProfileListHomeSlice,
    home.setFilters({ offset: 57 }),
    home.getProProfileSearchRequest({ filters: { keywords: 'four' }, offset: 3, limit: 30 }),
    home.getProProfileSearchSuccess(page('a')),
  );
  // 57 plus one page of 30; counting from the request's 3 would give 33.
  expect(state.queryFilters).toEqual({ ...initialQueryFilters, offset: 87 });
});

test('every request of a link is an action of these slices', () => {
  // A renamed reducer changes its action's type, and the link's request would then reach no slice.
  const types = Object.values({ ...search, ...ProParamsSlice.actions }).map(({ type }) => type);
  expect(types).toEqual(expect.arrayContaining(Object.values(proSearchRequests).map(({ type }) => type)));
});
