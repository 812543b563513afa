/*
 * Follows saved searches from the actions to the sandbox service and back into the slice. `open`
 * signs in and loads the list, and `save` first runs the search that is to be saved. `settled`
 * waits for the list, the save and every row, as each has a status of its own. Several tests
 * reload afterwards, to tell what the service has kept from what the slice merely shows.
 */
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { withSandbox } from '@sandbox/withSandbox';
import { qvlPlace } from '@test/searchPlaces';
import { signedInStore } from '@test/signedInStore';
import { search } from '../feature';
import type { ActiveFilters } from '../model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '../store/ClassifiedFiltersSlice';
import { SavedSearchSlice } from '../store/SavedSearchSlice';

const sandbox = withSandbox();

const { actions } = SavedSearchSlice;

async function open() {
  const { store, until, toasts } = await signedInStore(sandbox);
  const slice = () => store.getState().SavedSearch;
  // Finds the first entry whose name starts with the text. The tests name only entries that exist.
  const named = (name: string) => slice().list.find((entry) => entry.name.startsWith(name))!;
  // Gathers the status of the save, of the list and of each row, and waits until none is PENDING.
  const settled = () =>
    until(
      () => ![slice().statusTypeSave, ...[slice(), ...slice().list].map((one) => one.statusType)].includes('PENDING'),
    );

  async function reload() {
    search.requestsAfterSignIn?.({} as never).forEach(store.dispatch);
    await settled();
  }
  async function save(currentSearchName: string, filters: ActiveFilters) {
    store.dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters(filters));
    // The results have to be in before the save, because the saga reads from them whether the
    // search found too much, and that decides the alert.
    await until(SearchClassifiedsSelectors.items);
    // Saves the filters as the store holds them, not as they were passed in.
    const activeFilters = ClassifiedFiltersSelectors.searchActiveFilters(store.getState());
    store.dispatch(actions.saveSearchRequest({ formId: 'form', activeFilters, currentSearchName }));
    await settled();
  }
  await reload();
  return { store, toasts, slice, named, settled, reload, save };
}

test('the list is held newest first, as filters, without the service’s forms of "no place"', async () => {
  const { slice, named } = await open();
  // A place can show in two spots, the `ui` part and the search itself. Both are listed, so that
  // an entry without a place has it in neither.
  expect(slice().list.map(({ name, search: { ui, location } }) => [name, 'location' in ui, !!location])).toEqual([
    ['Appartement à Lyon', true, true],
    ['Fauteuil près de Nantes', true, true],
    ['Vacances au Pays basque', false, false],
    ['Toutes les offres', false, false],
  ]);
  expect(named('Vacances').search).toMatchObject({ latitude_min: '43.33', min_nb_sleeping_place: 4 });
  expect(named('Vacances')).not.toHaveProperty('type');
});

// The second search has no real criterion and so finds too much, which leaves its alert off.
test.each<[ActiveFilters, boolean]>([
  [{ terms: 'vélo', price: { max: 500 }, location: { locationValue: qvlPlace(), radius: 10 } }, true],
  [{ category: '' }, false],
])('a saved search comes first and lasts; it alerts unless it finds too much (%#)', async (filters, alerts) => {
  const { slice, save, reload } = await open();
  await save('La mienne', filters);
  const [saved] = slice().list;
  expect(saved).toMatchObject({
    name: 'La mienne',
    path: expect.stringMatching(/^\/ui\/results\?/),
    notificationEnabled: alerts,
    search: { ui: { isNotificationAllowed: alerts } },
  });
  expect(saved.search.price).toEqual(filters.price);
  // After the reload the entry comes from the list and not from the answer to the save, and both
  // must give the same object.
  await reload();
  expect(slice().list[0]).toEqual(saved);
});

test('a refused name leaves its violation, for the pop-up alone to show', async () => {
  const { slice, save, toasts } = await open();
  // Differs from the existing 'Appartement à Lyon' only in capitals, and the service refuses it as
  // a name already taken.
  await save('appartement à lyon', { terms: 'vélo' });
  expect(slice()).toMatchObject({ statusTypeSave: 'REJECTED', error: { violations: [{ propertyPath: 'name' }] } });
  expect([slice().list.length, toasts()]).toEqual([4, []]);
});

test('each switch and each deletion gets its own answer', async () => {
  const { store, slice, named, settled, reload, toasts } = await open();
  const alerts = () => slice().list.map(({ name, notificationEnabled }) => [name.split(' ')[0], notificationEnabled]);

  // Passes the present value of each switch, as the saga sends the opposite: Appartement goes from
  // true to false, Fauteuil from false to true.
  for (const { uuid: id, notificationEnabled } of [named('Appartement'), named('Fauteuil')]) {
    store.dispatch(actions.updateAlertPreferenceRequest({ id, notificationEnabled }));
  }
  for (const { uuid: id } of [named('Vacances'), named('Toutes')]) store.dispatch(actions.deleteSearchRequest({ id }));
  // While the answer is awaited, the row is marked as pending but still shows its old value.
  expect(named('Appartement')).toMatchObject({ notificationEnabled: true, statusType: 'PENDING' });

  // The first round reads what the answers made of the slice, the second what the service returns
  // when asked again. The comparison covers the whole list, so the two deleted searches must be
  // missing both times.
  for (const wait of [settled, reload]) {
    await wait();
    expect(Object.fromEntries(alerts())).toEqual({ Appartement: false, Fauteuil: true });
  }
  expect(toasts()).toContain('Vous ne recevrez plus d’alertes pour cette recherche.');
});

test('a list that was read before a switch, and comes after it, is asked for again', async () => {
  const { store, named, settled } = await open();
  // The delayed answer is an empty list. Were it kept, Appartement would be gone and the last
  // check would fail.
  await sandbox.fault({ path: 'ad_searches', method: 'GET', delay: 500, body: [], times: 1 });
  store.dispatch(actions.getSavedSearchListRequest());
  store.dispatch(actions.updateAlertPreferenceRequest({ id: named('Appartement').uuid, notificationEnabled: true }));
  await settled();
  expect(named('Appartement')).toMatchObject({ notificationEnabled: false });
});

// The deletion is refused through a fault, while the alert needs none: the service refuses that
// one by itself.
test.each([
  ['a deletion without a body', (id: string) => actions.deleteSearchRequest({ id }), { status: 403 }],
  ['an alert', (id: string) => actions.updateAlertPreferenceRequest({ id, notificationEnabled: false }), undefined],
])('the refusal of %s is told, and changes nothing', async (_, request, fault) => {
  const { store, named, settled, toasts } = await open();
  const { uuid } = named('Toutes');
  // The fault is tied to the id of the search, so the requests for other paths go through.
  if (fault) await sandbox.fault({ path: uuid, ...fault });
  store.dispatch(request(uuid));
  await settled();
  expect(named('Toutes')).toMatchObject({ statusType: 'REJECTED', notificationEnabled: false });
  // The whole array is compared, so the refusal is told exactly once.
  expect(toasts()).toEqual(['Une erreur est survenue']);
});
