import type { PayloadAction } from '@reduxjs/toolkit';
import { all, call, put, race, select, take } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { navigateToPasswordRecoveryCodeScreen } from '@/navigation/destinations/authentication';
import { navigateToPasswordSettingsScreen } from '@/navigation/destinations/security';
import { fromThisScreen } from '@/navigation/fromThisScreen';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { IdentityClient } from '@/services/identity/identityApi';
import type { PlatformClient } from '@/services/platform/platformClient';
import { dataOf } from '../../model/dataOf';
import { refusalOf } from '../../model/refusalOf';
import { AuthenticationSettingsSlice } from '../../store/AuthenticationSettingsSlice';
import { LoginSlice } from '../../store/LoginSlice';
import { PasswordRecoverySlice, type RecoveryRequest } from '../../store/PasswordRecoverySlice';
import { orFailure } from '../orFailure';
import { setCurrentUserProfile } from '../signIn/setCurrentUserProfile';
import { SIGN_IN_TOAST } from '../signIn/signInFailure';
import { getTokensWithRecoveryCode, sendEmail } from './recoveryCode';
import { t } from './texts';

const { logoutRequest, setLoggedIn, setSessionToken } = CurrentUserSlice.actions;
const { getSettingsSuccess, setSettingsSuccess } = AuthenticationSettingsSlice.actions;
const { passwordRecoveryFailure, passwordRecoverySuccess, reset } = PasswordRecoverySlice.actions;

const RECOVERY_TOAST = { toast: 'password-recovery' };

function* loadMember(platform: PlatformClient, identity: IdentityClient, sessionToken: string) {
  const isLoaded = yield* setCurrentUserProfile(platform, identity);
  // Its failure drops the session, without which the password screen could neither be used nor left.
  if (!isLoaded) yield* put(setSessionToken({ sessionToken }));
  return isLoaded;
}

function* signedInVanity() {
  return (yield* select(CurrentUserSelectors.isLoggedIn)) ? yield* select(CurrentUserSelectors.userVanity) : undefined;
}

/** Mails a code and waits until it is typed. Gives nothing once the member has left the screen that asked. */
function* proveMailbox(identity: IdentityClient, email: string, isStillHere: () => boolean) {
  const flow = dataOf(yield* call(identity.createRecoveryFlow)).id;
  if (isStillHere()) yield* sendEmail(identity, flow, email);
  if (!isStillHere()) return undefined;
  yield* put(navigateToPasswordRecoveryCodeScreen({ email }));
  return yield* call(getTokensWithRecoveryCode, identity, flow);
}

/** From the mailed code, through the new password, to the member's first screen. */
function* nativePasswordRecovery(
  platform: PlatformClient,
  identity: IdentityClient,
  email: string,
  isStillHere: () => boolean,
) {
  const { tokens } = yield* race({
    tokens: call(proveMailbox, identity, email, isStillHere),
    // The password was remembered after all: no late answer may take this session's place.
    signedIn: take([setLoggedIn.type, LoginSlice.actions.refreshSuccess.type]),
  });
  if (!tokens) {
    yield* put(reset());
    return;
  }

  const { sessionToken, settingsFlow } = tokens;
  const formerVanity = yield* signedInVanity();
  yield* putAll([
    setSessionToken({ sessionToken }),
    getSettingsSuccess({ flowId: settingsFlow }),
    navigateToPasswordSettingsScreen({ hideBackButton: true }),
    LoginSlice.actions.reset(),
  ]);

  const { isLoaded } = yield* all({
    isLoaded: call(loadMember, platform, identity, sessionToken),
    saved: take(setSettingsSuccess.type),
  });
  // A signed-in member may have recovered another account, which must not inherit what is held of theirs.
  const canGoOn = isLoaded && formerVanity === (yield* signedInVanity());
  // Whoever owes a second factor gives it at a sign-in. No success follows the logout: it would outlast the reset.
  yield* putAll(canGoOn ? [LoginSlice.actions.success(), setLoggedIn(), passwordRecoverySuccess()] : logoutRequest());
}

/** The member goes on from the mail, on the web site. */
function* backOfficePasswordRecovery(identity: IdentityClient, request: RecoveryRequest) {
  const answer = yield* call(identity.backOfficePasswordRecovery, request);
  if (!answer.ok) throw refusalOf(answer);
  yield* put(passwordRecoverySuccess());
  const text = t('method.link.successMessage', { email: request.email });
  yield* put(ToastSlice.actions.pushValidation({ message: { text } }));
}

export function* passwordRecovery(
  platform: PlatformClient,
  identity: IdentityClient,
  { payload }: PayloadAction<RecoveryRequest>,
) {
  const isStillHere = fromThisScreen();
  // Most members come here from a refused password.
  yield* putAll([withdrawFailure(SIGN_IN_TOAST), withdrawFailure(RECOVERY_TOAST)]);
  const steps =
    payload.method === 'code'
      ? nativePasswordRecovery(platform, identity, payload.email, isStillHere)
      : backOfficePasswordRecovery(identity, payload);
  yield* orFailure(steps, (error) => [
    tellFailure({ ...RECOVERY_TOAST, text: error }),
    passwordRecoveryFailure({ error }),
  ]);
}
