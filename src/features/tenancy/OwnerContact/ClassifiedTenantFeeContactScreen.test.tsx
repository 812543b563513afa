import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCountryByCountryCode } from '@/forms/country/countries';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedTenantFeeContactAction as toContact } from '@/navigation/destinations/longTermRentals';
import { navigationRef } from '@/navigation/navigationRef';
import { pressText, typeInto, wait } from '@test/gestures';
import { FEE, openRentalScreen, RENTAL } from '@test/openRentalScreen';
import { answering, failing } from '@test/openTenantScreen';
import { toContactMessage } from './contactValues';

beforeEach(() => jest.useFakeTimers());

test.each([
  ['landlord', { tenantPackPrice100: 2900 }, /^Le propriétaire prend à sa charge les 230\s€/],
  ['shared', { tenantPackPrice100: 2900 }, /^Après déduction.* 230\s€ 201\s€/],
  ['tenant', { tenantPackPrice100: 0, total100: 20150 }, /^Des frais de service de 201,50\s€/],
] as const)('payer %s, fee %j: one notice', async (tenantFeePayableBy, fee, notice) => {
  const getFee = answering({ ...FEE, ...fee });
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
  await wait(1000);
  expect(rentals.post.mock.lastCall[1].data).toMatchObject({ title: 'Trois-pièces', phoneNumber: '' });
  expect(screen.getByText(button)).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
  await act(async () => fireEvent.press(screen.getByText('Retour à l’accueil')));
  expect(navigationRef.getCurrentRoute()?.name).toBe('HOME_CLASSIFIEDS_LIST');
});

test.each([
  ['has arrived', [{ id: 'c1' }], 1, 'CONVERSATION_SCREEN'],
  ['never left', [], 2, 'CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN'],
])('a failed message leaves again only once it is known that it %s', async (_, conversations, nbSent, name) => {
  let answer: object = { ok: false };
  const get = jest.fn(() => new Promise((end) => setTimeout(() => end(answer), 100)));
  const rentals = { get: failing(404), post: failing(0) };
  const owner = { uuid: 'owner', firstName: 'Antoine' };
  const { toasts } = await openRentalScreen(() => toContact({ ...RENTAL, owner }), { rentals, messaging: { get } });
  await typeInto('Message', 'Bonjour');
  async function send() {
    await pressText('Envoyer');
    await wait();
  }
  await send();
  rentals.post.mockImplementation(answering({ conversationId: 'c1' }));
  await send();
  expect(rentals.post).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Message').props.value).toBe('Bonjour');

  answer = { ok: true, data: { conversations } };
  await send();
  expect([rentals.post.mock.calls.length, navigationRef.getCurrentRoute()?.name]).toEqual([nbSent, name]);
  expect(toasts()).not.toContainEqual(expect.stringContaining('l’envoi de votre message'));
});

test.each([
  ['ended on other words', { messages: [{ text: 'Bonsoir' }] }],
  ['was there before', {}],
])('the words that fail stay, though a conversation %s, and leave until they arrive', async (_, earlier) => {
  const owner = { uuid: 'owner', firstName: 'Antoine' };
  const post = jest.fn(() => new Promise((end) => setTimeout(() => end({ ok: false }), 100)));
  const rentals = { get: failing(404), post };
  const holding = (conversation: object) => answering({ conversations: [{ id: 'c1', ...conversation }] });
  const messaging = { get: holding(earlier) };
  await openRentalScreen(() => toContact({ ...RENTAL, owner }), { rentals, messaging });
  await typeInto('Message', 'Bonjour');
  for (const nbSent of [1, 2]) {
    await pressText('Envoyer');
    await wait();
    expect(post).toHaveBeenCalledTimes(nbSent);
    expect(screen.getByLabelText('Message').props.value).toBe('Bonjour');
  }
  messaging.get.mockImplementation(holding({ messages: [{ text: 'Bonjour' }] }));
  await pressText('Envoyer');
  await wait();
  expect(navigationRef.getCurrentRoute()?.name).toBe('CONVERSATION_SCREEN');
});

test('a first message whose answer is lost has arrived, though the owner has replied since', async () => {
  const messaging = { get: answering({ conversations: [] }) };
  const rentals = { get: failing(404), post: failing(0) };
  await openRentalScreen(() => toContact({ ...RENTAL, owner: { uuid: 'owner' } }), { rentals, messaging });
  await typeInto('Message', 'Bonjour');
  messaging.get.mockImplementation(answering({ conversations: [{ id: 'c1', messages: [{ text: 'Bonsoir' }] }] }));
  await pressText('Envoyer');
  await wait();
  expect(navigationRef.getCurrentRoute()?.name).toBe('CONVERSATION_SCREEN');
});

test.each([
  ['is told', { ok: true, data: { conversationId: 'c1' } }, 'CLASSIFIED_TENANT_FEE_CONTACT_SUCCESS_SCREEN'],
  ['is lost', { ok: false }, 'CONVERSATION_SCREEN'],
])('a message on its way doesn’t leave again after one about another home; its answer %s', async (_, answer, name) => {
  const post = jest.fn(
    (_path, { path }) => new Promise((end) => setTimeout(end, path.classifiedId === 'flat' ? 9000 : 0, answer)),
  );
  const endingOn = (text: string) => answering({ conversations: [{ id: 'c1', messages: [{ text }] }] });
  const messaging = { get: endingOn('Merci') };
  const ad = { ...RENTAL, owner: { uuid: 'owner' } };
  const { dispatch } = await openRentalScreen(() => toContact(ad), { rentals: { post }, messaging });
  async function send(text: string) {
    await typeInto('Message', text);
    await pressText('Envoyer');
    await wait();
  }
  await send('Bonjour');
  await dispatch(toContact({ ...ad, uuid: 'other' }));
  await wait();
  await send('Bonsoir');
  await dispatch(NavigationActions.back());
  await wait();
  expect(screen.getByRole('button', { name: 'Envoyer' })).toBeDisabled();

  messaging.get.mockImplementation(endingOn('Bonjour'));
  await wait(9000);
  await wait();
  expect(navigationRef.getCurrentRoute()?.name).toBe(name);
});

test.each([
  ['fr', '33', '639981234', '06 39 98 12 34'],
  ['en_GB', '33', '0639981234', '+33 6 39 98 12 34'],
  ['fr', '41', '0781234567', '+41 78 123 45 67'],
  ['fr', '33', '', ''],
])('in %s the number +%s "%s" is sent as "%s"', (locale, code, number, sent) => {
  const phone = { country: getCountryByCountryCode(code), number };
  expect(toContactMessage({ subject: '', message: '', answerExpected: false, phone }, locale).phoneNumber).toBe(sent);
});
