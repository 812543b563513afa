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
  key: ({ classified }) => classified.uuid,
  params: (classified: UnpaidRental, title: string) => ({ classified, title }),
  guard: Member,
});

export const openOptionsModal = destination('OPTIONS_MODAL');

/** Pushes: the page of an earlier purchase may lie below the dashboard that it led to. */
export const navigateToProProfilePlanWebviewScreen = destination('PRO_PROFILE_PLAN_WEBVIEW_SCREEN', { by: 'push' });

export const navigateToBuySubscription = destination('BUY_SUBSCRIPTION', {
  params: (proProfileId: string, planId: string) => ({ proProfileId, planId }),
});

/** @public */
export const navigateToSubscriptionSuccessScreen = destination('SUBSCRIPTION_SUCCESS_SCREEN');

/** Pushes: the sheets that wait for the boosters lie on the screen that opens this, which must not close. */
export const navigateToBoosterPackPaymentWebview = destination('BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN', {
  by: 'push',
  params: 'asGiven',
  guard: PendingMember,
});
