import { screen } from '@testing-library/react-native';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { NavigationActions } from '@/navigation/actions';
import { share } from '@/platform/sharing/share';
import { wait } from '@test/gestures';
import { ok, openReviewScreen, press, refused } from '@test/openReviewScreen';

beforeEach(() => jest.useFakeTimers());

function openHub({ nbSponsors = 0, reviews = ok([]) }) {
  const sponsors = Array.from({ length: nbSponsors }, (_, index) => ({ uuid: `id${index}`, vanity: `m${index}` }));
  const platform = {
    getSponsors: async () => ok(sponsors),
    getProProfile: async () => ok({ id: 'p', reviewStats: { total: 2 } }),
    getProProfileReviewList: async () => reviews,
    getProProfileReviewRequestList: async () => refused({}),
    searchMembers: async () => ok([]),
  };
  return openReviewScreen('PRO_PROFILE_MANAGE_REVIEW', { proProfileId: 'p' }, { clients: { platform } });
}

test.each([
  [5, false],
  [6, true],
])('of %i sponsors five are offered a request; link to the rest: %s', async (nbSponsors, hasLink) => {
  await openHub({ nbSponsors });
  expect(screen.getAllByLabelText(/^Demander un avis à/, { includeHiddenElements: true })).toHaveLength(5);
  expect(!!screen.queryByText('Voir plus de proches')).toBe(hasLink);
});

test.each(['PRO_PROFILE_MANAGE_REVIEW', 'PRO_PROFILE_ALL_REVIEW_LIST'] as const)(
  '%s reads its reviews again, and keeps those held when that fails',
  async (routeName) => {
    const reviewOf = (id: string) => ({ id, memberId: id, profileId: 'p', rating5: 4, comment: `Avis de ${id}` });
    const reviews = ok([reviewOf('Camille')]);
    const { dispatch } = await openHub({ reviews });
    async function visit() {
      await dispatch(NavigationActions.back());
      await dispatch(NavigationActions.navigate({ routeName, params: { proProfileId: 'p' } }));
      await wait();
    }
    reviews.data.unshift(reviewOf('Antoine'));
    await visit();
    expect(screen.getByText('Avis de Antoine')).toBeOnTheScreen();
    Object.assign(reviews, refused({ detail: 'Plus tard.' }));
    await visit();
    expect(screen.getByText('Avis de Antoine')).toBeOnTheScreen();
  },
);

test('reviews that fail to load say so, and the link is still shared', async () => {
  const shared = jest.spyOn(share, 'throughMenu').mockResolvedValue(undefined);
  const { events } = await openHub({ reviews: refused({ detail: 'Plus tard.' }) });
  expect(screen.getByText('Plus tard.')).toBeOnTheScreen();

  await press('Demander via…');
  const url = buildQvlURL('/ui/profiles/p?utm_source=app&utm_medium=virality&utm_campaign=share.proReviewRequestLink');
  expect(shared.mock.calls).toMatchObject([[{ url }]]);
  expect(events('pro - review demand link')).toEqual([
    { id_pro: 'p', activity_category: '', city_pro: '', postal_code_pro: '', jobs_pro: [] },
  ]);
});
