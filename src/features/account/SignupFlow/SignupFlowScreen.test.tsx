import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { OauthAppleSlice } from '@/domain/account/store/OauthAppleSlice';
import { SignupSlice } from '@/domain/account/store/SignupSlice';
import { UserLookupSlice } from '@/domain/account/store/UserLookupSlice';
import { navigationRef } from '@/navigation/navigationRef';
import { appleKit } from '@/platform/signIn/signInKits';
import { renderScreen } from '@test/renderScreen';

beforeEach(() => jest.useFakeTimers());

const TAKEN = { violations: [{ propertyPath: 'email', type: 'urn:uuid:c7551b9a-99e2-4395-8926-85455ba54b06' }] };
const TAKEN_TEXT = 'Cette adresse email est déjà liée à un membre.';
const refused = (data: object): ApiResponse => ({ ok: false, problem: 'CLIENT_ERROR', data });

const next = () => screen.getByRole('button', { name: 'Suivant' });
const goOn = () => act(async () => fireEvent.press(next()));
const route = () => navigationRef.getCurrentRoute()?.name;
async function fill(values: Record<string, string>) {
  for (const [placeholder, text] of Object.entries(values)) {
    await act(async () => fireEvent.changeText(screen.getByPlaceholderText(placeholder, { exact: false }), text));
  }
}

async function openStep(step: 'SIGNUP_FLOW' | 'SIGNUP_EMAIL' | 'SIGNUP_BIRTHDATE', ...given: Action[]) {
  const waiting: ((answer: ApiResponse) => void)[] = [];
  const signup = jest.fn(() => new Promise<any>((answer) => waiting.push(answer)));
  const opened = await renderScreen(step, { clients: { platform: { signup } }, given });
  return { ...opened, signup, answer: (answer: ApiResponse) => act(async () => waiting.pop()!(answer)) };
}

test('a member who gives their own address is led to the sign-in', async () => {
  const { answer } = await openStep('SIGNUP_EMAIL');
  await fill({ 'Votre e-mail': 'camille@example.com', 'Mot de passe': 'secret' });
  await goOn();
  await answer(refused(TAKEN));
  await act(async () => fireEvent.press(screen.getByText('Se connecter')));
  expect(route()).toBe('LOGIN');
  expect(screen.getByRole('button', { name: 'Retour' })).toBeOnTheScreen();
});

test('an earlier verdict is ignored; a taken address stays marked until the next lookup, which may fail', async () => {
  const { store, answer } = await openStep(
    'SIGNUP_FLOW',
    UserLookupSlice.actions.checkUserEmailSuccess({ errors: TAKEN }),
  );
  expect(screen.queryByText(TAKEN_TEXT)).toBeNull();

  await fill({ 'Votre e-mail': 'camille@example.com', 'Mot de passe': 'a b c ' });
  await goOn();
  expect(next()).toBeDisabled();
  await answer(refused(TAKEN));
  await fill({ 'Votre e-mail': 'zoe@example.com' });
  expect(screen.getByText(TAKEN_TEXT)).toBeOnTheScreen();
  expect(store.getState().Signup.email).toBe('');

  await goOn();
  await answer({ ok: false, problem: 'NETWORK_ERROR', data: { message: 'Hors ligne' } });
  expect(route()).toBe('SIGNUP_FULLNAME');
  expect(store.getState().Signup).toMatchObject({ email: 'zoe@example.com', password: 'a b c ' });
});

test('a password that is spoilt during the lookup is not stored', async () => {
  const { answer } = await openStep('SIGNUP_EMAIL');
  await fill({ 'Votre e-mail': 'zoe@example.com', 'Mot de passe': 'secret' });
  await goOn();
  await fill({ 'Mot de passe': 'secre' });
  await answer(refused({ violations: [] }));
  expect(screen.getByText('Votre mot de passe doit contenir 6 caractères minimum')).toBeOnTheScreen();
  expect(route()).toBe('SIGNUP_EMAIL');
});

test('an address typed during the lookup of another is looked up in its turn', async () => {
  const { answer } = await openStep('SIGNUP_EMAIL');
  await fill({ 'Votre e-mail': 'zoe@example.com', 'Mot de passe': 'secret' });
  await goOn();
  await fill({ 'Votre e-mail': 'camille@example.com' });
  await answer(refused({ violations: [] }));
  expect(route()).toBe('SIGNUP_EMAIL');
  await goOn();
  await answer(refused(TAKEN));
  expect(screen.getByText(TAKEN_TEXT)).toBeOnTheScreen();
});

test('a new sign-up starts without the names of the last one', async () => {
  const names = { firstName: 'Inès', lastName: 'Roy' };
  const { answer, store } = await openStep('SIGNUP_EMAIL', SignupSlice.actions.keepTypedNames(names));
  await fill({ 'Votre e-mail': 'zoe@example.com', 'Mot de passe': 'secret' });
  await goOn();
  await answer(refused({ violations: [] }));
  expect(route()).toBe('SIGNUP_FULLNAME');
  expect(screen.getByPlaceholderText('Prénom')).toHaveDisplayValue('');
  expect(JSON.stringify(store.getState().Signup)).not.toContain('Roy');
});

test('who can’t enter the account that was made for them is led to the sign-in', async () => {
  const { dispatch } = await openStep('SIGNUP_BIRTHDATE', SignupSlice.actions.failure('Non'));
  expect(screen.queryByText('Se connecter')).toBeNull();
  await dispatch(SignupSlice.actions.askForSignIn());
  await act(async () => fireEvent.press(screen.getByText('Se connecter')));
  expect(route()).toBe('LOGIN');
});

test('the return key starts no lookup while Apple is being asked', async () => {
  const { signup, dispatch } = await openStep('SIGNUP_EMAIL');
  await fill({ 'Votre e-mail': 'zoe@example.com', 'Mot de passe': 'secret' });
  jest.spyOn(appleKit, 'signIn').mockReturnValueOnce(new Promise(() => {}));
  await dispatch(OauthAppleSlice.actions.requestSignup());
  await act(async () => fireEvent(screen.getByPlaceholderText(/^Mot de passe/), 'submitEditing'));
  expect(signup).not.toHaveBeenCalled();
});

test('the banner tells each refusal of this visit, also the same one twice', async () => {
  const banner = () => screen.queryByText('Revenez demain.');
  const { store, answer } = await openStep('SIGNUP_BIRTHDATE', SignupSlice.actions.failure('Revenez demain.'));
  expect(banner()).toBeNull();
  await fill({ Jour: '5', Mois: '3', Année: '85' });

  for (let attempt = 0; attempt < 2; attempt++) {
    await goOn();
    expect(next()).toBeDisabled();
    await answer(refused({ detail: 'Revenez demain.' }));
    await act(async () => fireEvent.press(banner()!));
    expect(banner()).toBeNull();
  }
  expect(store.getState().Signup.birthdate).toBe('1985-03-05');
});
