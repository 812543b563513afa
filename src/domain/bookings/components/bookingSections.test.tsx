import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { changeLanguage } from '@/i18n/changeLanguage';
import { openOrTell } from '@/links/outside/openOrTell';
import { COLORS } from '@/theme/tokens';
import { linesOnScreen, renderAdSection, type SectionOptions } from '@test/renderAdSection';
import type { Booking } from '../model/booking/Booking';
import { BookingContext } from './BookingContext';
import { BookingCancellationConditionsSection } from './conditions/BookingCancellationConditionsSection';
import { BottomSheetDeposit } from './conditions/BottomSheetDeposit';
import { BookingPriceSectionDraft, BookingPriceStatusSection } from './price/BookingPriceSection';
import { BookingDates } from './status/BookingDates';
import { BookingTags } from './status/BookingTags';

jest.mock('@/links/outside/openOrTell');
jest.useFakeTimers({ now: new Date(2024, 5, 20, 12) });
beforeEach(() => changeLanguage('fr'));

const june = (day: number, hour = 12) => new Date(2024, 5, day, hour).toISOString();
const nights = { isSplittable: true, isAvailable: true };
const BOOKING = {
  startedAt: '2024-07-14',
  endedAt: new Date(2024, 6, 17).toISOString(),
  updatedAt: june(19),
  expiredAt: june(23, 11),
  approvedAt: june(2),
  declinedAt: june(3),
  payLandlordAt: '2024-07-15',
  receiptUrl: 'https://example.com/receipt',
  landlord: { uuid: 'host' },
  paymentSummary: {
    amountDetails: [
      { ...nights, startedAt: '2024-07-14', endedAt: '2024-07-15', price: 85.5 },
      {
        ...nights,
        startedAt: '2024-07-16',
        endedAt: '2024-07-16',
        price: 68.4,
        discountAmount100: 1710,
        discountPercentage100: 2000,
      },
    ],
    totalDiscountAmount100: 1710,
    total: 246.4,
    fees: 7,
    deposit: 72,
    depositTotal: 79,
    balance: 167.4,
  },
} as Booking;

type Changes = Partial<Record<keyof Booking, unknown>>;
const bookingWith = (changes: Changes) => ({ ...BOOKING, ...changes }) as Booking;

function show(section: ReactNode, viewer: string, changes: Changes, flags?: SectionOptions['flags']) {
  const inContext = <BookingContext value={{ booking: bookingWith(changes) }}>{section}</BookingContext>;
  renderAdSection(inContext, {}, { member: { uuid: viewer, locale: 'fr' }, flags });
}

