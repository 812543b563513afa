/*
 * Runs the password recovery through the real navigation, with an identity client whose answers
 * the tests choose. Each test goes through openRecovery, which opens the form from the landing
 * screen and settles the feature flags. From there they cover a stale success, a failure on the
 * code screen and a device without a mail application.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { PasswordRecoverySlice } from '@/domain/account/store/PasswordRecoverySlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { navigateToPasswordRecoveryScreen } from '@/navigation/destinations/authentication';
import { navigationRef } from '@/navigation/navigationRef';
import { systemLinks } from '@/platform/links/systemLinks';
import { pressText } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

// An empty generator, so fetching the flags settles nothing; openRecovery decides when they fail.
jest.mock('@/flags/getFeatureFlag', () => ({ *getFeatureFlag() {} }));
beforeEach(() => jest.useFakeTimers());

const SEND = 'Envoyer le code de vérification';
const route = () => navigationRef.getCurrentRoute()?.name;

async function openRecovery(...given: Action[]) {
  const flow = { ok: true, status: 200, data: { id: 'flow' } };
  const recoveryAction = jest.fn(async (): Promise<any> => flow);
  const identity = { createRecoveryFlow: async (): Promise<any> => flow, recoveryAction };
  const opened = await renderScreen('AUTHENTICATION_LANDING', { clients: { identity }, given });
  await opened.dispatch(navigateToPasswordRecoveryScreen({ email: 'camille@example.com' }));
  // Until the flags are settled a loader stands in place of the form, so its button must be
  // absent.
  expect(screen.queryByText(SEND)).toBeNull();
  // Even failed flags open the form, here with the wording for a code.
  await opened.dispatch(FeatureFlagSlice.actions.requestFeatureFlagFailed());
  return { ...opened, recoveryAction };
}

test('the success of a recovery that was left does not close the next one', async () => {
  // This success is in the store before the form opens, and must not send the member back.
  await openRecovery(PasswordRecoverySlice.actions.passwordRecoverySuccess());
  expect(route()).toBe('PASSWORD_RECOVERY_SCREEN');
});

test('a failure on the code screen is told once, and leads back to the form as it was', async () => {
  const { store, recoveryAction } = await openRecovery();
  await pressText(SEND);
  expect(route()).toBe('PASSWORD_RECOVERY_CODE_SCREEN');

  // Holds for the next call alone, which is the one that carries the typed code; the first call
  // has already opened the code screen.
  recoveryAction.mockResolvedValueOnce({ ok: false, status: 503, problem: 'SERVER_ERROR' });
  await act(async () => fireEvent.changeText(screen.getByLabelText('Code de vérification'), '123456'));
  expect(route()).toBe('PASSWORD_RECOVERY_SCREEN');
  expect(store.getState().Toast.messages.filter(({ text }) => text?.includes('503'))).toHaveLength(1);
  expect(screen.getByLabelText('E-mail')).toHaveDisplayValue('camille@example.com');
  expect(screen.getByRole('button', { name: SEND })).toBeEnabled();
});

test('without a mail application, who has lost their address is told where to write', async () => {
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(false);
  await openRecovery();
  await pressText(/plus accès/);
  await pressText('Contacter notre équipe');
  expect(screen.getByText(/Écrivez-nous à/)).toBeOnTheScreen();
});
