/*
 * Runs the results screen within the rendered app, with a store fed by real actions and a platform
 * whose requests each test answers by hand. Tests start from open, which sets the search, applies
 * further actions and then navigates, and go on by dispatching or pressing. What they check is the
 * visible text, the state of the store and the calls to the mocked tracker. An unanswered request
 * stays pending, which several cases rely on.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { RecentLocationSearchSlice } from '@/domain/search/store/RecentLocationSearchSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedMapScreen } from '@/navigation/destinations/search';
import type { ParamsOf } from '@/navigation/RouteParams';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { qvlPlace } from '@test/searchPlaces';
import { flag, press, renderSearch } from '@test/searchScreens';

jest.mock('@/tracking/trackQvlEvent');

// The tracker mock is shared by the whole file, so its calls are cleared here: otherwise the
// totals of one test would count in the next.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(trackQvlEvent).mockClear();
});

const LIST = 'SEARCH_CLASSIFIED_LIST_SCREEN';
const { setSearchActiveFilters, updateSearchActiveFilters } = ClassifiedFiltersSlice.actions;
const { classifiedsSuccess, requestClassifieds, addFavoriteToClassifieds } = SearchClassifiedsSlice.actions;
/**
 * The radius of 0 sets this place apart from the recent one used further down, which has the same
 * town with a radius of 20.
 */
const location = { locationValue: qvlPlace(), radius: 0 };
const rentals: ActiveFilters = { category: 'vacations__rentals' };

const show = (params?: ParamsOf<typeof LIST>) => NavigationActions.navigate({ routeName: LIST, params });
/**
 * Answers with a single ad whatever the total, so found(8) still holds one item. The fields given
 * in ad come last and replace the defaults.
 */
const found = (totalItems: number, ad = {}) =>
  classifiedsSuccess({
    items: [{ uuid: 'id', slug: 'ad', title: 'Chambre', type: 'offering', price: 90, ...ad }],
    ...{ dateTo: '', page: 1, nextPage: 0, lastPage: 1, totalItems, searchId: null },
  });
/**
 * Takes the total from the second argument of each tracker call, in the order of the calls.
 */
const totalsRecorded = () =>
  jest.mocked(trackQvlEvent).mock.calls.map(([, properties]) => properties?.nb_results_total);

/**
 * The screen is opened last, so that it mounts on the search and the results already in the store.
 */
async function open(search: ActiveFilters, given: Action[] = [], params?: ParamsOf<typeof LIST>) {
  const app = await renderSearch([setSearchActiveFilters(search), ...given]);
  await app.dispatch(show(params));
  return app;
}

// The first 3 is recorded on opening. The favourite, the viewed mark and a reload that finds 3
// again add nothing. Changing to home clears the total, so its own 3 counts as new. The 8 for
// rentals arrives with the map in front, and is neither recorded nor remembered.
test('a search is recorded and remembered once, and not while the map is in front', async () => {
  const { dispatch, store } = await open({ category: 'vehicles' }, [found(3)]);
  await dispatch(
    addFavoriteToClassifieds({ slug: 'ad' }),
    ClassifiedViewedSlice.actions.setIsViewedRequest({ slug: 'ad' }),
  );
  await dispatch(requestClassifieds({ page: 1 }));
  await dispatch(found(3));
  await dispatch(updateSearchActiveFilters({ category: 'home' }));
  await dispatch(found(3));
  await dispatch(navigateToClassifiedMapScreen());
  await dispatch(updateSearchActiveFilters(rentals));
  await dispatch(found(8));

  // The recent searches are listed with the newest first.
  expect(totalsRecorded()).toEqual([3, 3]);
  expect(store.getState().recentSearch.list.map(({ search }) => search.category)).toEqual(['home', 'vehicles']);
});

test('a link replaces the search each time it is followed, and the former results count for nothing', async () => {
  // The stay of an old link has long passed.
  const stay = 'category=vacations__rentals&availabilityDateFrom=2020-07-04&availabilityDateTo=2020-07-11';
  // Dates of 2020 lie in the past, so the link must bring its terms but no stay.
  const link = { searchPath: `/ui/results?terms=piano&${stay}` };
  // The 3 results in the store belong to the vélo search, which the link replaces before anything
  // is recorded or remembered.
  const { dispatch, search, store } = await open({ terms: 'vélo' }, [found(3)], link);
  expect([search().terms, totalsRecorded(), store.getState().recentSearch.list]).toEqual(['piano', [], []]);
  // Opening the screen without a link keeps the search just set. Following the same link again
  // must still apply it, though its params haven't changed since the first time.
  await dispatch(setSearchActiveFilters({ terms: 'vélo' }), show());
  expect(search().terms).toBe('vélo');
  await dispatch(show(link));
  expect([search().terms, search().vacations_rentals_dates]).toEqual(['piano', undefined]);
});

test('a pull that fails keeps the ads, and says so', async () => {
  const { platform, store } = await open({}, [found(1)]);
  // Finds the refresh control by its props. The 56 is FILTER_BAR_HEIGHT, so a new bar height has
  // to be carried over here.
  await act(async () =>
    screen.UNSAFE_getAllByProps({ progressViewOffset: 56, refreshing: false })[0].props.onRefresh(),
  );
  await platform.listClassifieds.fail({ message: 'Hors service' });
  expect(screen.getByText('Chambre')).toBeOnTheScreen();
  expect(store.getState().Toast.messages).toMatchObject([{ text: 'Hors service' }]);
});

