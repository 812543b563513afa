import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCountryByCountryCode } from '@/forms/country/countries';
import { navigateToClassifiedTenantFeeContactAction as toContact } from '@/navigation/destinations/longTermRentals';
import { FEE, openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering, failing, pass } from '@test/openTenantScreen';
import { toContactMessage } from './contactValues';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['landlord', 2900, /^Le propriétaire prend à sa charge les 201\s€/],
  ['shared', 2900, /^Après déduction.* 230\s€ 201\s€/],
  ['tenant', 0, /^Des frais de service de 201\s€/],
] as const)('payer %s, pack %s: one notice', async (tenantFeePayableBy, tenantPackPrice100, notice) => {
  const getFee = answering({ ...FEE, tenantPackPrice100 });
  await openRentalScreen(() => toContact({ ...RENTAL, tenantFeePayableBy }), { getFee });
  expect(screen.getByText(notice)).toBeOnTheScreen();
});

test.each([
  [undefined, false, 'Compléter votre Dossier Locataire'],
  ['draft', true, 'Compléter votre Dossier Locataire'],
  ['completed', false, 'Voir mon Dossier Locataire'],
])('without a fee the message still goes; file: %s', async (status, isInvited, button) => {
  const rentals = { get: status ? answering({ status }) : failing(404), post: answering({ conversationId: 'c' }) };
  const { toasts } = await openRentalScreen(() => toContact(RENTAL), { getFee: failing(404), rentals });
  expect(!!screen.queryByText('Compléter mon Dossier Locataire')).toBe(isInvited);
  await act(async () => fireEvent.changeText(screen.getByLabelText('Message'), 'Bonjour'));
  await act(async () => fireEvent.press(screen.getByText('Envoyer')));
  await pass(1000);
  expect(rentals.post.mock.lastCall[1].data).toMatchObject({ title: 'Trois-pièces', phoneNumber: '' });
  expect(screen.getByText(button)).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});

test.each([
  ['fr', '639981234', '06 39 98 12 34'],
  ['en_GB', '0639981234', '+33 6 39 98 12 34'],
  ['fr', '', ''],
])('in %s the number "%s" is sent as "%s"', (locale, number, sent) => {
  const phone = { country: getCountryByCountryCode('33'), number };
  expect(toContactMessage({ subject: '', message: '', answerExpected: false, phone }, locale).phoneNumber).toBe(sent);
});
