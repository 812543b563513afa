/** What the service may give as the reason of a status. */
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
export type ClassifiedStatusReason = (typeof ClassifiedStatusReason)[keyof typeof ClassifiedStatusReason];
