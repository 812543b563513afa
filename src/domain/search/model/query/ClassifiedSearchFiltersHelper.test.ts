/*
 * Checks the query that `toApiModel` builds with the French configuration, as whole objects rather
 * than single parameters. The first table covers how filter values become parameters, the second
 * how a place becomes ids or a circle, and the third when the map's area is sent. The rows for
 * places also choose whether the feature flag is on, because that changes the answer for Google
 * places.
 */
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { googlePlace, qvlPlace } from '@test/searchPlaces';
import { ClassifiedSearchFiltersConfigFr as config } from '../config/ClassifiedSearchFiltersConfigFr';
import type { ActiveFilters } from '../filters/ActiveFilters';
import { ClassifiedSearchFiltersHelper } from './ClassifiedSearchFiltersHelper';

const { toApiModel } = ClassifiedSearchFiltersHelper;

// The spy on the flag service is set anew in each row for places. Restoring it keeps one row's
// answer from leaking into the third table, which sets none.
afterEach(() => jest.restoreAllMocks());

// In the price rows both filters write `minPrice` and `maxPrice`. `{ min: 100 }` then `{ max: 900
// }` leaves an undefined minimum over the 100, so 900 goes out alone. An undefined second price is
// dropped before it is read, so the 100 survives.
test.each<[string, ActiveFilters, object]>([
  [
    'each kind of filter goes under its parameter',
    {
      category: '',
      type: 'offering',
      language: ['en', 'fr'],
      terms: 'table',
      vacations_discount: false,
      min_nb_sleeping_place: 4,
      vehicles_registration_year: { min: 0 },
    },
    {
      category: '',
      type: 'offering',
      rootLocales: ['en', 'fr'],
      terms: 'table',
      hasDiscount: false,
      minNbSleeps: 4,
      minYear: 0,
    },
  ],
  ['"all" is no type', { type: 'all' }, {}],
  ['the last price decides on both bounds', { price: { min: 100 }, realestate_rent: { max: 900 } }, { maxPrice: 900 }],
  ['a price without a value decides nothing', { price: { min: 100 }, realestate_rent: undefined }, { minPrice: 100 }],
  ['what a form emptied is not sent', { price: { min: null, max: 5 }, owner_type: null } as never, { maxPrice: 5 }],
  [
    'a day stays that day, and a timestamp is the local one',
    { vacations_rentals_dates: { startDate: '2024-07-01', endDate: new Date(2024, 6, 8, 22, 30).toISOString() } },
    { availabilityDateFrom: '2024-07-01', availabilityDateTo: '2024-07-08' },
  ],
])('%s', (_, search, query) => {
  // The strict comparison also fails on a key that holds undefined, so it proves that absent
  // parameters are removed and not just empty.
  expect(toApiModel(search, config)).toStrictEqual(query);
});

/**
 * The expected radius is what was asked for plus the place's own reach: a city with 10 expects 13,
 * an island with 0 expects 3.
 */
const circle = (radius: number) => ({ lat: 45.7, lon: 4.8, radius });
const googlePlaceIds = ['ChIJabc'];
/**
 * With an extent of 14 in its raw data, this island expects 10 + 14 = 24 instead of the 13 that a
 * reach of 3 would give.
 */
const wideIsland = { ...qvlPlace(), rawInfos: { ...qvlPlace('island').rawInfos, radius: 14 } };
const withoutCentre = (place: LocationValue) => ({ ...place, coordinate: {} }) as LocationValue;

test.each<[string, LocationValue, number, boolean, object]>([
  ['a city', qvlPlace('city'), 0, true, { osmIds: ['1003'] }],
  ['a city with a radius', qvlPlace('city'), 10, true, circle(13)],
  ['an island', qvlPlace('island'), 0, true, circle(3)],
  ['an island of known extent', wideIsland, 10, true, circle(24)],
  ['an unknown kind', qvlPlace('hamlet'), 0, false, circle(3)],
  ['a Google place, mixed', googlePlace('neighborhood'), 10, true, { googlePlaceIds, radius: 10 }],
  ['a Google city', googlePlace('locality'), 0, false, { googlePlaceIds }],
  ['a Google city with a radius', googlePlace('locality'), 10, false, circle(13)],
  ['a Google neighbourhood', googlePlace('neighborhood'), 0, false, circle(3)],
  ['a Google point without id', { ...googlePlace(), id: '', rawInfos: undefined }, 5, true, circle(8)],
  ['a place of no geocoder', { ...googlePlace(), provider: 'local', rawInfos: undefined }, 5, true, {}],
  ['a city without centre', withoutCentre(qvlPlace()), 10, true, { osmIds: ['1003'], radius: 10 }],
  ['a Google city without centre', withoutCentre(googlePlace()), 10, false, { googlePlaceIds, radius: 10 }],
])('the parameters of %s', (_, locationValue, radius, isMixed, query) => {
  // Only this one flag is ever on, and only in mixed rows. It makes no difference to platform
  // places, nor to a Google point without id, since `buildLocationProps` returns before asking for
  // it.
  jest
    .spyOn(FeatureFlagService, 'isFeatureFlagUsed')
    .mockImplementation((id) => isMixed && id === 'search-classified__mixed-strategy-location');
  expect(toApiModel({ location: { locationValue, radius } }, config)).toStrictEqual(query);
});

test.each<[ActiveFilters['category'], LocationValue | undefined, boolean]>([
  ['vacations__rentals', undefined, true],
  ['vacations__rentals', googlePlace('locality'), true],
  ['vacations__rentals', googlePlace('political', 'administrative_area_level_1'), false],
  ['vacations', undefined, false],
  [undefined, undefined, false],
])('the map’s area narrows only rentals outside a region (%#)', (category, locationValue, isSent) => {
  const box = { latitude_min: '43', latitude_max: '44', longitude_min: '-2', longitude_max: '-1' };
  const location = locationValue && { locationValue, radius: 0 };
  const { latitudeMin, latitudeMax, longitudeMin, longitudeMax } = toApiModel({ ...box, category, location }, config);
  // `join` writes undefined as empty text, so four dropped bounds leave three spaces, which `trim`
  // removes. A box that was sent in part would match neither expected text.
  expect([latitudeMin, latitudeMax, longitudeMin, longitudeMax].join(' ').trim()).toBe(isSent ? '43 44 -2 -1' : '');
});
