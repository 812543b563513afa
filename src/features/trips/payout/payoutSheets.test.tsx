/*
 * Renders the payout prompt and the identity form in a small host screen, with the store filled by
 * actions and the server replaced by one mock. The helpers stack up: showPrompt and showForm
 * choose the sheet and the starting actions, show renders them, and the tests then press, type or
 * dispatch. Fake timers stand still unless a test moves them, so a sheet's opening or closing has
 * to be waited for explicitly. The texts looked for are the French ones.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { PayoutMember, StripeAccountStatusEnum } from '@/domain/payments/model/payoutReadiness';
import type { StripeAccountStatus } from '@/domain/payments/model/StripeAccount';
import { StripeAccountSlice } from '@/domain/payments/store/StripeAccountSlice';
import { StripeIbanAccountSlice } from '@/domain/payments/store/StripeIbanAccountSlice';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Button } from '@/ui/button/Button';
import { typeInto } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { IbanFormModal } from './identity/IbanFormModal';
import { isPostalCodeOf } from './identity/identityValues';
import { StripeAccountModal } from './prompt/StripeAccountModal';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => {
  jest.useFakeTimers();
  // Calls would otherwise add up from one test to the next and spoil the counts of events.
  jest.mocked(trackQvlEvent).mockClear();
});

const SEND = 'Accepter la demande';
const ADD = 'Ajoutez votre IBAN';
/**
 * A complete member, whom showForm varies: a field set to empty or undefined becomes one the form
 * lacks.
 */
const KNOWN = {
  uuid: 'm1',
  firstName: 'Antoine',
  lastName: 'Girard',
  email: 'a@example.com',
  birthdate: '1995-12-03T00:00:00Z',
  address: '2 rue Haute',
  postalCode: '64000',
  city: 'Pau',
  country: 'FR',
};

/**
 * The async act lets promises settle after the press, which the form needs since its validation on
 * submit is asynchronous.
 */
const press = (name: string | RegExp, role: 'button' | 'checkbox' = 'button') =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
const held = (status: StripeAccountStatusEnum, member?: PayoutMember) =>
  StripeIbanAccountSlice.actions.getStripeIbanAccountSuccess({
    stripeAccountValidationStatus: { status, member, payoutAmountWaiting: 0 },
  });

/**
 * Returns the server mock and the dispatch of the rendered store, so that a test can check what
 * was sent and change the state while the sheet is open.
 */
async function show(
  sheet: (isVisible: boolean, set: (isVisible: boolean) => void) => ReactNode,
  given: { type: string }[],
) {
  function Host() {
    // The host owns the visibility, as a real screen does. Closing only flips this flag and the
    // sheet stays mounted, which is what lets the form keep its values until Open is pressed.
    const [isVisible, set] = useState(true);
    return (
      <>
        <Button text="Open" onPress={() => set(true)} />
        {sheet(isVisible, set)}
      </>
    );
  }
  // The promise never settles, so a request stays pending for the rest of the test and a second
  // press meets a sheet that is still sending. The three client methods share this mock: its count
  // covers them together and the arguments tell them apart.
  const server = jest.fn((..._: unknown[]) => new Promise<never>(() => {}));
  const { dispatch } = await renderScreen('HELP', {
    rows: { screens: { HELP: async () => ({ default: Host }) } },
    clients: { platform: { createStripeAccount: server, createStripeIbanAccount: server, approveBooking: server } },
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'm1' }), ...given],
  });
  return { server, dispatch };
}

/**
 * An argument left out yields undefined instead of an action, and the filter drops it, so the
 * store stays as if that answer had not come.
 */
const showPrompt = (status?: string, readiness?: StripeAccountStatusEnum) =>
  show(
    (isVisible, set) => <StripeAccountModal isVisible={isVisible} onClose={() => set(false)} />,
    [
      status &&
        StripeAccountSlice.actions.getStripeAccountSuccess({
          stripeAccount: { status: status as StripeAccountStatus, uuidMember: 'm1', requirements: [] },
        }),
      readiness && held(readiness),
    ].filter((action) => !!action),
  );

/**
 * Without an argument the service knows no member at all, while an empty object gives the whole of
 * KNOWN.
 */
const showForm = (known?: Partial<PayoutMember>) =>
  show(
    (isVisible, set) => <IbanFormModal booking={{ uuid: 'b1' }} isVisible={isVisible} setVisibility={set} />,
    [held('account_required', known && { ...KNOWN, ...known })],
  );

/**
 * Fragments that tell the parts of both prompts apart. The match is case-sensitive: "Renseignez"
 * finds the request for an IBAN, but not the "renseignez votre IBAN" inside the text on creating
 * an account.
 */
const PARTS = [
  'Créez dès',
  'En créant',
  'Renseignez',
  'informations sont manquantes',
  'En attente',
  'est prêt',
  'principaux avantages',
  'Pourquoi',
  ADD,
  'Finaliser',
  'Voir vos',
];

