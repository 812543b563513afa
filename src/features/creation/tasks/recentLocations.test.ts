import { logger } from '@/core/logger';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { ClassifiedCreationRecentLocationSlice } from '../store/ClassifiedCreationRecentLocationSlice';

const KEY = 'classified_creation_recent_location';
const recent = ClassifiedCreationRecentLocationSlice.actions;

const place = (id: string, fields?: object) =>
  ({
    id,
    provider: 'google',
    coordinate: { latitude: 45, longitude: 4 },
    rawInfos: { place_id: id },
    ...fields,
  }) as LocationValue;

async function editionWith(stored: string) {
  await keyValueStore.set(KEY, stored);
  const { store, actions } = startStore();
  store.dispatch(ClassifiedCreationSlice.actions.getClassifiedRequest({}));
  await untilAction(actions, recent.loadRecentLocationSearchesSuccess, recent.loadRecentLocationSearchesFailure);
  return { store, actions, held: () => store.getState().ClassifiedCreationRecentLocation };
}

test('places picked in an edition join the stored ones: newest first, once each, twenty at most', async () => {
  const stored = Array.from({ length: 20 }, (_, index) => place(`${index}`));
  const { store, actions } = await editionWith(JSON.stringify(stored));

  store.dispatch(recent.saveRecentLocationSearchRequest(place('new')));
  store.dispatch(recent.saveRecentLocationSearchRequest(place('2', { name: 'Lyon' })));
  store.dispatch(recent.deleteRecentLocationSearchRequest(place('0')));
  await untilAction(actions, recent.saveRecentLocationSearchSuccess);

  expect(JSON.parse((await keyValueStore.get(KEY))!)).toEqual([
    place('2', { name: 'Lyon' }),
    place('new'),
    place('1'),
    ...stored.slice(3, 19),
  ]);
});

const mixed = [null, place('a', { provider: 'qvl' }), place('b', { rawInfos: {} }), place('c')];

test.each([
  ['only the places that Google knows', JSON.stringify(mixed), [place('c')]],
  ['nothing from what is no list', '{"length":1}', []],
])('a load takes %s', async (_, stored, list) => {
  expect((await editionWith(stored)).held()).toMatchObject({ list, statusType: 'RESOLVED' });
});

test('a device that can’t be read or written ends the request, and the list still serves', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation();
  const { store, actions, held } = await editionWith('[{');
  expect(held()).toMatchObject({ list: [], statusType: 'REJECTED' });

  jest.spyOn(keyValueStore, 'set').mockRejectedValueOnce(new Error('full'));
  store.dispatch(recent.saveRecentLocationSearchRequest(place('a')));
  await untilAction(actions, recent.saveRecentLocationSearchFailure);
  expect(held()).toMatchObject({ list: [place('a')], statusType: 'REJECTED' });
  expect(logged).toHaveBeenCalledTimes(2);
});
