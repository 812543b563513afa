import { fromHundredths } from '@/core/hundredths';
import { getPlanExtraInformations } from '@/domain/members/model/pro/plans';

interface Subscriptions<Amount> {
  items: {
    subscriptionId: string;
    profileId: string;
    planId: string;
    status: string;
    details?: { adVolume: number; prices?: ({ currency: string; taxRate: number; type: string } & Amount)[] };
  }[];
  nbItems: number;
}

/** All the subscriptions of a profile, with what each plan allows. Prices are in units of their currency. */
export type ProfileSubscription = Subscriptions<{ value: number }>;
export type ProfileSubscriptionResponse = Subscriptions<{ amount100: number }>;

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProfileSubscription: ProfileSubscriptionResponse;
  }
}

export const normalizeProfileSubscriptionResponse = (body: ProfileSubscriptionResponse): ProfileSubscription => ({
  items: body.items.map(({ subscriptionId, profileId, planId, status, details }) => ({
    subscriptionId,
    profileId,
    planId,
    status,
    ...(details && {
      details: {
        adVolume: details.adVolume,
        prices: details.prices?.map(({ currency, taxRate, type, amount100 }) => ({
          currency,
          taxRate,
          type,
          value: fromHundredths(amount100),
        })),
      },
    }),
  })),
  nbItems: body.nbItems,
});

/** How many ads a plan keeps online. That of a custom plan is agreed with each subscriber. */
export function getTotalPlanAds(planId?: string, profileSubscription?: ProfileSubscription) {
  if (!planId) return undefined;
  return (
    getPlanExtraInformations(planId)?.adVolume ??
    profileSubscription?.items.find((one) => one.planId === planId)?.details?.adVolume
  );
}
