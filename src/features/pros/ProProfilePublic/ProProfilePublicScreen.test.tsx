/*
 * Checks the public page of a professional from the outside: what it requests, what it shows, and
 * what its buttons send. Each test opens the page with actions that fill the store, then
 * dispatches answers by hand and looks at the requests sent or at the screen. The fixtures share
 * the ids `p` for the profile and `u` for its owner, which is how the page finds one from the
 * other.
 */
import { screen, within } from '@testing-library/react-native';
import type { User } from '@/core/member/User';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { ProfileBookmark } from '@/domain/pros/model/ProfileBookmark';
import { ProfileBookmarksSlice } from '@/domain/pros/store/ProfileBookmarksSlice';
import type { ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { BottomSheetShare } from '@/ui/share/BottomSheetShare';
import { openProScreen } from '@test/openProScreen';

jest.mock('@/tracking/trackQvlEvent');
// The tracking test compares the full list of recorded calls, so the events of earlier tests must
// be cleared.
beforeEach(() => jest.clearAllMocks());

const pro = proProfileSlice.actions;
const members = UserProfileSlice.actions;
const bookmarks = ProfileBookmarksSlice.actions;
const PROFILE = {
  id: 'p',
  memberId: 'u',
  title: 'Plomberie',
  activityCategory: 'work',
  jobs: [{ id: 'j', label: 'Plombier' }],
};
/**
 * `uuid` equals the profile's `memberId`. Tests that give `vanity: 'camille'` instead turn the
 * page into the viewer's own.
 */
const OWNER = { uuid: 'u', vanity: 'marc', firstName: 'Marc', fullName: 'Marc Dubois', nbSponsors: 1 } as User;
const reviewed = (status: ProProfileReview['status']) =>
  pro.getReviewProProfileSuccess({ proProfileId: 'p', review: { id: 'r', status } as ProProfileReview });
const REVIEWED = reviewed('published');

/**
 * The profile must stay first: other tests take it alone with `slice(0, 1)` or `[0]` to leave the
 * owner out.
 */
const holding = (changes: ProProfile = {}, owner = OWNER) => [
  pro.profileProSuccess({ ...PROFILE, ...changes }),
  members.userProfileSuccess({ user: owner }),
];
const open = (given: Parameters<typeof openProScreen>[2]) =>
  openProScreen('PRO_PROFILE_PUBLIC', { proProfileId: 'p' }, given);

// The three counts follow the order of `requests` below: the profile, the member's own review, the
// list of reviews. A missing owner makes the page ask for the profile again, and a light profile
// asks for no reviews at all.
test.each([
  ['nothing', [], [1, 1, 1]],
  ['the profile without its owner', holding().slice(0, 1), [1, 1, 1]],
  ['both', holding(), [0, 1, 1]],
  ['the member’s review too', [...holding(), REVIEWED], [0, 0, 1]],
  ['a light profile', holding({ visibilityProSearch: 'hidden' }), [0, 0, 0]],
])('holding %s, it asks for what is missing', async (_, given, counts) => {
  const { sent } = await open(given);
  const requests = [pro.requestProfilePro, pro.getReviewProProfile, pro.requestProProfileReviewList];
  expect(requests.map((request) => sent(request).length)).toEqual(counts);
});

test('the owner’s own page is read again each time that they come to it, and stays when that fails', async () => {
  const { dispatch, sent } = await open(holding({}, { ...OWNER, vanity: 'camille' }));
  // The profile and its owner are held already, which on another professional's page means no
  // request; on one's own page, one is sent all the same.
  expect(sent(pro.requestProfilePro)).toHaveLength(1);
  await dispatch(NavigationActions.navigate({ routeName: 'SELECT_AD_TYPE_SCREEN' }));
  await dispatch(NavigationActions.back());
  expect(sent(pro.requestProfilePro)).toHaveLength(2);
  // The failed reading must not replace the held profile with an error: the button is still there.
  await dispatch(pro.profileProFailure({ proProfileId: 'p' }));
  expect(screen.getByText('Demander un avis')).toBeOnTheScreen();
});

// `4.34 avis` is two texts read as one: the average 4.25 rounded to 4.3, then `4 avis`. The last
// row has a rating too, but a hidden profile is a light one and shows none.
test.each<[ProProfile, string | null, boolean]>([
  [{ reviewStats: { total: 4, averageRating: 4.25 } }, '4.34 avis', true],
  [{ reviewStats: { total: 4 } }, '4 avis', false],
  [{ reviewStats: { total: 0 } }, null, false],
  [{ reviewStats: { total: 4, averageRating: 4 }, visibilityProSearch: 'hidden' }, null, false],
])('the rating line of %j', async (changes, text, hasStars) => {
  await open(holding(changes));
  const line = screen.queryByTestId('pro-rating');
  if (!text) return expect(line).toBeNull();
  expect(line).toHaveTextContent(text);
  // The stars are found by their image role, so this tells a count with an average from a count
  // alone.
  expect(!!within(line!).queryByRole('img')).toBe(hasStars);
});

// The third row shows that a deleted review counts as none: the button offers to leave a review,
// not to change it. The last row is the viewer's own page, which has no heart and asks for reviews
// instead.
test.each([
  ['Laisser un avis', holding(), 'PRO_PROFILE_ADD_REVIEW_SCREEN', true],
  ['Modifier votre avis', [...holding(), REVIEWED], 'PRO_PROFILE_ADD_REVIEW_SCREEN', true],
  ['Laisser un avis', [...holding(), reviewed('deleted')], 'PRO_PROFILE_ADD_REVIEW_SCREEN', true],
  ['Demander un avis', holding({}, { ...OWNER, vanity: 'camille' }), 'FIND_MEMBER_PRO_PROFILE_SCREEN', false],
])('“%s”', async (button, given, routeName, hasHeart) => {
  const { press, actions } = await open(given);
  expect(!!screen.queryByTestId('pro-heart')).toBe(hasHeart);
  await press(button);
  expect(actions).toContainEqual(expect.objectContaining({ routeName, params: { proProfileId: 'p' } }));
});

const BOOKMARK = { id: 'b', profile: { profileId: 'p' } } as ProfileBookmark;
test.each([
  ['a bookmark, which the next press removes', [BOOKMARK]],
  ['none, and makes it', []],
])('a heart whose bookmarks failed asks for them again; a press waits, and finds %s', async (_, items) => {
  const { getProfileBookmarksRequest, getProfileBookmarksSuccess, getProfileBookmarksFailure } = bookmarks;
  const { sent, dispatch, press } = await open([...holding(), getProfileBookmarksFailure({})]);
  expect(sent(getProfileBookmarksRequest)).toHaveLength(1);
  // The bookmarks are still unknown, so the press waits and nothing is created yet.
  await press('Favoris');
  expect(sent(bookmarks.createProfileBookmarkRequest)).toEqual([]);

  await dispatch(getProfileBookmarksSuccess({ items }));
  // With one bookmark found, 1 - 1 gives no creation; with none, 1 - 0 gives one. The heart is
  // selected in both cases, although the test dispatches no answer to the creation.
  expect(sent(bookmarks.createProfileBookmarkRequest)).toHaveLength(1 - items.length);
  expect(screen.getByTestId('pro-heart')).toBeSelected();
  // Only the first case holds a bookmark known to the test, which the removal must carry.
  if (!items.length) return;
  await press('Favoris');
  expect(sent(bookmarks.removeProfileBookmarkRequest)).toEqual([{ profileBookmark: BOOKMARK }]);
});

// Starts from an empty store, so that the profile and its owner arrive after the page has opened,
// then moves on to a second professional.
test('each professional is loaded and reported once, and shared by the address of their page', async () => {
  const { dispatch, sent } = await open([]);
  await dispatch(...holding());
  expect(screen.UNSAFE_getByType(BottomSheetShare).props.shareOptionObject).toMatchObject({
    message: '\nMarc Dubois - Plomberie\n\n',
    url: expect.stringMatching(/\/ui\/profiles\/p$/),
  });
  await dispatch(navigateToProProfilePublicScreen('q', { trackingOrigin: 'ad' }));
  await dispatch(...holding({ id: 'q' }));

  // One request for each professional: the arrival of the data does not set off another.
  expect(sent(pro.requestProfilePro)).toEqual([{ proProfileId: 'p' }, { proProfileId: 'q' }]);
  // City and postal code are empty because the fixture has no location. The first page was opened
  // without an origin and is reported as `other`; the second passes on `ad`.
  const common = { activity_category: 'work', city_pro: '', postal_code_pro: '', jobs_pro: ['Plombier'] };
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['pro - profile page viewed', { ...common, id_pro: 'p', button_page_origin: 'other' }],
    ['pro - profile page viewed', { ...common, id_pro: 'q', button_page_origin: 'ad' }],
  ]);
});

// In the second row the profile has arrived and only its owner is refused. The failure names the
// owner by `u`, the profile's `memberId`.
test.each([
  ['profile', [pro.profileProFailure({ proProfileId: 'p' })]],
  ['owner', [holding()[0], members.userProfileFailure({ vanity: 'u', error: '' })]],
])('a refused %s can be asked for again', async (_, refusal) => {
  const { dispatch, press, sent } = await open([]);
  await dispatch(...refusal);
  await press('Réessayer');
  // One request on opening and one from the button. Even when only the owner was refused, trying
  // again starts from the profile, and the button goes away meanwhile.
  expect(sent(pro.requestProfilePro)).toHaveLength(2);
  expect(screen.queryByText('Réessayer')).toBeNull();
});
