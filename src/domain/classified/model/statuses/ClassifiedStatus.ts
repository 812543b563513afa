import { oneOf } from '@/core/wireEnum';

export const ClassifiedStatus = {
  DELETED: 'deleted',
  DRAFT: 'draft',
  PUBLISHED: 'published',
  SUBMITTED: 'submitted',
  UNPUBLISHED: 'unpublished',
  WAITING_FOR_PAYMENT: 'waiting_for_payment',
} as const;
export type ClassifiedStatus = (typeof ClassifiedStatus)[keyof typeof ClassifiedStatus];

export const normalizeClassifiedStatus = oneOf(ClassifiedStatus);
export const toClassifiedStatusResponse = oneOf(ClassifiedStatus, 'unknown' as const);
