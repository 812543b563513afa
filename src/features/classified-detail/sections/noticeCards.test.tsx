import { fireEvent, screen } from '@testing-library/react-native';
import type { RentalSubscription } from '@/domain/classified/model/details/RentalSubscription';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { changeLanguage } from '@/i18n/changeLanguage';
import { navigateToRentalSubscriptionWebview } from '@/links/destinations/webViews';
import { navigateToProProfileLandingPageWebScreen } from '@/navigation/destinations/professionals';
import { linesOnScreen, renderAdSection } from '@test/renderAdSection';
import { ProProfileInfoCard, WarningCard } from './noticeCards';

jest.useFakeTimers();
beforeEach(() => changeLanguage('fr'));

const rentalSubscription = { expiredAt: new Date(2031, 2, 9, 12).toISOString() } as RentalSubscription;
const statusDetails = { type: 'to_moderate', label: 'En <b>modération' } as const;
const rentalProposal = { notEnoughReferrersMessage: 'Il vous manque un parrain' };
const EARLY = 'Vous avez accès à cette annonce en avant-première pendant encore 1 jour';

// Each ad is in early access and has a subscription: what stands above them must win.
test.each<[Partial<Classified>, NewClassified, boolean, boolean, string | undefined]>([
  [{ statusDetails }, { paymentStatus: 'pending' }, true, true, 'Votre annonce est en attente de paiement'],
  [{ statusDetails }, { paymentStatus: 'paid' }, true, true, statusDetails.label],
  [{ statusDetails: { ...statusDetails, type: 'prevalidated' } }, {}, false, true, EARLY],
  [{ statusDetails, isBlockedUntilMessagesAnswered: true }, {}, false, false, undefined],
  [{ rentalProposal }, {}, true, true, 'Abonnement location de vacances actif'],
  [{ rentalProposal }, {}, false, true, rentalProposal.notEnoughReferrersMessage],
  [{ isTenantPackActive: false }, {}, false, true, undefined],
])(
  'the warning of %j and %j (own: %s, priority: %s)',
  (older, newClassified, isMyClassified, isPriorityTenant, line) => {
    renderAdSection(
      <WarningCard timer={1} />,
      { classified: { isTenantPackActive: true, ...older }, newClassified, isMyClassified },
      { rentalSubscription, member: { isPriorityTenant } },
    );
    expect(linesOnScreen()[0]).toBe(line);
  },
);

test('an owner is not told of early access to their own ad', () => {
  const ad = { classified: { isTenantPackActive: true }, isMyClassified: true };
  renderAdSection(<WarningCard timer={1} />, ad, { member: { isPriorityTenant: true } });
  expect(linesOnScreen()).toEqual([]);
});

test('the subscription tells its renewal and opens its page', () => {
  const ad = { newClassified: { slug: 'villa' }, isMyClassified: true };
  const { actions } = renderAdSection(<WarningCard timer={0} />, ad, { rentalSubscription });
  expect(linesOnScreen()[1]).toBe('Le prochain renouvellement aura lieu le 09/03/2031.');
  fireEvent.press(screen.getByRole('link'));
  expect(actions).toContainEqual(navigateToRentalSubscriptionWebview('villa'));
});

const announce = (isPro: boolean, isPending: boolean, isOn: boolean) =>
  renderAdSection(
    <ProProfileInfoCard />,
    { newClassified: { isPro } },
    { member: { isPending }, flags: { PROFESSIONAL_PROFILE_ANNOUNCEMENT_CARD: isOn } },
  );

test.each([
  [false, false, true],
  [true, true, true],
  [true, false, false],
])('no announcement with pro: %s, pending: %s, flag: %s', (...facts) => {
  announce(...facts);
  expect(linesOnScreen()).toEqual([]);
});

test('the announcement leads to the landing page, and closes', () => {
  const { actions } = announce(true, false, true);
  fireEvent.press(screen.getByText('En savoir plus'));
  expect(actions[0]).toEqual(navigateToProProfileLandingPageWebScreen());
  fireEvent.press(screen.getByRole('button'));
  expect(linesOnScreen()).toEqual([]);
});
