import { wrappedStatus } from './wrappedStatus';

export const ClassifiedPaymentStatus = { PAID: 'paid', PENDING: 'pending', UNPAID: 'unpaid' } as const;
export type ClassifiedPaymentStatus = (typeof ClassifiedPaymentStatus)[keyof typeof ClassifiedPaymentStatus];

export const { normalize: normalizeClassifiedPaymentStatus, toResponse: toClassifiedPaymentStatusResponse } =
  wrappedStatus(ClassifiedPaymentStatus);
