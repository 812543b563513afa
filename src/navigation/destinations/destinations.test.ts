import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Role } from '@/core/member/roles';
import { startStore } from '@test/startStore';
import { NavigationActions, type NavigationAction } from '../actions';
import type { RouteName } from '../RouteName';
import { activeRouteOf, initialStateOf, type NavigatorState } from '../state/navigatorState';
import { reduceNavigation } from '../state/reduceNavigation';
import { appTree } from '../tree/appTree';
import * as application from './application';
import * as authentication from './authentication';
import * as bookings from './bookings';
import * as classifiedCreation from './classifiedCreation';
import * as classifiedDetail from './classifiedDetail';
import * as classifiedManagement from './classifiedManagement';
import * as classifieds from './classifieds';
import * as longTermRentals from './longTermRentals';
import * as members from './members';
import * as messaging from './messaging';
import * as onboarding from './onboarding';
import * as payments from './payments';
import * as pictures from './pictures';
import * as professionals from './professionals';
import * as proProfile from './proProfile';
import * as reviews from './reviews';
import * as search from './search';
import * as security from './security';
import * as sponsorship from './sponsorship';
import * as support from './support';

// prettier-ignore
const to = {
  ...application, ...authentication, ...bookings, ...classifiedCreation, ...classifiedDetail, ...classifiedManagement,
  ...classifieds, ...longTermRentals, ...members, ...messaging, ...onboarding, ...payments, ...pictures, ...professionals,
  ...proProfile, ...reviews, ...search, ...security, ...sponsorship, ...support,
};
type Creators = Omit<typeof to, 'NavigateToBuyTenantPackSource'>;
type Row<Name extends keyof Creators> = [args: Parameters<Creators[Name]>, lands: RouteName, params?: object];
/** A creator that is handed nothing only names its route, which the compiler checks: its row is optional. */
type Plain = { [Name in keyof Creators]: Parameters<Creators[Name]> extends [] ? Name : never }[keyof Creators];
type Rows = { [Name in Exclude<keyof Creators, Plain>]: Row<Name> } & { [Name in Plain]?: Row<Name> };

const bike = { slug: 'velo' };
const ids = { uuid: 'u1', slug: 'gite' };
const rental = { ...ids, category: 'vacations__rentals', type: 'offering' } as const;
const rentalOfNoUuid = { ...rental, uuid: undefined };
const lucas = { vanity: 'lucas', firstName: 'Lucas' };
const own = { proProfileId: 'mine' };
const email = 'camille@example.com';

/** Stands for a feature's record, which creators hand on unread. */
const record = (name: string) => ({ name }) as never;
const [ad, step, values] = [record('ad'), record('step'), record('values')];
const overviewStep = { title: 'Récapitulatif', stepName: 'adOverview', isOverviewStep: true };
const stay = {
  slug: 'gite',
  firstName: 'Lucas',
  from: '2030-07-01',
  to: '2030-07-08',
  bookingUuid: 'b1',
  landlordVanity: 'lucas',
};
const question = { classified: ad, period: record('period'), topic: record('topic') };
const boosters = { isBoostFunnel: true, profileId: 'mine', selectedPackId: record('pack'), onSuccess() {} };
const complaint = { memberId: 'm1', comment: 'Démarchage', shouldNavigateToSeeReview: true, rating: 1 };

