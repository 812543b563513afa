import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useDispatch } from 'react-redux';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { qvlPlace } from '@test/searchPlaces';
import { FilterClassifiedList } from './FilterClassifiedList';

jest.mock('@/tracking/trackUserInteraction');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2025, 6, 10) });
  jest.mocked(trackUserInteraction).mockClear();
});

const { requestConfig, setSearchActiveFilters, updateSearchActiveFilters } = ClassifiedFiltersSlice.actions;

const settle = () => act(async () => void jest.advanceTimersByTime(1000));

async function press(name: string | RegExp, role = 'button') {
  await act(async () => fireEvent.press(screen.getByRole(role, { name })));
  await settle();
}

async function openBar(search: ActiveFilters, props?: Partial<ComponentProps<typeof FilterClassifiedList>>) {
  const onNavigateToAllFilters = jest.fn();
  function Page() {
    const dispatch = useDispatch();
    const onChangeFilters = (changes: ActiveFilters) => dispatch(updateSearchActiveFilters(changes));
    return <FilterClassifiedList {...{ onChangeFilters, onNavigateToAllFilters, ...props }} />;
  }
  const { store, dispatch } = await renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Page }) } },
    clients: { platform: { listClassifieds: () => new Promise<never>(() => {}) } },
    given: [requestConfig(), setSearchActiveFilters(search)],
  });
  const current = () => ClassifiedFiltersSelectors.searchActiveFilters(store.getState());
  return { current, dispatch, onNavigateToAllFilters };
}

const kept = { terms: 'chêne', location: { locationValue: qvlPlace(), radius: 5 } };
const former: ActiveFilters = {
  ...kept,
  category: 'animals',
  type: 'looking_for',
  price: { max: 50 },
  language: ['fr'],
};
const fresh = { ...kept, category: 'non_profit', type: 'offering', language: ['en', 'fr'] };

test.each([
  ['a new category, flag on', true, undefined, /^Associatif/, fresh],
  ['a new category, flag off', false, undefined, /^Associatif/, { ...former, category: 'non_profit' }],
  ['a new category, flag off but the host insists', false, true, /^Associatif/, fresh],
  ['all categories', true, undefined, /^Toutes les catégories/, { ...fresh, category: '' }],
  ['the same category', true, undefined, /^Garde d’animaux/, former],
])('%s', async (_, value, enableResetFilterOnCategoryChange, row, expected) => {
  const { current, dispatch } = await openBar(former, { enableResetFilterOnCategoryChange });
  const featureId = NewFeaturesEnum.SEARCH_CLASSIFIED__RESET_FILTER_ON_CATEGORY_CHANGE;
  await dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
  await press(/^Garde d’animaux/);
  await press(row, 'radio');
  expect(current()).toEqual(expected);
  expect(screen.queryByRole('radio')).toBeNull();
});

test('on the map: hidden chips, the switch that leaves when off, and what each press reports', async () => {
  const { current, onNavigateToAllFilters } = await openBar(
    { category: 'vacations__rentals', vacations_discount: true },
    { hiddenSuggestedFilters: ['location', 'vacations_rentals_dates'] },
  );
  expect(screen.queryByText(/Localisation|Dates/)).toBeNull();
  await press('Offres spéciales');
  expect(current().vacations_discount).toBeUndefined();
  expect(screen.queryByText('Offres spéciales')).toBeNull();

  await press('Prix / nuit');
  await press('Filtres 2');
  await press('2 voyageurs et +');
  expect(onNavigateToAllFilters.mock.calls).toEqual([[], []]);
  expect(jest.mocked(trackUserInteraction).mock.calls.flat()).toEqual([
    'SEARCH_TAG',
    'SEARCH_TAG',
    'NAVIGATE_TO_ALL_FILTERS',
  ]);
});

test('sizes come newest first, without those that the list does not know', async () => {
  const { current } = await openBar({ category: 'clothing__men', clothing_men_size: ['xxxs', 'l'] });
  await press(/^L \(/);
  await press(/^Tailles vêtements/);
  await press(/^S \(/, 'checkbox');
  await press(/^M \(/, 'checkbox');
  await press(/^L \(/, 'checkbox');
  expect(current().clothing_men_size).toEqual(['m', 's']);
  await pressBack();
  await settle();
  expect(screen.getByText(/^M \(.*\), S \(.*\)$/)).toBeOnTheScreen();
});

test('open sheets follow a change from outside', async () => {
  const { current, dispatch } = await openBar({ category: 'vacations__rentals' });
  await press('Dates');
  await dispatch(
    updateSearchActiveFilters({ vacations_rentals_dates: { startDate: new Date(2025, 7, 3).toISOString() } }),
  );
  await press('Valider');
  expect(current().vacations_rentals_dates).toEqual({ startDate: '2025-08-03' });

  await press('2 voyageurs et +');
  await dispatch(updateSearchActiveFilters({ min_nb_sleeping_place: 6 }));
  await press('Valider');
  expect(current().min_nb_sleeping_place).toBe(6);

  await press('6 voyageurs et +');
  await press('Effacer');
  expect(current().min_nb_sleeping_place).toBeUndefined();
  await press('Nombre de voyageurs');
  await press('Valider');
  expect(current().min_nb_sleeping_place).toBe(2);
});
