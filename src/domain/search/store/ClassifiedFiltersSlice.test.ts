/*
 * Checks the reducers and selectors that hold the current search, its defaults and the home place.
 * Most tests fold a series of actions over the initial state and compare the resulting filters,
 * without a store. The stored home place is tested through the schema of the search feature. The
 * last test starts a real store, because building the configuration happens in response to a
 * dispatched request.
 */
import type { Action } from '@reduxjs/toolkit';
import { logger } from '@/core/logger';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { ts18n } from '@/i18n/ts18n';
import { startStore } from '@test/startStore';
import { search } from '../feature';
import { getClassifiedSearchFiltersConfig } from '../model/config/getClassifiedSearchFiltersConfig';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from './ClassifiedFiltersSlice';

const { actions, reducer } = ClassifiedFiltersSlice;
const { setSearchActiveFilters: set, updateSearchActiveFilters: update, requestConfigSuccess } = actions;

/**
 * Runs the actions in order from a fresh initial state, so no test sees what another one left.
 */
const after = (...steps: Action[]) => steps.reduce(reducer, ClassifiedFiltersSlice.getInitialState());
const searchAfter = (...steps: Action[]) => after(...steps).searchActiveFilters;

const config = getClassifiedSearchFiltersConfig();
const configured = requestConfigSuccess(config);
/**
 * The defaults expected once the configuration has arrived. Before that, the initial state holds
 * an empty language list and no type.
 */
const DEFAULTS = { type: 'offering', language: ['en', 'fr'] };
const corners = { latitude_min: '43.4', latitude_max: '43.5', longitude_min: '-1.6', longitude_max: '-1.5' };

const place = (name: string, more = {}): LocationSelection => ({
  locationValue: {
    provider: 'local',
    id: '',
    name,
    infos: '',
    radius: 0,
    coordinate: { latitude: 45, longitude: 4 },
    ...more,
  },
  radius: 10,
});
/**
 * Lyon has a postal code and Brest has none, so a place that was merged instead of replaced would
 * show Lyon's code under Brest.
 */
const lyon = place('Lyon', { postalCode: '69003' });
const brest = place('Brest');

test('a reset returns to the defaults of the configuration, whose arrival leaves the choices alone', () => {
  const chosen = update({ category: 'job', language: ['fr'] });

  // The second line shows the order of precedence: the arriving defaults add the missing type, but
  // the chosen language ['fr'] is not overwritten by ['en', 'fr'].
  expect(searchAfter(chosen, actions.resetActiveFilter())).toEqual({ language: [] });
  expect(searchAfter(chosen, configured)).toEqual({ category: 'job', language: ['fr'], type: 'offering' });
  expect(searchAfter(chosen, configured, actions.resetActiveFilter())).toEqual(DEFAULTS);
});

test('a new search keeps nothing of the former one, and wins over its defaults', () => {
  const exchange = { category: 'vacations__rentals', type: 'exchange' } as const;

  // The terms and corners of the first search are gone. The category brings a default of 2
  // sleeping places, while its default type yields to the chosen exchange. No configuration was
  // loaded, so the built-in one supplies these.
  expect(searchAfter(set({ terms: 'vélo', ...corners }), set(exchange))).toEqual({
    ...exchange,
    language: ['en', 'fr'],
    min_nb_sleeping_place: 2,
  });
});

test('an update merges a range, and replaces a list, a place and a period', () => {
  const period = { startDate: '2030-07-01', endDate: '2030-07-08' };
  // The new period has no end on purpose: merged with the old one, it would keep 2030-07-08 as its
  // end.
  const arrival = { startDate: '2030-08-01' };
  const periods = (dates: object) => ({ vacations_rentals_dates: dates, event_date: dates, event_travel_date: dates });
  const former = set({ terms: 'villa', price: { min: 1, max: 9 }, location: lyon, ...periods(period) });

  // The minimum of 1 survives because the range is merged, giving 1 to 5. The language list is
  // replaced as a whole.
  expect(searchAfter(former, update({ price: { max: 5 }, language: ['fr'] }))).toEqual({
    ...searchAfter(former),
    price: { min: 1, max: 5 },
    language: ['fr'],
  });
  expect(searchAfter(former, update({ location: brest, ...periods(arrival) }))).toEqual({
    ...searchAfter(former),
    location: brest,
    ...periods(arrival),
  });
});