// Parameters are named where a creator does more than hand them on.
// prettier-ignore
const ROWS: Rows = {
  navigateToClassifieds: [[], 'HOME_CLASSIFIEDS_LIST'],
  navigateToHomeClassifiedsList: [[], 'HOME_CLASSIFIEDS_LIST'],
  navigateToHomeProList: [[], 'HOME_PRO_LIST'],
  navigateToFiltersAction: [[{ filters: values }], 'SEARCH_FILTERS_SCREEN', { filters: values }],
  openSaveSearchPopUp: [[], 'SAVE_SEARCH_POPUP'],
  navigateToSearchClassifiedsAction: [[], 'SEARCH_SCREEN'],
  navigateToSearchClassifiedListAction: [[{ searchPath: '/velos' }], 'SEARCH_CLASSIFIED_LIST_SCREEN', { searchPath: '/velos' }],
  navigateToClassifiedMapScreen: [[], 'CLASSIFIED_MAP_SCREEN', {}],
  navigateToClassifiedSelectTypeScreenAction: [[], 'SELECT_AD_TYPE_SCREEN', { transition: 'SLIDE_FROM_BOTTOM' }],
  navigateToClassifiedDetail: [[bike], 'CLASSIFIED_DETAIL', { classified: bike, isCalendarDisplayed: false }],
  navigateToClassifiedDetailAction: [[bike, { origin: 'mail' }], 'CLASSIFIED_DETAIL', { classified: bike, trackingParams: { origin: 'mail' } }],
  navigateToClassifiedDetailWithBooster: [[rental], 'CLASSIFIED_DETAIL', { classified: rental, isBoosterSheetOpen: true }],
  navigateToOwnerClassifiedDetail: [[rental], 'RLX_OWNER_CLASSIFIED_DETAIL', ids],
  leaveClassifiedCreationFlowAndNavigateToClassifiedDetail: [[bike], 'CLASSIFIED_DETAIL', { classified: bike }],
  navigateToRLXClassifiedDetail: [[ids], 'RLX_CLASSIFIED_DETAIL', ids],
  navigateToRLXClassifiedDetailAction: [[ids], 'RLX_CLASSIFIED_DETAIL', ids],
  navigateToRLXOwnerClassifiedDetail: [[ids], 'RLX_OWNER_CLASSIFIED_DETAIL'],
  navigateBackToRLXClassifiedDetail: [[], 'RLX_CLASSIFIED_DETAIL'],
  navigateToEquipments: [[{ uuid: 'u1' }], 'RLX_EQUIPMENTS_SCREEN'],
  navigateToMyClassifiedsAction: [[], 'MY_CLASSIFIEDS'],
  navigateToUserClassifiedsAction: [['lucas', 'Lucas'], 'USER_CLASSIFIEDS', lucas],
  navigateToSavedClassifiedsAction: [[], 'FAVORITES_CLASSIFIEDS'],
  navigateToFavoritesScreen: [[], 'FAVORITES_CLASSIFIEDS'],
  navigateToEditClassifiedCalendarWebview: [[{ classifiedId: 'u1' }], 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW', { classifiedId: 'u1', selectionMode: 'unavailable' }],
  navigateToPaymentAction: [[bike], 'EDIT_CLASSIFIED_PAYMENT', { classified: bike, navigationOptions: { isClassifiedCreation: true, initialRoute: 'CLASSIFIEDS' } }],
  navigateToUnpublishClassifiedAction: [[], 'UNPUBLISH_CLASSIFIED'],
  navigateToDeleteClassifiedAction: [[], 'DELETE_CLASSIFIED'],
  replaceToDonateAction: [['MY_CLASSIFIEDS'], 'DONATE_WEBVIEW', { redirectRoute: 'MY_CLASSIFIEDS' }],
  navigateToScoutingScreen: [['velo'], 'SCOUTING_SCREEN'],
  navigateToProProfilePlanScoutWebviewScreen: [['velo'], 'PRO_PROFILE_PLAN_SCOUT_WEBVIEW_SCREEN'],
  navigateToSupportMessageAction: [[], 'SUPPORT_MESSAGE', {}],

  navigateToClassifiedCreateProProfileScreenAction: [[{ title: 'Serveur' }], 'AD_PRO_PROFILE_CREATION'],
  navigateToClassifiedCreationFlow: [[step, ad], 'FORM_BUILDER_AD_CREATION_STEP', { step, initialClassified: ad }],
  navigateToClassifiedCreationStep: [[{ step, data: values }], 'FORM_BUILDER_AD_CREATION_STEP', { step, data: values }],
  navigateToClassifiedOverviewScreen: [[ad], 'FORM_BUILDER_AD_CREATION_STEP', { step: overviewStep, initialClassified: ad, navigationOptions: { isClassifiedCreation: true, initialRoute: 'CLASSIFIEDS' } }],
  navigateToClassifiedCreationSuccessScreen: [[true], 'ADD_CREATION_SUCCESS_SCREEN', { isClassifiedCreation: true, transition: 'FADE' }],
  navigateToClassifiedRLXCreationSuccessScreen: [[], 'ADD_RLX_CREATION_SUCCESS_SCREEN'],
  navigateToProUpsellWebview: [['u1'], 'PRO_UPSELL_WEBVIEW', { classifiedUuid: 'u1' }],
  navigateToTenantFeePayerSelectionScreen: [['u1', 'studio', true], 'TENANT_FEE_PAYER_SELECTION_SCREEN', { classifiedId: 'u1', classifiedSlug: 'studio', isClassifiedCreation: true }],

  navigateToStripeAccountScreenWebview: [['https://example.com'], 'STRIPE_ACCOUNT_WEBVIEW', { url: 'https://example.com' }],
  navigateToRLXPaymentAction: [[ad, 'Paiement'], 'EDIT_RLX_CLASSIFIED_PAYMENT', { classified: ad, title: 'Paiement' }],
  openOptionsModal: [[], 'OPTIONS_MODAL'],
  navigateToProProfilePlanWebviewScreen: [[], 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN'],
  navigateToBuySubscription: [['mine', 'monthly'], 'BUY_SUBSCRIPTION', { ...own, planId: 'monthly' }],
  navigateToSubscriptionSuccessScreen: [[], 'SUBSCRIPTION_SUCCESS_SCREEN'],
  navigateToBoosterPackPaymentWebview: [[boosters], 'BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN'],

  navigateToListReviewScreen: [[{ type: 'member', memberId: 'm1' }], 'LIST_REVIEWS_SCREEN'],
  navigateToReplyReviewScreen: [[{ review: record('review'), memberToId: 'm1' }], 'REPLY_REVIEW_SCREEN'],
  navigateToClassifiedReviewWebview: [[{ classifiedId: 'u1', classifiedOwnerId: 'm1' }], 'CLASSIFIED_REVIEW_WEBVIEW', { classifiedId: 'u1', classifiedOwnerId: 'm1' }],
  navigateToMemberReviewWebview: [[complaint], 'MEMBER_REVIEW_WEBVIEW', complaint],

  navigateToImagesBoardScreenAction: [[], 'IMAGES_BOARD_SCREEN'],
  navigateToImagesViewerScreenAction: [[{ initialIndex: 2 }], 'IMAGES_VIEWER_SCREEN', { images: undefined, initialIndex: 2, transition: 'FADE' }],

  navigateToConversationList: [[], 'CONVERSATION_LIST_SCREEN'],
  navigateToConversation: [['c1', true, false], 'CONVERSATION_SCREEN', { conversationId: 'c1', linkRecommendations: true, showRecommendations: false }],
  navigateToNotificationCenterMessageTab: [[], 'CONVERSATION_LIST_SCREEN'],
  navigateToNotificationCenterNotificationTab: [[], 'NOTIFICATION_CENTER'],
  navigateToContactWebviewAction: [[lucas], 'CONTACT_MEMBER'],
  navigateToConversationDetails: [['c1'], 'CONVERSATION_DETAILS_SCREEN', { conversationId: 'c1' }],
  navigateToContactClassifiedWebviewAction: [[stay], 'CONTACT_MEMBER_CLASSIFIED', stay],
  navigateToRLXContactFunnel: [[{ classified: ad }], 'RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION', { classified: ad }],
  navigateToRLXContactForm: [[question], 'RLX_CONTACT_MEMBER_FUNNEL__FORM', question],

  navigateToBookingList: [[], 'BOOKING_LIST_INVITE', { initialStatus: 'SENT', isDefaultStripeModalVisible: false }],
  navigateToBookingDetail: [[{ uuid: 'b1' }], 'BOOKING_DETAIL', { initialBooking: { uuid: 'b1' } }],
  navigateToBookingDetailAction: [[{ uuid: 'b1' }], 'BOOKING_DETAIL', { initialBooking: { uuid: 'b1' } }],
  navigateToTripList: [['DRAFT'], 'TRIP_LIST_INVITE', { initialStatus: 'DRAFT' }],
  navigateToBookingCreationFlow: [['ad'], 'BOOKING_CREATION_FLOW', { step: 0, origin: 'ad' }],
  navigateToBookingCreationFlowForSpecificBooking: [['b1'], 'BOOKING_CREATION_FLOW', { step: 0, bookingUuid: 'b1' }],
  navigateToNextStep: [[{ step: 1 }], 'BOOKING_CREATION_FLOW', { step: 1 }],
  navigateToBookingInvitationWebviewAction: [['chat', 'b1', 'c1'], 'BOOKING_INVITATION_WEBVIEW_SCREEN', { origin: 'chat', bookingUUID: 'b1', conversationId: 'c1' }],
  navigateToChangeCalendarDefault: [[ids], 'RLX_CHANGE_CALENDAR_DEFAULT_SCREEN'],
  navigateToAddBookingReviewScreen: [[{ bookingId: 'b1' }], 'ADD_BOOKING_REVIEW_SCREEN'],
  navigateToStripeAccountStatusScreen: [[], 'STRIPE_ACCOUNT_STATUS_SCREEN'],

  navigateToTenantFileScreen: [['m1', 'token', 'drop'], 'TENANT_FILE_SCREEN', { memberId: 'm1', shareableToken: 'token', fromCreationFunnel: 'drop' }],
  navigateToUnpublishRentalClassifiedAction: [[], 'UNPUBLISH_RENTAL_CLASSIFIED'],
  navigateToTenantFeePaymentFunnelScreen: [['u1', undefined, 'f1', 'm1'], 'TENANT_FEE_PAYMENT_FUNNEL_SCREEN', { classifiedId: 'u1', tenantFeeId: 'f1', memberId: 'm1' }],
  navigateToBuyTenantPack: [['footer'], 'BUY_TENANT_PACK'],
  navigateToBuyTenantPackSuccessScreen: [[], 'BUY_TENANT_PACK_SUCCESS_SCREEN'],
  navigateToTenantPackCreationScreen: [[step], 'TENANT_PACK_CREATION_SCREEN', { step }],
  navigateToClassifiedTenantFeeContactAction: [[ad], 'CLASSIFIED_TENANT_FEE_CONTACT_SCREEN', { classified: ad }],
  navigateToClassifiedTenantFeeContactSuccessAction: [[ad, record('file'), record('owner')], 'CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN', { classified: ad, tenantProfile: record('file'), ownerProfile: record('owner') }],

  navigateToUserProfileAction: [[lucas], 'USER_PROFILE', { user: lucas, vanity: 'lucas', title: 'Lucas' }],
  navigateToMyProfileAction: [[], 'USER_PROFILE', { user: expect.objectContaining({ vanity: 'camille' }), vanity: 'camille', title: 'Camille' }],
  navigateToEditProfileAction: [[], 'EDIT_MY_PROFILE', { shouldScrollToAddress: false }],
  navigateToMemberProfileScreen: [[{ memberId: 'm1' }], 'MEMBER_PROFILE_SCREEN'],
  navigateToProfilDetailConfirmPopUp: [[values], 'PROFIL_DETAILS_CONFIRM_POPUP', { user: values, transition: 'SLIDE_FROM_BOTTOM' }],
  navigateToAllSponsorsAction: [['lucas', 'Lucas'], 'ALL_SPONSORS', { ...lucas, currentUserVanity: 'camille' }],
  navigateToAllSponseesAction: [['lucas', 'Lucas'], 'ALL_SPONSEES', { ...lucas, currentUserVanity: 'camille' }],
  navigateToAllCommonFriendsAction: [['lucas'], 'ALL_COMMON_FRIENDS', { vanity: 'lucas' }],
  navigateToBlockUserWebview: [[lucas], 'BLOCK_USER_WEBVIEW', { user: lucas }],
  navigateToImpersonateUserAction: [['lucas'], 'IMPERSONATE_USER'],
  navigateToSponsorCenter: [[], 'POTENTIAL_REFEREES_SCREEN'],
  navigateToFindMemberScreen: [[], 'FIND_MEMBER_SCREEN'],
  navigateToConfirmSponsorshipAction: [[{ relatedMemberId: 'm1' }], 'CONFIRM_SPONSORSHIP_SCREEN'],
  navigateToReferralRequestAction: [[lucas], 'REFERRAL_REQUEST_SCREEN'],
  navigateToSponsorRecommendationRequestDetail: [[{ recommendationRequestId: 'r1' }], 'SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN'],
  navigateToImportContactsScreen: [[], 'ONBOARDING_IMPORT_CONTACTS_SCREEN'],
  navigateToPotentialSponsorsScreen: [[], 'ONBOARDING_POTENTIAL_SPONSORS_SCREEN'],
  navigateToContactsPermissionScreen: [[], 'ONBOARDING_CONTACTS_PERMISSION_SCREEN'],
  navigateToSearchMembersScreen: [[], 'ONBOARDING_SEARCH_MEMBERS_SCREEN'],
  navigateToMyPotentialRefereesListScreen: [[], 'POTENTIAL_REFEREES_LIST_SCREEN'],
  navigateToAddressBook: [['sponsors'], 'ADDRESS_BOOK', { fromPageAnalyticsLabel: 'sponsors' }],
  openContactSettingsPopUp: [[], 'CONTACT_SETTINGS_POPUP'],
  openContactMemberModal: [[lucas], 'CONTACT_MEMBER_MODAL', { user: lucas }],
  navigateToBabysittingGenericWebviewAction: [[{ path: '/' }], 'BABYSITTING_GENERIC_WEB_VIEW'],

  navigateToProProfile: [['mine', { isBuyBoostOpen: true }], 'PRO_PROFILE', { ...own, isBuyBoostOpen: true }],
  leaveProOnboardingAndNavigateToProProfile: [['mine', { isCreationSuccessModalFocused: true }], 'PRO_PROFILE', { ...own, isCreationSuccessModalFocused: true }],
  navigateToProProfilePublicScreen: [['mine', { trackingOrigin: 'ad' }], 'PRO_PROFILE_PUBLIC', { ...own, trackingOrigin: 'ad' }],
  navigateToMyProClassifiedsAction: [['mine'], 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', own],
  leaveClassifiedCreationFlowAndNavigateToProClassifieds: [['mine'], 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', own],
  navigateToProProfileEdition: [[], 'PRO_PROFILE_EDITION'],
  navigateToProProfileCreationSuccessScreen: [['mine'], 'PRO_PROFILE_SUCCESS_SCREEN', own],
  navigateToProProfileManageReviewScreen: [['mine'], 'PRO_PROFILE_MANAGE_REVIEW'],
  navigateToProProfileAddReviewScreen: [['mine'], 'PRO_PROFILE_ADD_REVIEW_SCREEN'],
  navigateToProProfileLandingPageWebScreen: [[], 'PRO_PROFILE_LANDING_PAGE_SCREEN'],
  navigateToProProfileSearch: [[], 'PRO_PROFILE_SEARCH'],
  navigateToProOnboardingScreen: [[], 'PRO_CREATION_INFORMATION_SCREEN'],
  navigateToProProfileMenuScreen: [[], 'PRO_PROFILE_MENU'],
  navigateToProProfileBookmarksScreen: [[], 'PRO_PROFILE_BOOKMARKS_SCREEN'],
  navigateToProOnboardingInformationScreen: [[], 'PRO_CREATION_INFORMATION_SCREEN'],
  navigateToProOnboardingLocationScreen: [[], 'PRO_CREATION_LOCATION_SCREEN'],
  navigateToProProfileAllReviewList: [['mine'], 'PRO_PROFILE_ALL_REVIEW_LIST', own],
  navigateToFindMemberProProfileScreen: [['mine'], 'FIND_MEMBER_PRO_PROFILE_SCREEN', own],
  navigateToProProfileAllRelativesList: [['mine'], 'CURRENT_USER_PRO_PROFILE_RELATIVES_LIST', own],
  navigateToInvoicesListScreen: [['mine'], 'INVOICES_LIST_SCREEN', own],
  navigateToProProfileClassifiedList: [[{ ...own, ownerId: 'm1' }], 'PRO_PROFILE_CLASSIFIEDS_LIST'],

  navigateToAuthentificationLandingAction: [[], 'AUTHENTICATION_LANDING'],
  redirectToLandingAction: [[], 'AUTHENTICATION_LANDING'],
  navigateToLoginScreen: [[], 'LOGIN'],
  redirectToLoginScreen: [[{ hasBackButton: false }], 'LOGIN', { hasBackButton: false }],
  navigateToLoginTotpScreen: [[], 'LOGIN_TOTP'],
  navigateToPasswordRecoveryScreen: [[{ email }], 'PASSWORD_RECOVERY_SCREEN', { email }],
  navigateToPasswordRecoveryCodeScreen: [[{ email }], 'PASSWORD_RECOVERY_CODE_SCREEN'],
  navigateToLostEmailAccessScreen: [[], 'LOST_EMAIL_ACCESS_SCREEN'],
  navigateToSignupConvention: [[], 'SIGNUP_CONVENTION'],
  navigateToSignupEmail: [[], 'SIGNUP_EMAIL'],
  navigateToSignupFullname: [[], 'SIGNUP_FULLNAME'],
  navigateToSignupBirthdate: [[], 'SIGNUP_BIRTHDATE'],
  navigateToPendingMemberAction: [[], 'PENDING_MEMBER', { vanity: 'camille', transition: 'SLIDE_FROM_BOTTOM' }],

  navigateToSecuritySettingsScreen: [[], 'SECURITY_SETTINGS_SCREEN'],
  navigateToEmailsSettingsScreen: [[], 'EMAILS_SETTINGS_SCREEN'],
  navigateToEditEmailScreen: [[email], 'EDIT_EMAIL_SCREEN', { email }],
  navigateToPasswordSettingsScreen: [[{ hideBackButton: true }], 'PASSWORD_SETTINGS_SCREEN', { hideBackButton: true }],
  navigateToOIDCSettingsScreen: [[{ provider: 'google' }], 'OIDC_SETTINGS_SCREEN'],
  navigateToDeleteAccountScreen: [[], 'DELETE_ACCOUNT_SCREEN'],
  navigateToRefreshLoginScreen: [[], 'REFRESH_LOGIN_SCREEN'],
  navigateToUserSettingsAction: [[], 'SETTINGS'],
  redirectToMainStackFlow: [[], 'HOME_CLASSIFIEDS_LIST'],
  navigateToHelp: [[], 'HELP'],
  navigateToAbout: [[], 'ABOUT_SCREEN'],
  navigateToDevConfig: [[], 'DEV_CONFIG'],
  navigateToNoConnectionScreen: [[], 'NO_CONNECTION_SCREEN'],
  navigateToMandatoryUpdateScreen: [[], 'MANDATORY_UPDATE_SCREEN'],
};

const FOR_FULL_MEMBERS = [
  'navigateToPaymentAction',
  'navigateToContactWebviewAction',
  'navigateToBookingInvitationWebviewAction',
  'navigateToBabysittingGenericWebviewAction',
  'navigateToContactClassifiedWebviewAction',
  'navigateToClassifiedTenantFeeContactAction',
  'navigateToClassifiedTenantFeeContactSuccessAction',
  'navigateToRLXPaymentAction',
];

const reviewList = () => to.navigateToListReviewScreen({ type: 'member', memberId: 'm1' });
const go = (routeName: RouteName) => NavigationActions.navigate({ routeName });
const back = NavigationActions.back();
const from = (state: NavigatorState, ...actions: NavigationAction[]) =>
  actions.reduce((before, action) => reduceNavigation(appTree, before, action), state);
// On the middle tab, where no creator leads: an action that no navigator carries out can't pass.
const after = (...actions: NavigationAction[]) => from(initialStateOf(appTree), go('ADD_CLASSIFIED'), ...actions);
const mainStackOf = (state: NavigatorState) => state.routes[0].state!.routes[0];
const screensOf = (state: NavigatorState) => mainStackOf(state).state!.routes.slice(1);

function signIn(role: Role, proProfiles: string[] | null = ['mine']) {
  const { store } = startStore();
  store.dispatch(CurrentUserSlice.actions.updateProfile({ role, vanity: 'camille', firstName: 'Camille' }));
  if (proProfiles) store.dispatch(CurrentUserSlice.actions.setProProfileUuidList(proProfiles));
}

test.each<[Role, RouteName?]>([
  ['MEMBER', undefined],
  ['PENDING_MEMBER', 'PENDING_MEMBER'],
  ['VISITOR', 'AUTHENTICATION_LANDING'],
])('every destination lands on its route, for the role %s', (role, turnedAwayTo) => {
  signIn(role);
  for (const [creator, [args, lands, params]] of Object.entries(ROWS)) {
    const create = to[creator as keyof Creators] as (...given: unknown[]) => NavigationAction;
    const landed = activeRouteOf(after(create(...args)));
    const isTurnedAway = turnedAwayTo && FOR_FULL_MEMBERS.includes(creator);

    expect([creator, landed.name]).toEqual([creator, isTurnedAway ? turnedAwayTo : lands]);
    if (params && !isTurnedAway) expect([creator, landed.params]).toEqual([creator, params]);
  }
});

// prettier-ignore
test.each<[string, () => NavigationAction[], RouteName[]]>([
  ['an ad opens in the open detail', () => [to.navigateToClassifiedDetail(bike), to.navigateToClassifiedDetail({ slug: 'lit' })], ['CLASSIFIED_DETAIL']],
  ['a pushed ad lies on the first', () => [to.navigateToClassifiedDetail(bike), to.navigateToClassifiedDetailAction(bike)], ['CLASSIFIED_DETAIL', 'CLASSIFIED_DETAIL']],
  ['an ad replaces a screen', () => [go('HELP'), to.navigateToClassifiedDetail(bike, { replaceRoute: true })], ['CLASSIFIED_DETAIL']],
  ['a rental has its own detail', () => [go('HELP'), to.navigateToClassifiedDetail(rental)], ['HELP', 'RLX_CLASSIFIED_DETAIL']],
  ['a rental replaces a screen', () => [go('HELP'), to.navigateToClassifiedDetail(rental, { replaceRoute: true })], ['RLX_CLASSIFIED_DETAIL']],
  ['a rental that is sought is an ordinary ad', () => [to.navigateToClassifiedDetail({ ...rental, type: 'looking_for' })], ['CLASSIFIED_DETAIL']],
  ['a rental of no uuid is an ordinary ad', () => [to.navigateToClassifiedDetail(rentalOfNoUuid)], ['CLASSIFIED_DETAIL']],
  ['but not when it is pushed', () => [to.navigateToOwnerClassifiedDetail(rentalOfNoUuid)], ['RLX_CLASSIFIED_DETAIL']],
  ['a profile lies on a profile', () => [to.navigateToMyProfileAction(), to.navigateToUserProfileAction(lucas)], ['USER_PROFILE', 'USER_PROFILE']],
  ['a profile replaces a screen', () => [go('HELP'), to.navigateToUserProfileAction(lucas, { replaceRoute: true })], ['USER_PROFILE']],
  ['the steps of a booking stay in their flow', () => [to.navigateToBookingCreationFlow(), to.navigateToNextStep({ step: 1 })], ['BOOKING_CREATION_FLOW']],
  ['the professional onboarding leaves the stack', () => [to.navigateToProOnboardingScreen(), to.leaveProOnboardingAndNavigateToProProfile('mine')], ['PRO_PROFILE']],
  ['a new professional’s next save returns to the same dashboard', () => [to.leaveProOnboardingAndNavigateToProProfile('mine'), to.navigateToProProfileEdition(), to.navigateToProProfile('mine')], ['PRO_PROFILE']],
  ['the steps of an ad stay in their flow', () => [to.navigateToClassifiedCreationFlow(step, ad), to.navigateToClassifiedCreationStep({ step })], ['AD_CREATION_FLOW']],
  ['the overview lies on the steps', () => [to.navigateToClassifiedCreationFlow(step, ad), to.navigateToClassifiedOverviewScreen(ad)], ['AD_CREATION_FLOW', 'AD_CREATION_FLOW']],
  ['the steps of a professional stay in their onboarding', () => [to.navigateToProOnboardingScreen(), to.navigateToProOnboardingLocationScreen(), to.navigateToProOnboardingInformationScreen()], ['PRO_CREATION_SCREEN']],
  ['sponsors lie on sponsors', () => [to.navigateToAllSponsorsAction('lucas'), go('USER_PROFILE'), to.navigateToAllSponsorsAction('lea')], ['ALL_SPONSORS', 'USER_PROFILE', 'ALL_SPONSORS']],
  ['who pays a rental’s fee is chosen anew over the thanks for the last choice', () => [to.navigateToTenantFeePayerSelectionScreen('a', ''), to.navigateToClassifiedCreationSuccessScreen(), to.navigateToTenantFeePayerSelectionScreen('a', '')], ['TENANT_FEE_PAYER_SELECTION_SCREEN', 'ADD_CREATION_SUCCESS_SCREEN', 'TENANT_FEE_PAYER_SELECTION_SCREEN']],
  ['an agent’s plans lie on the dashboard that an earlier purchase led to', () => [to.navigateToProProfilePlanWebviewScreen(), to.navigateToProProfile('mine'), to.navigateToProProfilePlanWebviewScreen()], ['PRO_PROFILE_PLAN_WEBVIEW_SCREEN', 'PRO_PROFILE', 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN']],
  ['boosters are paid for over the ads that wait for them', () => [to.navigateToBoosterPackPaymentWebview(boosters), to.navigateToMyProClassifiedsAction('mine'), to.navigateToBoosterPackPaymentWebview(boosters)], ['BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN', 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', 'BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN']],
  ['a list of reviews leaves the reply below it', () => [reviewList(), to.navigateToReplyReviewScreen({ review: ad, memberToId: 'm1' }), reviewList()], ['LIST_REVIEWS_SCREEN', 'REPLY_REVIEW_SCREEN', 'LIST_REVIEWS_SCREEN']],
  ['a message’s pictures lie on those of an ad', () => [to.navigateToImagesViewerScreenAction({}), to.navigateToConversation('c1'), to.navigateToImagesViewerScreenAction({})], ['IMAGES_VIEWER_SCREEN', 'CONVERSATION_SCREEN', 'IMAGES_VIEWER_SCREEN']],
  ['the ads of a member lie on those of another', () => [to.navigateToUserClassifiedsAction('lucas'), to.navigateToUserProfileAction(lucas), to.navigateToUserClassifiedsAction('lea')], ['USER_CLASSIFIEDS', 'USER_PROFILE', 'USER_CLASSIFIEDS']],
  ['the home lists are those of the first tab', () => [go('TENANT_FILE_SCREEN'), to.navigateToHomeProList(), to.navigateToHomeClassifiedsList()], []],
  ['the settings are the last tab', () => [go('HELP'), to.navigateToUserSettingsAction()], []],
  ['a fresh start leaves nothing', () => [go('HELP'), to.openOptionsModal(), to.redirectToMainStackFlow()], []],
])('over the main tabs: %s', (_, actions, screens) => {
  signIn('MEMBER');
  expect(screensOf(after(...actions())).map(({ name }) => name)).toEqual(screens);
});

test.each<[(subject: string) => NavigationAction, RouteName]>([
  [to.navigateToConversationDetails, 'CONVERSATION_DETAILS_SCREEN'],
  [(vanity) => to.navigateToContactWebviewAction({ vanity }), 'CONTACT_MEMBER'],
  [(slug) => to.navigateToContactClassifiedWebviewAction({ slug }), 'CONTACT_MEMBER_CLASSIFIED'],
  [(id) => to.navigateToRLXContactFunnel({ classified: { id } as never }), 'RLX_CONTACT_MEMBER_FUNNEL'],
  [to.navigateToScoutingScreen, 'SCOUTING_SCREEN'],
  [(uuid) => to.navigateToClassifiedTenantFeeContactAction({ uuid }), 'CLASSIFIED_TENANT_FEE_CONTACT_SCREEN'],
  [(vanity) => to.navigateToReferralRequestAction({ vanity }), 'REFERRAL_REQUEST_SCREEN'],
  [(id) => to.navigateToReplyReviewScreen({ review: { id } as never, memberToId: 'm1' }), 'REPLY_REVIEW_SCREEN'],
  [(bookingId) => to.navigateToAddBookingReviewScreen({ bookingId }), 'ADD_BOOKING_REVIEW_SCREEN'],
  [
    (id) => to.navigateToClassifiedReviewWebview({ classifiedId: id, classifiedOwnerId: 'm1' }),
    'CLASSIFIED_REVIEW_WEBVIEW',
  ],
  [(memberId) => to.navigateToMemberReviewWebview({ memberId }), 'MEMBER_REVIEW_WEBVIEW'],
  [to.navigateToProProfileAddReviewScreen, 'PRO_PROFILE_ADD_REVIEW_SCREEN'],
  [(defaultMessage) => to.navigateToSupportMessageAction({ defaultMessage }), 'SUPPORT_MESSAGE'],
  [(uuid) => to.navigateToBookingInvitationWebviewAction('mail', uuid), 'BOOKING_INVITATION_WEBVIEW_SCREEN'],
  [to.navigateToTenantFeePaymentFunnelScreen, 'TENANT_FEE_PAYMENT_FUNNEL_SCREEN'],
  [(uuid) => to.navigateToPaymentAction({ uuid }), 'EDIT_CLASSIFIED_PAYMENT'],
  [(uuid) => to.navigateToRLXPaymentAction({ uuid, slug: '' }, ''), 'EDIT_RLX_CLASSIFIED_PAYMENT'],
  [to.navigateToProUpsellWebview, 'PRO_UPSELL_WEBVIEW'],
])('what is written or paid for one subject waits under that of another, and is found again: %#', (open, name) => {
  signIn('MEMBER');
  const writing = after(open('a'));
  const [{ key }] = screensOf(writing);
  const onOther = from(writing, go('HELP'), open('b'));
  expect(screensOf(onOther)).toMatchObject([{ key }, { name: 'HELP' }, { name }]);
  expect(screensOf(from(onOther, open('a')))).toMatchObject([{ key }]);
});

test.each<[(subject: string) => NavigationAction, RouteName]>([
  [to.navigateToConversation, 'CONVERSATION_SCREEN'],
  [(uuid) => to.navigateToBookingDetail({ uuid }), 'BOOKING_DETAIL'],
  [to.navigateToTenantFileScreen, 'TENANT_FILE_SCREEN'],
  [(classifiedId) => to.navigateToEditClassifiedCalendarWebview({ classifiedId }), 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW'],
])('what a message or a notification leads to lies over a letter that is being written: %#', (open, name) => {
  signIn('MEMBER');
  const writing = after(open('a'), to.navigateToScoutingScreen('ad'));
  expect(screensOf(from(writing, open('a')))).toMatchObject([{ name: 'SCOUTING_SCREEN' }, { name }]);
  expect(screensOf(after(open('a'), go('HELP'), open('a')))).toMatchObject([{ name }]);
});

test('whoever answers a tenant before choosing who pays the fee comes back to that choice', () => {
  signIn('MEMBER');
  const choosing = [to.navigateToConversation('c1'), to.navigateToTenantFeePayerSelectionScreen('a', '')];
  const answering = after(...choosing, to.navigateToConversation('c1'));
  expect(activeRouteOf(from(answering, back)).name).toBe('TENANT_FEE_PAYER_SELECTION_SCREEN');
});

test('the end of an ad’s creation leaves the owner’s view alone over the main tabs', () => {
  const inFlow = after(to.navigateToClassifiedSelectTypeScreenAction(), go('FORM_BUILDER_AD_CREATION_STEP'));
  const leave = to.leaveClassifiedCreationFlowAndNavigateToClassifiedDetail(rental, mainStackOf(inFlow).key);
  expect(screensOf(from(inFlow, leave))).toMatchObject([{ name: 'RLX_OWNER_CLASSIFIED_DETAIL', params: ids }]);
});

const recovery = () => [
  to.navigateToPasswordRecoveryScreen(),
  to.navigateToPasswordRecoveryCodeScreen({ email }),
  to.navigateToLostEmailAccessScreen(),
  to.navigateToPasswordSettingsScreen({ hideBackButton: true }),
];
const sponsorsFound = () => [to.navigateToImportContactsScreen(), to.navigateToPotentialSponsorsScreen()];

// prettier-ignore
test.each<[string, () => NavigationAction[], RouteName]>([
  ['a visitor’s recovery keeps the sign-in', () => [go('LOGIN'), ...recovery(), back, back, back, back], 'LOGIN'],
  ['a member’s recovery keeps their screens', () => [go('REFRESH_LOGIN_SCREEN'), ...recovery(), back, back, back, back], 'REFRESH_LOGIN_SCREEN'],
  ['sign-up goes back no further than the address', () => [to.navigateToSignupEmail(), to.navigateToSignupFullname(), back, back], 'SIGNUP_EMAIL'],
  ['the sign-up flow holds its own steps', () => [go('SIGNUP_FLOW'), to.navigateToSignupFullname(), to.navigateToSignupBirthdate(), back, back], 'SIGNUP_EMAIL'],
  ['the search of members lies on the sponsors', () => [...sponsorsFound(), to.navigateToSearchMembersScreen(), back], 'ONBOARDING_POTENTIAL_SPONSORS_SCREEN'],
  ['or takes their place', () => [...sponsorsFound(), to.navigateToSearchMembersScreen({ replaceRoute: true }), back], 'ONBOARDING_IMPORT_CONTACTS_SCREEN'],
  ['a pop-up asked for twice opens once', () => [go('HELP'), to.openSaveSearchPopUp(), to.openSaveSearchPopUp(), back], 'HELP'],
])('going back: %s', (_, actions, shown) => {
  expect(activeRouteOf(after(...actions())).name).toBe(shown);
});

test('a question to the host ends on the rental as it was', () => {
  const onRental = after(to.navigateToRLXClassifiedDetail(ids));
  const asking = from(
    onRental,
    to.navigateToRLXContactFunnel({ classified: ad }),
    to.navigateToRLXContactForm(question),
  );
  expect(screensOf(from(asking, to.navigateBackToRLXClassifiedDetail()))).toEqual(screensOf(onRental));
});

test.each([[['mine']], [null]])('with the own profiles %j, another’s opens in public without options', (owned) => {
  signIn('MEMBER', owned);
  for (const action of [
    to.navigateToProProfile('theirs', { isBuyBoostOpen: true, trackingOrigin: 'ad' }),
    to.leaveProOnboardingAndNavigateToProProfile('theirs'),
    to.navigateToMyProClassifiedsAction('theirs'),
    to.leaveClassifiedCreationFlowAndNavigateToProClassifieds('theirs'),
  ]) {
    const { name, params } = activeRouteOf(after(action));
    expect([name, params]).toEqual(['PRO_PROFILE_PUBLIC', { proProfileId: 'theirs' }]);
  }
});

test('the own professional profile and a public one share a key, but not a screen', () => {
  signIn('MEMBER');
  const shown = (state: NavigatorState) => screensOf(state).map(({ name, params }) => [name, params]);
  const both = after(
    to.navigateToProProfile('mine', { isBuyBoostOpen: true }),
    to.navigateToProProfilePublicScreen('theirs'),
  );
  expect(shown(both)).toEqual([
    ['PRO_PROFILE', { ...own, isBuyBoostOpen: true }],
    ['PRO_PROFILE_PUBLIC', { proProfileId: 'theirs' }],
  ]);
  // Shown again, it has forgotten the option of its first opening.
  expect(shown(from(both, to.navigateToProProfile('mine')))).toEqual([['PRO_PROFILE', own]]);
});

// prettier-ignore
test.each<[string, NavigationAction, NavigationAction, object]>([
  ['a rental', to.navigateToRLXClassifiedDetail({ ...ids, isCalendarDisplayed: true }), to.navigateToRLXClassifiedDetail(ids), ids],
  ['a host’s rental', to.navigateToRLXOwnerClassifiedDetail({ ...ids, shouldScrollToReviews: true }), to.navigateToRLXOwnerClassifiedDetail(ids), ids],
  ['an ad', to.navigateToClassifiedDetailWithBooster(bike), to.navigateToClassifiedDetail(bike), { classified: bike, isCalendarDisplayed: false }],
  ['a review', to.navigateToAddBookingReviewScreen({ bookingId: 'a', rating: 4 }), to.navigateToAddBookingReviewScreen({ bookingId: 'b' }), { bookingId: 'b' }],
])('the open screen of %s forgets the options of its last opening', (_, first, next, params) => {
  expect(activeRouteOf(after(first, next)).params).toEqual(params);
});

test('nobody’s profile is an error, not an empty screen', () => {
  startStore();
  expect(to.navigateToMyProfileAction).toThrow();
});

test('a creator without parameters ignores the event of the press that calls it', () => {
  expect((to.navigateToHelp as (event: object) => unknown)({ nativeEvent: {} })).toStrictEqual(go('HELP'));
});
