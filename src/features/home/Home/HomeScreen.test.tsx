import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { ClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { EmptyProProfileCard } from '@/domain/pros/components/card/EmptyProProfileCard';
import { ProProfileListHomeSelectors, ProProfileListHomeSlice } from '@/domain/pros/store/proSearchSlices';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum as Flags } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToHomeProList } from '@/navigation/destinations/classifieds';
import { haptics } from '@/platform/input/haptics';
import { RefreshControl } from '@/platform/scrolling/RefreshControl';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { qvlPlace } from '@test/places';
import { renderScreen } from '@test/renderScreen';
import { flag, press, route } from '@test/searchScreens';
import { proQuery, restartProList, wantFirstAds } from '../tasks/homeLists';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('../popUps/HomeBottomSheetsView', () => ({ HomeBottomSheetsView: () => null }));
jest.mock('../tasks/homeLists', () => ({ ...jest.requireActual('../tasks/homeLists'), randomOffset: () => 7 }));
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const { updateProfile, setLoggedIn } = CurrentUserSlice.actions;
const { updateHomeActiveFilter, setSearchActiveFilters } = ClassifiedFiltersSlice.actions;
const LYON = { locationValue: qvlPlace('Lyon'), radius: 10 };
const blank = () => ({ default: () => null });
const ok = (data: unknown) => ({ ok: true as const, status: 200, data: data as never, headers: {} });

const signedIn = (member: Partial<User> = {}) => [
  updateProfile({ vanity: 'camille', firstName: 'Camille', role: 'MEMBER', status: 'verified', ...member }),
  setLoggedIn(undefined),
];

async function openHome(given: Action[] = signedIn(), nbPros = 0) {
  const listClassifieds = jest.fn(async () => ok([]));
  const getProProfileSearch = jest.fn(async ({ offset = 0, limit }: any) => {
    const all = Array.from({ length: nbPros }, (_, id) => ({
      profileId: `${id}`,
      firstName: 'Pro',
      lastName: `${id}`,
      title: 'Plombier',
    }));
    return ok({ items: all.slice(offset, offset + limit), nbItems: nbPros });
  });
  const rendered = await renderScreen('CLASSIFIEDS', {
    hasHome: true,
    given,
    clients: { platform: { listClassifieds, getProProfileSearch, getBanners: async () => ok([]) } },
    rows: {
      hosts: { SPONSOR_CENTER: blank },
      screens: {
        SEARCH_CLASSIFIED_LIST_SCREEN: blank,
        CLASSIFIED_MAP_SCREEN: blank,
        BABYSITTING_GENERIC_WEB_VIEW: blank,
      },
    },
  });
  await wait();
  return {
    ...rendered,
    listClassifieds,
    getProProfileSearch,
    proOffsets: () => getProProfileSearch.mock.calls.map(([{ offset }]) => offset),
    search: () => ClassifiedFiltersSelectors.searchActiveFilters(rendered.store.getState()),
  };
}

const views = () =>
  jest
    .mocked(trackQvlEvent)
    .mock.calls.flatMap(([, sent]) => (sent?.page === 'home' ? [sent.search_localisation] : []));

test('both tabs load once, and only when the member is signed in', async () => {
  const haptic = jest.spyOn(haptics, 'trigger');
  const { dispatch, listClassifieds, proOffsets } = await openHome([]);
  expect(listClassifieds).not.toHaveBeenCalled();
  expect(screen.queryByText('Pas encore d’annonce')).toBeNull();

  await dispatch(...signedIn());
  await wait();
  expect([listClassifieds.mock.calls.length, proOffsets(), haptic.mock.calls]).toEqual([
    1,
    [7],
    [['notificationSuccess']],
  ]);
  expect(screen.getByText('Pas encore d’annonce')).toBeOnTheScreen();
});

test('the ads that the sign-in has asked for aren’t asked for again', async () => {
  const { dispatch, listClassifieds } = await openHome([...signedIn(), wantFirstAds()]);
  expect(listClassifieds).toHaveBeenCalledTimes(1);
  jest.setSystemTime(Date.now() + 31_000);
  await dispatch(wantFirstAds());
  expect(listClassifieds).toHaveBeenCalledTimes(2);
});

