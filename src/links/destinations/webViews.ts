import type { KeyOf } from '@/i18n/TypedI18n';
import { destination } from '@/navigation/destination';
import { Member, PendingMember } from '@/navigation/guards';
import { WEBVIEWS } from '../addresses/WEBVIEWS';
import { isRoute } from '../routes/isRoute';
import { t } from './texts';

type WebPageParams = { webviewUrl: string; title: string; staysOnOwnSite?: boolean };
type AdPageParams = WebPageParams & { slug: string };

interface WebPageRoutes {
  CUSTOM_WEBVIEW: WebPageParams;
  AUTHENTICATED_CUSTOM_WEBVIEW: WebPageParams;
  SETTINGS_EDIT_ACCOUNT: WebPageParams;
  SETTINGS_EDIT_ADDRESS: WebPageParams;
  SETTINGS_EMAIL_ACCOUNT: WebPageParams;
  QUESTIONS_FREQUENTLY_ASKED: WebPageParams;
  LEGAL_NOTICE: WebPageParams;
  PRIVACY_POLICY: WebPageParams;
  INVITE: WebPageParams;
  EDIT_CLASSIFIED: WebPageParams;
  DELETE_CLASSIFIED_WEBVIEW: AdPageParams;
  UNPUBLISH_CLASSIFIED_WEBVIEW: AdPageParams;
  OPTIONS_CLASSIFIED: AdPageParams;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams extends WebPageRoutes {}
}

const titledByCaller =
  (page: (value: string) => string) =>
  (value: string, title = '') => ({ webviewUrl: page(value), title, staysOnOwnSite: undefined });

const adPage =
  (page: (slug: string) => string) =>
  (slug: string, title = '') => ({ webviewUrl: page(slug), title, slug });

/** Address and title are read when the action is created, in the environment and the language of that moment. */
const fixedPage =
  <Args extends unknown[]>(page: (...args: Args) => string, title: KeyOf<typeof t>) =>
  (...args: Args) => ({ webviewUrl: page(...args), title: t(title), staysOnOwnSite: undefined });

export const navigateToCustomWebviewAction = destination('CUSTOM_WEBVIEW', {
  params: titledByCaller(WEBVIEWS.CUSTOM_WEBVIEW),
});

/** These lead through the member's bank. */
const PAYMENT_PAGES = [
  'next__ui__booking__uuid__payment',
  'next__ui__profiles__profileId__payment',
  'next__ui__profiles__profileId__webview__product__payment',
  'next__ui__tenant_fee_payment',
  'next__ui__vacation-rental-subscription__landing-page__classifiedUuid',
  'qox_app_ad_rentalsubscription',
] as const;

/** For an own address that the sender of a link chose: nobody has checked where it leads. */
export const navigateToLinkedPage = destination('CUSTOM_WEBVIEW', {
  params: (url: string, title: string = '') => ({
    webviewUrl: WEBVIEWS.CUSTOM_WEBVIEW(url),
    title,
    staysOnOwnSite: !PAYMENT_PAGES.some((id) => isRoute(id, url)),
  }),
});

export const navigateToAuthenticatedCustomWebviewAction = destination('AUTHENTICATED_CUSTOM_WEBVIEW', {
  params: titledByCaller(WEBVIEWS.CUSTOM_WEBVIEW),
});

export const navigateToClassifiedsWebview = destination('SETTINGS_EDIT_ACCOUNT', {
  guard: PendingMember,
  params: titledByCaller(WEBVIEWS.CLASSIFIED),
});

export const navigateToEditClassifiedAction = destination('EDIT_CLASSIFIED', {
  guard: Member,
  params: titledByCaller(WEBVIEWS.EDIT_CLASSIFIED),
});

export const navigateToDeleteClassifiedWebviewAction = destination('DELETE_CLASSIFIED_WEBVIEW', {
  guard: Member,
  params: adPage(WEBVIEWS.DELETE_CLASSIFIED),
});

export const navigateToUnpublishClassifiedWebviewAction = destination('UNPUBLISH_CLASSIFIED_WEBVIEW', {
  guard: Member,
  params: adPage(WEBVIEWS.UNPUBLISH_CLASSIFIED),
});

export const navigateToOptionsAction = destination('OPTIONS_CLASSIFIED', {
  key: ({ slug }) => slug,
  guard: Member,
  params: adPage(WEBVIEWS.OPTIONS_CLASSIFIED),
});

export const navigateToEditAccountWebviewAction = destination('SETTINGS_EDIT_ACCOUNT', {
  guard: PendingMember,
  params: fixedPage(() => WEBVIEWS.MY_PROFILE_SETTINGS, 'webviewTitles.myaccount'),
});

export const navigateToEditAccountAddressWebviewAction = destination('SETTINGS_EDIT_ADDRESS', {
  guard: Member,
  params: fixedPage(() => WEBVIEWS.MY_PROFILE_ADDRESS_SETTINGS, 'webviewTitles.myaccount'),
});

export const navigateToEmailSettingsWebviewAction = destination('SETTINGS_EMAIL_ACCOUNT', {
  guard: PendingMember,
  params: fixedPage(() => WEBVIEWS.MY_EMAIL_SETTINGS, 'webviewTitles.myemail'),
});

export const navigateToQuestionsFrequentlyAskedAction = destination('QUESTIONS_FREQUENTLY_ASKED', {
  params: fixedPage(() => WEBVIEWS.QUESTIONS_FREQUENTLY_ASKED, 'webviewTitles.questionsfrequentlyasked'),
});

export const navigateToLegalNotice = destination('LEGAL_NOTICE', {
  params: fixedPage(() => WEBVIEWS.LEGAL_NOTICE, 'webviewTitles.legalNotice'),
});

export const navigateToPrivacyPolicy = destination('PRIVACY_POLICY', {
  params: fixedPage(() => WEBVIEWS.PRIVACY_POLICY, 'webviewTitles.privacyPolicy'),
});

export const navigateToInvite = destination('INVITE', {
  params: fixedPage(WEBVIEWS.INVITE, 'webviewTitles.invite'),
});

export const navigateToFindRefferersWebview = destination('CUSTOM_WEBVIEW', {
  params: fixedPage(WEBVIEWS.REFFERERS_GUIDE, 'webviewTitles.refferrers'),
});

export const navigateToRentingGuideWebview = destination('CUSTOM_WEBVIEW', {
  params: fixedPage(WEBVIEWS.GUIDE, 'webviewTitles.guide'),
});

export const navigateToVacationRentalsWebview = destination('CUSTOM_WEBVIEW', {
  params: fixedPage(WEBVIEWS.VACATION_RENTAL_GUIDE, 'webviewTitles.vacationRentals'),
});

export const navigateToRentalSubscriptionWebview = destination('CUSTOM_WEBVIEW', {
  params: fixedPage(WEBVIEWS.REALESTATE_VACATIONS_PAYMENT, 'webviewTitles.rentalSubscription'),
});
