import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { RecentSearchSlice } from '@/domain/search/store/RecentSearchSlice';
import { SavedSearchSlice } from '@/domain/search/store/SavedSearchSlice';
import { SuggestedSearchSlice } from '@/domain/search/store/SuggestedSearchSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToSearchClassifiedsAction } from '@/navigation/destinations/search';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { flag, press, renderSearch, route } from '@test/searchScreens';

jest.mock('@/tracking/trackQvlEvent');

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(trackQvlEvent).mockClear();
});

const LIST = 'SEARCH_CLASSIFIED_LIST_SCREEN';
const MAP = 'CLASSIFIED_MAP_SCREEN';
const category = 'vacations__rentals';

const current = ClassifiedFiltersSlice.actions.setSearchActiveFilters;
const recent = (search: ActiveFilters) => RecentSearchSlice.actions.saveRecentSearchRequest({ search });
const saved = (search: ActiveFilters) =>
  SavedSearchSlice.actions.getSavedSearchListSuccess({
    list: [{ uuid: 'id', name: 'Été', path: '', notificationEnabled: true, search: { ...search, ui: {} } }],
  });
const suggesting = [
  flag(NewFeaturesEnum.SEARCH_CLASSIFIED_SUGGESTED_CATEGORIES, true),
  current({ terms: 'villa', price: { max: 9 } }),
  SuggestedSearchSlice.actions.getSuggestedSearchSuccess({
    suggestedSearchList: [{ search: { category, terms: 'vil' } }],
  }),
];
const noMap = flag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY, false);

async function open(given: Action[]) {
  const app = await renderSearch(given, [LIST]);
  await app.dispatch(navigateToSearchClassifiedsAction());
  return app;
}
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByRole('searchbox'), text));

test.each<[string | RegExp, Action[], string, boolean | undefined, ActiveFilters]>([
  ['Rechercher', [current({ category, terms: 'mer' })], LIST, undefined, { category, terms: 'mer' }],
  ['Location de vacances', [current({ price: { max: 9 } })], MAP, true, { category, type: 'offering' }],
  ['Location de vacances', [noMap], LIST, true, { category }],
  ['Mobilier & Déco', [], LIST, true, { category: 'home__furniture' }],
  [/^Été/, [saved({ category, type: 'looking_for' })], MAP, false, { category, type: 'looking_for' }],
  [/^mer/, [recent({ category, terms: 'mer', type: 'looking_for' })], LIST, false, { type: 'looking_for' }],
  [/^mer/, [recent({ category, terms: 'mer', type: 'exchange' })], MAP, false, { type: 'exchange' }],
  ['villa dans Location de vacances', suggesting, MAP, true, { category, terms: 'vil' }],
  [/^villa$/, suggesting, LIST, false, { terms: 'villa' }],
])('%#: "%s" opens its results', async (name, given, opened, asksForSheet, expected) => {
  const { search } = await open(given);
  await press(name);
  expect(route()).toMatchObject({ name: opened, params: { shouldOpenVacationRentalSearchWorkflow: asksForSheet } });
  expect(search()).toMatchObject(expected);
  expect(search()).not.toHaveProperty('ui');
  expect(search().price).toBeUndefined();
});

test('without suggestions, typing hides the categories and keeps the former searches', async () => {
  const { actions } = await open([recent({ category: 'realestate' }), saved({})]);
  await type('vélo');
  expect(screen.queryByText('Mobilier & Déco')).toBeNull();
  expect(actions.filter(SuggestedSearchSlice.actions.getSuggestedSearchRequest.match)).toEqual([]);

  await press(/^Immobilier/);
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['search - ad search page viewed', { nb_recent_search_results_displayed: 1, nb_saved_search_results_displayed: 1 }],
    ['ad - recent search selected', { search_category: 'realestate', search_type: 'all' }],
  ]);
});

test('one character drops the suggestions, and an emptied field shows the invitation', async () => {
  await open(suggesting);
  await type('<');
  expect(screen.queryByText(/dans/)).toBeNull();
  expect(screen.getByText('Suggestions')).toBeOnTheScreen();
  await type('');
  expect(screen.getByText(/^Trouvez les annonces/)).toBeOnTheScreen();
});
