/*
 * Builds the lists of values that the search filters offer, such as ad types, rooms, energy
 * classes and sizes. Small builders pair each value with the key of its text, and CHOICES puts the
 * results together when the module loads. Labels are typed by the known text keys, so a misspelt
 * one passed to choice doesn't compile. Some ad types also carry a requirement from conditions,
 * which ties them to certain categories.
 */
import type { FilterListValue, FilterRequirement, FilterTextValue } from '../filters/FilterConfig';
import {
  REAL_ESTATE_AND_VACATIONS,
  EXCHANGE_CATEGORIES,
  WITHOUT_LENDING,
  categoryIn,
  categoryNotIn,
} from './conditions';
import type { FilterTextKey } from './texts';

type Choice = FilterTextValue<FilterTextKey>;

/** The values that have a text under this first step of a key. */
type ValuesOf<Group extends string, Key = FilterTextKey> = Key extends `${Group}.${infer Value}` ? Value : never;

/**
 * The weight is 0 unless given, so lists made by the helpers below without weights are not ranked
 * by them.
 */
export const choice = (value: string, label: FilterTextKey, weight = 0): Choice => ({
  type: 'text',
  value,
  label,
  weight,
});

/**
 * The group takes the value of its first member, so an empty list would throw here, and a new
 * first member changes the value of the group. The shoe group for children, for example, has the
 * value 'sh12'.
 */
export const choiceGroup = (
  label: FilterTextKey,
  weight: number,
  values: Choice[],
): FilterListValue<FilterTextKey> => ({
  type: 'listValues',
  value: values[0].value,
  label,
  weight,
  values,
});

/**
 * NoInfer makes the compiler read the group from the first argument alone and check the values
 * against it. With 'lang' and 'fr', the result has the value 'fr' and the label 'lang.fr'.
 */
const choices = <Group extends string>(group: Group, values: readonly NoInfer<ValuesOf<Group>>[]) =>
  values.map((value) => choice(value, `${group}.${value}` as FilterTextKey));

/** The values are "1", "2"… */
const numberedChoices = (...labels: FilterTextKey[]) => labels.map((label, index) => choice(String(index + 1), label));

/**
 * The requirement is spread in only when there is one, so 'offering' has no such key at all,
 * rather than an undefined one.
 */
const adType = (value: ValuesOf<'type'>, weight: number, requirement?: FilterRequirement): Choice => ({
  ...choice(value, `type.${value}`, weight),
  ...(requirement && { requirement }),
});

/**
 * Both groups end up under the one query parameter clothingSizes, so a shoe size and a clothing
 * size must not share a value. The "sh" prefix sees to that.
 */
const sizeGroups = (clothing: Choice[], shoes: Choice[]) => [
  choiceGroup('labels.clothingSize', 500, clothing),
  choiceGroup('labels.shoeSize', 400, shoes),
];

/**
 * Serves both dpe and ges, so an added class needs a text under each.
 */
const ENERGY_CLASSES = ['A', 'B', 'C', 'D', 'E', 'F', 'G', 'NA', 'IP'] as const;
/**
 * The literal types kept by "as const" let choices check each size. An added size needs a text for
 * women and for men.
 */
const ADULT_SIZES = ['xs', 's', 'm', 'l', 'xl', 'xxl', 'xxxl', '4xl', '5xl', '6xl'] as const;

// prettier-ignore
const ADULT_SHOES = [
  ...choices('shoeSizes', [
    'sh35', 'sh36', 'sh37', 'sh38', 'sh385', 'sh39', 'sh395', 'sh40', 'sh405', 'sh41', 'sh415', 'sh42',
    'sh425', 'sh43', 'sh435', 'sh44', 'sh445', 'sh45', 'sh455', 'sh46', 'sh47', 'sh48', 'sh49',
  ]),
  choice('sh50+', 'shoeSizes.sh50'),
];

// prettier-ignore
export const CHOICES = {
  adTypes: [
    adType('offering', 900),
    adType('looking_for', 899),
    adType('exchange', 898, categoryIn(EXCHANGE_CATEGORIES)),
    adType('give', 897, categoryNotIn(REAL_ESTATE_AND_VACATIONS)),
    adType('lending', 896, categoryNotIn(WITHOUT_LENDING)),
  ],
  ownerTypes: choices('ownerType', ['INDIVIDUAL', 'PRO', 'ASSO']),
  languages: choices('lang', ['fr', 'en']),

  properties: choices('propertyTypes', ['apartment', 'carPark', 'commercialPremises', 'home', 'land', 'other']),
  sharedProperties: choices('propertyTypes', ['apartment', 'commercialPremises', 'home', 'other']),
  rooms: numberedChoices('nbRooms.studio', 'nbRooms.t2', 'nbRooms.t3', 'nbRooms.t4', 'nbRooms.t5', 'nbRooms.t6'),
  bedrooms: numberedChoices(...([1, 2, 3, 4, 5] as const).map((count) => `nb_bedroom.${count}_bedroom` as const)),
  energyClasses: choices('dpe', ENERGY_CLASSES),
  emissionClasses: choices('ges', ENERGY_CLASSES),

  accommodations: choices('accommodationTypes', ['apartment', 'home', 'cottage', 'villa', 'chalet', 'studio', 'other']),
  amenities: choices('amenities', [
    'swimmingPool', 'garden', 'freeWifi', 'petsAllowed', 'bedding', 'washingMachine', 'airConditioning',
    'balcony', 'freeParking', 'towels', 'cleaning', 'dryer', 'pmrAccess',
  ]),

  womenSizes: sizeGroups(choices('clothingSizes', ['xxxs', 'xxs', ...ADULT_SIZES]), ADULT_SHOES),
  menSizes: sizeGroups(choices('menClothingSizes', ADULT_SIZES), ADULT_SHOES),
  childrenSizes: sizeGroups(
    choices('childrenClothingSizes', [
      'prema', 'birth', '1m', '3m', '6m', '9m', '12m', '18m', '24m', '36m',
      '2y', '3y', '4y', '5y', '6y', '7y', '8y', '9y', '10y', '11y', '12y', '13y', '14y', '15y', '16y',
    ]),
    choices('childrenShoeSizes', [
      'sh12', 'sh13', 'sh14', 'sh15', 'sh16', 'sh17', 'sh18', 'sh19', 'sh20', 'sh21', 'sh22', 'sh23', 'sh24', 'sh25',
      'sh26', 'sh27', 'sh28', 'sh29', 'sh30', 'sh31', 'sh32', 'sh33', 'sh34', 'sh35', 'sh36', 'sh37', 'sh38',
      'sh385', 'sh39', 'sh395', 'sh40',
    ]),
  ),
};
