/*
 * Checks which stored credentials get a new password after a sign-in, a confirmation or a password
 * change. Each row stores 'former' under some username, runs one action to its end and compares
 * what is stored afterwards.
 */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { accounts } from '@sandbox/accounts';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { BiometricService } from '../../model/BiometricService';
import { AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { LoginSlice } from '../../store/LoginSlice';

jest.mock('@/services/realtime/init');

const sandbox = withSandbox();
const { email, password } = accounts.member;
const { refreshSuccess, request, requestRefresh, success } = LoginSlice.actions;
const { changePasswordRequest, setSettingsSuccess } = AuthenticationSettingsSlice.actions;

const CHOSEN = 'tilleul et verveine';
const touchId = FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.TOUCH_ID, value: true });

// The username keeps its stored spelling: in the first row it stays in capitals and only the
// password changes. The second row's address is not the typed one, so it is found among the
// addresses of the session.
test.each<[string, Action, { type: string }, string, string]>([
  ['accepted at a sign-in', request(accounts.member), success, email.toUpperCase(), password],
  ['accepted of a further address', request(accounts.member), success, 'c.durand@atelier.example.com', password],
  ['accepted as a proof', requestRefresh(accounts.member), refreshSuccess, email, password],
  ['chosen', changePasswordRequest({ password: CHOSEN }), setSettingsSuccess, email, CHOSEN],
  ['that is another member’s', request(accounts.member), success, accounts.host.email, 'former'],
])('a finger sends, after a password %s, the right one', async (_, action, end, username, expected) => {
  const { store, run } = await signedInStore(sandbox);
  store.dispatch(touchId);
  await BiometricService.setCredentials(username, 'former');
  // The renewal goes on after the end action. Without waiting for its first look at the
  // credentials, the last row, where nothing changes, could pass before the renewal had begun.
  const looked = jest.spyOn(BiometricService, 'getCredentials');
  await run(action, end);
  await waitFor(() => expect(looked).toHaveBeenCalled());
  await waitFor(async () => expect(await BiometricService.getCredentials()).toEqual({ username, password: expected }));
});