test.each([
  ['a total beyond it', 100, [7], 30],
  ['a total that it overshoots', 5, [7, 0], 5],
  ['nobody at all', 0, [7], 0],
])('a random offset and %s', async (_, total, offsets, shown) => {
  const { store, proOffsets } = await openHome(signedIn(), total);
  expect(proOffsets()).toEqual(offsets);
  expect(ProProfileListHomeSelectors.items(store.getState())).toHaveLength(shown);
});

test('a new place restarts both tabs from their beginning, and counts as a view', async () => {
  const { dispatch, listClassifieds, proOffsets } = await openHome(signedIn(), 5);
  await dispatch(updateHomeActiveFilter({ location: LYON }));
  await wait();
  expect([listClassifieds.mock.calls.length, proOffsets().slice(2), views()]).toEqual([2, [0], ['false', 'true']]);

  await dispatch(navigateToHomeProList(), ...restartProList(LYON, 99));
  await wait();
  expect(screen.getByText('Pro 0')).toBeOnTheScreen();
});

test('the professionals that are loaded stay while the next page is awaited, and a pull shows placeholders', async () => {
  const { dispatch, getProProfileSearch } = await openHome(signedIn(), 100);
  await dispatch(navigateToHomeProList());
  await wait();
  getProProfileSearch.mockReturnValue(new Promise(() => {}));
  await dispatch(ProProfileListHomeSlice.actions.getProProfileSearchRequest(proQuery(undefined, 37)));
  expect(screen.getByText('Pro 7')).toBeOnTheScreen();

  const list = screen.getByTestId('home-pros');
  await act(async () => fireEvent(screen.UNSAFE_getAllByType(RefreshControl).at(-1)!, 'refresh'));
  expect(within(list).UNSAFE_getAllByType(EmptyProProfileCard)).toHaveLength(10);
});

test('a pull that fails keeps the feed’s ads, and is told', async () => {
  const { dispatch, store, listClassifieds } = await openHome();
  const items = [{ uuid: 'a', slug: 'velo', title: 'Vélo de course' } as never];
  const paging = { dateTo: '', page: 1, nextPage: 0, lastPage: 1, totalItems: 1, searchId: null };
  await dispatch(ClassifiedsSlice.actions.classifiedsSuccess({ items, ...paging }));

  const refusal = { ok: false, status: 503, data: { message: 'Hors service' } };
  listClassifieds.mockReturnValue(new Promise((answer) => setTimeout(answer, 100, refusal)));
  await act(async () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));
  await wait();
  await wait();
  expect(screen.getByText('Vélo de course')).toBeOnTheScreen();
  expect(store.getState().Toast.messages).toMatchObject([{ text: 'Hors service' }]);

  listClassifieds.mockResolvedValue(ok([]));
  await act(async () => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));
  await wait();
  expect(store.getState().Toast.messages).toEqual([]);
});

