import { normalizeAdvantage } from '../attributes/Advantage';
import { normalizeClassifiedModerationStatus } from '../statuses/ClassifiedModerationStatus';
import { normalizeClassifiedPaymentStatus } from '../statuses/ClassifiedPaymentStatus';
import { normalizeClassifiedPublicationStatus } from '../statuses/ClassifiedPublicationStatus';
import type { RecordFields, WireFields } from './sharedFields';

/** Each is written even without a value, so that the service's field of the same name never shows through. */
export const normalizeSharedFields = (ad: WireFields & { tenantPack?: object | null }) =>
  ({
    advantage: normalizeAdvantage(ad.advantage),
    moderationStatus: normalizeClassifiedModerationStatus(ad.moderationStatus),
    paymentStatus: normalizeClassifiedPaymentStatus(ad.paymentStatus),
    publicationStatus: normalizeClassifiedPublicationStatus(ad.publicationStatus),
    isAnonymous: ad.anonymous,
    isPro: ad.pro,
    isUrgent: ad.urgent,
    isSecureBookingActivated: ad.secureBookingActivated,
    isTenantPackActive: !!ad.tenantPack,
  }) satisfies RecordFields;
