/*
 * Checks how values are looked up, labelled and pruned in the real French category tree, and how
 * saved corners and dates from outside are read.
 */
import { ClassifiedSearchFiltersConfigFr } from '../config/ClassifiedSearchFiltersConfigFr';
import { savedSearchHasABoundingBox } from './ActiveFilters';
import { ClassifiedSearchFiltersConfigHelper } from './ClassifiedSearchFiltersConfigHelper';
import type { CategoryFilterConfig } from './FilterConfig';
import { configFilterValueLabelByValue, filterConfigFilterValueByPredicate } from './filterValues';
import { readDateRange } from './readDateRange';

const { getCategoryInfoById, getConfigByFieldName } = ClassifiedSearchFiltersConfigHelper;
const { filters } = ClassifiedSearchFiltersConfigFr;
const tree = (getConfigByFieldName('category', filters) as CategoryFilterConfig).values;

// `realestate` names both a group and its first member, and the member's label wins. The empty id
// finds no category yet has a label, and `constructor` must not reach an inherited property.
test.each([
  ['realestate__share', 'Colocations', 'Colocations'],
  ['realestate', 'Toute la catégorie', 'Toute la catégorie'],
  ['', undefined, 'Toutes les catégories'],
  ['constructor', undefined, undefined],
])('the category "%s" is looked up as %s and labelled %s', (id, found, label) => {
  expect(getCategoryInfoById(id, filters)?.label).toBe(found);
  expect(configFilterValueLabelByValue(tree)[id]).toBe(label);
});

test('a pruned group goes with its members, and the tree stays whole', () => {
  // `home__diy` passes the test but its group `home` doesn't, so both go.
  const kept = ['vacations', 'vacations__rentals', 'home__diy', 'non_profit'];

  expect(filterConfigFilterValueByPredicate(tree, ({ value }) => kept.includes(value))).toMatchObject([
    { label: 'Vacances', values: [{ value: 'vacations' }, { value: 'vacations__rentals' }] },
    { value: 'non_profit' },
  ]);
  // Pruning works on copies: a category left out above is still in the shared tree.
  expect(getCategoryInfoById('vacations__guest_rooms', filters)).toBeDefined();
});

test.each([
  ['', true],
  [undefined, false],
  [null, false],
])('a saved search whose fourth corner is %p has a box: %p', (longitude_max, hasBox) => {
  const search = { latitude_min: '0', latitude_max: '1', longitude_min: '0', longitude_max };
  expect(savedSearchHasABoundingBox(search)).toBe(hasBox);
});

// A bare day parsed by `Date` is midnight in UTC, still 30 June west of Greenwich. The second text
// may name 2 July there, yet is 1 July locally. Months count from 0.
test.each([
  ['2024-07-01', new Date(2024, 6, 1)],
  [new Date(2024, 6, 1, 22, 30).toISOString(), new Date(2024, 6, 1)],
  ['demain', undefined],
])('an arrival written %s is read as the local day', (startDate, start) => {
  expect(readDateRange({ startDate })).toEqual({ start, end: undefined });
});
