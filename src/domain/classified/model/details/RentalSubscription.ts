/** The plans of rental ads. They are only passed on: no period or amount is read from an id. */
export const PlanId = {
  HALF_YEAR_RENTAL_AD_119: 'HALF_YEAR_RENTAL_AD_119',
  YEARLY_RENTAL_AD_144: 'YEARLY_RENTAL_AD_144',
  MONTHLY_RENTAL_AD_20: 'MONTHLY_RENTAL_AD_20',
  MONTHLY_GUEST_ROOMS_AD_20: 'MONTHLY_GUEST_ROOMS_AD_20',
  MONTHLY_RENTAL_AD_18: 'MONTHLY_RENTAL_AD_18',
  MONTHLY_RENTAL_AD_12: 'MONTHLY_RENTAL_AD_12',
} as const;
export type PlanId = keyof typeof PlanId;

/** What keeps a rental ad published. Times are ISO 8601, with their offset. */
export interface RentalSubscription {
  uuid: string;
  planId: PlanId;
  isActive: boolean;
  isFree: boolean;
  createdAt: string;
  updatedAt: string;
  /** Shown as the day of the next renewal. */
  expiredAt: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    listRentalSubscriptions: RentalSubscription[];
  }
}

export const normalizeRentalSubscription = (subscription: RentalSubscription) => ({ ...subscription });
