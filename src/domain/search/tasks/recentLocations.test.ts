/*
 * Checks the recent places against real reads and writes of the key-value store. `start` seeds the
 * storage, starts a store and dispatches what the feature requests at start, and `settled` waits
 * until loading is over. The tests then compare two things that must agree: the list in the slice
 * and the text in storage.
 */
import { waitFor } from '@testing-library/react-native';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { qvlPlace } from '@test/searchPlaces';
import { startStore } from '@test/startStore';
import { search } from '../feature';
import { RecentLocationSearchSelectors, RecentLocationSearchSlice } from '../store/RecentLocationSearchSlice';

const KEY = 'recent_location_searches';
const { actions } = RecentLocationSearchSlice;

afterEach(() => jest.restoreAllMocks());

const place = (id: string, radius = 0): LocationSelection => ({ locationValue: qvlPlace('city', id), radius });
/**
 * Expects the key to be there: a missing entry would make the test fail, not read as an empty
 * list.
 */
const stored = async () => JSON.parse((await keyValueStore.get(KEY))!);

/**
 * The order matters. The text is stored before the spy is set, so the seeding isn't counted as a
 * write, and before the store starts, so the first load finds it.
 */
async function start(text: string) {
  await keyValueStore.set(KEY, text);
  const written = jest.spyOn(keyValueStore, 'set');
  const { store } = startStore();
  search.requestsAtStart?.().forEach(store.dispatch);
  async function settled() {
    await waitFor(() => expect(RecentLocationSearchSelectors.isLoading(store.getState())).toBe(false));
    return store.getState().RecentLocationSearch;
  }
  return { store, settled, written };
}

test('places come newest first, once for each radius, and every change is stored', async () => {
  const { store, settled } = await start('');
  await settled();
  // Picking ('a', 5) again moves it to the front without a second copy, while ('a', 10) stays an
  // entry of its own. The list ends as c/5, c/0, a/5, a/10, b/0.
  for (const picked of [place('a', 5), place('b'), place('a', 10), place('a', 5), place('c'), place('c', 5)]) {
    store.dispatch(actions.saveRecentLocationSearchRequest(picked));
  }
  // The five entries show as three places, since one that is held under two radii is listed once.
  expect(RecentLocationSearchSelectors.listLocation(store.getState()).map(({ id }) => id)).toEqual(['c', 'a', 'b']);
  store.dispatch(actions.deleteRecentLocationSearchRequest({ id: 'c', radius: 0 }));
  await settled();
  expect(await stored()).toEqual([place('c', 5), place('a', 5), place('a', 10), place('b')]);

  // Without a radius, both entries of 'a' go, whereas the deletion above took only the one of 'c'
  // with radius 0.
  store.dispatch(actions.deleteRecentLocationSearchRequestWithoutRadius({ id: 'a' }));
  await settled();
  expect(await stored()).toEqual([place('c', 5), place('b')]);
});

test('a place picked while twenty are being read comes before them, and the oldest goes', async () => {
  const twenty = Array.from({ length: 20 }, (_, id) => place(`${id}`));
  const { store, settled } = await start(JSON.stringify(twenty));
  // Dispatched before the load is awaited, so the pick has to survive the stored list that comes
  // in after it.
  store.dispatch(actions.saveRecentLocationSearchRequest(place('new')));
  // One new place and twenty stored ones make 21. The list holds twenty, so the last, '19', drops
  // out.
  const all = [place('new'), ...twenty.slice(0, 19)];
  await waitFor(async () => expect(await stored()).toEqual(all));
  expect((await settled()).list).toEqual(all);
});

/**
 * Entries that parse as JSON but must not pass as a place: nothing at all, a radius that is text,
 * a location with only an id, and one whose rawInfos is null.
 */
const damaged = [
  null,
  { ...place('b'), radius: '5' },
  { locationValue: { id: 'c' }, radius: 0 },
  { locationValue: { ...qvlPlace(), rawInfos: null }, radius: 0 },
];

// Each row gives the stored text, then the status, list and writes expected. Text that can't be
// read as a list ends in REJECTED and is left in storage as it was.
test.each([
  [JSON.stringify([place('a')]), 'RESOLVED', [place('a')], []],
  [JSON.stringify([...damaged, place('a')]), 'RESOLVED', [place('a')], [[KEY, JSON.stringify([place('a')])]]],
  ['{"not": "a list"}', 'REJECTED', [], []],
  ['[{', 'REJECTED', [], []],
])('storage is rewritten only to drop damaged entries (%#)', async (text, statusType, list, writes) => {
  const { settled, written } = await start(text);
  expect(await settled()).toMatchObject({ statusType, list });
  // Other code may write through the same store, so only the writes under this key count.
  expect(written.mock.calls.filter(([key]) => key === KEY)).toEqual(writes);
});
