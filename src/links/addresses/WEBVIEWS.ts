import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/settings/buildSettings';
import { path } from '@/services/http/path';
import type { RouteValues } from '../routes/getQvlRouteForLanguage';
import type { WebRouteId } from '../routes/WebRouteId';
import { addWebviewsParamsToUrl } from './addWebviewsParamsToUrl';
import { buildQvlURL } from './buildQvlURL';
import { buildWebViewUrl } from './buildWebViewUrl';
import type { QueryParams } from './query';
import { removeCredentialsFromUrl } from './removeCredentialsFromUrl';
import { URLS } from './URLS';

type Contact = { slug?: string; from?: string; to?: string; bookingUuid?: string; landlordVanity?: string };
type Product = { profileId: string; productId: string; isBoostFunnel?: boolean };
type Review = { memberToId: string | number; queryParams?: QueryParams };

const page = (id: WebRouteId, pathParams?: RouteValues, queryParams?: QueryParams) =>
  buildWebViewUrl(id, i18n.language, pathParams, queryParams);

/** Files go to other applications, which must not learn the environment's password. */
const file = (name: string) => removeCredentialsFromUrl(buildQvlURL(`/files/${name}`));

/** The pages shown in web views. Each is built when it is read, in the environment and the language of that moment. */
export const WEBVIEWS = {
  get LEGAL_NOTICE() {
    return page('next__ui__legal-notices');
  },
  get PRIVACY_POLICY() {
    return page('next__ui__privacy-policy');
  },
  get DONATE() {
    return page('qox_app_member_donate');
  },
  get MY_PROFILE_SETTINGS() {
    return page('qox_app_member_settings');
  },
  get MY_EMAIL_SETTINGS() {
    return page('qox_app_emailaddress_index', { vanity: 'me' });
  },
  get MY_PROFILE_ADDRESS_SETTINGS() {
    return page('qox_app_member_edit', { vanity: 'me' }, { fields: 'address' });
  },
  get QUESTIONS_FREQUENTLY_ASKED() {
    return URLS.FAQ;
  },
  get PRO_PROFILE_LANDING_PAGE() {
    return page('next__ui__professional__landing-page');
  },
  get INTERNAL_VERSION_UPDATE_URL() {
    return file('internal-app-builds/website/index.html');
  },
  get TERMS_OF_VACATIONS_RENTAL_URL() {
    return file('terms-of-vacations-rentals');
  },
  get ANNEX_OF_VACATIONS_RENTAL_URL() {
    return file('annex-of-vacations-rentals');
  },
  get BABYSITTING() {
    return buildQvlURL('/webviews/babysitting');
  },

  TENANT_PACK: (source?: string) => page('tenant_pack', {}, { source }),
  TENANT_FEE_PAYMENT: (classifiedId: string, tenantFeeId?: string) =>
    page('next__ui__tenant_fee_payment', { classifiedId }, { step: 'payment', tenantFeeId }),
  BUY_BOOKING: (uuid: string) => page('next__ui__booking__uuid__payment', { uuid }),
  BOOKING_INVITATION_WEBVIEW_URL: (uuid: string, fromConversationId?: string) =>
    page('next__ui__booking__uuid__payment', { uuid }, { fromConversationId }),

  BUY_SUBSCRIPTION: (profileId: string, plan?: string) =>
    page('next__ui__profiles__profileId__payment', { profileId }, { plan }),
  PLAN_REAL_ESTATE: (profileId: string) => page('next__ui__profiles__profileId__plan__real_estate', { profileId }),
  PLAN_REAL_ESTATE_SCOUT: (profileId: string, classified?: string) =>
    page('next__ui__profiles__profileId__plan__real_estate_scout', { profileId }, { classified }),
  PRO_OFFERS: (classifiedUuid: string) =>
    page('next__ui__classified-package__classifiedUuid__offers', { classifiedUuid }),
  PRO_OFFERS_JOB: (classifiedUuid: string) =>
    page('next__ui__classified-package__classifiedUuid__offers__job', { classifiedUuid }),
  PRO_OFFERS_UPSELL: (profileId: string, classifiedUuid?: string) =>
    page('next__ui__profiles__profileId__upgrade-subscription__real_estate', { profileId }, { classifiedUuid }),
  PRO_PRODUCT_PAYMENT: ({ profileId, productId, isBoostFunnel }: Product) =>
    page('next__ui__profiles__profileId__webview__product__payment', { profileId }, { productId, isBoostFunnel }),

  CLASSIFIED: (slug: string) => page('qox_app_ad_show', { slug }),
  EDIT_CLASSIFIED: (slug: string) => page('qox_app_ad_edit', { slug }),
  OPTIONS_CLASSIFIED: (slug: string) => page('qox_app_ad_buyoptions', { slug }),
  UNPUBLISH_CLASSIFIED: (slug: string) => page('qox_app_ad_unpublish', { slug }),
  DELETE_CLASSIFIED: (slug: string) => page('qox_app_ad_delete', { slug }, { on: '' }),
  REALESTATE_VACATIONS_PAYMENT: (slug: string) => page('qox_app_ad_rentalsubscription', { slug }),
  VACATION_RENTAL_PAYMENT: (classifiedUuid: string) =>
    page('next__ui__vacation-rental-subscription__landing-page__classifiedUuid', { classifiedUuid }),
  RENTAL_CALENDAR: (
    classifiedUuid: string,
    period?: { start?: string | null; end?: string | null },
    discountAmount?: number,
  ) =>
    page(
      'next__rental-calendar__classifiedUuid',
      { classifiedUuid },
      { startDate: period?.start ?? '', endDate: period?.end, discountAmount },
    ),

  USER: (vanity: string) => page('qox_app_member_show', { vanity }),
  IMPERSONATE_USER: (vanity: string, asUser: string) => page('qox_app_member_show', { vanity }, { asUser }),
  BLOCK_USER: (vanity: string) => page('qox_app_referral_cancel', { vanity }),
  PROFILE_REVIEW_LIST: (vanity: string) => page('qox_app_comment_indexmemberto', { vanity }),
  CONTACT_MEMBER: (vanity: string, profileId?: string, activityCategory?: string, booking_uuid?: string) =>
    page(
      'qox_app_message_sendtomember',
      { vanity },
      profileId && activityCategory ? { profileId, activityCategory } : { booking_uuid: booking_uuid || undefined },
    ),
  CONTACT_MEMBER_CLASSIFIED: ({ slug, from, to, bookingUuid, landlordVanity }: Contact) =>
    bookingUuid && landlordVanity
      ? page('qox_app_message_sendtomember', { vanity: landlordVanity }, { booking_uuid: bookingUuid })
      : page('qox_app_message_sendtoad', { slug }, from && to ? { from, to } : {}),
  REVIEW_CLASSIFIED: ({ adId, memberToId, queryParams }: Review & { adId: string | number }) =>
    page('next__ui__reviews__ad__create', {}, { ...queryParams, adId, memberToId }),
  REVIEW_MEMBER: ({ memberToId, queryParams }: Review) =>
    page('next__ui__reviews__member__create', {}, { ...queryParams, memberToId }),
  REPORT: (params?: QueryParams) =>
    addWebviewsParamsToUrl(buildQvlURL(path`/m/${buildSettings.REPORTS_VANITY ?? ''}/contact`), {
      ...params,
      to: 'front',
    }),

  INVITE: () => page('qox_app_referral_referemail'),
  VACATION_RENTAL_GUIDE: () => page('next__ui__vacations-rentals'),
  REFFERERS_GUIDE: () => page('next__comment-trouver-trois-parrains'),
  GUIDE: () => page('next__guide'),
  CUSTOM_WEBVIEW: (url: string) => addWebviewsParamsToUrl(url),
};
