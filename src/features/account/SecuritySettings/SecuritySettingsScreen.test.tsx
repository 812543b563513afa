/*
 * Exercises the security settings from the menu down to the pages for addresses and passwords,
 * with real navigation and store. The identity client stays silent, so each request remains
 * pending until a test dispatches its outcome; that makes the busy states visible. Most checks
 * then count the actions of one type or compare the current route and the texts on screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { isIos } from '@/core/flavour';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { AuthenticationSettings } from '@/domain/account/model/AuthenticationSettings';
import { AuthenticationSettingsSlice } from '@/domain/account/store/AuthenticationSettingsSlice';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToOIDCSettingsScreen, navigateToPasswordSettingsScreen } from '@/navigation/destinations/security';
import { navigationRef } from '@/navigation/navigationRef';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');
// Keeps the rest of the module real and replaces the platform check alone, so that a case can
// choose its platform.
jest.mock('@/core/flavour', () => ({ ...jest.requireActual('@/core/flavour'), isIos: jest.fn() }));
// The tracking calls are emptied and the platform is set back to iOS before each test, since a
// case may have switched it to Android.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(trackQvlEvent).mockClear();
  jest.mocked(isIos).mockReturnValue(true);
});

const settings = AuthenticationSettingsSlice.actions;
const MENU = 'SECURITY_SETTINGS_SCREEN';
/**
 * The main address stands second and is verified, and Apple leads the providers, so an order
 * copied straight from this record would fail the tests.
 */
const RECORD: AuthenticationSettings = {
  flowId: 'flow',
  emails: [
    { id: '1', value: 'other@example.com', verified: false },
    { id: '2', value: 'main@example.com', verified: true },
    { id: '3', value: 'third@example.com', verified: true },
  ],
  oidc: { apple: { linked: false }, facebook: { linked: false }, google: { linked: true } },
};

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));
const route = () => navigationRef.getCurrentRoute()?.name;
const textsLike = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => props.children);
const passwordField = () => screen.getByPlaceholderText('Nouveau mot de passe');
/**
 * The change is flushed before the submission, so the form already holds the new password when the
 * send key is pressed.
 */
async function sendPassword(password: string) {
  await act(async () => fireEvent.changeText(passwordField(), password));
  await act(async () => fireEvent(passwordField(), 'submitEditing'));
}

/** The identity server never answers: the test dispatches what it would have said. */
async function openMenu(record: AuthenticationSettings | null = RECORD) {
  // A promise that does not settle keeps the client from adding an answer of its own to those the
  // test dispatches.
  const silent = () => new Promise<never>(() => {});
  const opened = await renderScreen(MENU, {
    clients: { identity: { settings: silent, settingsFlows: silent } },
    given: [
      CurrentUserSlice.actions.updateProfile({ email: 'Main@Example.com' }),
      ...(record ? [settings.getSettingsSuccess(record)] : []),
    ],
  });
  return {
    ...opened,
    // Takes an action creator, which carries its type, and counts by that type whatever the
    // payload.
    count: ({ type }: { type: string }) => opened.actions.filter((action) => action.type === type).length,
  };
}

describe('the menu', () => {
  // Google, Facebook, Apple is the expected order, although the record starts with Apple. Android
  // leaves Apple out, and a record without providers offers none.
  test.each([
    [true, RECORD, ['Compte Google', 'Compte Facebook', 'Compte Apple']],
    [false, RECORD, ['Compte Google', 'Compte Facebook']],
    [true, { flowId: 'of a recovery' }, []],
  ])('offers its providers in their order (iOS: %s, case %#)', async (isOnIos, record, titles) => {
    jest.mocked(isIos).mockReturnValue(isOnIos);
    await openMenu(record);
    expect(textsLike(/^Compte /)).toEqual(titles);
  });

  test('is read again after a failure and when led to, but not when gone back to', async () => {
    const { dispatch, count } = await openMenu(null);
    await dispatch(settings.getSettingsFailure({ error: 'Panne' }));
    await press('Réessayer');
    await dispatch(settings.getSettingsSuccess(RECORD));
    await press('Mot de passe');
    await dispatch(NavigationActions.back());
    // Opening the menu and pressing the retry button make two; coming back from the password page
    // adds none.
    expect(count(settings.getSettingsRequest)).toBe(2);

    // Facebook is not linked, so its page sends the member straight on to the menu, which counts
    // as being led there.
    await dispatch(navigateToOIDCSettingsScreen({ provider: 'facebook' }));
    expect(route()).toBe(MENU);
    // The settings are now read a third time. The member's own record is refreshed twice, on
    // opening and on this arrival, since the retry concerned the settings alone.
    expect([count(settings.getSettingsRequest), count(OwnRecordSlice.actions.refreshOwnRecord)]).toEqual([3, 2]);
    expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => /^(settings|login) - /.test(name))).toEqual([
      ['settings - page viewed'],
      ['login - Password page viewed', { page: 'Password change' }],
      ['settings - page viewed'],
    ]);
  });
});

