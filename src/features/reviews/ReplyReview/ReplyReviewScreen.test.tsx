import { screen } from '@testing-library/react-native';
import type { Review } from '@/domain/reviews/model/Review';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { typeInto } from '@test/gestures';
import { ok, openReviewScreen, press, pressTwice, refused, route } from '@test/openReviewScreen';

const FIELD = 'Répondre à l’avis';
const review = { id: 'r1', text: 'Bien.', memberFrom: { firstName: 'Awa', gender: 'female' } } as Review;

test('a reply needs 50 characters, outlives a failure, and leaves on its own success alone', async () => {
  jest.useFakeTimers();
  const post = jest.fn(async () => ok({ id: 'r1' })).mockResolvedValueOnce(refused({ title: 'Non' }));
  const params = { review, memberToId: 'camille-id' };
  const { dispatch } = await openReviewScreen('REPLY_REVIEW_SCREEN', params, { clients: { membership: { post } } });
  await typeInto(FIELD, 'a'.repeat(49));
  await press('Envoyer');
  expect(post).not.toHaveBeenCalled();

  await typeInto(FIELD, 'a'.repeat(50));
  await pressTwice('Envoyer');
  await dispatch(ReviewsSlice.actions.replyReviewSuccess({ ...params, id: 'r0', review: { ...review, id: 'r0' } }));
  expect(screen.getByPlaceholderText(/remerciez-la simplement/)).toHaveDisplayValue('a'.repeat(50));

  await press('Envoyer');
  expect([route()?.name, post.mock.calls.length]).toEqual(['HELP', 2]);
});
