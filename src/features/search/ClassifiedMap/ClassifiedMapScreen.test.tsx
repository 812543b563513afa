import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';
import { ClassifiedExtendedResultsSlice } from '@/domain/classified/store/lists/ClassifiedExtendedResultsSlice';
import { SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { mapCommands } from '@test/mapView';
import { renderScreen } from '@test/renderScreen';
import { googlePlace, qvlPlace } from '@test/searchPlaces';
import { flag, press } from '@test/searchScreens';
import { filtersOfPlace, regionOfSearch } from './searchAreas';
import { useSaveButtonScrollHandler } from './useSaveButtonScrollHandler';

jest.mock('@/tracking/trackQvlEvent');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const { requestConfig, setSearchActiveFilters, updateSearchActiveFilters } = ClassifiedFiltersSlice.actions;
const { classifiedsSuccess, classifiedsFailure, requestClassifieds, addFavoriteToClassifieds } =
  SearchClassifiedsSlice.actions;
const { SEARCH_CLASSIFIED__MAP_CHIPS_DISPLAY: DOTS, SEARCH_CLASSIFIED_EXTENDED_RESULTS_RADIUS_50KM: NEARBY } =
  NewFeaturesEnum;

const at = (locationValue: LocationValue, radius = 0) => ({ locationValue, radius });
const box = { latitude_min: '43', latitude_max: '44', longitude_min: '-2', longitude_max: '0' };
const viewport = { southwest: { lat: 45, lng: 4 }, northeast: { lat: 46, lng: 6 } };
const framed = { ...googlePlace(), rawInfos: { place_id: 'ChIJabc', geometry: { viewport } } } as LocationValue;
const brittany = { ...qvlPlace(), rawInfos: { ...qvlPlace().rawInfos, type: 'state', radius: 160 } };

const ads = (count: number, changes: Record<number, object> = {}) =>
  Array.from({ length: count }, (_, n) => ({
    ...{ uuid: `id${n}`, slug: `ad${n}`, title: `Maison ${n}`, category: 'vacations__rentals', type: 'offering' },
    ...{ price: 100 + n, latitude: 43.5, longitude: -1.5, ...changes[n] },
  })) as Parameters<typeof classifiedsSuccess>[0]['items'];
const found = (items: ReturnType<typeof ads>, searchId = 'first', page = 1) =>
  classifiedsSuccess({ items, page, searchId, dateTo: '', nextPage: 0, lastPage: 1, totalItems: items.length });

async function open(search: ActiveFilters, answer: Action, given: Action[] = []) {
  const unanswered = () => jest.fn(() => new Promise<never>(() => {}));
  const platform = { listClassifieds: unanswered(), getClassifiedExtendedResults: unanswered() };
  const app = await renderScreen('CLASSIFIED_MAP_SCREEN', {
    clients: { platform },
    given: [requestConfig(), setSearchActiveFilters({ category: 'vacations__rentals', ...search }), answer, ...given],
  });
  await wait();
  return { ...app, platform, search: () => app.store.getState().classifiedFilters.searchActiveFilters };
}

const onMap = (event: string, ...args: unknown[]) =>
  act(async () => fireEvent(screen.getByTestId('map-surface'), event, ...args));
const tapMarker = (uuid: string) => act(async () => fireEvent.press(screen.getByTestId(uuid)));
async function dragMap() {
  await onMap('panDrag');
  await onMap('regionChangeComplete', {});
}

test.each<[string, ActiveFilters, number[] | null]>([
  ['a viewport', { location: at(framed, 50), ...box }, [45.5, 5, 1, 2]],
  ['a point', { location: at(qvlPlace()), ...box }, [45.7, 4.8, 0.2, 0.2]],
  ['all of a region', { location: at(brittany) }, [45.7, 4.8, expect.closeTo(2.88), expect.closeTo(4.12)]],
  [
    'the box, for a place known by its id alone',
    { location: at({ ...framed, coordinate: {} as never }), ...box },
    [43.5, -1, 1, 2],
  ],
  ['nothing, for a box that a link has garbled', { ...box, latitude_min: 'x' }, null],
])('the map turns to %s', (_, search, region) => {
  const [latitude, longitude, latitudeDelta, longitudeDelta] = region ?? [];
  expect(regionOfSearch(search)).toEqual(region && { latitude, longitude, latitudeDelta, longitudeDelta });
});

test('a new place brings its own box, or clears the former one', () => {
  const merged = (place: LocationValue) => ({ ...box, ...filtersOfPlace(at(place)), location: undefined });
  expect(merged(framed)).toEqual({ latitude_min: '45', latitude_max: '46', longitude_min: '4', longitude_max: '6' });
  expect(merged(qvlPlace())).toEqual({});
});

test.each([
  [true, 12],
  [false, 18],
])('of the first twenty ads, those with a place and a price get a marker (dots: %s)', async (hasDots, withPrice) => {
  await open({}, found(ads(35, { 1: { price: 0 }, 2: { latitude: undefined } })), [flag(DOTS, hasDots)]);
  const map = within(screen.getByTestId('map'));
  expect(map.getAllByTestId('price-marker')).toHaveLength(18);
  expect(map.getAllByText(/€/)).toHaveLength(withPrice);

  await tapMarker('id19');
  await tapMarker('id0');
  expect(map.getByText(/^119/)).toBeOnTheScreen();
});

test('a card takes the place of the sheet, until the map is tapped or its ad is gone', async () => {
  const { dispatch } = await open({}, found(ads(12, { 1: { type: 'give' } })));
  await tapMarker('id0');
  await wait();
  expect(screen.getByTestId('map-card')).toHaveTextContent(/Maison 0.*Dès 100\s€ \/ nuit/);
  expect(screen.queryByTestId('map-results')).toBeNull();
  await tapMarker('id1');
  expect(screen.getByTestId('map-card')).toHaveTextContent('Maison 1');

  await onMap('press', { nativeEvent: {} });
  await wait();
  expect(screen.queryByTestId('map-card')).toBeNull();
  expect(screen.getByTestId('map-results')).toBeOnTheScreen();

  await tapMarker('id0');
  await dispatch(updateSearchActiveFilters({ vacations_discount: true }));
  await dispatch(found(ads(12)));
  await wait();
  expect(screen.queryByTestId('map-card')).toBeNull();
  expect(screen.getByTestId('map-results')).toBeOnTheScreen();
});

test('only a drag searches the area; each search is recorded once, and only a place is remembered', async () => {
  const dates = { startDate: '2030-05-03' };
  const { dispatch, search, store } = await open(
    { location: at(qvlPlace(), 10), vacations_discount: true, vacations_rentals_dates: dates },
    found(ads(12)),
  );
  await onMap('regionChangeComplete', {});
  mapCommands.getMapBoundaries.mockRejectedValueOnce(new Error('Not laid out'));
  await dragMap();
  await onMap('regionChangeComplete', {});
  expect(screen.getByText('Lyon - 10 km')).toBeOnTheScreen();

  await dragMap();
  expect(search()).toMatchObject({ latitude_min: '42', latitude_max: '51', longitude_min: '-5', longitude_max: '8' });
  expect(screen.getAllByTestId('price-marker')).toHaveLength(12);
  await dispatch(found(ads(11), 'dragged'));
  await dispatch(found(ads(1), 'later page', 2));

  const common = { search_origin: 'other', search_discount: 'special_offers', search_dates_nb_nights: undefined };
  expect(jest.mocked(trackQvlEvent).mock.calls.map(([, properties]) => properties)).toMatchObject([
    { ...common, search_id: 'first', search_location: 'Lyon', nb_results_total: 12 },
    { ...common, search_id: 'dragged', search_location: undefined, nb_results_total: 11 },
  ]);
  expect(store.getState().recentSearch.list).toHaveLength(1);
});

test('a failed later page keeps the rows; a failed drag keeps only the markers', async () => {
  const { dispatch } = await open(box, found(ads(12)));
  const failure = classifiedsFailure({ dateTo: '', error: 'Serveur en panne' });
  await dispatch(requestClassifieds({ page: 2 }));
  await dispatch(failure);
  expect(screen.getByTestId('card_ad0')).toBeOnTheScreen();

  await dragMap();
  await dispatch(failure);
  expect(screen.getByText('Serveur en panne')).toBeOnTheScreen();
  expect(screen.getAllByTestId('price-marker')).toHaveLength(12);
});

test.each<[number, ActiveFilters, boolean, number]>([
  [9, box, true, 1],
  [10, box, true, 0],
  [9, box, false, 0],
  [0, { location: at(qvlPlace()) }, true, 0],
])('%i ads in %j, flag %s: nearby rentals are asked for and shown %i time', async (count, search, isOn, times) => {
  const former = ClassifiedExtendedResultsSlice.actions.extendedResultsSuccess({ type: 'boundingBox', items: ads(1) });
  const { dispatch, platform } = await open(search, found(ads(count)), [flag(NEARBY, isOn), former]);
  await dispatch(addFavoriteToClassifieds({ slug: 'ad0' }));
  expect(platform.getClassifiedExtendedResults).toHaveBeenCalledTimes(times);
  expect(screen.queryAllByTestId('extended-results')).toHaveLength(times);
  expect(screen.queryAllByText('Modifier les filtres')).toHaveLength(count ? 0 : 1);
});

test('an empty area is widened to that of the nearby rentals, once it is known', async () => {
  const { dispatch, search } = await open({ location: at(framed), ...box }, found([]));
  expect(screen.getByText(/^Aucun résultat, déplacez-vous/)).toBeOnTheScreen();
  await press('Découvrir plus de locations');
  expect(search()).toMatchObject(box);

  const params = { latitudeMin: 43, latitudeMax: 43.5, longitudeMin: 5.2, longitudeMax: 6.1 };
  await dispatch(
    ClassifiedExtendedResultsSlice.actions.extendedResultsSuccess({ type: 'boundingBox', items: ads(1), params }),
  );
  await press('Découvrir plus de locations');
  expect(search()).toMatchObject({ latitude_max: '43.5', longitude_min: '5.2', longitude_max: '6.1' });
  expect(search().location).toBeUndefined();
  expect(mapCommands.animateToRegion).toHaveBeenLastCalledWith(expect.objectContaining({ latitude: 43.25 }), 500);
});

test.each([
  [80, 0, true, true],
  [81, 0, false, true],
  [81, -50, true, false],
  [81, -51, true, true],
])('after drags of %i and %i (enabled: %s) the save button is open: %s', async (down, up, enabled, isOpen) => {
  const { result } = await renderHook(() => useSaveButtonScrollHandler(enabled));
  const offset = (y: number) => ({ nativeEvent: { contentOffset: { y } } }) as never;
  for (const distance of [down, up]) {
    result.current.onBeginDrag(offset(500));
    await act(async () => result.current.onScroll(offset(500 + distance)));
  }
  expect(result.current.isButtonVisible).toBe(isOpen);
});
