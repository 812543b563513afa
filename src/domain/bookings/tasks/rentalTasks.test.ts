import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { FavoriteClassifiedsSlice } from '@/domain/classified/store/FavoriteClassifiedsSlice';
import { SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { COTTAGE, PAUSED, VILLA } from '@sandbox/bookings/rentals.seed';
import { memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import type { Booking } from '../model/booking/Booking';
import { BookingSlice } from '../store/BookingSlice';
import { ClassifiedsSelectors as rentals, ClassifiedsSlice } from '../store/rlx/ClassifiedsSlice';
import { EquipmentsSelectors, EquipmentsSlice } from '../store/rlx/EquipmentsSlice';

const sandbox = withSandbox();
const { getClassified, getClassifiedSuccess, getClassifiedFailed, getFavoriteSuccess } = ClassifiedsSlice.actions;
const details = ClassifiedDetailsSlice.actions;
const favorites = FavoriteClassifiedsSlice.actions;
const [villa, cottage, paused, table] = [VILLA, COTTAGE, PAUSED, 'table-de-ferme-en-chene-massif'].map(keysOfAd);
const asRental = { category: 'vacations__rentals', type: 'offering' } as const;

async function withVilla() {
  const member = await signedInStore(sandbox);
  await member.run(getClassified(villa.uuid), getClassifiedSuccess);
  return member;
}

test('rentals and their equipment load side by side', async () => {
  const { store, until } = await signedInStore(sandbox);
  const uuids = [villa.uuid, cottage.uuid, paused.uuid];
  for (const uuid of uuids)
    [getClassified, EquipmentsSlice.actions.fetchEquipments].map((ask) => store.dispatch(ask(uuid)));
  await until((state) =>
    uuids.every((uuid) =>
      [rentals.selectStatusById, EquipmentsSelectors.statusById].every((of) => of(state, uuid) === 'RESOLVED'),
    ),
  );

  const state = store.getState();
  const [full, bare, waiting] = uuids.map((uuid) => rentals.selectItemById(state, uuid)!);
  expect(full).toMatchObject({
    labels: ['super host', 'exclusivity', 'urgent', 'special offer'],
    location: { city: 'Lège-Cap-Ferret', countryCode: 'FR', latitude: 44.6412 },
    details: { arrivalTime: '16:30:00', propertyType: 'secondary', nbBedrooms: 4, animals: true, pmrAccess: true },
    owner: { id: memberUuid('host'), firstName: 'Antoine', avatarUrl: expect.stringContaining('antoine') },
    hasOnlinePayment: true,
  });
  expect([full.photos.length, bare.photos.length, waiting.status]).toEqual([8, 0, 'paused']);
  const counts = (uuid: string) => EquipmentsSelectors.itemsById(state, uuid).map((group) => group.equipments.length);
  expect(uuids.map(counts)).toEqual([[3, 2, 2], [], [1, 1]]);
});

test.each([
  [{ status: 404, body: { title: 'Introuvable' } }, /^Introuvable/, true],
  [{ status: 503 }, /^Une erreur/, false],
  [{ abort: true }, /^Problème de connexion/, false],
])('a failure (%j) keeps the record, and only a 404 means withdrawn', async (fault, text, isNotFound) => {
  const { run } = await withVilla();
  await sandbox.fault({ path: '/public/classifieds/', ...fault });
  const first = await run(getClassified(cottage.uuid), getClassifiedFailed);
  expect(rentals.selectStatusById(first, cottage.uuid)).toBe('REJECTED');
  expect(rentals.selectErrorById(first, cottage.uuid)).toMatch(text);

  const reloaded = await run(getClassified(villa.uuid), getClassifiedFailed);
  expect(rentals.selectStatusById(reloaded, villa.uuid)).toBe(isNotFound ? 'REJECTED' : 'RESOLVED');
  expect(rentals.selectIsNotFoundById(reloaded, villa.uuid)).toBe(isNotFound);
  expect(rentals.selectItemById(reloaded, villa.uuid)?.photos).toHaveLength(8);
});

const edited = ClassifiedCreationSlice.actions.getClassifiedSuccess({ classified: { ...villa, ...asRental } });

test.each([
  [
    'the older detail',
    details.request(villa),
    details.success,
    { photos: [expect.any(String)], details: { parking: true } },
  ],
  [
    'the current detail',
    details.requestNewClassified(villa),
    details.newClassifiedSuccess,
    { location: { latitude: 44.6412, zip: '33970' } },
  ],
  ['an edition', edited, edited, { photos: [] }],
])('after %s the complete record is to be asked for again', async (_, request, outcome, laidOver) => {
  const { run } = await withVilla();
  const state = await run(request, outcome);
  expect(rentals.selectItemById(state, villa.uuid)).toMatchObject(laidOver);
  expect(rentals.selectStatusById(state, villa.uuid)).toBeUndefined();
});

test.each([
  ['of another category', table, details.newClassifiedSuccess],
  ['that fails', { uuid: 'unknown', slug: '' }, details.newClassifiedFailure],
])('the detail of an ad %s leaves nothing pending', async (_, ad, outcome) => {
  const { run } = await signedInStore(sandbox);
  const state = await run(details.requestNewClassified(ad), outcome);
  expect([rentals.selectStatusById(state, ad.uuid), rentals.selectItemById(state, ad.uuid)]).toEqual([
    undefined,
    undefined,
  ]);
});

test.each([
  [getClassified(villa.uuid), { id: 'renamed', slug: 'villa' }, 'RESOLVED'],
  [getClassified(villa.uuid), {}, 'REJECTED'],
  [details.requestNewClassified(villa), { uuid: 'renamed', slug: 'villa' }, undefined],
])('%j isn’t left pending by the answer %j', async (request, body, status) => {
  const { run } = await signedInStore(sandbox);
  await sandbox.fault({ path: villa.uuid, body });
  const state = await run(request, getClassifiedSuccess, getClassifiedFailed, details.newClassifiedSuccess);
  expect(rentals.selectStatusById(state, villa.uuid)).toBe(status);
});

test('search results add the rentals that aren’t held yet', async () => {
  const { store } = await withVilla();
  const items = [{ ...villa, ...asRental }, { ...cottage, ...asRental }, table];
  const paging = { dateTo: '', page: 1, nextPage: 0, lastPage: 1, totalItems: 3, searchId: null };
  store.dispatch(SearchClassifiedsSlice.actions.classifiedsSuccess({ items, ...paging }));

  const state = store.getState();
  expect(
    items.map(({ uuid }) => [
      rentals.selectItemById(state, uuid)?.photos.length,
      rentals.selectStatusById(state, uuid),
    ]),
  ).toEqual([
    [8, 'RESOLVED'],
    [0, undefined],
    [undefined, undefined],
  ]);
});

test('a rental that no card has shown learns its heart from the platform', async () => {
  const earlier = await signedInStore(sandbox);
  await earlier.run(favorites.requestAddFavorite(villa), favorites.successAddFavoriteClassifieds);

  const { store, run } = await signedInStore(sandbox);
  const state = await run(getClassified(villa.uuid), getFavoriteSuccess);
  expect(rentals.selectItemById(state, villa.uuid)?.isFavorite).toBe(true);
  expect(rentals.selectStatusById(state, villa.uuid)).toBe('RESOLVED');

  // An answer that was on its way doesn't undo a press.
  await run(favorites.requestRemoveFavorite(villa), favorites.successRemoveFavoriteClassifiedsReducer);
  store.dispatch(getFavoriteSuccess({ id: villa.uuid, isFavorite: true }));
  expect(rentals.selectItemById(store.getState(), villa.uuid)?.isFavorite).toBe(false);
});

test('a rental that was booked has its currency, whatever the platform answers', async () => {
  const { store, run } = await signedInStore(sandbox);
  const booking = { uuid: 'b', classified: { uuid: villa.uuid, currency: 'CHF' } } as Booking;
  store.dispatch(BookingSlice.actions.listBookingsSuccess({ bookings: [booking] }));
  await sandbox.fault({ path: `/v2/ads/${villa.uuid}`, status: 500 });
  const state = await run(getClassified(villa.uuid), getClassifiedSuccess);
  expect(rentals.selectItemById(state, villa.uuid)?.currency).toBe('CHF');
});

test('a heart alone is no ad, outlives the complete record, and turns back when refused', async () => {
  const { store, run } = await signedInStore(sandbox);
  const item = () => rentals.selectItemById(store.getState(), villa.uuid);
  await run(favorites.requestAddFavorite(villa), favorites.successAddFavoriteClassifieds);
  expect(item()).toBeUndefined();
  await run(getClassified(villa.uuid), getClassifiedSuccess);
  expect(item()?.isFavorite).toBe(true);

  await sandbox.fault({ path: '/bookmark', status: 503 });
  const refused = run(favorites.requestRemoveFavorite(villa), favorites.failureRemoveFavoriteClassifiedsReducer);
  expect(item()?.isFavorite).toBe(false);
  await refused;
  expect(item()?.isFavorite).toBe(true);
});
