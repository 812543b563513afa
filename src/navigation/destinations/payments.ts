import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { Member, PendingMember } from '../guards';

export type UnpaidRental = { uuid: string; slug: string; category?: Refined<'Category'> };

declare module '../RouteParams' {
  interface RouteParams {
    STRIPE_ACCOUNT_WEBVIEW: { url: string };
    EDIT_RLX_CLASSIFIED_PAYMENT: { classified: UnpaidRental; title: string };
    BUY_SUBSCRIPTION: { proProfileId: string; planId: string };
    BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN: {
      isBoostFunnel: boolean;
      profileId: string;
      selectedPackId: Refined<'BoosterPackId'>;
      onSuccess: () => void;
    };
  }
}

export const navigateToStripeAccountScreenWebview = destination('STRIPE_ACCOUNT_WEBVIEW', {
  by: 'push',
  params: (url: string) => ({ url }),
});

export const navigateToRLXPaymentAction = destination('EDIT_RLX_CLASSIFIED_PAYMENT', {
  params: (classified: UnpaidRental, title: string) => ({ classified, title }),
  guard: Member,
});

export const openOptionsModal = destination('OPTIONS_MODAL');

export const navigateToProProfilePlanWebviewScreen = destination('PRO_PROFILE_PLAN_WEBVIEW_SCREEN');

export const navigateToBuySubscription = destination('BUY_SUBSCRIPTION', {
  params: (proProfileId: string, planId: string) => ({ proProfileId, planId }),
});

/** @public */
export const navigateToSubscriptionSuccessScreen = destination('SUBSCRIPTION_SUCCESS_SCREEN');

export const navigateToBoosterPackPaymentWebview = destination('BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN', {
  params: 'asGiven',
  guard: PendingMember,
});
