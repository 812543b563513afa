import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { CREDENTIALS_LEAKED } from '@/domain/account/model/CREDENTIALS_LEAKED';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { navigateToPasswordRecoveryScreen, redirectToLandingAction } from '@/navigation/destinations/authentication';
import { buildSettings } from '@/platform/settings/buildSettings';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');

const { request, failure } = LoginSlice.actions;
const silentServer = { identity: { login: () => new Promise<never>(() => {}) } };
const openLogin = (...given: Action[]) => renderScreen('LOGIN', { clients: silentServer, given });

const email = () => screen.getByPlaceholderText('E-mail');
const password = () => screen.getByPlaceholderText('Mot de passe');
const button = (name: string) => screen.getByRole('button', { name });
const type = (field: ReturnType<typeof email>, text: string) => act(async () => fireEvent.changeText(field, text));
const pressReturn = () => act(async () => fireEvent(password(), 'submitEditing'));
const loginEvents = () => jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => /^login \w/.test(name));

beforeEach(() => jest.mocked(trackQvlEvent).mockClear());

test('the address is checked on submission only, and any typing takes the message away', async () => {
  const { actions } = await openLogin();
  await pressReturn();
  expect(screen.getByText('Ce champ est obligatoire')).toBeOnTheScreen();

  await type(email(), 'camille@example');
  expect(screen.queryByText(/obligatoire|invalide/)).toBeNull();
  await pressReturn();
  expect(screen.getByText('Email invalide')).toBeOnTheScreen();

  await type(password(), 'secret');
  expect(screen.queryByText('Email invalide')).toBeNull();
  expect(actions.filter(request.match)).toEqual([]);
});

test('the button needs both fields, sends what was typed, and no other way opens meanwhile', async () => {
  const { actions } = await openLogin();
  await type(email(), 'Camille@Example.com ');
  expect(button('Se connecter')).toBeDisabled();

  await type(password(), ' secret ');
  await pressText('Se connecter');
  expect(actions.filter(request.match)).toEqual([request({ email: 'Camille@Example.com', password: ' secret ' })]);
  expect(button('Se connecter')).toBeBusy();
  for (const name of ['Se connecter', 'Se connecter avec Google']) expect(button(name)).toBeDisabled();
});

test('a typed password can be shown', async () => {
  await openLogin();
  expect(screen.queryByText('Afficher')).toBeNull();
  await type(password(), 'secret');
  expect(password().props.secureTextEntry).toBe(true);
  await pressText('Afficher');
  expect(password().props.secureTextEntry).toBe(false);
});

test('a leak puts the card in the form’s place, and recovery gets the address that was typed', async () => {
  const { actions, dispatch } = await openLogin();
  await type(email(), 'hugo@example.com');
  await pressReturn();
  await dispatch(failure(CREDENTIALS_LEAKED));
  expect(screen.queryByPlaceholderText('E-mail')).toBeNull();
  expect(button('Se connecter avec Facebook')).toBeEnabled();

  await pressText('Modifier mon mot de passe');
  expect(actions).toContainEqual(navigateToPasswordRecoveryScreen({ email: 'hugo@example.com' }));
  expect(loginEvents()).toEqual([
    ['login attempted', { provider: 'qvl' }],
    ['login failed', { provider: 'qvl', reason: 'leaked credentials' }],
  ]);
});

test('neither an earlier failure nor leaving counts as one, and leaving drops the attempt', async () => {
  const { store, dispatch } = await openLogin(failure('Earlier'));
  await pressText('Se connecter avec Facebook');
  await dispatch(redirectToLandingAction());
  await waitFor(() => expect(store.getState().Login).toEqual({ statusType: 'IDLE' }));
  expect(loginEvents()).toEqual([['login attempted', { provider: 'facebook' }]]);
});

test.each([
  [undefined, undefined, ['', '']],
  ['true', undefined, ['dev@example.com', 'dev']],
  ['true', 'camille@example.com', ['camille@example.com', 'dev']],
])('with DEV_ENV %s and the member’s address %s the form starts as %j', async (DEV_ENV, known, values) => {
  Object.assign(buildSettings, { DEV_ENV, EMAIL: 'dev@example.com', PASSWORD: 'dev' });
  await openLogin(CurrentUserSlice.actions.updateProfile({ email: known }));
  expect([email().props.value, password().props.value]).toEqual(values);
});
