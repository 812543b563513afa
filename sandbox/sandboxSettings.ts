import { hostOf } from './kit/hostOf';

const outside = (origin: string, page: string) => `http://${hostOf(origin, 'outside')}/${page}`;

type Slot = 'PROD' | 'PREPROD' | 'STAGING';
type Address = 'QVL_URL' | 'QVL_API_URL' | 'AUTHENTICATION_URL' | 'MICROSERVICES_URL';

/** The build settings that make the sandbox at `origin` one of the three environments. */
export const slotSettings = <Name extends Slot>(slot: Name, origin: string) =>
  ({
    [`${slot}_QVL_URL`]: origin,
    [`${slot}_QVL_API_URL`]: origin,
    [`${slot}_AUTHENTICATION_URL`]: `${origin}/identity`,
    [`${slot}_MICROSERVICES_URL`]: origin,
  }) as Record<`${Name}_${Address}`, string>;

/** The sandbox at `origin` plays all three, staging by default: no choice on the developer page leaves this machine. */
export const sandboxSettings = (origin: string) => ({
  APP_FLAVOR: 'internal',
  ANALYTICS_ENABLED: 'true',
  DEFAULT_ENV: 'staging',
  ...slotSettings('PROD', origin),
  ...slotSettings('PREPROD', origin),
  ...slotSettings('STAGING', origin),
  // Under other names, so that the application marks the change of host.
  PROD_QVL_URL: `http://${hostOf(origin, 'prod')}`,
  PREPROD_QVL_URL: `http://${hostOf(origin, 'preprod')}`,
  UPLOAD_CARE_URL: `${origin}/uploads`,
  UPLOAD_CARE_API_KEY: 'sandbox',
  UCARE_CDN_URL: `${origin}/uploads/files`,
  ACCOUNTS_URLS: `http://${hostOf(origin, 'accounts')}`,
  MAIL_TRACKING_HOSTS: hostOf(origin, 'r?.mail'),
  SHORT_LINK_HOST: hostOf(origin, 'short'),
  FAQ_URL: outside(origin, 'faq'),
  CGU_URL: outside(origin, 'terms'),
  BLOG_BOOKING_URL: outside(origin, 'blog/booking'),
  BLOG_SUPERHOST_URL: outside(origin, 'blog/favourite'),
  IMPOTS_GOUV_URL: outside(origin, 'taxes'),
  TOURISM_GOUV_URL: outside(origin, ''),
  URSSAF_URL: outside(origin, 'urssaf'),
  ANDROID_STORE_URL: outside(origin, 'store/android'),
  IOS_STORE_URL: outside(origin, 'store/ios'),
  IOS_STORE_REVIEWS_URL: outside(origin, 'store/ios/reviews'),
  FACEBOOK_PAGE_URL: outside(origin, 'social/facebook'),
  TWITTER_PAGE_URL: outside(origin, 'social/twitter'),
  INSTAGRAM_PAGE_URL: outside(origin, 'social/instagram'),
  BETA_PANEL_URL: outside(origin, 'beta-panel'),
  INTERNAL_BUILD_INDEX_URL: `${origin}/files/internal-app-builds/index.json`,
  SUPPORT_EMAIL: 'support@example.com',
  STAFF_EMAIL_DOMAINS: 'staff.example.com',
  REPORTS_VANITY: 'moderation',
  GOOGLE_PLACES_API_KEY: 'sandbox',
  GOOGLE_MAPS_URL: `${origin}/google`,
  LOCATIONIQ_URL: `${origin}/locationiq`,
  // Never checked: it is there so that requests look like those sent to the real staging.
  STAGING_QVL_AUTHORIZATION: `Basic ${btoa('sandbox:sandbox')}`,
});
