import type { BusinessSector } from './BusinessSector';
import type { ContractType } from './ContractType';
import type { EducationLevel } from './EducationLevel';
import type { Equipment } from './Equipment';
import type { MinimumExperience } from './MinimumExperience';
import type { PropertyType } from './PropertyType';
import type { ResidenceType } from './ResidenceType';
import type { WorkingTimeType } from './WorkingTimeType';

/** The unit of a rental's price. */
export const PRICE_TYPE = { DAY: 'day', WEEK: 'week' } as const;
export type PRICE_TYPE = (typeof PRICE_TYPE)[keyof typeof PRICE_TYPE];

export const RentalContractType = {
  FURNISHED_LEASE: 'furnished_lease',
  UNFURNISHED_LEASE: 'unfurnished_lease',
  MOBILITY_LEASE: 'mobility_lease',
  SUBLEASE: 'sublease',
  OTHER: 'other',
} as const;
export type RentalContractType = (typeof RentalContractType)[keyof typeof RentalContractType];

export type EnergyClass = 'A' | 'B' | 'C' | 'D' | 'E' | 'F' | 'G' | 'NA' | 'IP';

/** A unit for sale in a new-build programme. */
export interface RealEstateLot {
  typeLabel: string;
  /** Whole units, as a text. */
  price: string;
  currency: string;
  squareMeter: number;
}

/** Held as the service sends them. Days are "YYYY-MM-DD", times "HH:mm:ss", amounts in units of the ad's currency. */
export interface PlainAttributes {
  nbPieces?: number;
  nbRooms?: number;
  nbBedrooms?: number;
  nbSquareMeters?: number;
  dpe?: EnergyClass;
  ges?: EnergyClass;
  dpeDate?: '<01-07-2021' | '>30-06-2021';
  /** The address of an agency's fee schedule. */
  feeSchedule?: string;
  openToAgencyCalls?: boolean;
  openToRoomates?: boolean;
  /** For a month. */
  rentalCharge?: number;
  rentalContractType?: RentalContractType;
  rentalAvailabilityDate?: string;
  isInvestorEligible?: boolean;
  listings?: RealEstateLot[];
  realEstateCompany?: { name?: string; logoUrl?: string };

  nbSleepingPlaces?: number;
  arrivalTime?: string;
  departureTime?: string;
  defaultPrice?: number;
  defaultPriceType?: PRICE_TYPE;
  registrationNumber?: string;

  birthday?: string;
  eventDate?: string;
  nbChildren?: number;
  nbGuests?: number;
  nbPlaces?: number;
  nbTickets?: number;
  nbKilometers?: number;
  yearOfCirculation?: number;
  purchaseYear?: number;
  size?: string;
  /** The author of a job ad wants their network told by e-mail. */
  brellanNetworkNotificationEnabled?: boolean;
}

interface EnumAttributes {
  businessSector?: BusinessSector;
  contractType?: ContractType;
  educationLevel?: EducationLevel;
  minimumExperience?: MinimumExperience;
  workingTimeType?: WorkingTimeType;
  propertyType?: PropertyType;
  residenceType?: ResidenceType;
}

/** The fields that belong to an ad's category. */
export interface ClassifiedAttributes extends PlainAttributes, EnumAttributes {
  equipments?: Equipment[];
  isFurnished?: boolean;
  defaultMinimumNights?: number;
}

/** The service may know values that this version doesn't. */
export interface AttributesResponse extends PlainAttributes, Partial<Record<keyof EnumAttributes, string | null>> {
  equipments?: string[] | null;
  furnished?: boolean;
  defaultMinNights?: number | null;
}
