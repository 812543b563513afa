import { fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createConversationRequest } from '@/core/createConversationRequest';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToAddBookingReviewScreen } from '@/navigation/destinations/bookings';
import { startStore } from '@test/startStore';
import type { Review } from '../model/Review';
import { ReviewsView } from './ReviewsView';

beforeEach(() => changeLanguage('fr'));

const REVIEW: Review = {
  id: 'r1',
  type: 'duo',
  category: 'booking',
  status: 'accepted',
  text: 'Parfait.',
  createdAt: new Date(2020, 7, 19, 12).toISOString(),
  externalMetadata: { title: 'Chalet' },
  memberFrom: { uuid: 'author', firstName: 'Paul', lastName: 'Roy', fullName: 'Paul Roy', hasPicture: false },
};
const reply = { text: 'Merci.', createdAt: new Date(2020, 7, 21, 12).toISOString() };

function show(reader: string, review: Partial<Review>, props: Partial<ComponentProps<typeof ReviewsView>> = {}) {
  const { store, actions } = startStore();
  store.dispatch(CurrentUserSlice.actions.updateProfile({ uuid: reader }));
  render(
    <Provider store={store}>
      <SafeAreaProvider>
        <ReviewsView
          reviews={[{ ...REVIEW, ...review }]}
          totalReviews={1}
          recipient={{ id: 'recipient', firstName: 'Jeanne' }}
          isReviewCreationEnabled={false}
          emptyStateTitle="Aucun avis"
          classifiedId="ad"
          {...props}
        />
      </SafeAreaProvider>
    </Provider>,
  );
  actions.length = 0;
  return actions;
}

test.each([
  ['fr', { rating: 4, totalReviews: 7 }, '4,0 · 7 avis'],
  ['en_GB', { rating: 4.25, totalReviews: 12 }, '4.3 · 12 reviews'],
  ['en_GB', {}, '1 review'],
  ['fr', { reviews: [], rating: 4 }, 'Aucun avis'],
])('in %s, %j is headed %s', async (language, props, title) => {
  await changeLanguage(language);
  show('stranger', {}, props);
  expect(screen.getByRole('heading')).toHaveTextContent(title);
});

test.each<[string, Partial<Review>, object, string]>([
  ['recipient', {}, {}, 'ChaletPaul Roy19/08/2020Parfait.Répondre'],
  ['stranger', { rating: 4 }, { hasTitles: false }, 'Paul Roy • 19/08/2020Parfait.'],
  ['recipient', { reply }, {}, 'ChaletPaul Roy19/08/2020Parfait.Votre réponse • 21/08/2020Merci.'],
  ['author', { reply }, {}, 'ChaletPaul Roy19/08/2020Parfait.Réponse de Jeanne • 21/08/2020Merci.'],
  ['recipient', { status: 'deleted' }, {}, 'ChaletPaul Roy19/08/2020Parfait.'],
  [
    'author',
    { status: 'waiting_for_moderation' },
    {},
    'ChaletPaul Roy19/08/2020Parfait.Votre avis sera visible lorsqu’il sera validé par un modérateur.',
  ],
])('the %s reads a card with %j and %j', (reader, review, props, words) => {
  show(reader, review, props);
  const texts = within(screen.getByTestId('review-r1')).getAllByText(/./);
  expect(texts.map(({ props: { children } }) => children).join('')).toBe(words);
  expect(!!screen.queryByRole('button', { name: /^Options/ })).toBe(!review.status);
});

test.each([
  [
    'recipient',
    'b1',
    /^L’avis de Paul sera/,
    'Rédiger un avis en retour',
    [navigateToAddBookingReviewScreen({ bookingId: 'b1' })],
  ],
  ['recipient', undefined, /^L’avis de Paul sera/, 'Rédiger un avis en retour', []],
  [
    'author',
    'b1',
    /lorsque Jeanne aura/,
    'Demander un avis à Jeanne',
    [createConversationRequest({ correspondantId: 'recipient', classifiedId: 'ad' })],
  ],
])('a review that is held back leads its %s on (booking %s)', (reader, unicityId, reason, link, expected) => {
  const actions = show(reader, { status: 'waiting_for_back_review', unicityId });
  expect(screen.getByText(reason)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(link));
  expect(actions.slice(0, 1)).toEqual(expected);
});
