import { screen } from '@testing-library/react-native';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { share } from '@/platform/sharing/share';
import { ok, openReviewScreen, press, refused } from '@test/openReviewScreen';

beforeEach(() => jest.useFakeTimers());

function openHub({ nbSponsors = 0, reviews = ok([]) }) {
  const sponsors = Array.from({ length: nbSponsors }, (_, index) => ({ uuid: `id${index}`, vanity: `m${index}` }));
  const platform = {
    getSponsors: async () => ok(sponsors),
    getProProfile: async () => ok({ id: 'p' }),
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
