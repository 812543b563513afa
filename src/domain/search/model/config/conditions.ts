/*
 * Describes as plain data when a filter or a choice applies. A condition names a field and a list
 * of values, and allOf and anyOf nest conditions into a tree; nothing is evaluated here. The
 * category lists are spread into one another, so a category added to JOBS also reaches
 * SALARIED_JOBS, WITHOUT_PRICE and WITHOUT_LENDING.
 */
import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { FilterFieldName } from '../filters/ActiveFilters';
import type { FilterCondition, FilterRequirement } from '../filters/FilterConfig';

/** "job__childcare" is in no tree any more, but a saved search may still name it. */
export type Categories = readonly (CategoryEnum | '' | 'job__childcare')[];

// These are not the groups of the ad model: they hold "vacations" itself, and leave new properties out.
export const VACATIONS: Categories = ['vacations', 'vacations__rentals', 'vacations__guest_rooms'];
export const REAL_ESTATE: Categories = ['realestate', 'realestate__sale', 'realestate__rent', 'realestate__share'];
export const REAL_ESTATE_AND_VACATIONS: Categories = [...VACATIONS, ...REAL_ESTATE];
/**
 * The parent 'vehicles', boats and accessories are not in it, so filters limited to this list,
 * such as mileage, don't cover them.
 */
export const VEHICLES: Categories = ['vehicles__cars', 'vehicles__bikes', 'vehicles__classic'];
export const JOBS: Categories = [
  'job',
  'job__civic_service',
  'job__exchange',
  'job__full_time',
  'job__internship',
  'job__replacement',
];
/**
 * WITHOUT_PRICE spreads this list, so a category added here gets the salary filter and loses the
 * price filter together.
 */
export const SALARIED_JOBS: Categories = [...JOBS, 'job__childcare'];

/** These have a rent, a rate or a salary instead. */
export const WITHOUT_PRICE: Categories = [
  'realestate__rent',
  'realestate__share',
  ...VACATIONS,
  ...SALARIED_JOBS,
  'service__childcare',
];

export const EXCHANGE_CATEGORIES: Categories = [
  'vacations__rentals',
  'vacations__guest_rooms',
  'realestate__rent',
  'non_profit',
];

export const WITHOUT_LENDING: Categories = [
  // A home may be lent for a while.
  ...REAL_ESTATE_AND_VACATIONS.filter((category) => category !== 'realestate__rent'),
  ...JOBS,
  'animals',
  'service',
  'service__childcare',
  'service__teaching',
  'service__car_sharing',
  'service__one_time',
  'service__events',
  'event',
  'event__travel',
  'event__tickets',
  'event__private_sales',
];

/**
 * The values are copied, so a condition never shares its array with the lists above. With
 * shouldMatch false, the same list names the values to keep out.
 */
const condition = (fieldName: FilterFieldName, values: readonly string[], shouldMatch = true): FilterCondition => ({
  type: 'condition',
  fieldName,
  values: [...values],
  shouldMatch,
});

export const allOf = (...requirements: FilterRequirement[]): FilterRequirement => ({ type: 'and', requirements });
export const anyOf = (...requirements: FilterRequirement[]): FilterRequirement => ({ type: 'or', requirements });

export const categoryIn = (categories: Categories) => condition('category', categories);
export const categoryNotIn = (categories: Categories) => condition('category', categories, false);
export const typeIn = (...types: ClassifiedsTypes[]) => condition('type', types);

export const isOfferedOrWanted = typeIn('offering', 'looking_for');
/**
 * Tests the property type alone. A filter that also depends on the category or the ad type
 * combines it through allOf.
 */
export const hasRooms = condition('realestate_property_type', ['apartment', 'home', 'other']);

/**
 * For ['clothing__men'] this gives an "and" of two conditions: category among ['clothing__men'],
 * and type among ['offering'].
 */
export const offerIn = (categories: Categories) => allOf(categoryIn(categories), typeIn('offering'));
export const offerOrRequestIn = (categories: Categories) => allOf(categoryIn(categories), isOfferedOrWanted);
export const offerRequestOrGiftIn = (categories: Categories) =>
  allOf(categoryIn(categories), typeIn('offering', 'looking_for', 'give'));
