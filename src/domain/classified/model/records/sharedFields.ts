import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { OwnerTypes } from '@/core/classified/OwnerTypes';
import type { Advantage } from '../attributes/Advantage';
import type { AttributesResponse } from '../attributes/ClassifiedAttributes';
import type { ClassifiedsTypes } from '../categories/ClassifiedsTypes';
import type { ClassifiedModerationStatus } from '../statuses/ClassifiedModerationStatus';
import type { ClassifiedPaymentStatus } from '../statuses/ClassifiedPaymentStatus';
import type { ClassifiedPublicationStatus } from '../statuses/ClassifiedPublicationStatus';
import type { StatusResponse } from '../statuses/wrappedStatus';

/** Any other value, or none: the author manages the ad in the application. */
export const HandledByEnum = { PRO: 'pro' } as const;

/** The current endpoints know an ad by its uuid; web links and the older endpoints, by its slug. */
export interface ClassifiedKeys {
  uuid: string;
  slug: string;
}

/** The same in both forms of the service and in both records. */
export interface PlainFields extends Partial<ClassifiedKeys> {
  category?: CategoryEnum;
  type?: ClassifiedsTypes;
  title?: string;
  description?: string;
  /** An ISO code. */
  currency?: string;
  city?: string;
  zip?: string;
  /** The ad's web page. */
  url?: string;
  /** The main picture. */
  imageUrl?: string;
  nbPhotosToDisplay?: number;
  nbUploadedPhotos?: number;
  nbMessages?: number;
  nbVisits?: number;
  phoneNumber?: string;
  /** The professional profile that the ad belongs to. */
  profileId?: string;
  handledBy?: string;
  /** The ad is paused until its owner has answered. */
  isBlockedUntilMessagesAnswered?: boolean;

  hasSuperHost?: boolean;
  /** The seconds that the host has to answer a booking request. */
  approvalTime?: number;
  /** Online booking may not be switched off. */
  mustHaveSecureBooking?: boolean;
  tenantFeeApplicable?: boolean;
  tenantFeePayableBy?: 'landlord' | 'tenant' | 'shared';
}

export interface WireFlags {
  anonymous?: boolean;
  favorite?: boolean;
  phoneNumberHidden?: boolean;
  pro?: boolean;
  secureBookingActivated?: boolean;
  smsNotificationEnabled?: boolean;
  urgent?: boolean;
}

/** What both forms of the service have, and the records hold otherwise. */
export interface WireFields extends WireFlags {
  advantage?: string | null;
  attributes?: AttributesResponse | null;
  moderationStatus?: StatusResponse | null;
  paymentStatus?: StatusResponse | null;
  publicationStatus?: StatusResponse<{ removedReason?: string }> | null;
}

/** What both records make of those. */
export interface RecordFields {
  advantage?: Advantage;
  ownerType?: OwnerTypes;
  moderationStatus?: ClassifiedModerationStatus;
  paymentStatus?: ClassifiedPaymentStatus;
  publicationStatus?: ClassifiedPublicationStatus;
  isAnonymous?: boolean;
  isPro?: boolean;
  isUrgent?: boolean;
  /** Online booking and payment are on. */
  isSecureBookingActivated?: boolean;
  isTenantPackActive?: boolean;
}

/** The days in which only holders of a tenant pack see a rental. */
export interface TenantPack<Time> {
  startDate?: Time;
  endDate?: Time;
}
