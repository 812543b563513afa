import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { AnnualIncomesSlice } from './StripeAccountStatus/AnnualIncomesSlice';
import { getAnnualIncomes } from './StripeAccountStatus/getAnnualIncomes';

export const paymentsFeature = feature({
  slices: [AnnualIncomesSlice],
  bindings: [latest(AnnualIncomesSlice.actions.getAnnualIncomesRequest, getAnnualIncomes, 'platform')],
  screens: {
    STRIPE_ACCOUNT_WEBVIEW: () => import('./StripeAccountWebView/StripeAccountScreenWebView'),
    STRIPE_ACCOUNT_STATUS_SCREEN: () => import('./StripeAccountStatus/StripeAccountStatusScreen'),
    OPTIONS_CLASSIFIED: () => import('./ClassifiedOptions/ClassifiedOptionsWebview'),
    OPTIONS_MODAL: () => import('./ClassifiedOptions/OptionsModal'),
    DONATE_WEBVIEW: () => import('./Donate/DonateScreenWebView'),
    EDIT_RLX_CLASSIFIED_PAYMENT: () => import('./RentalPayment/ClassifiedRLXPaymentScreen'),
  },
});