test('the defaults, merged into a search, clear every filter of it', () => {
  const former = set({ category: 'vacations', terms: 'villa', price: { min: 1 }, location: lyon, ...corners });

  // The former category, price, place and corners must disappear, so the defaults have to carry
  // those keys as undefined. toEqual passes over such keys, which is why they don't show in
  // DEFAULTS. The terms are not among them and stay.
  expect(searchAfter(former, update(after(configured).defaultFilters))).toEqual({ ...DEFAULTS, terms: 'villa' });
});

test("the map's area takes the place of the location", () => {
  expect(
    searchAfter(set({ terms: 'villa', location: lyon }), actions.requestClassifiedsFromMapLocation(corners)),
  ).toEqual({
    ...DEFAULTS,
    terms: 'villa',
    ...corners,
  });
});

// An absent key and an undefined one differ: {} changes nothing, while location: undefined removes
// the place. Resetting the search must not touch the home place, which is separate state.
test.each([
  ['another place', actions.updateHomeActiveFilter({ location: brest }), { location: brest }],
  ['no change', actions.setHomeActiveFilter({}), { location: lyon }],
  ['"everywhere"', actions.updateHomeActiveFilter({ location: undefined }), {}],
  ['a clearing', actions.clearHomeFilters(), {}],
  ['a reset of the search', actions.resetActiveFilter(), { location: lyon }],
])('the home place after %s', (_, action, filters) => {
  expect(after(actions.setHomeActiveFilter({ location: lyon }), action).homeActiveFilters).toEqual(filters);
});

test('a stored home place is read back, also without its radius, and a damaged one is refused', () => {
  // The schema throws on a value that it refuses and otherwise returns the value to use.
  const read = search.persisted!.homeFilters.schema;

  expect(read({ location: lyon })).toEqual({ location: lyon });
  // A missing radius is filled in with 0 instead of costing the member the stored place.
  expect(read({ location: { locationValue: lyon.locationValue } })).toEqual({ location: { ...lyon, radius: 0 } });
  // The refused forms are a bare text, a selection without its place, and a place whose coordinate
  // is empty.
  for (const location of ['Lyon', { radius: 5 }, { locationValue: { coordinate: {} } }]) {
    expect(() => read({ location })).toThrow('does not fit');
  }
});

test('a configuration that is unreadable keeps the defaults, and one that has no order stops no search', () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation();
  // Without the category filter the defaults for a search can't be found. That error is logged
  // once and the search goes ahead without defaults.
  const filters = config.filters.filter(({ fieldName }) => fieldName !== 'category');

  expect(after(configured, requestConfigSuccess({} as never)).defaultFilters).toEqual(DEFAULTS);
  expect(searchAfter(requestConfigSuccess({ ...config, filters }), set({ terms: 'vélo' }))).toEqual({ terms: 'vélo' });
  expect(logged).toHaveBeenCalledTimes(1);
});

test('each request builds the configuration from the flags of the moment, and one that fails keeps the last', () => {
  const { store } = startStore();
  // Collects the default radii of the location filters; the empty array makes flatMap drop the
  // other filters.
  const radii = () =>
    ClassifiedFiltersSelectors.filterConfig(store.getState()).filters.flatMap((filter) =>
      filter.type === 'location' ? filter.defaultRadius : [],
    );
  function requestWith(value: boolean) {
    const featureId = NewFeaturesEnum.SEARCH_CLASSIFIED_RADIUS_10_KM_BY_DEFAULT;
    store.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value }));
    // The status is read right after the dispatch, so the configuration has to be built
    // synchronously.
    store.dispatch(actions.requestConfig());
    return [store.getState().classifiedFilters.filterConfig.status, radii()];
  }

  // No request was made yet, so this radius comes from the built-in configuration. Afterwards the
  // flag decides: off gives [0], on gives [10, 5].
  expect(radii()).toEqual([0]);
  expect(requestWith(false)).toEqual(['RESOLVED', [0]]);
  expect(requestWith(true)).toEqual(['RESOLVED', [10, 5]]);

  jest.spyOn(logger, 'error').mockImplementation();
  // A translation callback that throws makes building the configuration fail.
  ts18n.onTranslation(() => {
    throw new Error('broken');
  });
  const failed = requestWith(false);
  // The callback is removed before the assertion, so that a failed expectation doesn't leave it in
  // place for later code.
  ts18n.onTranslation(undefined);
  // The flag is off again, yet the radii are still those of the last configuration that was built
  // with it on.
  expect(failed).toEqual(['REJECTED', [10, 5]]);
});
