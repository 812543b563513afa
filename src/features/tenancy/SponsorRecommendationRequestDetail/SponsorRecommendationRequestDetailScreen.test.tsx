/*
 * Runs the recommendation screen against stubbed rentals calls and checks two things: a sent
 * answer does not leak into the next request, and a failed read shows a retry. Elements are found
 * by their French wording, so editing those texts affects these tests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationActions } from '@/navigation/actions';
import { navigateToSponsorRecommendationRequestDetail } from '@/navigation/destinations/sponsorship';
import { wait } from '@test/gestures';
import { answering, failing, openTenantScreen } from '@test/openTenantScreen';

beforeEach(() => jest.useFakeTimers());

const request = (recommendationRequestId: string) =>
  navigateToSponsorRecommendationRequestDetail({ recommendationRequestId });
const field = () => screen.getByLabelText('Votre recommandation');

// In the second case wayOut is empty, so no navigation action is dispatched and the second request
// opens while the thanks are still showing.
test.each([
  ['after the system’s back', [NavigationActions.back()]],
  ['over the thanks', []],
])('a second request that opens %s finds an empty form', async (_, wayOut) => {
  const rentals = { get: answering({ id: 'r', memberFrom: { id: 's', firstName: 'Sophie' } }), patch: answering({}) };
  const { dispatch } = await openTenantScreen({ rentals });
  await dispatch(request('first'));
  // Fifty characters, the minimum announced by the form's help text.
  await act(async () => fireEvent.changeText(field(), 'x'.repeat(50)));
  await act(async () => fireEvent.press(screen.getByText('Envoyer')));
  expect(screen.getByText('Merci pour votre recommandation')).toBeOnTheScreen();

  await dispatch(...wayOut);
  await wait(1000);
  await dispatch(request('second'));
  expect(field()).toHaveDisplayValue('');
});

test('a request that cannot be read offers a retry, not a form for nobody', async () => {
  const { dispatch } = await openTenantScreen({ rentals: { get: failing(403) } });
  await dispatch(request('first'));
  expect(screen.getByText('Réessayer')).toBeOnTheScreen();
  expect(screen.queryByText('Envoyer')).toBeNull();
});