// The last column counts the status event, which the older sheet sends when shown and the newer
// one does not: 1 means the older sheet, 0 the newer. The row with "rejected" has a status without
// a layout, so no listed part appears although the sheet is shown. In the last row the newer sheet
// keeps just its button.
test.each<[string | undefined, StripeAccountStatusEnum | undefined, string[], number]>([
  [undefined, undefined, ['Créez dès', 'principaux avantages', ADD], 1],
  ['uncompleted', 'account_incompatible', ['En créant', 'informations sont manquantes', 'Finaliser'], 1],
  ['pending', undefined, ['En créant', 'En attente', 'principaux avantages', 'Voir vos'], 1],
  ['enabled', undefined, ['est prêt', 'Voir vos'], 1],
  ['rejected', undefined, [], 1],
  ['pending', 'account_incomplete', ['Créez dès', 'principaux avantages', ADD], 0],
  ['pending', 'account_missing_iban', ['Renseignez', 'Pourquoi', ADD], 0],
  ['enabled', 'account_ready', [ADD], 0],
])('the prompt of an account that is %s, with the readiness %s', async (status, readiness, parts, nbEvents) => {
  await showPrompt(status, readiness);
  // Filtering PARTS gives the results in the order of that list, not of the screen: "En créant"
  // comes before "informations sont manquantes", though the card is drawn above the paragraph.
  // Expected parts must follow the list.
  expect(PARTS.filter((part) => screen.queryAllByText(new RegExp(part)).length)).toEqual(parts);
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.includes('stripe status'))).toHaveLength(
    nbEvents,
  );
});

test('a readiness that arrives changes the open prompt, whose button sends once', async () => {
  const { server, dispatch } = await showPrompt();
  // With no readiness the older sheet is open; this answer swaps it for the newer one without
  // closing the prompt.
  await dispatch(held('account_missing_iban'));
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText(/^Renseignez/)).toBeOnTheScreen();
  await press(ADD);
  await press(ADD);
  expect(server).toHaveBeenCalledTimes(1);
  expect(trackQvlEvent).toHaveBeenLastCalledWith('vacation booking - onboarding CTA');
});

// Midnight UTC on 3 December is still the evening of the 2nd in a zone behind UTC, so a plain
// conversion to local time would send the wrong birthday. "Al" goes through as it is because names
// that are not asked for have no rules.
test('what is known is sent as it is, on the same birthday west of Greenwich, once the box is ticked', async () => {
  const { server } = await showForm({ firstName: 'Al' });
  expect(screen.queryByLabelText('Prénom')).toBeNull();
  await press(SEND);
  expect(server).not.toHaveBeenCalled();

  await press(/J’accepte/, 'checkbox');
  await press(SEND);
  await press(SEND);
  // Comparing the whole list of calls also proves that the second press sent nothing.
  expect(server.mock.calls).toEqual([
    [
      expect.objectContaining({
        uuid: 'm1',
        firstName: 'Al',
        birthDate: expect.stringMatching(/^1995-12-03T00:00:00/),
        zip: '64000',
        country: 'FR',
      }),
    ],
  ]);
});

// The form is for b1, while the actions dispatched here are for b2. Its failure must not show
// here. After its success the identity counts as given, so the last call carries just the booking
// b1, without the member's details.
test('the identity sent for another request neither closes this form nor leaves its error, but serves both', async () => {
  const { server, dispatch } = await showForm({});
  const { createStripeIbanAccountRequest, createStripeIbanAccountSuccess, createStripeIbanAccountFailure } =
    StripeIbanAccountSlice.actions;
  const other = { booking: { uuid: 'b2' } };
  const sending = createStripeIbanAccountRequest({ ...other, member: KNOWN });
  await dispatch(sending, createStripeIbanAccountFailure({ ...other, error: 'Refusé.' }));
  expect(screen.queryByText(/Refusé/)).toBeNull();
  await dispatch(sending, createStripeIbanAccountSuccess(other), held('account_missing_iban'));
  await press(/J’accepte/, 'checkbox');
  await press(SEND);
  expect(server).toHaveBeenLastCalledWith({ uuid: 'b1' });
});

test('without the identity that the service knows, the form asks for it', async () => {
  await showForm();
  expect(screen.getByLabelText('Prénom')).toBeOnTheScreen();
});

test('messages come with the press and stay until the next, across a closing', async () => {
  // The pattern also catches "Email invalide", since "invalide" contains "valide".
  const messages = () => screen.queryAllByText(/incorrect|obligatoire|valide/).map(({ props }) => props.children);
  await showForm({ firstName: '', email: '', birthdate: undefined, country: undefined });
  await press(SEND);
  // In screen order: first name, email, birthdate, postal code, country. The code 64000 is itself
  // well formed, but fails for want of a country. The unticked box adds no message.
  const first = [
    'Ce champ est obligatoire',
    'Ce champ est obligatoire',
    'Cette date ne semble pas valide.',
    'Votre code postal est incorrect',
    'Ce champ est obligatoire',
  ];
  expect(messages()).toEqual(first);

  await typeInto('Prénom', 'Alain');
  await typeInto('Adresse email', 'alain');
  await pressBack();
  // Gives the sheet time to leave, so that the next line checks a finished closing.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByText(SEND)).toBeNull();
  await press('Open');
  expect(screen.getByDisplayValue('Alain')).toBeOnTheScreen();
  expect(messages()).toEqual(first);
  await press(SEND);
  // The first name is now valid and its message goes, the email has a new one, and slice(2) keeps
  // the three that were not touched.
  expect(messages()).toEqual(['Email invalide', ...first.slice(2)]);
});

// The same code is right or wrong depending on the country. An empty code fails, and so does a
// country that is not known.
test.each([
  ['FR', '64000', true],
  ['BE', '64000', false],
  ['FR', '', false],
  ['ZZ', '64000', false],
])('in %s, "%s" is a postal code: %s', (iso, code, isSound) => {
  expect(isPostalCodeOf(iso, code)).toBe(isSound);
});
