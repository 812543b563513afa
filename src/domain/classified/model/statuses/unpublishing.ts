export const ClassifiedDeletionType = { DELETE: 'delete', ARCHIVE: 'archive' } as const;
export type ClassifiedDeletionType = (typeof ClassifiedDeletionType)[keyof typeof ClassifiedDeletionType];

/** Through whom a property was let outside the network, in the order of the list. */
export const ClassifiedUnpublishedReasonService = {
  LEBONCOIN: 'leboncoin',
  SELOGER: 'seloger',
  PAP: 'pap',
  OUESTFRANCEIMMO: 'ouestfranceimmo',
  STUDAPART: 'studapart',
  AGENCY: 'agency',
  OTHER: 'other',
} as const;
export type ClassifiedUnpublishedReasonService =
  (typeof ClassifiedUnpublishedReasonService)[keyof typeof ClassifiedUnpublishedReasonService];
