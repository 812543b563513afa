/*
 * Checks the history of searches: when a search adds an entry, when it rewrites the newest one,
 * and which stored histories are accepted. Searches are saved one after the other through the
 * reducer, and the resulting list is compared, newest first.
 */
import { qvlPlace } from '@test/searchPlaces';
import { search as searchFeature } from '../feature';
import type { ActiveFilters } from '../model/filters/ActiveFilters';
import { RecentSearchSlice } from './RecentSearchSlice';

const { reducer, actions } = RecentSearchSlice;

/**
 * The optional state lets a test continue from an earlier history.
 */
const after = (searches: ActiveFilters[], state = RecentSearchSlice.getInitialState()) =>
  searches.reduce((held, search) => reducer(held, actions.saveRecentSearchRequest({ search })), state);

const bike: ActiveFilters = { terms: 'bike', category: 'hobbies__sports' };
const car: ActiveFilters = { terms: 'car', category: 'vehicles__cars' };
const animals: ActiveFilters = { category: 'animals' };

// The numbers are positions in the input, newest first. A search rewrites the newest entry if it
// has terms and shares those or the category with it, a missing category equalling ''. So animals
// without terms is added twice, and a search with neither terms nor category is ignored. Of six
// separate searches, the oldest, at 0, is dropped.
test.each<[ActiveFilters[], number[]]>([
  [[{ terms: 'bike' }, { terms: 'car', category: '' }], [1]],
  [[bike, { ...bike, category: 'vehicles' }], [1]],
  [
    [bike, car],
    [1, 0],
  ],
  [
    [animals, animals],
    [1, 0],
  ],
  [[bike, { terms: '', price: { max: 5 } }], [0]],
  [
    [bike, car, animals, bike, car, animals],
    [5, 4, 3, 2, 1],
  ],
])('of %j the history keeps those at %j', (searches, kept) => {
  expect(after(searches).list.map(({ search }) => search)).toEqual(kept.map((index) => searches[index]));
});

test('a refined search keeps its id', () => {
  const state = after([bike]);
  // Refining replaces the search inside the entry, so anything that refers to the entry by its id
  // still finds it.
  expect(after([{ ...bike, terms: 'skis' }], state).list[0].uuid).toBe(state.list[0].uuid);
});

// Position 0 is the newest, car. Given -1, splice would remove the last entry, so the reducer must
// ignore it; 2 lies past the end and removes nothing.
test.each([
  [0, [bike]],
  [-1, [car, bike]],
  [2, [car, bike]],
])('deleting position %i leaves %j', (position, left) => {
  const { list } = reducer(after([bike, car]), actions.deleteRecentSearchRequest(position));
  expect(list.map(({ search }) => search)).toEqual(left);
});

test('a stored history is read back, unless it holds a search that no screen could draw', () => {
  const read = (search: unknown) => searchFeature.persisted!.recentSearchHistory.schema([{ uuid: 'a', search }]);
  const whole = { ...bike, location: { locationValue: qvlPlace(), radius: 5 } };

  expect(read(whole)).toEqual([{ uuid: 'a', search: whole }]);
  // The last damaged form is a bare place, without the selection around it that holds
  // locationValue and radius.
  for (const damaged of ['bike', { terms: {} }, { ...bike, location: qvlPlace() }]) {
    expect(() => read(damaged)).toThrow('does not fit');
  }
});
