/*
 * Three separate statuses of an ad are reduced to the single one its card shows, by taking the
 * first rule that applies.
 */
import type { Classified } from '@/domain/classified/model/records/Classified';

/** What the owner's card makes of an ad's payment, moderation and publication. */
export const ClassifiedCardStatus = {
  WAITING_FOR_PAYMENT: 'waiting_for_payment',
  REJECTED: 'rejected',
  UNPUBLISHED: 'unpublished',
  DRAFT: 'draft',
  IN_MODERATION: 'in_moderation',
  PUBLISHED: 'published',
} as const;
export type ClassifiedCardStatus = (typeof ClassifiedCardStatus)[keyof typeof ClassifiedCardStatus];

export function getClassifiedCardStatus(
  ad: Pick<Classified, 'paymentStatus' | 'moderationStatus' | 'publicationStatus'>,
): ClassifiedCardStatus {
  // The order sets the priority: an ad that is both unpaid and rejected shows as waiting for
  // payment, and a rejected draft as rejected.
  if (ad.paymentStatus === 'pending') return ClassifiedCardStatus.WAITING_FOR_PAYMENT;
  if (ad.moderationStatus === 'rejected') return ClassifiedCardStatus.REJECTED;
  if (ad.publicationStatus === 'unpublished') return ClassifiedCardStatus.UNPUBLISHED;
  if (ad.publicationStatus === 'draft') return ClassifiedCardStatus.DRAFT;
  // Whatever isn't matched above or pending counts as published, a missing status included.
  return ad.publicationStatus === 'pending' ? ClassifiedCardStatus.IN_MODERATION : ClassifiedCardStatus.PUBLISHED;
}
