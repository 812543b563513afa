import { feature } from '@/core/feature';

export const proAdsFeature = feature({
  screens: {
    BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN: () => import('./BoosterPackPayment/BoosterPackPaymentWebview'),
  },
});