describe('the price', () => {
  const actions = { onOpenDepositInformations: jest.fn(), onOpenFeesInformations: jest.fn() };
  const section = <BookingPriceStatusSection {...actions} />;
  const NIGHTS = ['Prix de la location', '85,50 € x 3 nuits', '256,50 €'];
  const OFFER = ['Offre spéciale', '-17,10 €'];
  const FEES = ['Frais de service', '7,00 €', 'Montant total'];
  const STAY = {
    host: [...NIGHTS, ...OFFER, 'Montant total', '239,40 €'],
    guest: [...NIGHTS, ...OFFER, ...FEES, '263,50 €', '246,40 €'],
  };
  const NOTE = expect.stringMatching(/^\*Transaction/);
  const TO_GET = ['72,00 €', 'Solde restant à récupérer*', '167,40 €', NOTE];
  const TO_PAY = ['79,00 €', 'Solde restant à régler*', '167,40 €', NOTE];
  const VOID = ['79,00 €', 'Solde restant à régler', '0,00 €'];
  const early = { status: 'canceled', updatedAt: june(1) };

  test.each<[keyof typeof STAY, Changes, unknown[], boolean]>([
    ['host', { status: 'sent' }, ['Avance si acceptation', ...TO_GET], false],
    ['host', { status: 'approvedUpcoming' }, ['Versement prévu le 15/07/2024', ...TO_GET], true],
    ['host', { status: 'approvedFinished', payLandlordAt: '2024-06-19' }, ['En attente de versement', ...TO_GET], true],
    ['host', { status: 'paidFinished' }, ['Transféré le 15/07/2024', ...TO_GET], true],
    ['host', { status: 'canceled' }, ['Montant avancé', '72,00 €'], true],
    ['host', early, ['Remboursé le 01/06/2024', '72,00 €'], true],
    ['host', { ...early, approvedAt: undefined }, ['Montant non débité', '72,00 €'], true],
    ['host', { status: 'declined' }, [], false],
    ['host', { status: 'draft', inviteExpiresAt: june(19) }, [], false],
    ['guest', { status: 'sent' }, ['Empreinte CB', ...TO_PAY], false],
    ['guest', { status: 'paidInProgress' }, ['Montant déjà réglé', ...TO_PAY, 'Afficher le reçu'], true],
    ['guest', { status: 'canceled', receiptUrl: undefined }, ['Montant déjà réglé', ...VOID], true],
    // The service fees stay with the service.
    ['guest', early, ['Montant remboursé', '72,00 €', ...VOID.slice(1), 'Afficher le reçu'], true],
    [
      'guest',
      { status: 'canceled', approvedAt: undefined, receiptUrl: undefined },
      ['Montant non débité', ...VOID],
      true,
    ],
    ['guest', { status: 'declined' }, ['Montant non débité', ...VOID], true],
    ['guest', { status: 'expired' }, ['Montant non débité', ...VOID], false],
  ])('as the %s reads it: %j', (viewer, changes, payment, isExplained) => {
    show(section, viewer, changes, { RLX__BOOKING_DISCOUNT: true });
    expect(linesOnScreen()).toEqual([...STAY[viewer], ...payment]);
    expect(!!screen.queryByLabelText('Précisions')).toBe(isExplained);
  });

  test('of a request being written, with special offers switched off', () => {
    show(<BookingPriceSectionDraft {...actions} />, 'guest', { status: 'draft' }, { RLX__BOOKING_DISCOUNT: false });
    const charged = ['Prix de la location', '85,50 € x 2 nuits', '171,00 €', '68,40 € x 1 nuit', '68,40 €'];
    expect(linesOnScreen()).toEqual([...charged, ...FEES, '246,40 €', 'Empreinte CB', ...TO_PAY]);
  });

  test.each([{ status: 'unheardOf' }, { status: 'paidFinished', paymentSummary: undefined }])(
    'is absent for %j',
    (changes) => {
      show(section, 'guest', changes);
      expect(linesOnScreen()).toEqual([]);
    },
  );

  test('opens its explanations, its receipt, and its offers in the ad’s currency', async () => {
    show(section, 'guest', { status: 'paidUpcoming', classified: { currency: 'CHF' } });
    fireEvent.press(screen.getByText('Frais de service'));
    expect(Object.values(actions).map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
    fireEvent.press(screen.getByLabelText('Précisions'));
    expect(actions.onOpenDepositInformations).toHaveBeenCalledTimes(1);
    fireEvent.press(screen.getByText('Afficher le reçu'));
    expect(openOrTell).toHaveBeenCalledWith(BOOKING.receiptUrl);
    await act(async () => fireEvent.press(screen.getByText('Offre spéciale')));
    expect(linesOnScreen().join('|')).toContain(
      '16/07/2024|85,50 CHF|68,40 CHF|Offre spéciale 20 %|Total des offres spéciales|17,10 CHF',
    );
  });
});

test.each<[string, Changes, RegExp, string | undefined]>([
  ['guest', { status: 'draft', classified: { approvalTime: 5400 } }, /dispose de 1,5 heure pour/, undefined],
  ['host', { status: 'sent' }, /disposez de 48 heures/, undefined],
  ['guest', { status: 'sent' }, /Aucun montant/, 'Annuler la réservation sans frais'],
  ['host', { status: 'approvedUpcoming' }, /sera versé .* le 15\/07\/2024/, 'Annuler la réservation'],
  ['host', { status: 'approvedInProgress', payLandlordAt: june(19) }, /pas encore été versé/, undefined],
  ['host', { status: 'paidUpcoming' }, /a été versé .* le 15\/07\/2024/, 'Annuler la réservation'],
  ['host', { status: 'canceled' }, /remboursement/, undefined],
  ['host', { status: 'canceled', approvedAt: undefined }, /^$/, undefined],
  ['host', { status: 'expired', approvedAt: undefined }, /^$/, undefined],
  ['guest', { status: 'canceled', approvedAt: undefined }, /Aucun montant ne vous a été débité/, undefined],
  ['guest', { status: 'approvedInProgress' }, /En payant en ligne/, undefined],
  ['guest', { status: 'declined' }, /^$/, undefined],
  ['host', { status: 'draft' }, /^$/, undefined],
  ['guest', { status: 'draft', inviteExpiresAt: june(19) }, /^$/, undefined],
])('the conditions for the %s of %j', (viewer, changes, text, button) => {
  const onCancel = jest.fn();
  show(<BookingCancellationConditionsSection onCancel={onCancel} />, viewer, changes);
  expect(linesOnScreen().join()).toMatch(text);
  expect(linesOnScreen().find((line) => line.startsWith('Annuler'))).toBe(button);
  screen.queryAllByRole('button').forEach((one) => fireEvent.press(one));
  expect(onCancel).toHaveBeenCalledTimes(button ? 1 : 0);
});

test.each<[boolean, Changes, RegExp]>([
  [true, { status: 'approvedUpcoming' }, /vers votre compte le 15\/07\/2024/],
  [true, { status: 'approvedFinished', payLandlordAt: june(19) }, /pas encore été viré/],
  [true, { status: 'approvedFinished', paidAt: june(19) }, /a été transféré/],
  [true, { status: 'canceled', approvedAt: undefined }, /n’a pas été débité au locataire/],
  [false, { status: 'canceled', approvedAt: undefined }, /ne vous a pas été débité/],
  [false, { status: 'paidFinished' }, /débité le 02\/06\/2024/],
  [false, { status: 'canceled' }, /n’est pas remboursé lorsque le voyageur annule moins/],
  [false, { status: 'canceled', updatedAt: june(1) }, /est remboursé car la réservation a été annulée plus/],
  [true, { status: 'canceled' }, /n’est pas remboursé au locataire lorsqu’il annule moins/],
  [true, { status: 'canceled', updatedAt: june(1) }, /est remboursé au locataire/],
  [true, { status: 'sent' }, /^Précisions$/],
])('the deposit’s sheet, host: %s, %j', async (isMyClassified, changes, text) => {
  show(
    <BottomSheetDeposit {...{ isMyClassified }} booking={bookingWith(changes)} isVisible onClose={() => {}} />,
    '',
    {},
  );
  await act(async () => {});
  expect(linesOnScreen().join()).toMatch(text);
});

test.each<[string, boolean, Changes, string, string, string]>([
  ['fr', true, { status: 'sent' }, 'En attente', 'Il reste 71 heures pour répondre', COLORS.BRAND],
  ['fr', false, { status: 'sent' }, 'En attente', 'Le propriétaire a 71 heures pour répondre', COLORS.BRAND],
  ['fr', true, { status: 'sent', expiredAt: june(20, 11) }, 'En attente', 'Annulée le 20 juin 2024', COLORS.ERROR],
  [
    'fr',
    true,
    { status: 'draft', inviteExpiresAt: june(19) },
    'En attente',
    'Invitation expirée le 19 juin 2024',
    COLORS.ERROR,
  ],
  [
    'en_GB',
    false,
    { status: 'draft', inviteExpiresAt: june(21) },
    'Pending',
    '14 July 2024 - 17 July 2024',
    COLORS.BRAND,
  ],
  ['en_US', true, { status: 'paidInProgress' }, 'Accepted', 'Approved on June 2, 2024', COLORS.BRAND],
  ['fr', false, { status: 'approvedFinished' }, 'Terminé', 'Accepté le 2 juin 2024', COLORS.BRAND],
  ['fr', false, { status: 'canceled', canceledAt: june(9) }, 'Annulé', 'Annulé le 9 juin 2024', COLORS.ERROR],
  ['fr', true, { status: 'expired', expiredAt: june(8) }, 'Expirée', 'Annulée le 8 juin 2024', COLORS.ERROR],
  ['fr', true, { status: 'declined' }, 'Refusée', 'Refusée le 3 juin 2024', COLORS.ERROR],
])('tag and date line in %s, host: %s, %j', async (language, isMyClassified, changes, tag, line, color) => {
  await changeLanguage(language);
  const both = (
    <>
      <BookingTags bookingStatus={bookingWith(changes).status} isMyClassified={isMyClassified} />
      <BookingDates isMyClassified={isMyClassified} />
    </>
  );
  show(both, '', changes);
  expect(linesOnScreen()).toEqual([tag, line]);
  expect(screen.getByText(line)).toHaveStyle({ color });
});
