import { wrappedStatus } from './wrappedStatus';

export const ClassifiedPublicationStatus = {
  DRAFT: 'draft',
  PENDING: 'pending',
  PUBLISHED: 'published',
  UNPUBLISHED: 'unpublished',
} as const;
export type ClassifiedPublicationStatus =
  (typeof ClassifiedPublicationStatus)[keyof typeof ClassifiedPublicationStatus];

export const { normalize: normalizeClassifiedPublicationStatus, toResponse: toClassifiedPublicationStatusResponse } =
  wrappedStatus(ClassifiedPublicationStatus);

/** Why the service withdrew a publication. Only its raw answer says so: the records keep the bare status. */
export const ClassifiedPublicationRemovedReason = { SUBSCRIPTION_QUOTA_REACHED: 'subscriptionQuotaReached' } as const;