// With the list pending there is only the spinner, hence no bell. After the failure a press opens
// nothing yet; the pop-up comes once the list has arrived empty, and only once.
test('a search isn’t saved before it is known whether it has been', async () => {
  const { platform, actions } = await open({ terms: 'vélo' });
  const bell = () => screen.queryByRole('button', { name: 'Sauvegarder la recherche' });
  const nbPopUps = () => actions.filter((one) => JSON.stringify(one).includes('SAVE_SEARCH_POPUP')).length;
  expect(bell()).toBeNull();
  await platform.getSavedSearchList.fail({});
  await act(async () => fireEvent.press(bell()!));
  expect(nbPopUps()).toBe(0);
  await platform.getSavedSearchList.succeed([]);
  expect(nbPopUps()).toBe(1);
});

const member = CurrentUserSlice.actions.updateProfile;
/**
 * The default price of 90 and this charge of 5 make the 95 € expected in the table.
 */
const room = (isFixedPrice: boolean) => found(1, { category: 'vacations__guest_rooms', rentalCharge: 5, isFixedPrice });
/**
 * From the 10th to the 13th makes 3 nights.
 */
const stay = { vacations_rentals_dates: { startDate: '2031-07-10', endDate: '2031-07-13' } };

// Each row gives a text, whether it must show, the search and the actions applied before opening.
// The map button shows in the first row, and each of the next four takes away one condition:
// results, a place, the rentals category, the flag. The last three rows show that the price for
// the stay needs both dates and a fixed price.
test.each<[RegExp, boolean, ActiveFilters, Action[]]>([
  [/Afficher la carte/, true, { ...rentals, location }, [found(1)]],
  [/Afficher la carte/, false, { ...rentals, location }, []],
  [/Afficher la carte/, false, rentals, [found(1)]],
  [/Afficher la carte/, false, { category: 'vacations__guest_rooms', location }, [found(1)]],
  [
    /Afficher la carte/,
    false,
    { ...rentals, location },
    [found(1), flag(NewFeaturesEnum.SEARCH_CLASSIFIED__MAP_DISPLAY, false)],
  ],
  [/Prioritaire est activé/, true, { category: 'realestate__rent' }, [member({ isPriorityTenant: true })]],
  [/Pack Locataire/, false, { category: 'realestate__rent' }, [member({ isPending: true })]],
  [/^95\s€ · 3 nuits$/, true, stay, [room(true)]],
  [/^Dès 95\s€ \/ nuit$/, true, stay, [room(false)]],
  [/^Dès 95\s€ \/ nuit$/, true, {}, [room(true)]],
])('%#: %s is shown: %s', async (text, isShown, search, given) => {
  await open(search, given);
  expect(!!screen.queryByText(text)).toBe(isShown);
});

describe('the vacation sheet', () => {
  const asking = { shouldOpenVacationRentalSearchWorkflow: true };
  const funnel = flag(NewFeaturesEnum.SEARCH_CLASSIFIED__VACATION_NEW_FUNNEL, true);
  const isOpen = () => !!screen.queryByText(/^Où souhaitez-vous/);

  // Each row lacks one thing the sheet needs, and has the others: the flag, the rentals category,
  // or an answer from the saved searches.
  test.each<[string, ActiveFilters, Action[], 'succeed' | 'fail']>([
    ['without its flag', rentals, [], 'succeed'],
    ['for another category', { category: 'home' }, [funnel], 'succeed'],
    ['when the saved searches fail', rentals, [funnel], 'fail'],
  ])('stays closed %s', async (_, search, given, outcome) => {
    const { platform } = await open(search, given, asking);
    await platform.getSavedSearchList[outcome]([]);
    expect(isOpen()).toBe(false);
  });

  test('skipping clears nothing, and a later opening starts over with the answers given', async () => {
    const held = { ...rentals, ...stay, location, min_nb_sleeping_place: 5 };
    const recent = { ...location, radius: 20 };
    const remember = RecentLocationSearchSlice.actions.saveRecentLocationSearchRequest(recent);
    const { platform, dispatch, search } = await open(held, [funnel, remember], asking);
    // Compared by identity at the end of the first round, so even an update to equal values would
    // fail the test.
    const before = search();
    await platform.getSavedSearchList.succeed([]);
    // Partout is picked on the way, yet skipping the last step leaves the search as it was.
    for (const name of ['Partout', 'Suivant', 'Passer']) await press(name);
    expect([isOpen(), search() === before]).toEqual([false, true]);

    async function reopen() {
      await dispatch(show(asking));
      await platform.getSavedSearchList.succeed([]);
      await wait();
    }
    // Picks the recent place, skips the dates and lowers the number of sleeping places to 0. The
    // dates must be kept, as skipping a step doesn't clear it.
    await reopen();
    for (const name of [/^Lyon.*20.km/, 'Passer', 'Diminuer', 'Diminuer', 'Valider']) await press(name);
    expect(search()).toMatchObject({ ...stay, location: recent, min_nb_sleeping_place: 0 });

    // The search no longer has a place, so the Lyon expected below comes from the answer given in
    // the round before.
    await dispatch(setSearchActiveFilters(rentals));
    await reopen();
    for (const name of ['Suivant', 'Passer', 'Valider']) await press(name);
    expect(search()).toMatchObject({ location: { locationValue: { name: 'Lyon' } }, min_nb_sleeping_place: 0 });
  });
});
