/** A professional plan on sale. */
export interface Plan {
  id: string;
  /** In hundredths. The one of type "taxFree" is without tax. */
  prices: { type: string; amount: number }[];
}

/** The subscription of a professional profile to a plan. */
export interface ActiveSubscription {
  id: string;
  planId: string;
  /** "active" while it runs, also once its end has been asked for. */
  status: string;
  startAt?: string;
  endAt?: string;
  askedToCancelAt?: string;
}

export interface CreditBalance {
  balance: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getPlans: Plan[];
    getSubscription: ActiveSubscription;
    getCredits: CreditBalance;
  }
}

export const normalizePlanResponseList = (plans: Plan[]) => plans.map((plan) => ({ ...plan }));
