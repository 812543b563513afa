/*
 * Describes how each route of the application can be opened: by whom, with which parameters, over
 * which other route and after which actions. `stopsOn` combines the loaded `Records` with
 * identifiers from the sandbox's seeds and gives one row per `RouteName`, so a new route without a
 * row, or a row without the parameters its screen requires, fails to compile. The rows only
 * describe: `itineraries` sorts them by traveller, and `stepsTo` turns one into groups of actions.
 * Small shared objects are spread into the rows, where a later key replaces an earlier one whole.
 */
import { ClassifiedRemoveSlice } from '@/domain/classified/store/ClassifiedRemoveSlice';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { POPULAR_PACK_ID } from '@/domain/pro-ads/model/BoosterPack';
import { i18n } from '@/i18n/i18n';
import { t } from '@/links/destinations/texts';
import { getQvlRouteForLanguage, type RouteValues } from '@/links/routes/getQvlRouteForLanguage';
import type { WebRouteId } from '@/links/routes/WebRouteId';
import { t as navigationT } from '@/navigation/texts';
import { findAd } from '@sandbox/ads/ads';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { VILLA } from '@sandbox/bookings/rentals.seed';
import { memberOf } from '@sandbox/members/members';
import { seededConversationId } from '@sandbox/messaging/conversations.seed';
import { plans } from '@sandbox/payments/plans';
import { profileIdOf } from '@sandbox/pros/profiles';
import { UNPAID_RENTAL } from '@sandbox/publishing/hostRentals.seed';
import { HOUSE, stayUuid } from '@sandbox/reviews/stays';
import { feeIdOf } from '@sandbox/tenancy/rentals';
import { rentalOf } from '@sandbox/tenancy/rentals.seed';
import { recommendationIdOf, shareTokenOf } from '@sandbox/tenancy/tenantFiles';
import type { Records } from './loadRecords';
import type { Stops } from './Stop';

/**
 * These build actions and dispatch nothing while the table is made. FORM_BUILDER_AD_CREATION_STEP
 * uses a request as its `openedBy`, in place of a navigation. The two ad creation success screens
 * find their ad in the store, through `getClassifiedSuccess` in `given`.
 */
const creation = ClassifiedCreationSlice.actions;
/**
 * The `!` checks nothing at run time: a slug that `findAd` does not find throws here, while the
 * table is built and before any route is opened.
 */
const keysOf = (slug: string) => ({ uuid: findAd(slug)!.uuid, slug });

/**
 * Reasons that rows put in `excused`, under the check that each one lifts. This one lifts
 * `wayBack` for the landing page, the splash screen and the screen without connection.
 */
const FIRST = 'Nothing lies before it.';
/**
 * Lifts `wayBack` for SIGNUP_FLOW and SIGNUP_EMAIL. The name and birthdate steps have no such
 * excuse, so they must still offer a way back.
 */
const RULES_ACCEPTED = 'Once the rules are accepted, nothing leads back to them.';
/**
 * Lifts `wayBack` for the success screens of an ad's creation and of a tenant pack.
 * SUBSCRIPTION_SUCCESS_SCREEN is not excused.
 */
const DONE = 'What led here is done: its buttons lead on.';
/**
 * Lifts `tellsFailure` for SETTINGS and MAIN_MENU_PROFILE_SCREEN, which may stay silent when that
 * request fails.
 */
const HOST_ENTRY = 'The way to the requests of guests stays until it is known that there are none.';
const NO_SAVED_SEARCHES = 'Searching works without the saved searches.';
/**
 * Shared by the funnel and both of its steps, so the three rows stay excused for the same reason.
 */
const NO_CALENDAR = 'A question can be asked without the calendar.';
/**
 * Lifts `keys`: `brokenWords` then leaves out its KEYS pattern, which would otherwise report a
 * text such as "LOGIN_TOTP". Lost values and raw placeholders are still reported on these screens.
 */
