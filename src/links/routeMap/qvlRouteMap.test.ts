/*
 * Checks, path by path, what a marked link leads to: a screen or a series of dispatched requests.
 * The tables hold the cases, `start` prepares a signed-in member and the record of dispatched
 * actions, and `getActionFromUrl` resolves the link. Screen rows compare the returned action and
 * expect nothing dispatched, while request rows compare only what was dispatched. One more test
 * holds the tables against `allowRoutes`, so a new marked route needs a row here.
 */
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { testSettings } from '@test/testSettings';
import { getActionFromUrl } from '../resolution/getActionFromUrl';
import { allowRoutes } from '../routes/allRoutes';
import { findMarkedRoute } from '../routes/findMarkedRoute';

// What a link dispatches is the subject: its workers would call servers that aren't there.
jest.mock('@/core/root', () => ({ *root() {} }));

/**
 * Put before each row's path to make the full link, which the action must carry unchanged as
 * `internalResolvedUrl`, query and fragment included.
 */
const SITE = testSettings.PROD_QVL_URL;

/**
 * Signs a member in and gives them the listed professional profiles, since the handlers read the
 * store when the link is resolved. Each test calls it anew, so no dispatched action carries over
 * from one row to the next.
 */
function start(proProfiles: string[]) {
  const { store, actions } = startStore();
  becomeMember(store);
  store.dispatch(CurrentUserSlice.actions.setProProfileUuidList(proProfiles));
  // Drops what the set-up itself dispatched. The array is emptied in place because the returned
  // reference has to be the one that goes on recording.
  actions.length = 0;
  return actions;
}

/**
 * The expected screen when a marked link has no screen of its own for the given values. A review
 * link without `bookingId` ends here, because its handler returns undefined.
 */
const WEB = 'CUSTOM_WEBVIEW';
const NEW_AD = 'SELECT_AD_TYPE_SCREEN';
const LIST = 'SEARCH_CLASSIFIED_LIST_SCREEN';
/**
 * An owner reaches it with the id of the profile, a member without a profile with an undefined id:
 * compare '/ui/profiles/me/edit' in the second table with '/ui/profiles/own/edit' in the first.
 */
const EDITION = 'PRO_PROFILE_EDITION';
/**
 * The id that `start` stores for the professional. Links that say "me" and links that say "own"
 * both resolve to it, though not always to the same screen.
 */
const own = { proProfileId: 'own' };
/**
 * An id that is not in the member's list. Its edit, deactivate and my-classifieds links are
 * expected to open the public page instead of the owner's screen.
 */
const other = { proProfileId: 'other' };

/**
 * `params` is a subset: keys left out of a row are not checked, and a row without it checks only
 * the screen. A key written with undefined does count, and shows that a senseless query value was
 * dropped, as with `rating=7`.
 */
type Row = [path: string, routeName: string, params?: object];

