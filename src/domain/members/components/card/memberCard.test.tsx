/* oxlint-disable react/jsx-key -- the elements of a table of cases are drawn one at a time */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import {
  navigateToConfirmSponsorshipAction,
  navigateToReferralRequestAction,
} from '@/navigation/destinations/sponsorship';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { BaseCardView } from './BaseCardView';
import type { CardUser } from './UserCardViewContext';
import { UserCardViews as Lines } from './UserCardViews';

jest.mock('@/tracking/trackUserInteraction');
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const marc: CardUser = {
  uuid: 'm1',
  vanity: 'marc',
  firstName: 'Marc',
  fullName: 'Marc Dubois',
  city: 'Lyon',
  nbSponsors: 3,
  nbSponsees: 1,
};
const pro = { title: 'Plombier', jobs: [], reviewStats: { averageRating: 4.5, total: 12 } };

function show(lines: ReactElement, fields?: CardUser, props?: Partial<ComponentProps<typeof BaseCardView>>) {
  const { store, actions } = startStore();
  becomeMember(store);
  actions.length = 0;
  const card = (children: ReactElement) => (
    <Provider store={store}>
      <BaseCardView testID="card" user={{ ...marc, ...fields }} {...props}>
        {children}
      </BaseCardView>
    </Provider>
  );
  render(card(lines));
  return { actions, redraw: (next: ReactElement) => screen.rerender(card(next)) };
}

const texts = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));

const asked = { hasReceivedSponsorshipRequestFromMe: true };
const counts = ['3 parrains', 'Un filleul'];

test.each<[string, ReactElement, CardUser, string[]]>([
  ['a member without a last name', <Lines.FullName />, { fullName: '', lastName: null as never }, ['Marc']],
  ['one who has left', <Lines.FullName />, { fullName: '', firstName: undefined }, ['Ancien membre']],
  ['one whose record hasn’t come', <Lines.FullName />, { fullName: undefined, firstName: undefined }, []],
  ['a sponsee who was also asked', <Lines.SponsorshipRow />, { ...asked, isMySponsee: true }, ['Déjà parrainé']],
  ['an awaited answer', <Lines.SponsorsAndCity />, asked, ['Parrainage en attente']],
  ['a pending member who was asked', <Lines.SponsorshipRow />, { ...asked, isPending: true }, counts],
  ['a sponsor who was asked', <Lines.SponsorshipRow />, { ...asked, isMySponsor: true }, counts],
  ['no sponsor', <Lines.SponsorsAndCity />, { nbSponsors: undefined }, ['En recherche de parrainages', 'Lyon']],
  ['no sponsee', <Lines.SponsorshipRow />, { nbSponsors: 1, nbSponsees: undefined }, ['Un parrain']],
  ['sponsees left out', <Lines.SponsorshipRow isSponseesDisplayed={false} />, {}, ['3 parrains']],
  [
    'the phone’s year',
    <Lines.Verified />,
    { verifiedAt: new Date(2019, 11, 31, 21).toISOString() },
    ['Membre depuis 2019', '3 parrains'],
  ],
  ['no verification', <Lines.Verified />, {}, []],
  ['friends in common', <Lines.CommonFriends />, { nbCommonFriends: 2 }, ['2 proches en commun']],
  ['one’s own friends', <Lines.CommonFriends />, { nbCommonFriends: 2, vanity: 'camille' }, []],
  ['someone who is no sponsor', <Lines.ReferredComponent />, {}, []],
  ['a rated professional', <Lines.ReviewsRanking proProfile={pro} />, {}, ['(12 avis)']],
  ['an unrated one', <Lines.ReviewsRanking proProfile={{ reviewStats: { total: 0 } }} />, {}, []],
  ['a profile without jobs', <Lines.ProProfileInfos proProfile={{ title: 'Plombier' }} />, {}, []],
])('the line for %s', (_, line, fields, expected) => {
  show(line, fields);
  expect(texts()).toEqual(expected);
});

