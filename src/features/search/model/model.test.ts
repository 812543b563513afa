/*
 * Checks the wording of a result count, the match between the current filters and a saved search,
 * and the properties of the results event. Saved searches are first converted to the form of the
 * service and back, so the cases cover what those conversions reshape. The French filter config
 * serves throughout.
 */
import { ClassifiedSearchFiltersConfigFr as config } from '@/domain/search/model/config/ClassifiedSearchFiltersConfigFr';
import type { ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedSearchLinkHelper } from '@/domain/search/model/saved/ClassifiedSearchLinkHelper';
import { formatPayload, normalizeSavedSearch, SavedSearchHelper } from '@/domain/search/model/saved/SavedSearchHelper';
import { googlePlace, qvlPlace } from '@test/searchPlaces';
import { findSavedSearch } from './findSavedSearch';
import { resultCount } from './resultCount';
import { resultsTracking } from './resultsTracking';

// The limits are strict: 10 is not above 10 and reads exactly, 11 reads "10+", and 5000 falls to
// the step below, "1 000+".
test.each([
  [undefined, 'Aucun résultat'],
  [1, '1 résultat'],
  [10, '10 résultats'],
  [11, '10+ résultats'],
  [5000, '1 000+ résultats'],
  [100_001, '100 000+ résultats'],
])('a total of %s reads "%s"', (total, text) => {
  // French grouping puts a no-break kind of space in 1 000, which would not equal the plain one
  // typed above.
  expect(resultCount(total).replace(/\s/g, ' ')).toBe(text);
});

describe('the saved search that stands for the current one', () => {
  const usual: ActiveFilters = { type: 'offering', language: ['en', 'fr'] };
  const lyon = { locationValue: qvlPlace(), radius: 5 };
  const stay = (startDate: string): ActiveFilters => ({
    category: 'vacations__rentals',
    vacations_rentals_dates: { startDate },
  });

  /** As it comes back from the service. */
  function saved(search: ActiveFilters) {
    // The JSON round trip drops the keys that are undefined, as a request body would.
    const sent = SavedSearchHelper.toApiModel(formatPayload(search, 'Name', false, config), config);
    return normalizeSavedSearch({ uuid: 'id', ...JSON.parse(JSON.stringify(sent)) }, config);
  }

  // Columns: title, what was kept, what is searched now, whether they match. The timestamp row
  // starts from local midnight (month 6 is July), so east of Greenwich its text names 9 July in
  // UTC and must still count as the 10th.
  test.each<[string, ActiveFilters, ActiveFilters, boolean]>([
    ['a town and its radius', { location: lyon }, { location: lyon }, true],
    ['another radius', { location: lyon }, { location: { ...lyon, radius: 10 } }, false],
    [
      'a place of Google',
      { location: { locationValue: googlePlace('neighborhood'), radius: 0 } },
      { location: { locationValue: googlePlace('neighborhood'), radius: 0 } },
      true,
    ],
    ['emptied fields', {}, { terms: '', category: '', price: {} }, true],
    ['choices in another order', {}, { language: ['fr', 'en'] }, true],
    ['a day written as a timestamp', stay('2031-07-10'), stay(new Date(2031, 6, 10).toISOString()), true],
    ['another day', stay('2031-07-10'), stay('2031-07-11'), false],
    [
      'one saved without the defaults',
      { terms: 'vélo', type: undefined, language: undefined },
      { terms: 'vélo' },
      true,
    ],
    ['other terms', { terms: 'vélo' }, { terms: 'vélos' }, false],
    ['every type of ad against offers', {}, { type: 'all' }, false],
  ])('%s', (_, kept, current, matches) => {
    expect(!!findSavedSearch([saved({ ...usual, ...kept })], { ...usual, ...current }, config)).toBe(matches);
  });

  test.each<[string, ActiveFilters]>([
    ['a town and its radius', { location: lyon }],
    [
      'a place of Google and its radius',
      { terms: 'vélo', location: { locationValue: googlePlace('locality'), radius: 10 } },
    ],
    ['a town alone', { category: 'realestate__rent', location: { ...lyon, radius: 0 }, price: { max: 1500 } }],
  ])('%s, opened by its own address alone', (_, kept) => {
    // The two decoys share category and terms with the wanted one and differ only by place or
    // radius, so the queries themselves must tell them apart.
    const [own, ...others] = [
      kept,
      { ...kept, location: { ...lyon, radius: 20 } },
      { ...kept, location: undefined },
    ].map((search) => saved({ ...usual, ...search }));
    const { fromUrl, toClassifiedSearch } = ClassifiedSearchLinkHelper;
    const opened = { ...usual, ...toClassifiedSearch(fromUrl(own.path, config), config) };
    // The wanted one stands last, so a loose match would return a decoy first; toBe asks for the
    // very object of the list.
    expect(findSavedSearch([...others, own], opened, config)).toBe(own);
    expect(findSavedSearch(others, opened, config)).toBeUndefined();
  });
});

// A row lists only the properties it is about, since toMatchObject ignores the others. In the
// childcare row, the hourly 12 must win over the plain 1.
test.each<[ActiveFilters, object]>([
  [
    { price: { max: 9 } },
    {
      search_origin: 'other',
      search_id: undefined,
      search_price_max: 9,
      search_date_from: '',
      search_dates_nb_nights: undefined,
    },
  ],
  [
    { category: 'service__childcare', price: { min: 1 }, childcare_hourly_price: { min: 12 } },
    { search_price_min: 12 },
  ],
  [{ vacations_rentals_dates: { startDate: '2031-03-05', endDate: '2031-03-12' } }, { search_dates_nb_nights: 7 }],
  [{ vacations_rentals_dates: { startDate: '2031-03-05' } }, { search_dates_nb_nights: 0, search_date_to: '' }],
  [
    {
      location: { locationValue: qvlPlace(), radius: 0 },
      realestate_nb_rooms: ['2', '3'],
      realestate_area: { max: 60 },
    },
    {
      search_location: 'Lyon',
      search_radius: '0',
      search_nb_rooms_list: [2, 3],
      search_square_meter: true,
      search_kilometers: false,
    },
  ],
])('the results event of %j', (search, properties) => {
  expect(resultsTracking(search, { totalItems: 3, searchId: null })).toMatchObject(properties);
});
