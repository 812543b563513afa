import type { BusinessSector } from './BusinessSector';

/** The activities of professional profiles that the application tests for; the service has more. */
export const KnownActivityCategory = {
  REAL_ESTATE: 'real_estate',
  CRAFTS_DESIGN: 'crafts__design',
  LEGAL_ACCOUNTING_FINANCE: 'legal__accounting__finance',
  CONSTRUCTION_WORK: 'construction__work',
  LESSON_TUTORING: 'lesson__tutoring',
  TOURISM_LEISURE_ACTIVITIES: 'tourism__leisure_activities',
  COMPUTER_REPAIR: 'computer_repair',
  MOVING_HOUSES: 'moving_house',
  HEALTH_CARE_PROVIDER: 'health_care_provider',
  OTHER: 'other',
} as const;
export type KnownActivityCategory = (typeof KnownActivityCategory)[keyof typeof KnownActivityCategory];

const BY_SECTOR: Partial<Record<BusinessSector, KnownActivityCategory>> = {
  art_culture_leisure: 'crafts__design',
  insurance_banking_finance: 'legal__accounting__finance',
  building_construction: 'construction__work',
  hotel_restaurant: 'tourism__leisure_activities',
  tourism: 'tourism__leisure_activities',
  it_telecommunications: 'computer_repair',
  logistics_transport: 'moving_house',
  medical_health: 'health_care_provider',
};

/** The activity of the profile that is made for the author of a job ad. */
export const translateBusinessSectorToActivitySector = (sector?: BusinessSector | null) =>
  (sector && BY_SECTOR[sector]) || KnownActivityCategory.OTHER;