describe('the addresses', () => {
  test('the main one, whatever its capitals, comes first and has no options; a verified one is sent no link', async () => {
    await openMenu();
    await press('E-mails');
    expect(textsLike(/@/)).toEqual(['main@example.com', 'other@example.com', 'third@example.com']);
    expect(screen.queryByLabelText('Options pour main@example.com')).toBeNull();
    await press('Options pour third@example.com');
    expect(button('Supprimer l’e-mail')).toBeOnTheScreen();
    expect(screen.queryByText('Renvoyer le lien de vérification')).toBeNull();
  });

  // The first record has just its verified addresses left, and is still read again; the second has
  // no addresses at all, so coming back reads nothing.
  test.each([
    ['once they are known', { ...RECORD, emails: RECORD.emails!.filter(({ verified }) => verified) }, 1],
    ['not before', { flowId: 'of a recovery' }, 0],
  ])(
    'they are read again when the member comes back from the site or their mailbox: %s',
    async (_, record, nbReadings) => {
      const { count } = await openMenu(record);
      await press('E-mails');
      const before = count(settings.getSettingsRequest);
      // Calls the listener that was registered last with "active", as the system does when the
      // application returns to the foreground.
      await act(async () => jest.mocked(AppState.addEventListener).mock.lastCall![1]('active'));
      expect(count(settings.getSettingsRequest)).toBe(before + nbReadings);
    },
  );

  test('while a deletion is under way no other change leaves, and its success closes no form', async () => {
    const { dispatch, count } = await openMenu();
    await press('E-mails');
    // With no answer from the client, this deletion stays under way until the success is
    // dispatched below.
    await dispatch(settings.deleteEmailRequest({ email: 'third@example.com' }));
    await press('Ajouter une adresse e-mail');
    // Visiting the form and coming back must not end the busy state, so the options of another
    // address stay disabled.
    await dispatch(NavigationActions.back());
    expect(button('Options pour other@example.com')).toBeDisabled();

    await press('Ajouter une adresse e-mail');
    await act(async () => fireEvent.changeText(screen.getByPlaceholderText('E-mail'), 'new@example.com'));
    await act(async () => fireEvent(screen.getByPlaceholderText('E-mail'), 'submitEditing'));
    // The send key was pressed while the deletion was pending, so the new address must not leave.
    expect(count(settings.addEmailRequest)).toBe(0);
    await dispatch(settings.setSettingsSuccess());
    // The success belongs to the deletion. The form stays open with its button usable again, as
    // its own change was not sent.
    expect(route()).toBe('EDIT_EMAIL_SCREEN');
    expect(button('Ajouter')).toBeEnabled();
  });
});

describe('the password', () => {
  test('an error takes the hint’s place, the eye shows the text, and a good one is sent once', async () => {
    const { dispatch, count } = await openMenu();
    await press('Mot de passe');
    // The field is still empty, so there is nothing for the eye to show.
    expect(screen.queryByLabelText('Afficher')).toBeNull();
    await sendPassword('court');
    // "court" has five characters, one too few. The pattern would match the hint as well, so a
    // single result proves that the error replaced it.
    expect(textsLike(/6 caractères/)).toEqual(['Votre mot de passe doit contenir 6 caractères minimum']);
    await press('Afficher');
    expect(passwordField().props.secureTextEntry).toBe(false);

    await sendPassword('secret');
    // The first request is still pending, so this second submission must be dropped.
    await sendPassword('secret');
    expect(count(settings.changePasswordRequest)).toBe(1);
    await dispatch(settings.setSettingsSuccess());
    expect(route()).toBe(MENU);
  });

  test('at the end of a recovery neither the system’s back nor the success leaves the screen', async () => {
    const { dispatch } = await openMenu();
    await dispatch(navigateToPasswordSettingsScreen({ hideBackButton: true }));
    expect(screen.queryByLabelText('Retour')).toBeNull();
    // Besides the header button and the system's back, the swipe gesture must be off as well.
    expect(navigationRef.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
    await pressBack();
    await sendPassword('secret');
    await dispatch(settings.setSettingsSuccess());
    expect(route()).toBe('PASSWORD_SETTINGS_SCREEN');
    // The field still holds "secret", so it is not emptiness that disables the button: the screen
    // stays busy after the success, while the recovery leads on.
    expect(button('Modifier')).toBeDisabled();
  });
});
