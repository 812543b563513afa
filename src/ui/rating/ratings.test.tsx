import { fireEvent, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/i18n/changeLanguage';
import { haptics } from '@/platform/input/haptics';
import { COLORS } from '@/theme/tokens';
import { ProProfileRatings } from './ProProfileRatings';
import { getBookingRatingLabel, getProfileRatingLabel } from './ratingWords';
import { ReviewStars } from './ReviewStars';
import { getStarColor } from './starRules';

jest.mock('@/theme/icons/IconRatingStar', () => ({
  IconRatingStar: (props: object) => require('react').createElement('Star', { ...props, testID: 'star' }),
}));
beforeEach(() => changeLanguage('fr'));

const { BRAND, ERROR, GREY_1, WARNING_DARKER } = COLORS;
const stars = () => screen.queryAllByTestId('star').map(({ props }) => props);
const fillings = () => stars().map(({ percentageFilled }) => percentageFilled);

test.each([
  [5, [100, 100, 100, 100, 100], BRAND],
  [3.5, [100, 100, 100, 50, 0], BRAND],
  [3.49, [100, 100, 100, 0, 0], BRAND],
  [3, [100, 100, 100, 0, 0], WARNING_DARKER],
  [1, [100, 0, 0, 0, 0], ERROR],
  [0.6, [50, 0, 0, 0, 0], ERROR],
  [0, [0, 0, 0, 0, 0], expect.anything()],
  [undefined, [0, 0, 0, 0, 0], expect.anything()],
])('a mean of %s fills %j', (value, filled, color) => {
  render(<ReviewStars value={value} />);
  expect([fillings(), stars()[0].color]).toEqual([filled, color]);
});

test('a single star is grey until the rating reaches it', () => {
  const colors = [getStarColor(0.5, 0), getStarColor(3, 2), getStarColor(3, 3), getStarColor(4.2, 3)];
  expect(colors).toEqual([GREY_1, WARNING_DARKER, GREY_1, BRAND]);
});

test.each([
  ['fr', 4.96, '4,9•12 avis'],
  ['en_GB', 4, '4.0•12 reviews'],
])('in %s a mean of %s reads %s', async (language, value, text) => {
  await changeLanguage(language);
  render(<ProProfileRatings value={value} nbRatings={12} />);
  expect(screen.root).toHaveTextContent(text);
});

test.each([
  [false, /^0 avisCe pro n’a pas/],
  [true, /^0 avisQuel dommage/],
])('without a review there are no stars, whatever the mean; own profile: %s', (isOwn, text) => {
  render(<ProProfileRatings value={4} isOwnedByCurrentUser={isOwn} />);
  expect(screen.root).toHaveTextContent(text);
  expect(stars()).toEqual([]);
});

test('as an input it starts grey and wordless, reports a press and shows the choice', () => {
  const heard = jest.fn();
  jest.spyOn(haptics, 'trigger').mockImplementation(heard);
  render(<ProProfileRatings isEditable nbRatings={0} onChange={heard} />);
  expect([fillings(), screen.queryByText(/\S/)]).toEqual([[0, 0, 0, 0, 0], null]);
  fireEvent.press(screen.getByRole('radio', { name: '5 sur 5' }));
  expect(heard.mock.calls).toEqual([['impactLight'], [5]]);

  screen.rerender(<ProProfileRatings isEditable value={2} />);
  expect(fillings()).toEqual([100, 100, 0, 0, 0]);
  expect(screen.root).toHaveTextContent('Mauvais');
});

test("the bounds of a member's mean belong to the lower word", () => {
  const words = [1.7, 1.71, 3.7, 4.2, 4.21].map(getProfileRatingLabel);
  expect(words).toEqual(['Médiocre', 'Insuffisant', 'Convenable', 'Bien', 'Excellent']);
});

test('only whole stars given to a stay have a word', () => {
  expect([undefined, 0, 1, 4.5, 5].map(getBookingRatingLabel)).toEqual([' ', ' ', 'Déçus', ' ', 'Excellent']);
});
