/** The detailed state that the older record tells its owner, in `statusDetails`. */
export const ClassifiedStatusType = {
  NOT_VERIFIED: 'not_verified',
  RESTRICTED: 'restricted',
  DELETED: 'deleted',
  DENIED: 'denied',
  DRAFT: 'draft',
  EXPIRED: 'expired',
  REMOVED: 'removed',
  DOUBLE: 'double',
  STARTS_LATER: 'starts_later',
  PREVALIDATED: 'prevalidated',
  TO_MODERATE: 'to_moderate',
  PAYMENT_REQUIRED: 'payment_required',
  SOLD_OUT: 'sold_out',
  PUBLISHED: 'published',
  UNPUBLISHED: 'unpublished',
} as const;
export type ClassifiedStatusType = (typeof ClassifiedStatusType)[keyof typeof ClassifiedStatusType];

/** What the service may give as the reason of a status. @public */
export const ClassifiedStatusReason = {
  ANSWERED: 'answered',
  EXCHANGED: 'exchanged',
  FOUND: 'found',
  GIVEN: 'given',
  HIRED: 'hired',
  LENT: 'lent',
  RENTED: 'rented',
  SOLD: 'sold',
  OTHER: 'other',
} as const;
/** @public */
export type ClassifiedStatusReason = (typeof ClassifiedStatusReason)[keyof typeof ClassifiedStatusReason];
