import { hostOf } from './kit/hostOf';

const outside = (origin: string, page: string) => `http://${hostOf(origin, 'outside')}/${page}`;

/** The build settings that put the sandbox at `origin` in the staging slot. */
export const sandboxSettings = (origin: string) => ({
  APP_FLAVOR: 'internal',
  ANALYTICS_ENABLED: 'true',
  DEFAULT_ENV: 'staging',
  STAGING_QVL_URL: origin,
  STAGING_QVL_API_URL: origin,
  STAGING_AUTHENTICATION_URL: `${origin}/identity`,
  STAGING_MICROSERVICES_URL: origin,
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
  URSSAF_URL: outside(origin, 'urssaf'),
  ANDROID_STORE_URL: outside(origin, 'store/android'),
  IOS_STORE_URL: outside(origin, 'store/ios'),
  IOS_STORE_REVIEWS_URL: outside(origin, 'store/ios/reviews'),
  SUPPORT_EMAIL: 'support@example.com',
  STAFF_EMAIL_DOMAINS: 'staff.example.com',
  REPORTS_VANITY: 'moderation',
  GOOGLE_PLACES_API_KEY: 'sandbox',
  GOOGLE_MAPS_URL: `${origin}/google`,
  LOCATIONIQ_URL: `${origin}/locationiq`,
  // Never checked: it is there so that requests look like those sent to the real staging.
  STAGING_QVL_AUTHORIZATION: `Basic ${btoa('sandbox:sandbox')}`,
});