const FOR_STAFF = 'For the staff, who know things by their names in the code.';

// The travellers go side by side: what anyone may open is spread among them.
const visitor = { as: 'visitor' } as const;
/**
 * `as const` keeps the literal type. Without it `as` would widen to `string` and no longer fit
 * `Traveller`. A row that names nobody belongs to `member`.
 */
const pending = { as: 'pending' } as const;
const seller = { as: 'seller' } as const;
/**
 * Besides a host's own pages, this traveller opens public pages of professionals: the profile
 * shown there belongs to `professional`, so it is seen from outside.
 */
const host = { as: 'host' } as const;
const pro = { as: 'professional' } as const;

/** Every route, on records of the sandbox: the browser's tour and the phone's test of all screens both walk it. */
// prettier-ignore
export function stopsOn(records: Records): Stops {
  // Rows that need `publishedAd` must not be given `ownAd` instead: it is the same ad, but
  // normalized differently. Records used by a single row are read from `records` in that row.
  const { origin, ownAd, publishedAd, publishedRental, flat, villa, neighbour } = records;
  // The names are matched by position, so the two lists must keep the same order: the second name
  // has to be the host, since `ofHost` and the review rows rely on it.
  const [camille, antoine, sophie, margaux] = (['member', 'host', 'professional', 'english'] as const).map(memberOf);
  // The host as the member sees them. Most rows take this as their whole `params`, while
  // USER_PROFILE nests it under `user` and repeats the vanity beside it.
  const ofHost = { vanity: antoine.vanity, firstName: antoine.firstName, currentUserVanity: camille.vanity };
  // Wrapped in `params` so that a row can spread it. A row that adds a parameter must spread
  // `profile.params` inside its own `params`, as BUY_SUBSCRIPTION does with `planId`: a second
  // `params` beside `...profile` would drop `proProfileId`.
  const profile = { params: { proProfileId: profileIdOf('professional') } };
  // Shared so that CONVERSATION_DETAILS_SCREEN opens over the very conversation it details: its
  // steps are CLASSIFIEDS, then CONVERSATION_SCREEN, then the details, the last two with the same
  // id.
  const conversation = { params: { conversationId: seededConversationId('attachments') } };
  // The seeds hold paths, and an image needs a full address. Nothing is put between the two parts,
  // so each path must bring its leading slash.
  const pictures = { params: { images: findAd(VILLA)!.photos.map((path) => ({ uri: origin + path })) } };
  // Both removal screens get their ad from the store, not from parameters. `stepsTo` puts `given`
  // before the navigation in the same group, so the ad is there when the screen first draws.
  const removal = { given: [ClassifiedRemoveSlice.actions.setClassified({ classified: ownAd })] };
  const { slug = '' } = ownAd;
  // The whole seeded ad is kept, not just its keys, because CLASSIFIED_REVIEW_WEBVIEW also needs
  // the uuid of its owner.
  const bicycle = findAd('velo-hollandais-trois-vitesses')!;
  // The fee's id is made from this ad and the member. The row that uses it names no traveller, so
  // the one who opens the payment is the tenant it is for.
  const rented = rentalOf('rentedToMember');

  // Gives the `params` of a row that shows a page of the website. Ad pages rely on the default
  // `values`, the slug of `ownAd`, while member pages pass `{ vanity: 'me' }` in its place.
  function page(id: WebRouteId, title = '', values: RouteValues = { slug }) {
    // Encoding keeps the target one single value of `redirect`: "/fr/x" becomes
    // "%2Ffr%2Fx%3Fwebview%3Dtrue". Unencoded, an `&` or `#` in it would cut it short. The route
    // must come without a query of its own, as `?webview=true` is simply appended. The language is
    // read now, so it has to be set before `stopsOn` is called.
    const redirect = encodeURIComponent(`${getQvlRouteForLanguage(id, i18n.language, values)}?webview=true`);
    return { params: { webviewUrl: `${origin}/webview-redirect?redirect=${redirect}`, title, slug } };
  }

  // The order of the rows counts: `itineraries` keeps it within each traveller, and leaves out a
  // row with `neverShown`. An empty row means that `member` navigates there without parameters.
  // With `over`, the other row's steps come first: TRIP_LIST_INVITE gives three groups, to
  // CLASSIFIEDS, to TRIP_LIST, then to itself. That other row brings its own `params` and `given`,
  // but its `as` only decides the starting page. So PRO_PROFILE_BOOKMARKS_SCREEN, a host's stop,
  // can lie over FAVORITES_SCREEN, a member's: both start from CLASSIFIEDS.
  return {
    // Before the sign-in
    AUTHENTICATION_LANDING: { ...visitor, excused: { wayBack: FIRST } },
    LOGIN: { ...visitor, params: { hasBackButton: true } },
    LOGIN_TOTP: visitor,
    PASSWORD_RECOVERY_SCREEN: visitor,
    PASSWORD_RECOVERY_CODE_SCREEN: { ...visitor, params: { email: camille.email } },
    LOST_EMAIL_ACCESS_SCREEN: visitor,
    SIGNUP_CONVENTION: { ...visitor, excused: { wayBack: 'Its way out is the link to the sign-in.' } },
    SIGNUP_FLOW: { ...visitor, excused: { wayBack: RULES_ACCEPTED } },
    SIGNUP_EMAIL: { ...visitor, excused: { wayBack: RULES_ACCEPTED } },
    SIGNUP_FULLNAME: visitor,
    SIGNUP_BIRTHDATE: visitor,
    DEV_CONFIG: { ...visitor, excused: { keys: FOR_STAFF } },
    GALLERY: { ...visitor, excused: { keys: FOR_STAFF } },
    SPLASHSCREEN: { ...visitor, excused: { wayBack: FIRST, resting: 'It is the wait, which start-up ends.', tellsFailure: 'It has no words: NO_CONNECTION_SCREEN follows it.' } },
    NO_CONNECTION_SCREEN: { ...visitor, excused: { wayBack: FIRST } },
    MANDATORY_UPDATE_SCREEN: { ...visitor, excused: { wayBack: 'It locks the application.' } },

    // A newcomer
    PENDING_MEMBER: { ...pending, params: { vanity: memberOf('pending').vanity } },
    REFERRAL_REQUEST_SCREEN: { ...pending, params: { user: neighbour } },
    CONTACT_SETTINGS_POPUP: pending,
    ONBOARDING_IMPORT_CONTACTS_SCREEN: { ...pending, excused: { wayBack: 'The account exists: the way out is to log out.', tellsFailure: 'It only loads the count of requests already sent.' } },
    ONBOARDING_POTENTIAL_SPONSORS_SCREEN: pending,
    ONBOARDING_CONTACTS_PERMISSION_SCREEN: pending,
    ONBOARDING_SEARCH_MEMBERS_SCREEN: pending,

    // The main tabs
    MAIN_STACK_FLOW: {},
    MAIN_MENU_NAVIGATOR: {},
    CLASSIFIEDS: {},
    HOME_PRO_LIST: {},
    HOME_CLASSIFIEDS_LIST: {},
    SPONSOR_CENTER: {},
    POTENTIAL_REFEREES_SCREEN: {},
    FIND_MEMBER_SCREEN: { excused: { tellsFailure: 'Searching works without the count of requests left.' } },
    ADD_CLASSIFIED: { neverShown: 'Its button in the tab bar opens SELECT_AD_TYPE_SCREEN.' },
    ACTIVITIES_SCREEN: {},
    CONVERSATION_LIST_SCREEN: {},
    NOTIFICATION_CENTER: {},
    SETTINGS: { excused: { tellsFailure: HOST_ENTRY } },

    // Search and ads
    SEARCH_SCREEN: { excused: { tellsFailure: NO_SAVED_SEARCHES } },
    SEARCH_CLASSIFIED_LIST_SCREEN: { ...seller, params: { searchPath: '/fr/recherche?terms=vélo' } },
    SEARCH_FILTERS_SCREEN: seller,
    CLASSIFIED_MAP_SCREEN: { ...seller, over: 'SEARCH_CLASSIFIED_LIST_SCREEN' },
    SAVE_SEARCH_POPUP: seller,
    SAVE_SEARCH_POPUP_SUCCESS: seller,
    CLASSIFIED_DETAIL: { ...seller, params: { classified: { slug: 'appartement-traversant-pres-du-parc' } } },
    IMAGES_BOARD_SCREEN: { ...seller, ...pictures, excused: { tellsFailure: 'It has pictures alone, each with its stand-in.' } },
    IMAGES_VIEWER_SCREEN: { ...seller, ...pictures },
    FAVORITES_SCREEN: {},
    FAVORITES_CLASSIFIEDS: { over: 'FAVORITES_SCREEN' },
    PRO_PROFILE_BOOKMARKS_SCREEN: { ...host, over: 'FAVORITES_SCREEN' },
    USER_CLASSIFIEDS: { ...seller, params: ofHost },

    // One's own ads
    MY_CLASSIFIEDS: seller,
    MY_CLASSIFIEDS_OPTIONS_MODAL: { params: { slug } },
    SELECT_AD_TYPE_SCREEN: { ...seller, excused: { tellsFailure: 'Every category is offered without the suggested ones.' } },
    AD_PRO_PROFILE_CREATION: { ...seller, params: { type: 'offering', ownerType: 'PRO', category: 'job__full_time' } },
    FORM_BUILDER_AD_CREATION_STEP: {
      openedBy: creation.createClassifiedRequest({ classified: { type: 'offering', category: publishedAd.category, ownerType: 'INDIVIDUAL' } }),
    },
    AD_CREATION_FLOW: {
      params: {
        step: { title: navigationT('classifiedOverview'), stepName: 'adOverview', isOverviewStep: true },
        initialClassified: ownAd,
        navigationOptions: { isClassifiedCreation: false },
      },
    },
    ADD_CREATION_SUCCESS_SCREEN: { given: [creation.reset(), creation.getClassifiedSuccess({ classified: publishedAd })], params: { isClassifiedCreation: true }, excused: { wayBack: DONE } },
    EDIT_CLASSIFIED_PAYMENT: { params: { classified: ownAd, navigationOptions: {} } },
    EDIT_CLASSIFIED: page('qox_app_ad_edit'),
    OPTIONS_CLASSIFIED: page('qox_app_ad_buyoptions'),
    OPTIONS_MODAL: seller,
    UNPUBLISH_CLASSIFIED: removal,
    UNPUBLISH_CLASSIFIED_WEBVIEW: page('qox_app_ad_unpublish'),
    DELETE_CLASSIFIED: removal,
    DELETE_CLASSIFIED_WEBVIEW: page('qox_app_ad_delete'),
    DONATE_WEBVIEW: seller,

    // A guest
    RLX_CLASSIFIED_DETAIL: { ...seller, params: keysOf(VILLA) },
    RLX_EQUIPMENTS_SCREEN: { ...seller, params: keysOf(VILLA) },
    RLX_CONTACT_MEMBER_FUNNEL: { ...seller, params: { classified: villa }, excused: { tellsFailure: NO_CALENDAR } },
    RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION: { ...seller, params: { classified: villa }, excused: { tellsFailure: NO_CALENDAR } },
    RLX_CONTACT_MEMBER_FUNNEL__FORM: { ...seller, over: 'RLX_CONTACT_MEMBER_FUNNEL', params: { classified: villa, topic: 'other' }, excused: { tellsFailure: NO_CALENDAR } },
    BOOKING_CREATION_FLOW: { params: { step: 0, bookingUuid: seededBookingUuid('draft') } },
    BOOKING_INVITATION_WEBVIEW_SCREEN: { params: { bookingUUID: seededBookingUuid('invitation') } },
    BOOKING_DETAIL: { params: { initialBooking: { uuid: seededBookingUuid('approvedUpcoming') } } },
    TRIP_LIST: {},
    TRIP_LIST_INVITE: { over: 'TRIP_LIST' },
    TRIP_LIST_DRAFT: { over: 'TRIP_LIST' },
    TRIP_LIST_SENT: { over: 'TRIP_LIST' },
    TRIP_LIST_UPCOMING: { over: 'TRIP_LIST' },
    TRIP_LIST_IN_PROGRESS: { over: 'TRIP_LIST' },
    TRIP_LIST_FINISHED: { over: 'TRIP_LIST' },
    TRIP_LIST_CANCELED: { over: 'TRIP_LIST' },

    // A host
    RLX_OWNER_CLASSIFIED_DETAIL: { ...host, params: keysOf(HOUSE) },
    RLX_CHANGE_CALENDAR_DEFAULT_SCREEN: { ...host, params: keysOf(HOUSE) },
    EDIT_CLASSIFIED_CALENDAR_WEBVIEW: { ...host, params: { classifiedId: keysOf(HOUSE).uuid } },
    EDIT_RLX_CLASSIFIED_PAYMENT: { ...host, params: { classified: keysOf(UNPAID_RENTAL), title: '' } },
    ADD_RLX_CREATION_SUCCESS_SCREEN: { ...host, given: [creation.getClassifiedSuccess({ classified: publishedRental })] },
    STRIPE_ACCOUNT_STATUS_SCREEN: { ...host, given: [StripeAccountSlice.actions.getStripeAccountSuccess({ stripeAccount: records.payoutAccount })] },
    STRIPE_ACCOUNT_WEBVIEW: { ...host, params: { url: records.payoutOnboarding } },
    BOOKING_LIST: host,
    BOOKING_LIST_INVITE: { ...host, over: 'BOOKING_LIST' },
    BOOKING_LIST_SENT: { ...host, over: 'BOOKING_LIST' },
    BOOKING_LIST_UPCOMING: { ...host, over: 'BOOKING_LIST' },
    BOOKING_LIST_IN_PROGRESS: { ...host, over: 'BOOKING_LIST' },
    BOOKING_LIST_FINISHED: { ...host, over: 'BOOKING_LIST' },
    BOOKING_LIST_CANCELED: { ...host, over: 'BOOKING_LIST' },

    // Long-term rentals
    TENANT_FILE_SCREEN: { ...host, params: { memberId: margaux.uuid, shareableToken: shareTokenOf(margaux.uuid) } },
    TENANT_PACK_CREATION_SCREEN: pro,
    BUY_TENANT_PACK: seller,
    BUY_TENANT_PACK_SUCCESS_SCREEN: { ...pro, excused: { wayBack: DONE } },
    SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN: { params: { recommendationRequestId: recommendationIdOf(sophie.uuid, camille.uuid) } },
    CLASSIFIED_TENANT_FEE_CONTACT_SCREEN: { params: { classified: flat } },
    CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN: { params: { classified: flat, ownerProfile: records.hostSummary } },
    TENANT_FEE_PAYER_SELECTION_SCREEN: { ...host, params: { classifiedId: flat.uuid!, classifiedSlug: flat.slug! }, excused: { wayBack: 'The ad is sent already, and waits for this choice. A failure brings the button.' } },
    UNPUBLISH_RENTAL_CLASSIFIED: { ...host, params: { classifiedId: flat.uuid } },
    TENANT_FEE_PAYMENT_FUNNEL_SCREEN: { params: { classifiedId: rented.uuid, tenantFeeId: feeIdOf(rented.uuid, camille.uuid), memberId: camille.uuid, step: 'yourHome' }, excused: { wayBack: 'This step has no header on purpose: a swipe or the system’s back leaves it. The wait and the payment have a button.' } },

    // Messages
    CONVERSATION_SCREEN: conversation,
    CONVERSATION_DETAILS_SCREEN: { ...conversation, over: 'CONVERSATION_SCREEN' },
    CONTACT_MEMBER: { ...seller, params: ofHost },
    CONTACT_MEMBER_CLASSIFIED: { ...seller, params: { slug: bicycle.slug, firstName: memberOf('secondFactor').firstName } },
    SCOUTING_SCREEN: { ...pro, params: { slug: 'longere-a-renover' } },

    // Members and sponsorships
    USER_PROFILE: { params: { user: ofHost, vanity: antoine.vanity } },
    MEMBER_PROFILE_SCREEN: { params: { memberId: antoine.uuid } },
    ALL_SPONSORS: { params: ofHost },
    ALL_SPONSEES: { params: ofHost },
    ALL_COMMON_FRIENDS: { params: { vanity: 'charlotte-marquet' } },
    BLOCK_USER_WEBVIEW: { ...seller, params: { user: neighbour } },
    REPORT_USER_WEBVIEW: seller,
    REPORT_USER_WEB_VIEW: seller,
    POTENTIAL_REFEREES_LIST_SCREEN: {},
    CONFIRM_SPONSORSHIP_SCREEN: { params: { relatedMemberId: margaux.uuid } },
    CONTACT_MEMBER_MODAL: { ...seller, params: { user: neighbour } },
    ADDRESS_BOOK: seller,
    INVITE: page('qox_app_referral_referemail', t('webviewTitles.invite')),
    IMPERSONATE_USER: { as: 'admin', params: { userVanity: camille.vanity }, excused: { staying: 'It ends on the home of that member.' } },
    BABYSITTING_GENERIC_WEB_VIEW: { ...seller, params: { path: '/' }, excused: { wayBack: 'The page draws its own header.' } },

    // Reviews
    LIST_REVIEWS_SCREEN: { ...host, params: { type: 'member', memberId: antoine.uuid } },
    REPLY_REVIEW_SCREEN: { ...host, params: { review: records.hostReviews[0], memberToId: antoine.uuid } },
    ADD_BOOKING_REVIEW_SCREEN: { params: { bookingId: stayUuid('unreviewed') } },
    CLASSIFIED_REVIEW_WEBVIEW: { ...host, params: { classifiedId: bicycle.uuid, classifiedOwnerId: bicycle.owner.uuid } },
    MEMBER_REVIEW_WEBVIEW: { ...host, params: { memberId: margaux.uuid } },
    PROFILE_REVIEW_LIST_SCREEN_WEB_VIEW: { ...host, params: { vanity: antoine.vanity } },

    // Professionals, as others see them
    PRO_PROFILE_SEARCH: host,
    PRO_PROFILE_PUBLIC: { ...host, ...profile },
    PRO_PROFILE_ALL_REVIEW_LIST: { ...host, ...profile, over: 'PRO_PROFILE_PUBLIC' },
    PRO_PROFILE_ADD_REVIEW_SCREEN: { ...seller, ...profile },
    PRO_PROFILE_CLASSIFIEDS_LIST: { ...host, params: { ...profile.params, ownerId: sophie.uuid } },
    PRO_PROFILE_LANDING_PAGE_SCREEN: host,
    PRO_CREATION_SCREEN: host,
    PRO_CREATION_INFORMATION_SCREEN: { ...host, over: 'PRO_CREATION_SCREEN' },
    PRO_CREATION_LOCATION_SCREEN: { ...host, over: 'PRO_CREATION_SCREEN' },
    JOB_LIST_SCREEN: host,

    // A professional's business
    PRO_PROFILE: { ...pro, ...profile },
    PRO_PROFILE_MENU: { ...pro, ...profile },
    PRO_PROFILE_EDITION: { ...pro, ...profile },
    PRO_PROFILE_SUCCESS_SCREEN: { ...pro, ...profile },
    PRO_PROFILE_MANAGE_REVIEW: { ...pro, ...profile },
    FIND_MEMBER_PRO_PROFILE_SCREEN: { ...pro, ...profile, excused: { tellsFailure: 'Searching works without knowing who was asked already.' } },
    CURRENT_USER_PRO_PROFILE_RELATIVES_LIST: { ...pro, ...profile },
    INVOICES_LIST_SCREEN: { ...pro, ...profile },
    MY_PRO_PROFILE_CLASSIFIEDS_LIST: { ...pro, ...profile },
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_SEARCHABLE: { ...pro, over: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST' },
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_WAITING: { ...pro, over: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST' },
    MY_PRO_PROFILE_CLASSIFIEDS_LIST_REMOVED: { ...pro, over: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST' },
    PRO_PROFILE_PLAN_WEBVIEW_SCREEN: pro,
    PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN: { ...pro, params: { classifiedSlug: 'longere-a-renover' } },
    PRO_UPSELL_WEBVIEW: { ...pro, params: { classifiedUuid: keysOf('studio-refait-a-neuf').uuid } },
    BUY_SUBSCRIPTION: { ...pro, params: { ...profile.params, planId: plans.plus.id } },
    SUBSCRIPTION_SUCCESS_SCREEN: pro,
    BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN: {
      ...pro,
      params: { profileId: profileIdOf('professional'), selectedPackId: POPULAR_PACK_ID, isBoostFunnel: false, onSuccess() {} },
    },

    // The account
    MAIN_MENU_PROFILE_SCREEN: { ...pro, excused: { tellsFailure: HOST_ENTRY } },
    EDIT_MY_PROFILE: pro,
    PROFIL_DETAILS_CONFIRM_POPUP: { ...pro, params: { user: { lastName: 'Marchal' } } },
    SECURITY_SETTINGS_SCREEN: {},
    EMAILS_SETTINGS_SCREEN: {},
    EDIT_EMAIL_SCREEN: {},
    PASSWORD_SETTINGS_SCREEN: {},
    OIDC_SETTINGS_SCREEN: { params: { provider: 'google' } },
    REFRESH_LOGIN_SCREEN: pro,
    DELETE_ACCOUNT_SCREEN: pro,
    SETTINGS_EDIT_ACCOUNT: { ...pro, ...page('qox_app_member_settings', t('webviewTitles.myaccount')) },
    SETTINGS_EDIT_ADDRESS: { ...pro, ...page('qox_app_member_edit', t('webviewTitles.myaccount'), { vanity: 'me' }) },
    SETTINGS_EMAIL_ACCOUNT: { ...pro, ...page('qox_app_emailaddress_index', t('webviewTitles.myemail'), { vanity: 'me' }) },

    // Help
    HELP: pro,
    SUPPORT_MESSAGE: pro,
    ABOUT_SCREEN: pro,
    LEGAL_NOTICE: { ...pro, ...page('next__ui__legal-notices', t('webviewTitles.legalNotice')) },
    PRIVACY_POLICY: { ...pro, ...page('next__ui__privacy-policy', t('webviewTitles.privacyPolicy')) },
    QUESTIONS_FREQUENTLY_ASKED: { ...pro, params: { webviewUrl: `${origin}/faq`, title: t('webviewTitles.questionsfrequentlyasked') } },
    CUSTOM_WEBVIEW: { ...pro, ...page('next__guide', t('webviewTitles.guide')) },
    AUTHENTICATED_CUSTOM_WEBVIEW: { ...pro, ...page('next__ui__vacations-rentals', t('webviewTitles.vacationRentals')) },
  };
}