test('after hours the feed starts again under its ads, save for whoever comes back from one far down', async () => {
  const { dispatch, store, listClassifieds } = await openHome();
  const tell = (state: AppStateStatus) =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
  const pass = (hours: number) => jest.setSystemTime(Date.now() + hours * 3_600_000);
  async function comeBackAfter(hours: number) {
    tell('background');
    pass(hours);
    await act(async () => tell('active'));
    await wait();
    return listClassifieds.mock.calls.length;
  }
  const show = (title: string, page = 1) => {
    const paging = {
      dateTo: `@${Date.now() / 1000}`,
      page,
      nextPage: 0,
      lastPage: page,
      totalItems: 1,
      searchId: null,
    };
    return dispatch(
      ClassifiedsSlice.actions.classifiedsSuccess({ items: [{ uuid: title, title } as never], ...paging }),
    );
  };
  async function lookAtAnAd() {
    await dispatch(NavigationActions.navigate({ routeName: 'SEARCH_CLASSIFIED_LIST_SCREEN' }));
    pass(5);
    await dispatch(NavigationActions.back());
    await wait();
    return listClassifieds.mock.calls.length;
  }

  await show('Vélo de course');
  expect(await comeBackAfter(3)).toBe(1);
  listClassifieds.mockResolvedValue({ ok: false, status: 503, data: { message: 'Hors service' } } as never);
  expect(await comeBackAfter(2)).toBe(2);
  expect(screen.getByText('Vélo de course')).toBeOnTheScreen();
  expect(store.getState().Toast.messages).toEqual([]);

  let answer = (_: unknown) => {};
  listClassifieds.mockReturnValue(new Promise((end) => (answer = end)) as never);
  expect(await comeBackAfter(1)).toBe(3);
  expect(screen.getByText('Vélo de course')).toBeOnTheScreen();
  await act(async () => answer(ok([])));
  await wait();
  expect(screen.getByText('Pas encore d’annonce')).toBeOnTheScreen();

  await show('Piano');
  await show('Violon', 2);
  expect(await lookAtAnAd()).toBe(3);
  await show('Piano');
  expect(await lookAtAnAd()).toBe(4);

  // Never left, it starts again when its tab is pressed.
  await show('Piano');
  pass(5);
  await act(async () => fireEvent.press(screen.getByRole('tab', { name: 'Explorer' })));
  await wait();
  expect(listClassifieds).toHaveBeenCalledTimes(5);
});

test.each([
  ['Locations de vacances', true, 'CLASSIFIED_MAP_SCREEN', 'vacations__rentals'],
  ['Locations de vacances', false, 'SEARCH_CLASSIFIED_LIST_SCREEN', 'vacations__rentals'],
  ['Vêtements & Accessoires', true, 'SEARCH_CLASSIFIED_LIST_SCREEN', 'clothing'],
])(
  '"%s", with the map %s, opens %s; coming back ends that search, and is no view',
  async (text, hasMap, name, category) => {
    const { dispatch, search } = await openHome([...signedIn(), flag(Flags.SEARCH_CLASSIFIED__MAP_DISPLAY, hasMap)]);
    await press(text);
    expect(route()).toMatchObject({
      name,
      params: { shouldOpenVacationRentalSearchWorkflow: true, originTopCategory: category },
    });
    expect(search()).toMatchObject({ category, type: 'offering' });

    await dispatch(NavigationActions.back());
    await wait();
    expect([search().category, views()]).toEqual([undefined, ['false']]);
  },
);

test('the search of a link at launch outlives the feed’s first focus', async () => {
  const { search } = await openHome([...signedIn(), setSearchActiveFilters({ category: 'job' })]);
  expect(search().category).toBe('job');
});

test.each([
  [true, true, false, [true, false]],
  [true, false, true, [false, true]],
  [false, true, true, [false, false]],
])('babysitting %s, its tab %s, its widget %s', async (service, tab, widget, shown) => {
  const flags = [
    flag(Flags.BABYSITTING, service),
    flag(Flags.BABYSITTING__HOME_TOP_BAR_ACCESS, tab),
    flag(Flags.BABYSITTING__HOME_WIDGET, widget),
  ];
  await openHome([...signedIn(), ...flags]);
  const entries = ['Babysitting', 'Annuaire des babysitters'].map((text) => screen.queryByText(text));
  expect(entries.map(Boolean)).toEqual(shown);

  await act(async () => entries.forEach((entry) => entry && fireEvent.press(entry)));
  expect(route()?.name).toBe(service ? 'BABYSITTING_GENERIC_WEB_VIEW' : 'HOME_CLASSIFIEDS_LIST');
});

test('only a pending member is sent to find sponsors', async () => {
  const { dispatch } = await openHome();
  expect(screen.queryByText('Je trouve un parrain')).toBeNull();

  await dispatch(updateProfile({ status: 'pending', isPending: true }));
  await act(async () => fireEvent.press(screen.getByText('Je trouve un parrain')));
  expect(route()?.name).toMatch(/SPONSOR_CENTER|POTENTIAL_REFEREES_SCREEN/);
});
