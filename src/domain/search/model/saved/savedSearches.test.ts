/*
 * Checks that a search survives the trip to its stored record and to its link, and back to
 * filters. Small helpers chain the real converters with the French configuration, so the tests
 * compare whole results rather than single steps. The first group covers saved records, including
 * places and values written in older or looser forms; the second covers how addresses are parsed,
 * what query they lead to and how parameters are written.
 */
import { googlePlace, qvlPlace } from '@test/searchPlaces';
import { ClassifiedSearchFiltersConfigFr as config } from '../config/ClassifiedSearchFiltersConfigFr';
import type { ActiveFilters } from '../filters/ActiveFilters';
import { ClassifiedSearchFiltersHelper } from '../query/ClassifiedSearchFiltersHelper';
import { ClassifiedSavedSearchHelper } from './ClassifiedSavedSearchHelper';
import { ClassifiedSearchLinkHelper } from './ClassifiedSearchLinkHelper';
import type { ClassifiedSavedSearch } from './SavedSearch';
import { formatPayload, SavedSearchHelper } from './SavedSearchHelper';

/**
 * These are taken off the helper and called bare, so they must not depend on "this".
 */
const { fromUrl, toClassifiedSearch, toUrlPath } = ClassifiedSearchLinkHelper;

/**
 * The JSON round trip gives the body as it would travel: keys that are undefined vanish, and what
 * remains is plain data.
 */
const bodyOf = (search: ActiveFilters) =>
  JSON.parse(JSON.stringify(SavedSearchHelper.toApiModel(formatPayload(search, 'Été', false, config), config)));
/**
 * Takes the same two steps as opening a saved search: the record becomes a query model first, and
 * that becomes filters.
 */
const read = (saved: ClassifiedSavedSearch) =>
  ClassifiedSavedSearchHelper.toClassifiedSearchFilters(ClassifiedSavedSearchHelper.fromApiModel(saved, config));
const opened = (address: string) => toClassifiedSearch(fromUrl(address, config), config);
/**
 * Comparing queries shows whether two searches ask the service for the same thing, even where
 * their filters differ in detail.
 */
const queryOf = (search: ActiveFilters) => ClassifiedSearchFiltersHelper.toApiModel(search, config);

describe('a saved search', () => {
  // The terms hold &, + and %, which would break the path if they were not encoded. The ranges,
  // dates, lists, number and flag cover the other kinds of value.
  const filters: ActiveFilters = {
    terms: 'mer & piscine + 100%',
    category: 'vacations__rentals',
    type: 'offering',
    vacations_rentals_weekly_price: { min: 80, max: 200 },
    vacations_rentals_dates: { startDate: '2030-07-01', endDate: '2030-07-08' },
    vacations_rentals_accommodation_type: ['villa', 'home'],
    min_nb_sleeping_place: 4,
    vacations_discount: true,
  };

  // A radius of 0 and one of 10 are both tried on the same platform place, because the query can
  // name a place by its id or by an area around it.
  test.each([
    ['a platform place', { locationValue: qvlPlace(), radius: 10 }],
    ['a platform place by its id', { locationValue: qvlPlace(), radius: 0 }],
    ['a Google place', { locationValue: googlePlace('locality'), radius: 10 }],
  ])('with %s comes back from its record and from its path', (_, location) => {
    const { search, path } = bodyOf({ ...filters, location });
    // The raw record is left out of the comparison because it is rebuilt from fewer fields. The
    // coordinate is split off because it is demanded after the record but not after the path.
    const { rawInfos: _rawInfos, coordinate, ...place } = location.locationValue;
    const placeOf = (more: object) => ({ locationValue: expect.objectContaining(more), radius: location.radius });

    expect(read(search)).toEqual({ ...filters, location: placeOf({ ...place, coordinate }) });
    expect(queryOf(read(search))).toEqual(queryOf({ ...filters, location }));
    expect(opened(path)).toEqual({ ...filters, location: placeOf(place) });
    // A nested value turned into text without care would show up as "[object Object]" in the path.
    expect(path).not.toContain('object');
  });

  test('leaves out what is empty, but not false or 0', () => {
    // An empty string and an empty list count as no choice, while false and a minimum of 0 are
    // choices and must reach the body.
    const search = { category: '', terms: '', owner_type: [], vacations_discount: false, price: { min: 0 } };
    expect(bodyOf(search as ActiveFilters).search).toEqual({
      ui: { isNotificationAllowed: true, location: {} },
      hasDiscount: false,
      minPrice: 0,
    });
  });

  test('keeps the kind and address of a platform place only, and no coordinate of 0', () => {
    // The cast lets the test pass places that don't fit the declared type, such as a platform
    // record under another provider's name.
    const uiOf = (locationValue: object) => bodyOf({ location: { locationValue, radius: 10 } } as never).search.ui;
    const seen = { name: 'Lyon', radius: 3, display_name: 'Rhône, France' };
    expect(uiOf({ ...qvlPlace(), coordinate: { latitude: 0, longitude: 0 } })).toEqual({
      isNotificationAllowed: true,
      location: { ...seen, id: '1003', type: 'city', country: 'France', postcode: '69006' },
      radius: 10,
    });
    // The raw record still holds a type and an address here, but the provider is no longer qvl, so
    // they are dropped. The coordinate isn't 0 this time and is kept.
    expect(uiOf({ ...qvlPlace(), provider: 'google' }).location).toEqual({ ...seen, id: '1003', lat: 45.7, lon: 4.8 });
  });

  const LYON = { name: 'Lyon', radius: 5, type: 'city', lat: 45.7, lon: 4.8 };
  const point = { lat: 45.7, lng: 4.8 };

  // The number 421 becomes the text '421' as id and the number again as osmId. Letters make a
  // Google id, and so do twenty digits, being too large for the other kind.
  test.each([
    [421, { id: '421', provider: 'qvl', rawInfos: { osmId: 421, type: 'city', latitude: 45.7, longitude: 4.8 } }],
    [
      'ChIJabc',
      { provider: 'google', rawInfos: { place_id: 'ChIJabc', geometry: { viewport: { northeast: point } } } },
    ],
    ['9'.repeat(20), { provider: 'google' }],
  ])('rebuilds the place of id %j, with the member’s own radius', (id, locationValue) => {
    // Three radii compete: 15 in the query, 10 in ui and 5 in the place. The selection takes the
    // 10, and the place keeps its own 5.
    const { location } = read({ radius: 15, ui: { location: { ...LYON, id }, radius: 10 } });
    expect(location).toMatchObject({ radius: 10, locationValue: { name: 'Lyon', radius: 5, ...locationValue } });
  });

  // Without a category, bedroom and sleeping counts read as holiday minimums: '3', '2' and 'x'
  // give 2, the smallest usable number, and '0' gives nothing. The same counts stay a list under a
  // property sale. Fields that don't suit the category, such as room counts without one, are
  // dropped.
  test.each<[ClassifiedSavedSearch, ActiveFilters]>([
    [{ nbBedrooms: ['3', '2', 'x'], nbSleeps: ['0'] }, { vacations_min_nb_bedroom: 2 }],
    [{ nbSleeps: [6, 4], ui: null }, { min_nb_sleeping_place: 4 }],
    [
      { category: 'home', type: 'offering', minNbBedrooms: 2 },
      { category: 'home', type: 'offering' },
    ],
    [{ propertyTypes: ['home'], nbPieces: [2] }, {}],
    [
      { category: 'realestate__rent', maxPrice: 900, propertyTypes: ['home'], nbPieces: [2] },
      {
        category: 'realestate__rent',
        realestate_rent: { max: 900 },
        realestate_property_type: ['home'],
        realestate_nb_rooms: ['2'],
      },
    ],
    [
      { category: 'realestate__sale', nbBedrooms: ['3'] },
      { category: 'realestate__sale', vacations_nb_bedroom: ['3'] },
    ],
    [{ ui: { location: { id: 0 } } }, {}],
  ])('%j reads as %j', (saved, search) => {
    // The strict comparison also fails on a key that is present but undefined, so a dropped field
    // must be missing altogether.
    expect(read(saved)).toStrictEqual(search);
  });
});

