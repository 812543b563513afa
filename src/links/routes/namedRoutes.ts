import type { WebRouteRow } from './WebRoute';

/** The pages of the web site that the application only opens in a web view, or waits for in one. */
export const namedRoutes = {
  qox_app_ad_buyoptions: { path: '/annonce/{slug}/options', english: '/post/{slug}/options' },
  qox_app_ad_delete: { path: '/annonce/{slug}/delete', english: '/post/{slug}/delete' },
  qox_app_ad_edit: { path: '/annonce/{slug}/modifier', english: '/post/{slug}/edit' },
  qox_app_ad_rentalsubscription: { path: '/annonce/{slug}/subscription', english: '/post/{slug}/subscription' },
  qox_app_ad_unpublish: { path: '/annonce/{slug}/retirer', english: '/post/{slug}/remove' },
  qox_app_default_rules: { path: '/regles', english: '/rules' },
  qox_app_emailaddress_index: { path: '/m/{vanity}/email-addresses' },
  qox_app_member_donate: { path: '/faire-un-don', english: '/donate' },
  qox_app_member_settings: { path: '/settings' },
  qox_app_message_sendtoad: { path: '/annonce/{slug}/contact', english: '/post/{slug}/contact' },
  qox_app_message_sendtomember: { path: '/m/{vanity}/contact' },
  qox_app_referral_cancel: { path: '/m/{vanity}/endorsement/deny', universal: 'too' },
  'next__comment-trouver-trois-parrains': { path: '/comment-trouver-trois-parrains', universal: 'too' },
  next__guide: { path: '/guide', universal: 'too' },
  'next__rental-calendar__classifiedUuid': { path: '/rental-calendar/{classifiedUuid}', universal: 'too' },
  next__ui__booking__uuid__confirmation: { path: '/ui/booking/{uuid}/confirmation', universal: 'too' },
  'next__ui__classified-package__classifiedUuid__offers': {
    path: '/ui/classified-package/{classifiedUuid}/offers',
    universal: 'too',
  },
  'next__ui__classified-package__classifiedUuid__offers__job': {
    path: '/ui/classified-package/{classifiedUuid}/offers/job',
    universal: 'too',
  },
  'next__ui__create-classified__uuid__publish': { path: '/ui/create-classified/{uuid}/publish', universal: 'too' },
  'next__ui__legal-notices': { path: '/ui/legal-notices', universal: 'too' },
  'next__ui__privacy-policy': { path: '/ui/privacy-policy', universal: 'too' },
  next__ui__profiles__profileId__payment: { path: '/ui/profiles/{profileId}/payment', universal: 'too' },
  next__ui__profiles__profileId__plan__real_estate: {
    path: '/ui/profiles/{profileId}/plan/real_estate',
    universal: 'too',
  },
  next__ui__profiles__profileId__plan__real_estate_scout: {
    path: '/ui/profiles/{profileId}/plan/real_estate_scout',
    universal: 'too',
  },
  'next__ui__profiles__profileId__upgrade-subscription__real_estate': {
    path: '/ui/profiles/{profileId}/upgrade-subscription/real_estate',
    universal: 'too',
  },
  next__ui__profiles__profileId__webview__product__payment: {
    path: '/ui/profiles/{profileId}/webview/product/payment',
    universal: 'too',
  },
  next__ui__reviews__ad__create: { path: '/ui/reviews/ad/create', universal: 'too' },
  next__ui__reviews__member__create: { path: '/ui/reviews/member/create', universal: 'too' },
  'next__ui__stripe-account__status': { path: '/ui/stripe-account/status', universal: 'too' },
  'next__ui__vacation-rental-subscription__landing-page__classifiedUuid': {
    path: '/ui/vacation-rental-subscription/landing-page/{classifiedUuid}',
    universal: 'too',
  },
  'next__ui__vacation-rental-subscription__success__classifiedUuid': {
    path: '/ui/vacation-rental-subscription/success/{classifiedUuid}',
    universal: 'too',
  },
  'next__ui__vacations-rentals': { path: '/ui/vacations-rentals', universal: 'too' },
  tenant_pack: { path: '/pack-locataire', english: '/tenant-pack' },
  next__ui__tenant_fee_payment_success: { path: '/ui/rentals/{classifiedId}/booking/success', universal: 'too' },
  webview_redirect: { path: '/webview-redirect', universal: 'only' },
} satisfies Record<string, WebRouteRow>;