test('an anonymous card gives nothing of its member away, whichever lines it holds', () => {
  const all = Object.entries(Lines).map(([name, Line]) => <Line key={name} proProfile={pro} onPress={jest.fn()} />);
  const known = { relationship: 'Cousins', verifiedAt: '2019-05-05', nbCommonFriends: 2, isMySponsor: true };
  show(<>{all}</>, known, { isAnonymous: true });
  expect(texts()).toEqual(['Identité protégée', 'Plombier・12 avis']);
  expect(screen.queryAllByLabelText(/Marc/)).toEqual([]);
});

test('a shortened name keeps the caller’s size, and never their text', () => {
  show(<Lines.FullName size={12}>Dubois</Lines.FullName>, {}, { isNameTruncated: true });
  expect(screen.getByText('Marc D.')).toHaveStyle({ fontSize: 12 });
});

test.each([
  ['CAPTAIN', false, true],
  ['CAPTAIN', true, false],
  ['KING', false, false],
])('badge %s, hidden: %s, has a ring: %s', (memberStatus, hideGamificationStatus, hasRing) => {
  show(<Lines.FullName />, { memberStatus }, { hideGamificationStatus });
  expect(!!screen.queryByTestId(/^badge_/)).toBe(hasRing);
});

test.each([
  [{}, { reports: true, opens: true }],
  [{ onPress: jest.fn() }, { reports: true, opens: false }],
  [{ isAnonymous: true }, { reports: false, opens: false }],
  [{ isNameTruncated: true }, { reports: false, opens: false }],
  [{ disabled: true }, { reports: false, opens: false }],
  [
    { isAnonymous: true, disabled: false },
    { reports: true, opens: false },
  ],
])('a tap on a card with %j', async (props, { reports, opens }) => {
  const { actions } = show(<Lines.FullName />, {}, props);
  // The sign-in ends by going home, a few promises later.
  await act(async () => {});
  actions.length = 0;
  // On the native view, as a finger does: `fireEvent.press` would climb to the handlers of the wrappers.
  await act(async () => screen.getByTestId('card').props.onClick({ currentTarget: 1, target: 1 }));
  expect(jest.mocked(trackUserInteraction).mock.calls).toEqual(reports ? [['USER_CARD_CONTAINER']] : []);
  expect(actions.slice(0, 1)).toEqual(opens ? [navigateToUserProfileAction(marc)] : []);
  if ('onPress' in props) expect(props.onPress).toHaveBeenCalledWith();
});

// VoiceOver has them as actions of their card.
const HELD = { includeHiddenElements: true };

test.each([
  ['Parrainer Marc Dubois', false, false, () => navigateToConfirmSponsorshipAction({ relatedMemberId: 'm1' })],
  ['Demander son parrainage à Marc Dubois', true, false, () => navigateToReferralRequestAction(marc)],
  ['Contacter Marc Dubois', true, true, () => navigateToContactWebviewAction({ firstName: 'Marc', vanity: 'marc' })],
])('the button "%s"', (name, isPending, isMySponsee, destination) => {
  const onPress = jest.fn();
  const { actions } = show(<Lines.InviteComponent currentUserIsPending={isPending} onPress={onPress} />, {
    isMySponsee,
  });
  fireEvent.press(screen.getByLabelText(name, HELD));
  expect(actions[0]).toMatchObject(destination());
  expect(onPress).toHaveBeenCalledTimes(isMySponsee ? 0 : 1);
});

test('the button that asks for a review has left before the check mark comes', () => {
  const onPress = jest.fn();
  const { redraw } = show(<Lines.ProProfileRequestReview onPress={onPress} />);
  fireEvent.press(screen.getByLabelText('Demander un avis à Marc', HELD));
  expect(onPress).toHaveBeenCalledWith(marc);
  expect(trackUserInteraction).toHaveBeenCalledWith('USER_CARD_PROPROFILE_REQUEST_REVIEW');

  const shown = () =>
    screen.getAllByLabelText(/Marc/, HELD).map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
  redraw(<Lines.ProProfileRequestReview hasPendingReviewRequest onPress={onPress} />);
  expect(shown()).toEqual(['Demander un avis à Marc']);
  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['Avis demandé à Marc']);
});
