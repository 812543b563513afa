/*
 * Checks how attributes from the wire are held, that labels follow the language, and how a job's
 * sector becomes an activity. The language is state shared by the tests, so it is set back after
 * each of them.
 */
import { changeLanguage } from '@/i18n/changeLanguage';
import { AdvantageUtils } from './Advantage';
import { getContractTypeTranslation } from './ContractType';
import { EquipmentOptionsDict, EquipmentOptionsList } from './Equipment';
import { translateBusinessSectorToActivitySector } from './KnownActivityCategory';
import { normalizeAttributes } from './normalizeAttributes';
import { PropertyTypeOptionRealEstateLiving } from './PropertyType';

// Without this, a failure in the middle of the language test would leave English on for the tests
// after it.
afterEach(() => changeLanguage('fr'));

test.each([
  [undefined, {}],
  [{}, { equipments: [], defaultMinimumNights: 1 }],
  [
    { furnished: false, defaultMinNights: 0 },
    { equipments: [], isFurnished: false, defaultMinimumNights: 0 },
  ],
  [
    {
      businessSector: 'OTHER',
      contractType: 'CDI',
      propertyType: 'unknown',
      equipments: ['freeWifi', 'unknown', 'sauna', 'freeWifi'],
    },
    { businessSector: 'other', equipments: ['freeWifi', 'freeWifi'], defaultMinimumNights: 1 },
  ],
])('the attributes %j are held as %j', (wire, held) => {
  // `toEqual` ignores keys that are undefined, so 'CDI' and the 'unknown' property type pass as
  // absent although their keys exist in the result.
  expect(normalizeAttributes(wire)).toEqual(held);
});

test('labels follow a change of language, also in the lists that were built before it', async () => {
  // A function, so that the labels are read again after the change. The lists themselves were
  // built once, on import.
  const read = () => [
    getContractTypeTranslation('internship'),
    EquipmentOptionsDict.garden.label,
    EquipmentOptionsList[13].label,
    PropertyTypeOptionRealEstateLiving[1].label,
    AdvantageUtils.getTranslation('exclusivity'),
  ];
  expect(read()).toEqual(['Stage', 'Jardin', 'Pas d’équipements', 'Maison', 'Exclusivité QVL']);
  await changeLanguage('en_US');
  expect(read()).toEqual(['Internship', 'Garden', 'No amenities', 'Home', 'QVL exclusive']);
});

test.each([
  ['hotel_restaurant', 'tourism__leisure_activities'],
  ['logistics_transport', 'moving_house'],
  ['energy', 'other'],
  [undefined, 'other'],
] as const)('the author of a job in %s works in %s', (sector, activity) => {
  expect(translateBusinessSectorToActivitySector(sector)).toBe(activity);
});
