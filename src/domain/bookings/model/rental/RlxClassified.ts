import type { EquipmentGroup } from '@/services/vacation/vacationAnswers';

type RentalServices = Record<'animals' | 'bedding' | 'towels' | 'cleaning' | 'pmrAccess' | 'parking', boolean>;

/** A holiday rental as its guest's screens read it, whichever of the three sources it came from. */
export interface RlxClassified {
  /** The ad's uuid. */
  id: string;
  slug: string;
  /** In the words of its source. Screens look for "paused" and "published". */
  status?: string;
  coverPhoto?: string;
  title: string;
  description: string;
  /** The vacation service tells neither these two nor `isPaused`. */
  isFavorite?: boolean;
  /** An ISO code. */
  currency?: string;
  photos: string[];
  /** A rental without coordinates stands on `DEFAULT_LOCATION`. */
  location: { city: string; countryCode: string; zip: string; latitude: number; longitude: number };
  details: RentalServices & {
    nbSleepingPlaces: number;
    nbBedrooms: number;
    /** "HH:mm:ss". */
    arrivalTime?: string;
    departureTime?: string;
    /** The type of residence: "primary", "secondary" or "other". */
    propertyType?: string;
    /** When it was published, in ISO 8601; empty when unknown. */
    displayTime: string;
    registrationNumber: string;
  };
  /** "super host", "urgent", an advantage and, from the vacation service alone, "special offer". */
  labels: string[];
  owner: { id: string; firstName: string; fullName: string; avatarUrl: string };
  equipments: EquipmentGroup[];
  hasOnlinePayment?: boolean;
  /** Until its host has answered the waiting messages. */
  isPaused?: boolean;
  url?: string;
}

export type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export interface RlxClassifiedResponse extends Nullable<{
  status: string;
  coverPhoto: string;
  title: string;
  photos: string[];
  labels: string[];
  hasOnlinePayment: boolean;
  url: string;
  location: Nullable<{ city: string; alpha2CountryCode: string; zip: string; latitude: number; longitude: number }>;
  owner: Nullable<{ id: string; firstName: string; fullName: string; details: Nullable<{ avatarUrl: string }> }>;
  details: Nullable<
    Record<'bedding' | 'towels' | 'cleaning' | 'PMRAccess' | 'parking', { isIncluded?: boolean }> & {
      description: string;
      nbSleepingPlaces: number;
      nbBedrooms: number;
      arrivalTime: string;
      departureTime: string;
      residenceType: string;
      displayDate: string;
      registrationNumber: string;
      animals: { isAllowed?: boolean };
      equipmentsByCategory: EquipmentGroup[];
    }
  >;
}> {
  id: string;
  slug: string;
}

/** Free nights of a host's summer, on which the service suggests a discount. */
export interface DiscountPeriod {
  classifiedId: string;
  title: string;
  nbNightsAvailable: number;
  from: string;
  to: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getVacationClassified: RlxClassifiedResponse;
    getDiscountModalIncentivePeriod: DiscountPeriod;
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    RlxClassified: RlxClassified;
  }
}
