import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { businessSectorText } from './texts';

export const BusinessSector = {
  AGRICULTURE_FISHING: 'agriculture_fishing',
  ART_CULTURE_LEISURE: 'art_culture_leisure',
  INSURANCE_BANKING_FINANCE: 'insurance_banking_finance',
  BUILDING_CONSTRUCTION: 'building_construction',
  RETAIL_DISTRIBUTION: 'retail_distribution',
  COMMUNICATION_ADVERTISING: 'communication_advertising',
  CONSULTING_AUDITING: 'consulting_auditing',
  EDUCATION_TRAINING: 'education_training',
  ENERGY: 'energy',
  HOTEL_RESTAURANT: 'hotel_restaurant',
  IT_TELECOMMUNICATIONS: 'it_telecommunications',
  INDUSTRIAL: 'industrial',
  LOGISTICS_TRANSPORT: 'logistics_transport',
  MEDICAL_HEALTH: 'medical_health',
  PUBLIC_PARAPUBLIC: 'public_parapublic',
  BUSINESS_SERVICES: 'business_services',
  TOURISM: 'tourism',
  OTHER: 'other',
} as const;
export type BusinessSector = (typeof BusinessSector)[keyof typeof BusinessSector];

export const normalizeBusinessSector = oneOf(BusinessSector, BusinessSector.OTHER);
export const toBusinessSectorResponse = normalizeBusinessSector;

export const getBusinessSectorTranslation = (value: BusinessSector) => businessSectorText(value);
export const BusinessSectorOptionsList = optionsOf(BusinessSector, businessSectorText);
/** @public */
export const BusinessSectorOptionsDict = byValue(BusinessSectorOptionsList);
