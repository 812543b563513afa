import { getClassifiedSearchFiltersConfig } from '@/domain/search/model/config/getClassifiedSearchFiltersConfig';
import type { ActiveFilters, FilterFieldName } from '@/domain/search/model/filters/ActiveFilters';
import type { FilterConfig } from '@/domain/search/model/filters/FilterConfig';
import { i18n } from '@/i18n/i18n';
import { qvlPlace } from '@test/searchPlaces';
import { countSuffix, shortcutFilters } from './chipsOfSearch';
import { chipText } from './chipText';

const config = getClassifiedSearchFiltersConfig({ 'search-classified_radius_10km_by_default': true });
const filterOf = (name: FilterFieldName) => config.filters.find(({ fieldName }) => fieldName === name)!;

const named = (name: string, radius = 0) => ({ locationValue: { ...qvlPlace(), name }, radius });
const suburb = { ...qvlPlace('suburb'), name: '69003' };
suburb.rawInfos.address = { city: 'Lyon' };

test.each<[FilterFieldName, unknown, string]>([
  ['category', '', 'Catégorie'],
  ['category', 'realestate', 'Immobilier'],
  ['category', 'realestate__sale', 'Ventes immobilières'],
  ['location', named('le mans', 10), 'Le Mans - 10 km'],
  ['location', { locationValue: suburb, radius: 0 }, 'Lyon'],
  ['location', named('A'.repeat(46), 5), `${'A'.repeat(45)}... - 5 km`],
  ['location', named('', 5), 'Localisation - 5 km'],
  [
    'vacations_rentals_dates',
    { startDate: '2024-08-03', endDate: new Date(2024, 7, 10).toISOString() },
    '3 - 10 août 2024',
  ],
  ['vacations_rentals_dates', { endDate: '2024-08-03' }, '03/08/2024'],
  ['vacations_rentals_dates', { startDate: 'soon' }, 'Dates'],
  ['price', { min: 100, max: 500 }, '100 - 500 €'],
  ['price', { min: 100 }, 'min\u00a0: 100 €'],
  ['price', {}, 'Prix'],
  ['event_nb_event_tickets', { max: 4 }, 'max\u00a0: 4'],
  ['realestate_property_type', ['home', 'land', 'other'], 'Maison, +2 plus'],
  ['realestate_property_type', ['castle', 'home'], 'Maison'],
  ['realestate_property_type', 'home', 'Maison'],
  ['realestate_property_type', [], 'Type de bien'],
  ['vacations_nb_bedroom', ['1', '2', '5'], 'Nombre de chambres : 1, +2 plus'],
  ['type', 'looking_for', 'Recherche'],
  ['min_nb_sleeping_place', 2, '2 voyageurs et +'],
  ['min_nb_sleeping_place', 0, 'Nombre de voyageurs'],
])('the chip of %s, case %#', (name, value, text) => {
  expect(chipText(filterOf(name), value)).toBe(text);
});

test('an English price has its sign in front', async () => {
  await i18n.changeLanguage('en-GB');
  expect(chipText(filterOf('price'), { min: 1500, max: 200000 })).toBe('€1,500 - €200,000');
  await i18n.changeLanguage('fr');
});

const sale = { type: 'offering', category: 'realestate__sale' } as const;
const SALE = ['category', 'location', 'price', 'realestate_property_type', 'realestate_area'];

test.each<[ActiveFilters, string[], string]>([
  [{ type: 'offering', category: '', language: ['fr'], price: {} }, ['category', 'location', 'price'], ''],
  [{ type: 'offering', location: named('Lyon') }, ['category', 'location', 'price'], ' 1'],
  [{ ...sale, realestate_property_type: ['land'], realestate_nb_rooms: ['2'] }, SALE, ' 2'],
  [{ ...sale, realestate_property_type: ['home'], realestate_nb_rooms: ['2'] }, [...SALE, 'realestate_nb_rooms'], ' 3'],
  // Left from a search of sales: the rooms fall with the kind of property that they depend on.
  [
    {
      type: 'give',
      category: 'home',
      price: { min: 1 },
      realestate_property_type: ['home'],
      realestate_nb_rooms: ['2'],
    },
    ['category', 'location'],
    ' 1',
  ],
  [{ type: 'give', category: 'realestate' }, [], ' 1'],
  // Whoever looks for a stay can't ask for dates: the form has none, and a search drops them.
  [{ type: 'looking_for', category: 'vacations' }, ['location', 'min_nb_sleeping_place'], ' 1'],
  // But those of a link are at work.
  [
    { type: 'looking_for', category: 'vacations', vacations_rentals_dates: { startDate: '2031-08-03' } },
    ['location', 'vacations_rentals_dates', 'min_nb_sleeping_place'],
    ' 1',
  ],
])('%j has the chips %j and the count "%s"', (search, names, count) => {
  expect(shortcutFilters(search, config).map(({ fieldName }) => fieldName)).toEqual(names);
  expect(countSuffix(search, config.filters)).toBe(count);
});

test.each([
  [10, ' 10'],
  [11, ' +10'],
])('%i filters count as "%s"', (length, count) => {
  const names = Array.from({ length }, (_, index) => `field${index}`);
  const filters = names.map((fieldName) => ({ ...filterOf('category'), fieldName }) as FilterConfig);
  expect(countSuffix(Object.fromEntries(names.map((name) => [name, 'set'])), filters)).toBe(count);
});
