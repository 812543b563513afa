export const ClassifiedUnpublishedReason = {
  RENTED_INTERNAL: 'rented_internal',
  RENTED_EXTERNAL: 'rented_external',
  NO_LONGER_RENTED: 'no_longer_rented',
  PAUSED: 'paused',
} as const;
export type ClassifiedUnpublishedReason =
  (typeof ClassifiedUnpublishedReason)[keyof typeof ClassifiedUnpublishedReason];
