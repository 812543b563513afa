import { act, screen } from '@testing-library/react-native';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { wait } from '@test/gestures';
import { ok, openReviewScreen, route } from '@test/openReviewScreen';

const RECEIVED = '/fr/m/antoine/comments/received';

test.each([
  [RECEIVED, true, true, 'CLASSIFIED_REVIEW_WEBVIEW'],
  [RECEIVED, false, true, 'USER_PROFILE'],
  [RECEIVED, false, false, 'HELP'],
  ['/uk/post/maison', false, true, 'HELP'],
  ['/fr/m/antoine', false, true, 'HELP'],
  ['/fr/recherche', false, true, 'CLASSIFIED_REVIEW_WEBVIEW'],
])('at %s (loading: %s, to see the review: %s) it stands on %s', async (path, loading, shouldSee, inFront) => {
  jest.useFakeTimers();
  const { payloadsOf } = await openReviewScreen(
    'CLASSIFIED_REVIEW_WEBVIEW',
    { classifiedId: 'ad', classifiedOwnerId: 'antoine-id', shouldNavigateToSeeReview: shouldSee },
    { clients: { membership: { get: async () => ok([]) } } },
  );
  const { onNavigationStateChange, source } = screen.getByTestId('web-view').props;
  expect(decodeURIComponent(source.uri)).toContain('adId=ad&memberToId=antoine-id');
  expect(source.uri).not.toMatch(/classified|shouldNavigate/);

  await act(async () => onNavigationStateChange({ url: buildQvlURL(path), loading }));
  await wait();
  expect(route()?.name).toBe(inFront);
  const reloads = inFront === 'CLASSIFIED_REVIEW_WEBVIEW' ? [] : [{ adId: 'ad', adOwnerId: 'antoine-id' }];
  expect(payloadsOf(ReviewsSlice.actions.requestAdReviews)).toEqual(reloads);
});
