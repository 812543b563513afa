import { call, put, race, take } from 'typed-redux-saga';
import type { ApiResponse } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToRefreshLoginScreen } from '@/navigation/destinations/security';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import { normalizeAuthenticationSettings, type AuthenticationSettings } from '../../model/AuthenticationSettings';
import { refusalOf } from '../../model/refusalOf';
import { AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { LoginSlice } from '../../store/LoginSlice';
import { PasswordRecoverySlice } from '../../store/PasswordRecoverySlice';
import { orFailure } from '../orFailure';
import { SIGN_IN_TOAST } from '../signIn/signInFailure';
import { ensureFlowFreshness } from './getAuthenticationSettings';
import { t } from './texts';

const { getSettingsRequest, getSettingsSuccess, setSettingsFailure, setSettingsSuccess } =
  AuthenticationSettingsSlice.actions;
const login = LoginSlice.actions;

const CHANGE_TOAST = { toast: 'settings-change' };

type Body = Parameters<IdentityClient['settingsAction']>[1];

interface Change {
  /** Names its two texts. */
  kind: 'email.add' | 'email.delete' | 'oidc.link' | 'oidc.unlink' | 'passwordChange';
  values?: { email: string } | { provider: string };
  needsEmails?: boolean;
  /** Asked once: a provider's sign-in isn't repeated when the change is. */
  bodyOf: (settings: AuthenticationSettings) => Body | Promise<Body>;
  trackSuccess?: () => void;
}

/** Where the server wants a recent sign-in, asks the member for one. Says how that ended. */
function* refreshLoginIfNeeded(answer: ApiResponse) {
  if (answer.ok || answer.data?.error?.id !== 'session_refresh_required') return undefined;
  yield* put(login.reset());
  yield* put(navigateToRefreshLoginScreen());

  const { refreshed, recovered } = yield* race({
    refreshed: take(login.refreshSuccess.type),
    // "Forgotten password" leads from that screen to the password screen, which can't send while this change waits.
    recovered: take(PasswordRecoverySlice.actions.codeSuccess.type),
    left: take(login.cancel.type),
  });
  yield* put(refreshed ? NavigationActions.back() : withdrawFailure(SIGN_IN_TOAST));
  return refreshed ? 'refreshed' : recovered && 'recovered';
}

function* prepareChange(identity: IdentityClient, { needsEmails, bodyOf }: Change) {
  const settings = yield* ensureFlowFreshness(identity, needsEmails);
  return { flow: settings.flowId, body: yield* call(async () => bodyOf(settings)) };
}

function* sendChange(identity: IdentityClient, flow: string, body: Body, kind: Change['kind']) {
  let answer = yield* call(identity.settingsAction, { flow }, body);
  while (true) {
    const confirmation = yield* refreshLoginIfNeeded(answer);
    if (confirmation === 'recovered' && kind === 'passwordChange') {
      // The recovery asks for a new password by itself: nothing has gone wrong.
      yield* put(setSettingsFailure({ error: '' }));
      return false;
    }
    if (confirmation !== 'refreshed') break;
    // The flow may have expired while the member looked for their password.
    const { flowId } = yield* ensureFlowFreshness(identity);
    answer = yield* call(identity.settingsAction, { flow: flowId }, body);
  }
  if (!answer.ok || !answer.data) throw refusalOf(answer);

  const { data } = answer;
  yield* put(isRecord(data) ? getSettingsSuccess(normalizeAuthenticationSettings(data)) : getSettingsRequest());
  yield* put(setSettingsSuccess());
  return true;
}

/** Sends one change through a flow that is still open, and tells its outcome once. Says whether it is saved. */
export function* changeSettings(identity: IdentityClient, change: Change) {
  const { kind, values, trackSuccess } = change;
  const failure = (title?: string) => (error: string) => [
    setSettingsFailure({ error }),
    tellFailure({ ...CHANGE_TOAST, title, text: error }),
  ];
  yield* put(withdrawFailure(CHANGE_TOAST));

  const preparedChange = yield* orFailure(prepareChange(identity, change), failure());
  if (!preparedChange) return false;
  const isSaved = yield* orFailure(
    sendChange(identity, preparedChange.flow, preparedChange.body, kind),
    failure(t(`${kind}.failure`, values)),
  );
  if (!isSaved) return false;

  trackSuccess?.();
  yield* put(ToastSlice.actions.pushValidation({ message: { text: t(`${kind}.success`, values) } }));
  return true;
}
