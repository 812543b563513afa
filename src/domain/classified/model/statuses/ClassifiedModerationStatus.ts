import { wrappedStatus } from './wrappedStatus';

export const ClassifiedModerationStatus = { APPROVED: 'approved', PENDING: 'pending', REJECTED: 'rejected' } as const;
export type ClassifiedModerationStatus = (typeof ClassifiedModerationStatus)[keyof typeof ClassifiedModerationStatus];

export const { normalize: normalizeClassifiedModerationStatus, toResponse: toClassifiedModerationStatusResponse } =
  wrappedStatus(ClassifiedModerationStatus);