describe('a link', () => {
  // The category can come from the path or the query. A known one in the query wins over the path,
  // but "dragons" is unknown and leaves "animals" standing. Values that can't be read are skipped
  // one by one: minPrice=abc goes while maxPrice=12.5 stays. Lists may be written with commas or
  // repeated brackets, and osmIds keeps its first id.
  test.each([
    ['/fr/recherche/immobilier', { category: 'realestate' }],
    ['https://site.example/fr/s/maison/mobilier-deco?page=2#haut', { category: 'home__furniture', page: '2' }],
    ['/fr/recherche/immobilier?category=vehicles__cars', { category: 'vehicles__cars' }],
    ['/us/s/animals?category=dragons', { category: 'animals' }],
    ['/uk/search/real-estate', {}],
    ['/fr/s/toutes-categories', {}],
    ['/fr/recherche/immobilier/', {}],
    ['?osmIds[]=123&osmIds[]=456', { osmIds: [123] }],
    ['?googlePlaceIds=ChIJabc', { googlePlaceIds: ['ChIJabc'], location_id: 'ChIJabc' }],
    ['?minPrice=abc&maxPrice=12.5&latitudeMin=', { maxPrice: 12.5 }],
    ['?hasDiscount=0', { hasDiscount: false }],
    ['?hasDiscount=&terms=v%C3%A9lo+bleu', { terms: 'vélo bleu' }],
    ['?clothingSizes=s,%20m%20,l&dpe[]=A&dpe[]=B', { clothingSizes: ['s', 'm', 'l'], dpe: ['A', 'B'] }],
  ])('%s holds %j', (address, parameters) => {
    expect(fromUrl(address, config)).toStrictEqual(parameters);
  });

  // In the third case the area's radius is the sum of the chosen 10 and the place's own 2, hence
  // 12. The last case mixes a repeated key, __proto__ and a broken escape, none of which may throw
  // or reach the query.
  test.each([
    ['/fr/s/voiture-occasion?maxPrice=9000', { category: 'vehicles__cars', maxPrice: 9000 }],
    ['/ui/results?osmIds=1003&radius=10', { osmIds: ['1003'], radius: 10 }],
    ['/ui/results?location_id=7&lat=45&lon=4&radius=10&locationBaseRadius=2', { lat: 45, lon: 4, radius: 12 }],
    ['/ui/results?terms=a&terms=b&rootLocales=&__proto__=x&%E0=%', {}],
  ])('%s asks the service for %j', (address, query) => {
    expect(queryOf(opened(address))).toStrictEqual(query);
  });

  // A list is joined by commas before encoding, so A and B become A%2CB. An undefined value leaves
  // no trace, not even a question mark.
  test.each([
    [{ category: 'vehicles__cars', osmIds: [123], radius: 10 }, '?category=vehicles__cars&osmIds=123&radius=10'],
    [{ terms: 'a b', dpe: ['A', 'B'] }, '?terms=a%20b&dpe=A%2CB'],
    [{ terms: undefined }, ''],
  ])('to %j is written', (parameters, query) => {
    expect(toUrlPath(parameters)).toBe(`/ui/results${query}`);
  });
});
