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

/** Never sent yet. An ad that has no status is one that is only being begun. */
export const isDraft = ({ publicationStatus }: { publicationStatus?: ClassifiedPublicationStatus }) =>
  !publicationStatus || publicationStatus === ClassifiedPublicationStatus.DRAFT;

/** Why the service withdrew a publication. Only its raw answer says so: the records keep the bare status. */
export const ClassifiedPublicationRemovedReason = { SUBSCRIPTION_QUOTA_REACHED: 'subscriptionQuotaReached' } as const;
