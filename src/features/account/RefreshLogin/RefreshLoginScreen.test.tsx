/*
 * Checks the screen that asks a signed-in member to confirm who they are. The store is prepared
 * with an address and the method of the last sign-in; the tests then look at which ways are
 * offered, or at the actions that a press sends. They cover unlinked providers, a leaked password,
 * an address that changes late, and biometric credentials that belong to someone else.
 */
import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { BiometricService } from '@/domain/account/model/BiometricService';
import { CREDENTIALS_LEAKED } from '@/domain/account/model/CREDENTIALS_LEAKED';
import { AuthenticationSettingsSlice } from '@/domain/account/store/AuthenticationSettingsSlice';
import { LoginSlice } from '@/domain/account/store/LoginSlice';
import { navigateToPasswordRecoveryScreen } from '@/navigation/destinations/authentication';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

const { setAuthenticationMethod, updateProfile } = CurrentUserSlice.actions;
const email = 'camille@example.com';

const openScreen = (...given: Action[]) =>
  renderScreen('REFRESH_LOGIN_SCREEN', { given: [updateProfile({ email }), ...given] });
/**
 * Gives one boolean for the password and one for Google. The match is on the whole text, so "Se
 * connecter" does not find the Google button as well.
 */
const offered = () => ['Se connecter', 'Se connecter avec Google'].map((name) => !!screen.queryByText(name));

// A linked Google account is offered alone, [false, true]; once it is unlinked the password comes
// back beside it, [true, true].
test.each([
  ['is linked', true, [false, true]],
  ['was disconnected', false, [true, true]],
])('who signed in with an account that %s', async (_, linked, ways) => {
  const settings = { flowId: 'f', emails: [], oidc: { google: { linked } } };
  await openScreen(setAuthenticationMethod('google'), AuthenticationSettingsSlice.actions.getSettingsSuccess(settings));
  await waitFor(() => expect(offered()).toEqual(ways));
});

test('a leaked password is told in words, which lead to the recovery', async () => {
  const { actions, dispatch } = await openScreen(setAuthenticationMethod('password'));
  await dispatch(LoginSlice.actions.failure(CREDENTIALS_LEAKED));
  // The raw error code must not reach the member.
  expect(screen.queryByText(CREDENTIALS_LEAKED)).toBeNull();
  await pressText('Modifier mon mot de passe');
  await waitFor(() => expect(actions).toContainEqual(navigateToPasswordRecoveryScreen()));
});

test('a main address that is read late is the one that the password goes with', async () => {
  const { actions, dispatch } = await openScreen(setAuthenticationMethod('password'));
  fireEvent.changeText(screen.getByPlaceholderText('Mot de passe'), 'secret');
  // The address changes after the password was typed, so a form that kept the address it opened
  // with would send the old one.
  await dispatch(updateProfile({ email: 'camille@jardin.example.com' }));
  await pressText('Se connecter');
  const sent = LoginSlice.actions.requestRefresh({ email: 'camille@jardin.example.com', password: 'secret' });
  await waitFor(() => expect(actions).toContainEqual(sent));
});

// The first name differs from the member's address in its capital alone and still counts as
// theirs, so one button appears; the second is another address, so none does.
test.each([
  ['their own', 'Camille@example.com', 1],
  ['another member’s', 'antoine@example.com', 0],
])('a finger that sends %s password is offered %i times', async (_, username, nbButtons) => {
  jest.spyOn(BiometricService, 'hasBiometric').mockResolvedValue(true);
  jest.spyOn(BiometricService, 'getBiometricType').mockResolvedValue('fingerprint');
  const read = jest.spyOn(BiometricService, 'getCredentials').mockResolvedValue({ username, password: 'secret' });
  await openScreen(setAuthenticationMethod('password'));
  // Waiting for the read first matters for the case of zero buttons, which would otherwise pass
  // before the credentials were even looked at.
  await waitFor(() => expect(read).toHaveBeenCalled());
  await waitFor(() => expect(screen.queryAllByLabelText('Se connecter par biométrie')).toHaveLength(nbButtons));
});
