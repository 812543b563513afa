/*
 * Checks the built filter tables through the functions that read them, so a changed requirement,
 * chip or label shows up as a different outcome for some search. One configuration, built on load
 * with the radius flag on, is shared by the tests and only read. Tests that need another flag or
 * language build their own. The active language outlives a test, so it is put back to French after
 * each one.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import type { ActiveFilters } from '../filters/ActiveFilters';
import { generateMatchingFilterConfig } from '../filters/applicableFilters';
import { ClassifiedSearchFiltersConfigHelper } from '../filters/ClassifiedSearchFiltersConfigHelper';
import type { FilterConfig, SelectFilterConfig } from '../filters/FilterConfig';
import { configFilterValueLabelByValue } from '../filters/filterValues';
import { matchRequirement } from '../filters/requirements';
import { ClassifiedSearchFiltersConfigFr } from './ClassifiedSearchFiltersConfigFr';
import { getClassifiedSearchFiltersConfig } from './getClassifiedSearchFiltersConfig';

const { getConfigByFieldName, getCategoryInfoById } = ClassifiedSearchFiltersConfigHelper;
/**
 * Built while the module loads, before a test can switch the language, and its texts keep the
 * language of that moment.
 */
const config = getClassifiedSearchFiltersConfig({ [NewFeaturesEnum.SEARCH_CLASSIFIED_RADIUS_10_KM_BY_DEFAULT]: true });

const applying = (search: ActiveFilters) => generateMatchingFilterConfig(search, config.filters);
/**
 * The cast only opens `values`: the kind of filter isn't checked, and a name that matches no
 * definition throws here.
 */
const labelsOf = (name: string, filters: FilterConfig[]) =>
  configFilterValueLabelByValue((getConfigByFieldName(name, filters) as SelectFilterConfig).values);
const adTypes = (getConfigByFieldName('type', config.filters) as SelectFilterConfig).values;

// Returning the promise makes the runner wait for the switch back before the next test starts.
afterEach(() => changeLanguage('fr_FR'));

test('every category can be chosen, and in none do two filters share a field or a parameter', () => {
  for (const category of Object.values(CategoryEnum)) {
    expect(getCategoryInfoById(category, config.filters)).toMatchObject({ value: category });

    for (const { value: type } of adTypes) {
      // Some filters depend on the kind of property: `home` brings in the rooms and energy fields,
      // so their names are compared too.
      const search = { category, type, realestate_property_type: ['home'] } as ActiveFilters;
      // Leaving out the first letter of the suffix catches `queryParameterName` as well as
      // `minQueryParameterName`. The category is part of each text, so a failure tells where the
      // clash is.
      const names = applying(search)
        .flatMap((filter) => Object.entries(filter))
        .filter(([key]) => /^fieldName$|ueryParameterName$/.test(key))
        .map(([key, name]) => `${category} ${key} ${name}`);
      expect(names).toEqual([...new Set(names)]);
    }
  }
});

test.each([
  ['realestate', 10],
  ['vacations__guest_rooms', 10],
  ['home__furniture', 5],
  ['', 5],
] as const)('in "%s" the radius starts at %d km, and at 0 without the flag', (category, defaultRadius) => {
  const locations = ({ filters } = config) =>
    generateMatchingFilterConfig({ category }, filters).filter(({ type }) => type === 'location');

  // An array must match in length too, so this also requires that exactly one location definition
  // applies.
  expect(locations()).toMatchObject([{ defaultRadius }]);
  expect(locations(getClassifiedSearchFiltersConfig())).toMatchObject([{ defaultRadius: 0 }]);
});

// An empty category is not a missing one: the fourth search gets its chips because the empty text
// is listed beside the exchange categories. Exchanged furniture meets no entry at all.
test.each<[ActiveFilters, string | undefined]>([
  [{ type: 'offering' }, 'category location price'],
  [
    { category: 'vacations__guest_rooms', type: 'offering' },
    'location vacations_rentals_dates min_nb_sleeping_place vacations_guest_rooms_nightly_price',
  ],
  [{ category: 'job__internship', type: 'offering' }, 'category location job_monthly_salary'],
  [{ category: '', type: 'exchange' }, 'category location'],
  [{ category: 'home__furniture', type: 'exchange' }, undefined],
])('the chips of %j', (search, names) => {
  const shortcut = config.suggestedFiltersShortcuts.find(({ requirement }) => matchRequirement(requirement, search));
  expect(shortcut?.fieldNameList.join(' ')).toBe(names);
});

test.each([
  ['', 'offering looking_for give lending'],
  ['vacations__rentals', 'offering looking_for exchange'],
  ['vacations__guest_rooms', 'offering looking_for exchange'],
  ['realestate__rent', 'offering looking_for exchange lending'],
  ['non_profit', 'offering looking_for exchange give lending'],
  ['animals', 'offering looking_for give'],
])('the types offered in "%s"', (category, types) => {
  const offered = adTypes.filter(({ requirement }) => matchRequirement(requirement, { category }));
  expect(offered.map(({ value }) => value).join(' ')).toBe(types);
});

test('rooms and energy are asked of dwellings only, and no land is shared', () => {
  const fieldsFor = (...realestate_property_type: string[]) =>
    applying({ category: 'realestate__sale', realestate_property_type }).map(({ fieldName }) => fieldName);

  // For a list, one member that matches is enough, so `home` beside `land` brings these three
  // fields back.
  expect(fieldsFor('land', 'home').filter((name) => !fieldsFor('land').includes(name))).toEqual([
    'realestate_nb_rooms',
    'realestate_energy_class',
    'realestate_greenhouse_gas',
  ]);
  // `applying` has to come first: the lookup by name takes the first definition, whether it
  // applies or not.
  expect(labelsOf('realestate_property_type', applying({ category: 'realestate__rent' })).land).toBe('Terrain');
  expect(labelsOf('realestate_property_type', applying({ category: 'realestate__share' })).land).toBeUndefined();
});

test('men and women have the same sizes with figures of their own', () => {
  expect(labelsOf('clothing_men_size', config.filters)).toMatchObject({
    m: 'M (EU\u00a0: 48-50 / UK\u00a0: 38 / US\u00a0: 40)',
    'sh50+': '50',
  });
  expect(labelsOf('clothing_women_size', config.filters).m).toBe('M (EU\u00a0: 38 / UK\u00a0: 10 / US\u00a0: 6)');
});

test('labels are in the language of the build, but those of start-up are French whenever they are first read', async () => {
  // Built before the switch and without flags. The comparison below covers every value, so a
  // default radius of 10 would make it fail.
  const french = getClassifiedSearchFiltersConfig();
  await changeLanguage('en_GB');
  const { filters } = getClassifiedSearchFiltersConfig();

  expect(ClassifiedSearchFiltersConfigFr).toEqual(french);
  expect(french.filters[0].label).toBe('Catégorie');
  // Order and further filters are ignored here. `icuLabel` is still a key in English, because it
  // is formatted with its number when shown.
  expect(filters).toEqual(
    expect.arrayContaining(
      [
        { label: 'Location', radiusLabel: 'Within a radius of' },
        { label: 'Dates', startedAtLabel: 'Arrival', endedAtLabel: 'Departure' },
        { label: 'Year of registration', minLabel: 'Minimum year', maxLabel: 'Max year' },
        { label: 'Number of travelers', icuLabel: 'min_nb_sleeping_place.label' },
        { label: 'Latitude min' },
      ].map((texts) => expect.objectContaining(texts)),
    ),
  );
});
