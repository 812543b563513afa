import type { LocationValue } from '@/domain/location/model/LocationValue';
import type { ClassifiedAttributes } from '../attributes/ClassifiedAttributes';
import type { AdsVisibility, Audience } from '../statuses/AdsVisibility';
import type { ClassifiedStatus } from '../statuses/ClassifiedStatus';
import type { ClassifiedKeys, PlainFields, RecordFields, TenantPack, WireFields } from './sharedFields';

export interface PictureItem {
  uri: string;
  type: string;
  /** Tells the items of a list apart. Each reading of the ad draws new ones. */
  key: string;
}

/** The amount is a text, since a form holds it while it is typed. Whole units, never hundredths. */
export interface PricePair {
  price: string;
  currency: string;
}

export interface ClassifiedOwner {
  uuid: string;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  gender?: 'female' | 'male';
  avatarUrl?: string;
}

interface CurrentFields extends PlainFields {
  /** ISO 8601, with its offset. */
  displayDate?: string;
  owner?: ClassifiedOwner;
  tenantPack?: TenantPack<string>;
}

/** One ad in full, flat: what the detail shows and what the creation flow fills in, so any field may be missing. */
export interface NewClassified extends CurrentFields, RecordFields, ClassifiedAttributes {
  location?: LocationValue;
  photos?: PictureItem[];
  price?: PricePair;
  status?: ClassifiedStatus;
  visibility?: AdsVisibility;
  /** What `visibility` was read from. */
  servedAudiences?: Audience[];
  isFavorite?: boolean;
  isPhoneNumberHidden?: boolean;
  isSmsNotificationEnabled?: boolean;
  /** Its calendar's, where `defaultPrice` is that of a week. Only ever read. */
  defaultPricePerNight?: number;
}

/** An ad that came from the service has its uuid and its slug. */
export type FetchedClassified = NewClassified & ClassifiedKeys;

export type ClassifiedField = keyof NewClassified;

/** A form holds null where a member emptied a field. */
export type ClassifiedForm = { [Field in ClassifiedField]?: NewClassified[Field] | null };

interface LocationResponse {
  address?: string;
  latitude?: number;
  longitude?: number;
  osmId?: number | null;
  osmType?: string | null;
  placeId?: string | null;
  countryCode?: string;
}

/** The service's current form of an ad. */
export interface NewClassifiedResponse extends CurrentFields, WireFields {
  /** The service writes an empty record as an empty list. */
  location?: LocationResponse | [] | null;
  photos?: string[] | null;
  price?: number | null;
  ownerType?: string | null;
  status?: string | null;
  visibility?: Audience[] | null;
}

export type FetchedClassifiedResponse = NewClassifiedResponse & ClassifiedKeys;

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getNewClassified: FetchedClassifiedResponse;
    createClassified: FetchedClassifiedResponse;
    updateClassified: FetchedClassifiedResponse;
    publishClassified: FetchedClassifiedResponse;
    unpublishClassified: FetchedClassifiedResponse;
  }
}

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    NewClassified: NewClassified;
  }
}