// prettier-ignore
const screens: Row[] = [
  ['/fr/', 'CLASSIFIEDS'],
  ['/uk/home', 'CLASSIFIEDS'],
  ['/fr/annonce/nouveau', NEW_AD],
  ['/us/new-ad', NEW_AD],
  ['/ui/create-classified', NEW_AD],
  ['/ui/create-classified/resume', NEW_AD],
  ['/ui/create-classified/start?defaultCategory=HOME__diy&defaultCategory=x&defaultOwnerType=pro', NEW_AD, { category: 'home__diy', ownerType: 'PRO' }],
  ['/ui/create-classified/start?defaultCategory=x&defaultOwnerType=y', NEW_AD, { category: undefined, ownerType: undefined }],
  ['/fr/recherche/maison?q=a%20b#top', LIST, { searchPath: '/fr/recherche/maison?q=a%20b' }],
  ['/fr/s', LIST, { searchPath: '/fr/s' }],
  ['/uk/sd/75/home', LIST, { searchPath: '/uk/sd/75/home' }],
  ['/ui/search?category=vacations__rentals', 'CLASSIFIED_MAP_SCREEN', { searchPath: '/ui/search?category=vacations__rentals' }],
  ['/ui/results?category=home', LIST, { searchPath: '/ui/results?category=home' }],
  ['/fr/annonce/v%C3%A9lo?origin=mail', 'CLASSIFIED_DETAIL', { classified: { slug: 'vélo' }, trackingParams: { origin: 'mail' } }],
  ['/uk/post/velo?origin=a&origin=b', 'CLASSIFIED_DETAIL', { trackingParams: undefined }],
  ['/ui/vacation-rental/u?origin=mail', 'RLX_CLASSIFIED_DETAIL', { uuid: 'u', slug: '', trackingParams: { origin: 'mail' } }],
  ['/ui/post/c/u', 'RLX_CLASSIFIED_DETAIL', { uuid: 'u' }],
  ['/fr/annonce/velo/partager', WEB, { webviewUrl: expect.stringContaining(`${SITE}/fr/annonce/velo/partager?webview=true`), title: '' }],
  ['/fr/m/become-verified-member', WEB],

  ['/ui/messages', 'CONVERSATION_LIST_SCREEN'],
  ['/ui/messages/c?showRecommendations=true', 'CONVERSATION_SCREEN', { conversationId: 'c', linkRecommendations: false, showRecommendations: true }],
  ['/fr/message/c', 'CONVERSATION_SCREEN', { conversationId: 'c' }],

  ['/fr/m/me', 'USER_PROFILE', { vanity: 'camille' }],
  ['/fr/m/v', 'USER_PROFILE', { vanity: 'v' }],
  ['/r/v', 'USER_PROFILE', { vanity: 'v' }],
  ['/invitation/v', 'USER_PROFILE', { vanity: 'v' }],
  ['/fr/m/v/comments/received', 'USER_PROFILE', { vanity: 'v', shouldScrollToReviews: true }],
  ['/fr/m/me/comments/received', 'USER_PROFILE', { vanity: 'camille', shouldScrollToReviews: true }],
  ['/fr/m/v/endorse', 'USER_PROFILE', { vanity: 'v', shouldSponsor: true }],
  ['/fr/m/v/endorse?network=n', WEB],
  ['/fr/m/me/image', 'USER_PROFILE', { vanity: 'camille' }],
  ['/fr/m/v/image', 'USER_PROFILE', { vanity: 'v' }],
  ['/fr/m/me/edit', 'EDIT_MY_PROFILE'],
  ['/fr/m/me/edit?fields=password', 'SECURITY_SETTINGS_SCREEN'],
  ['/fr/m/v/image/add', WEB],
  ['/fr/m/me/posts', 'MY_CLASSIFIEDS'],
  ['/fr/m/v/posts', 'USER_CLASSIFIEDS', { vanity: 'v', firstName: '' }],
  ['/fr/m/me/ads', 'MY_CLASSIFIEDS'],
  ['/fr/m/v/ads', 'USER_CLASSIFIEDS', { vanity: 'v' }],
  ['/ui/referral-center/sponsor', 'POTENTIAL_REFEREES_SCREEN'],
  ['/ui/referral-center/directory', 'FIND_MEMBER_SCREEN'],
  ['/ui/referral-center/sponsor-member/u', 'CONFIRM_SPONSORSHIP_SCREEN', { relatedMemberId: 'u', isRequest: true }],
  ['/fr/invite/friend', 'INVITE'],
  ['/mobile-app-callback/google', WEB],
  ['/ui/recommendations/r', 'SPONSOR_RECOMMENDATION_REQUEST_DETAIL_SCREEN', { recommendationRequestId: 'r' }],
  ['/ui/babysitting', 'BABYSITTING_GENERIC_WEB_VIEW', { path: '/' }],
  ['/ui/babysitting/babysitter/..%2F..%2Flogout%3F', 'BABYSITTING_GENERIC_WEB_VIEW', { path: '/babysitter/..%2F..%2Flogout%3F' }],

  ['/ui/booking/b/booking?origin=mail', 'BOOKING_DETAIL', { initialBooking: { uuid: 'b' }, origin: 'mail' }],
  ['/ui/booking/b/trip', 'BOOKING_DETAIL', { initialBooking: { uuid: 'b' } }],
  ['/ui/booking/b/informations', 'BOOKING_CREATION_FLOW', { step: 0, bookingUuid: 'b' }],
  ['/ui/booking/b/payment', 'BOOKING_INVITATION_WEBVIEW_SCREEN', { bookingUUID: 'b', origin: 'notification' }],
  ['/ui/booking/your-bookings?origin=mail', 'BOOKING_LIST', { initialStatus: 'SENT', origin: 'mail' }],
  ['/ui/booking/your-bookings/ongoing', 'BOOKING_LIST', { initialStatus: 'IN_PROGRESS' }],
  ['/ui/booking/your-trips', 'TRIP_LIST', { initialStatus: undefined }],
  ['/ui/booking/your-trips/constructor', 'TRIP_LIST', { initialStatus: 'SENT' }],
  ['/ui/reviews/create?bookingId=b&rating=4x&source=s', 'ADD_BOOKING_REVIEW_SCREEN', { bookingId: 'b', rating: 4, trackingParams: { source: 's' } }],
  ['/ui/reviews/create?bookingId=b&rating=7', 'ADD_BOOKING_REVIEW_SCREEN', { rating: undefined }],
  ['/ui/reviews/create?rating=4', WEB],
  ['/ui/tenant-pack/files/m', 'TENANT_FILE_SCREEN', { memberId: 'm' }],
  ['/ui/tenant-pack/files/m/public?shareableToken=t', 'TENANT_FILE_SCREEN', { memberId: 'm', shareableToken: 't' }],
  ['/ui/tenant-pack/landing?source=footer', 'BUY_TENANT_PACK', { source: 'footer' }],
  ['/ui/tenant-pack/landing?source=x', 'BUY_TENANT_PACK', { source: undefined }],
  ['/ui/rentals/unpublish/c?reason=paused', 'UNPUBLISH_RENTAL_CLASSIFIED', { classifiedId: 'c', reason: 'paused' }],
  ['/ui/rentals/unpublish/c?reason=x', 'UNPUBLISH_RENTAL_CLASSIFIED', { reason: undefined }],
  ['/ui/rentals/c/booking?step=yourHome&tenantFeeId=f&memberId=m', 'TENANT_FEE_PAYMENT_FUNNEL_SCREEN', { classifiedId: 'c', step: 'yourHome', tenantFeeId: 'f', memberId: 'm' }],

  ['/ui/profiles/create', 'PRO_PROFILE', own],
  ['/ui/professional/charter', 'PRO_PROFILE', own],
  ['/ui/professional/one-more-step', 'PRO_PROFILE', own],
  ['/ui/profiles/me', 'PRO_PROFILE', own],
  ['/ui/profiles/own', 'PRO_PROFILE_PUBLIC', own],
  ['/ui/profiles/own/edit', EDITION, own],
  ['/ui/profiles/other/edit', 'PRO_PROFILE_PUBLIC', other],
  ['/ui/profiles/me/deactivate', EDITION, { ...own, shouldOpenDeactivateModal: true }],
  ['/ui/profiles/other/deactivate', 'PRO_PROFILE_PUBLIC', other],
  ['/ui/profiles/me/reactivate', EDITION, { ...own, shouldOpenDeactivateModal: undefined }],
  ['/ui/profiles/other/import-classifieds', 'PRO_PROFILE_SUCCESS_SCREEN', own],
  ['/ui/profiles/me/my-classifieds', 'MY_PRO_PROFILE_CLASSIFIEDS_LIST', own],
  ['/ui/profiles/other/my-classifieds', 'PRO_PROFILE_PUBLIC', other],
  ['/ui/profiles/own/reviews#show-form', 'PRO_PROFILE_PUBLIC', { ...own, trackingOrigin: 'other', isReviewModalFocused: true }],
  ['/ui/profiles/me/reviews#show-form', 'PRO_PROFILE_MANAGE_REVIEW', own],
  ['/ui/profiles/other/reviews', 'PRO_PROFILE_ADD_REVIEW_SCREEN', other],
  ['/ui/profiles/other/review-hub', 'PRO_PROFILE_MANAGE_REVIEW', other],
  ['/ui/profiles/me/dashboard?isBuyBoostOpen=true', 'PRO_PROFILE', { ...own, isBuyBoostOpen: true }],
  ['/ui/professional/landing-page', 'PRO_PROFILE_LANDING_PAGE_SCREEN'],
  ['/ui/professional/search', 'PRO_PROFILE_SEARCH'],
];

