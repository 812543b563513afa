import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToFiltersAction } from '@/navigation/destinations/search';
import { navigationRef } from '@/navigation/navigationRef';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { typeInto } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { qvlPlace } from '@test/searchPlaces';

jest.mock('@/tracking/trackQvlEvent');

beforeEach(() => jest.useFakeTimers());

const { requestConfig, setSearchActiveFilters, updateSearchActiveFilters } = ClassifiedFiltersSlice.actions;
const { SEARCH_CLASSIFIED__MAP_DISPLAY: MAP, SEARCH_CLASSIFIED__RESET_FILTER_ON_CATEGORY_CHANGE: RESET } =
  NewFeaturesEnum;

const DEFAULTS = { type: 'offering', language: ['en', 'fr'] };
const location = { locationValue: qvlPlace(), radius: 5 };

const fields = () => screen.getAllByTestId(/^filter_/).map(({ props }) => props.testID.replace('filter_', ''));
const route = () => navigationRef.getCurrentRoute()?.name;

async function press(name: string | RegExp, role = 'button') {
  await act(async () => fireEvent.press(screen.getByRole(role, { name })));
  await act(async () => void jest.advanceTimersByTime(1000));
}

/** The form is handed its search, while the store holds another. */
async function openForm(filters: ActiveFilters, flagOff?: NewFeaturesEnum) {
  const blank = () => ({ default: () => null });
  const { store, dispatch } = await renderScreen('HELP', {
    rows: {
      hosts: { CLASSIFIEDS: blank },
      screens: { HELP: blank, SEARCH_CLASSIFIED_LIST_SCREEN: blank, CLASSIFIED_MAP_SCREEN: blank },
    },
    clients: { platform: { listClassifieds: () => new Promise<never>(() => {}) } },
    given: [
      requestConfig(),
      setSearchActiveFilters({ terms: 'former' }),
      ...(flagOff ? [FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: flagOff, value: false })] : []),
    ],
  });
  await dispatch(navigateToFiltersAction({ filters }));
  const current = () => ClassifiedFiltersSelectors.searchActiveFilters(store.getState());
  return { current, dispatch, submit: () => press('Afficher les résultats').then(current) };
}

const FIRST = ['category', 'location', 'price'];
const LAST = ['type', 'owner_type', 'language'];

test.each<[ActiveFilters, string[]]>([
  [{ terms: '', category: '', price: {}, type: 'offering', language: ['fr', 'en'] }, FIRST],
  [{ terms: 'vélo' }, [...FIRST, ...LAST]],
  [{ language: ['fr'] }, [...FIRST, ...LAST]],
  [
    { category: 'vacations__rentals' },
    // prettier-ignore
    [
      'category', 'location', 'vacations_rentals_dates', 'min_nb_sleeping_place', 'vacations_rentals_weekly_price',
      'vacations_rentals_accommodation_type', 'vacations_min_nb_bedroom', 'vacations_equipments_and_services', ...LAST,
    ],
  ],
])('%j opens with %j', async (filters, names) => {
  await openForm(filters);
  expect(fields()).toEqual(names);
  expect(!!screen.queryByRole('button', { name: 'Plus de filtres' })).toBe(names === FIRST);
});

test('a field that has left the form narrows no search', async () => {
  const { submit } = await openForm({ category: 'realestate__sale' });
  await press('Maison', 'checkbox');
  await press('Studio', 'checkbox');
  await press('Maison', 'checkbox');
  expect(fields()).not.toContain('realestate_nb_rooms');
  expect(await submit()).toMatchObject({ realestate_property_type: [], realestate_nb_rooms: undefined });
});

test('a field that depends on one that has left the form leaves with it, and comes back with it', async () => {
  const flat = { realestate_property_type: ['apartment'], realestate_nb_rooms: ['2'] };
  const { submit } = await openForm({ category: 'realestate__rent', ...flat });
  await press('Echange', 'radio');
  expect(fields()).not.toContain('realestate_nb_rooms');
  await press('Offres', 'radio');
  expect(fields()).toContain('realestate_nb_rooms');
  await press('Echange', 'radio');
  expect(await submit()).toMatchObject({ realestate_property_type: undefined, realestate_nb_rooms: undefined });
});

test.each([
  [undefined, DEFAULTS],
  // A rental has a price of another kind.
  [RESET, { type: 'looking_for', language: ['fr'] }],
])('a new category with the flag %s off; the kinds of ad follow it', async (flagOff, rest) => {
  const kept = { terms: 'vue', location };
  const { submit } = await openForm({ ...kept, type: 'looking_for', language: ['fr'], price: { max: 9 } }, flagOff);
  expect(screen.queryByText('Echange')).toBeNull();
  await press('Catégorie');
  await press('Vacances');
  await press('Location de vacances', 'radio');
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(screen.getByText('Echange')).toBeOnTheScreen();
  // No travellers either: the form showed none.
  expect(await submit()).toEqual({ ...kept, ...rest, category: 'vacations__rentals' });
});

test.each([
  [['12abc'], { max: 12 }, '12'],
  [['1,'], { max: 1 }, '1,'],
  [['1,', '1,5'], { max: 1 }, '1'],
  [['1', '1.'], { max: 1 }, '1.'],
  [['1.5'], { max: 1.5 }, '1.5'],
  [['4', ''], {}, ''],
  [['0'], {}, ''],
])('typing %j as a maximum gives %j', async (texts, price, shown) => {
  const { submit } = await openForm({});
  for (const text of texts) await typeInto('Prix, Max', text);
  expect(screen.getByLabelText('Prix, Max')).toHaveDisplayValue(shown);
  expect((await submit()).price).toStrictEqual(price);
});

test.each([
  ['offering', undefined, 'CLASSIFIED_MAP_SCREEN'],
  ['exchange', undefined, 'CLASSIFIED_MAP_SCREEN'],
  ['looking_for', undefined, 'SEARCH_CLASSIFIED_LIST_SCREEN'],
  ['offering', MAP, 'SEARCH_CLASSIFIED_LIST_SCREEN'],
] as const)('rentals of type %s, with the flag %s off, open %s', async (kind, flagOff, next) => {
  const { submit } = await openForm({ category: 'vacations__rentals', type: kind }, flagOff);
  await submit();
  expect(route()).toBe(next);
});

test('opened again from the map, the form edits the search of the map, and leads back to it', async () => {
  const { submit, dispatch } = await openForm({ category: 'vacations__rentals' });
  await submit();
  await dispatch(updateSearchActiveFilters({ location }));
  await dispatch(navigateToFiltersAction());
  await press('Retour');
  expect(route()).toBe('CLASSIFIED_MAP_SCREEN');

  await dispatch(navigateToFiltersAction());
  expect(await submit()).toMatchObject({ location });
  expect(route()).toBe('CLASSIFIED_MAP_SCREEN');
  await dispatch(NavigationActions.back());
  expect(route()).toBe('HELP');
});

test('a reset keeps only the terms, not the area of the map', async () => {
  const { submit } = await openForm({ terms: 'vue', location, category: 'vacations__rentals', latitude_min: '43' });
  await press('Effacer');
  expect(await submit()).toEqual({ ...DEFAULTS, terms: 'vue' });
});

test('back is recorded, and writes nothing', async () => {
  jest.mocked(trackQvlEvent).mockClear();
  const { current } = await openForm({});
  await typeInto('Prix, Min', '5');
  await press('Retour');
  expect([route(), current()]).toEqual(['HELP', { ...DEFAULTS, terms: 'former' }]);
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['search - filters page viewed', {}],
    ['general - action canceled', { page: 'filters' }],
  ]);
});
