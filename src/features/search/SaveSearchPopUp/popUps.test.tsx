import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NavigationActions } from '@/navigation/actions';
import { openSaveSearchPopUp } from '@/navigation/destinations/search';
import { wait } from '@test/gestures';
import { qvlPlace } from '@test/searchPlaces';
import { press, renderSearch, route } from '@test/searchScreens';

beforeEach(() => jest.useFakeTimers());

const SAVE = 'Sauvegarder la recherche';
const location = { locationValue: qvlPlace(), radius: 0 };
const field = () => screen.getByLabelText('Nom de la recherche');

async function open(search: ActiveFilters) {
  const app = await renderSearch([ClassifiedFiltersSlice.actions.setSearchActiveFilters(search)]);
  await app.dispatch(openSaveSearchPopUp());
  return { ...app, toasts: () => app.store.getState().Toast.messages.map(({ text }) => text) };
}

test.each<[ActiveFilters, string]>([
  [{ terms: 'vélo', category: 'vehicles', location }, 'vélo'],
  [{ category: 'realestate', location }, 'Immobilier'],
  [{ category: '', location }, 'Lyon'],
  [{}, ''],
])('%#: the name starts as what says most of the search', async (search, name) => {
  await open(search);
  expect(field()).toHaveDisplayValue(name);
  expect(screen.getByRole('button', { name: SAVE, disabled: !name })).toBeOnTheScreen();
});

test('a save is sent once, and its first violation stands under the field until the member types', async () => {
  const { platform, toasts } = await open({ terms: 'vélo' });
  await press(SAVE);
  await press(SAVE);
  await platform.saveSearch.fail({ violations: [{ title: 'Déjà pris' }, { title: 'Trop court' }] });
  expect([platform.saveSearch.mock.calls.length, toasts()]).toEqual([1, []]);
  expect(screen.getByRole('alert')).toHaveTextContent('Déjà pris');
  await act(async () => fireEvent.changeText(field(), 'vélos'));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a name of blanks is not sent, not even by the keyboard', async () => {
  const { platform } = await open({ terms: 'vélo' });
  await act(async () => fireEvent.changeText(field(), '  '));
  await act(async () => fireEvent(field(), 'submitEditing'));
  expect(screen.getByRole('button', { name: SAVE, disabled: true })).toBeOnTheScreen();
  expect(platform.saveSearch.mock.calls).toEqual([]);
});

test('a search that finds too much for an alert is not promised one', async () => {
  const { platform, dispatch, toasts } = await open({ terms: 'vélo' });
  const page = { items: [], dateTo: '', page: 1, nextPage: 0, lastPage: 1, totalItems: 500, searchId: null };
  await dispatch(SearchClassifiedsSlice.actions.classifiedsSuccess(page));
  await press(SAVE);
  await platform.saveSearch.succeed({ uuid: 'id', name: 'vélo', search: {} });
  await wait(1000);
  expect(toasts()).toEqual([expect.stringContaining('trop populaire pour une alerte')]);
});

test('closed during a save, it still tells a failure, and a success does not close the next one', async () => {
  const { platform, dispatch, toasts } = await open({ terms: 'vélo' });
  async function saveAndLeave() {
    await press(SAVE);
    await dispatch(NavigationActions.back());
  }
  await saveAndLeave();
  await platform.saveSearch.fail({ violations: [{ title: '« <b> » est pris' }] });
  await dispatch(openSaveSearchPopUp());
  await saveAndLeave();
  await platform.saveSearch.succeed({ uuid: 'id', name: 'vélo', search: {} });
  await dispatch(openSaveSearchPopUp());
  await wait(2000);
  expect([route()?.name, toasts()]).toEqual(['SAVE_SEARCH_POPUP', ['« <\u2060b> » est pris']]);
});

test.each([true, false])('the success sheet closes by itself (too many results: %s)', async (hasTooManyResult) => {
  const { dispatch } = await renderSearch([CurrentUserSlice.actions.updateProfile({ email: 'ana@example.com' })]);
  await dispatch(NavigationActions.navigate({ routeName: 'SAVE_SEARCH_POPUP_SUCCESS', params: { hasTooManyResult } }));
  await wait(3900);
  const shown = [screen.queryByText(/ana@example.com/), screen.queryByText(/^Modifier mon adresse/)];
  expect(shown.map(Boolean)).toEqual([!hasTooManyResult, !hasTooManyResult]);
  await wait(200);
  await wait();
  expect(route()?.name).toBe('HELP');
});
