import { call, put, race, select, take } from 'typed-redux-saga';
import { clearCookies } from '@/platform/web/cookies';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import { normalizeAuthenticationSettings } from '../../model/AuthenticationSettings';
import { dataOf } from '../../model/dataOf';
import { errorTextOf } from '../../model/errorTextOf';
import { Refusal } from '../../model/Refusal';
import { refusalOf } from '../../model/refusalOf';
import { AuthenticationSettingsSelectors, AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { orFailure } from '../orFailure';

const { getSettingsFailure, getSettingsSuccess } = AuthenticationSettingsSlice.actions;
const SETTINGS_TOAST = { toast: 'authentication-settings' };

function* openFlow(identity: IdentityClient) {
  const settings = normalizeAuthenticationSettings(dataOf(yield* call(identity.settings)));
  yield* put(getSettingsSuccess(settings));
  return settings;
}

export function* getAuthenticationSettings(identity: IdentityClient) {
  yield* put(withdrawFailure(SETTINGS_TOAST));
  // Without settings, the failure itself takes their place on the screen.
  const hasSettings = !!(yield* select(AuthenticationSettingsSelectors.settings));
  const failure = (error: string) => [
    getSettingsFailure({ error }),
    hasSettings && tellFailure({ ...SETTINGS_TOAST, text: error }),
  ];
  yield* race([
    call(() => orFailure(openFlow(identity), failure)),
    // A change that is answered first brings the settings: this read, perhaps served before it, would undo it on screen.
    take(getSettingsSuccess.type),
  ]);
}

function* isStillOpen(identity: IdentityClient, id: string) {
  const answer = yield* call(identity.settingsFlows, { id });
  yield* call(clearCookies);
  // Without a network, two more requests would only keep the member waiting.
  if (!answer.status && answer.problem !== 'SERVER_ERROR') throw refusalOf(answer);
  return answer.ok;
}

/**
 * The settings that a change starts from: the stored ones while the server still takes their flow, else new ones.
 * A flow that a recovery has left is of no use to a change that sends the whole list of addresses.
 */
export function* ensureFlowFreshness(identity: IdentityClient, needsEmails = false) {
  // The list that is being read may hold an address from the site, which the former list would delete.
  if (needsEmails && (yield* select(AuthenticationSettingsSelectors.isFetching))) {
    yield* take([getSettingsSuccess.type, getSettingsFailure.type]);
  }
  const storedSettings = yield* select(AuthenticationSettingsSelectors.settings);
  const usableSettings = storedSettings?.flowId && (storedSettings.emails || !needsEmails) ? storedSettings : undefined;
  if (usableSettings && (yield* isStillOpen(identity, usableSettings.flowId))) {
    // Another change may have gone through meanwhile.
    return (yield* select(AuthenticationSettingsSelectors.settings)) ?? usableSettings;
  }

  try {
    return yield* openFlow(identity);
  } catch (error) {
    // No toast: the change tells its own failure.
    yield* put(getSettingsFailure({ error: errorTextOf(error) }));
    if (usableSettings && error instanceof Refusal) return usableSettings;
    throw error;
  }
}