/**
 * For a member whose list of profiles is empty, so that "me" has no id to stand for. Some links
 * then open the edition screen and the others the classifieds. The coverage test doesn't read this
 * table, so a route listed only here would still be reported as left out.
 */
const withoutProProfile: Row[] = [
  ['/ui/profiles/create', EDITION, { proProfileId: undefined }],
  ['/ui/profiles/me/edit', EDITION, { proProfileId: undefined }],
  ['/ui/profiles/me/review-hub', EDITION],
  ['/ui/profiles/me/dashboard', EDITION],
  ['/ui/profiles/me/my-classifieds', EDITION],
  ['/ui/profiles/me/deactivate', 'CLASSIFIEDS'],
  ['/ui/profiles/me/reviews', 'CLASSIFIEDS'],
  ['/ui/profiles/me/import-classifieds', 'CLASSIFIEDS'],
];

/**
 * The full sequence that a search link with a query dispatches. The same payload is expected for
 * the filters and for the request, and whatever is passed as `place` belongs between the two,
 * where the handler sets the location's name.
 */
const searchesFor = (payload: object, ...place: object[]) => [
  { type: 'ProProfileSearch/resetFilters' },
  { type: 'ProProfileSearch/clearProProfileResults' },
  { type: 'ProProfileSearch/setFilters', payload },
  ...place,
  { type: 'ProProfileSearch/getProProfileSearchRequest', payload },
];
/**
 * The place expected from `latitude=45.7&longitude=0&location-name=Lyon`. The longitude of 0 is
 * deliberate: it must count as a coordinate and not as a missing value. The radius in here stays
 * 0, while the filter around it carries 15.
 */
