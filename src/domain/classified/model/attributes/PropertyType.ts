/*
 * Defines the kinds of property and the choices offered in three situations. Converters accept the
 * full list, while the option groups name their own subset, so a kind can be valid without being
 * on offer.
 */
import { oneOf, optionsOf } from '@/core/wireEnum';
import { propertyTypeText } from './texts';

export const PropertyType = {
  APARTMENT: 'apartment',
  CAR_PARK: 'carPark',
  CHALET: 'chalet',
  COMMERCIAL_PREMISES: 'commercialPremises',
  COTTAGE: 'cottage',
  HOME: 'home',
  LAND: 'land',
  OTHER: 'other',
  STUDIO: 'studio',
  VILLA: 'villa',
} as const;
export type PropertyType = (typeof PropertyType)[keyof typeof PropertyType];

export const normalizePropertyType = oneOf(PropertyType);
export const toPropertyTypeResponse = oneOf(PropertyType, 'unknown' as const);

export const getPropertyTypeTranslation = (value: PropertyType) => propertyTypeText(value);

/**
 * The options come in the order of the arguments, so that order is what a reader sees: 'home' is
 * at index 1 of the living group.
 */
const group = (...types: PropertyType[]) => optionsOf(types, getPropertyTypeTranslation);

// A studio is read and written, but offered nowhere.
export const PropertyTypeOptionRealEstateAll = group(
  'apartment',
  'home',
  'land',
  'carPark',
  'commercialPremises',
  'other',
);
export const PropertyTypeOptionRealEstateLiving = group('apartment', 'home', 'commercialPremises', 'other');
export const PropertyTypeOptionVacationsRentalsAll = group('apartment', 'home', 'cottage', 'villa', 'chalet', 'other');
