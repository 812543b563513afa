/*
 * Maps routes to dynamic imports, so that a screen's module loads when its function is called.
 */
import { feature } from '@/core/feature';

/**
 * One component serves four routes and tells them apart by the route name.
 */
const tab = () => import('./MyProAds/MyClassifiedsTabView');

export const proAdsFeature = feature({
  hosts: { MY_PRO_PROFILE_CLASSIFIEDS_LIST: () => import('./MyProAds/ProProfileMyClassifiedsList') },
  screens: {
    MY_PRO_PROFILE_CLASSIFIEDS_LIST: tab,
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE: tab,
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_WAITING: tab,
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_REMOVED: tab,
    PRO_PROFILE_CLASSIFIEDS_LIST: () => import('./ProfileAds/ProProfileClassifiedsListWrapper'),
    BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN: () => import('./BoosterPackPayment/BoosterPackPaymentWebview'),
  },
});