const locationValue = {
  coordinate: { latitude: 45.7, longitude: 0 },
  radius: 0,
  provider: 'local',
  name: 'Lyon',
  id: '',
  infos: '',
};

/**
 * Offsets follow from the page and the limit of 30: `page=3` gives (3 - 1) * 30 = 60, and the
 * unreadable `page=x` gives 0. A latitude without a longitude yields no location at all, so the
 * row with `latitude=45` expects keywords only. The slash in `utm_source=a/b` shows that the query
 * has no part in matching the path.
 */
const requests: [path: string, dispatched: object[]][] = [
  ['/email-address/h/verify/t', [{ type: 'currentUser/requestEmailVerification', payload: { hash: 'h', token: 't' } }]],
  [
    '/ui/professional/search/j/plombier?utm_source=a/b',
    [{ type: 'ProParams/getJobParamsRequest', payload: { slug: 'plombier' } }],
  ],
  [
    '/ui/professional/search/l/lyon/j/jardinier',
    [{ type: 'ProParams/getLocationAndJobParamsRequest', payload: { locationSlug: 'lyon', jobSlug: 'jardinier' } }],
  ],
  [
    '/ui/professional/search?terms=four&latitude=45&page=x',
    searchesFor({ filters: { keywords: 'four' }, offset: 0, limit: 30 }),
  ],
  [
    '/ui/professional/search?latitude=45.7&longitude=0&location-name=Lyon&page=3',
    searchesFor(
      { filters: { keywords: '', location: { locationValue, radius: 15 } }, offset: 60, limit: 30 },
      { type: 'ProProfileSearch/setLocationUiFilters', payload: { locationName: 'Lyon', userRadius: 15 } },
    ),
  ],
];

// Compares sets, so several rows may share a route.
test('the tables here leave out no marked route', () => {
  // A path that matches no marked route puts undefined into the set, which fails the comparison
  // too. A mistyped row therefore can't go unnoticed.
  const covered = new Set([...screens, ...requests].map(([path]) => findMarkedRoute(path)?.id));
  expect(covered).toEqual(new Set(Object.keys(allowRoutes)));
});

// Both groups run the same test body and differ only in the profiles stored before the link is
// resolved.
describe.each([
  ['a professional', ['own'], screens],
  ['a member without a professional profile', [], withoutProProfile],
])('for %s', (_, proProfiles, rows) => {
  // The rest parameter keeps the function's declared length at 0. With three named parameters,
  // Jest would take the missing third value of a two-entry row for a `done` callback and pass one
  // in.
  test.each(rows)('%s opens %s', async (...[path, routeName, params]) => {
    const actions = start(proProfiles);
    const action = await getActionFromUrl(SITE + path);
    // `toMatchObject` ignores further fields of the action, and `params` is compared only where
    // the row gives it.
    expect(action).toMatchObject({ routeName, internalResolvedUrl: SITE + path, ...(params && { params }) });
    // Opening a screen must not dispatch anything on the way. The plain search link fits in this
    // table because it has no query; with one it would dispatch.
    expect(actions).toEqual([]);
  });
});

// These run as a signed-in member without a professional profile. For a visitor the job links
// would dispatch no request and the search link would leave out its last one.
test.each(requests)('%s dispatches its requests', async (path, dispatched) => {
  const actions = start([]);
  await getActionFromUrl(SITE + path);
  // Only as many actions as the row lists are compared, from the first one on. Anything dispatched
  // after them is ignored, but an extra action before or between them fails the test.
  expect(actions.slice(0, dispatched.length)).toEqual(dispatched);
});
