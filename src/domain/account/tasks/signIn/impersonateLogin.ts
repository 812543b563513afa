import { call, put } from 'typed-redux-saga';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { putAll } from '@/core/putAll';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { getFeatureFlagBlocking } from '@/flags/getFeatureFlagBlocking';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { Refusal } from '../../model/Refusal';
import { LoginSlice } from '../../store/LoginSlice';
import { appDisconnect } from '../appDisconnect';
import { exchangeAppToken } from '../exchangeAppToken';
import { orFailure } from '../orFailure';
import { signInFailure } from './signInFailure';

const { clearCredentials, setAppToken, setLoggedIn, setProfile, setSessionToken } = CurrentUserSlice.actions;

type ImpersonateAction = ReturnType<typeof LoginSlice.actions.requestImpersonateLogin>;

function* swapMember(platform: PlatformClient, { vanity, appToken, uniqueDeviceId }: ImpersonateAction['payload']) {
  yield* call(QvlDeviceInfo.setCustomDeviceId, uniqueDeviceId);
  yield* appDisconnect();

  const headers = { appToken, appVanity: vanity, uniqueDeviceId };
  const answer = yield* call(() => platform.getUser(headers, { vanity }));
  if (!answer.ok) throw new Refusal(failureText(answer.data));
  if (!answer.data?.vanity) throw new Refusal(failureText(undefined));

  yield* putAll([setSessionToken({}), setAppToken(appToken), setProfile(normalizeUser(answer.data))]);
  yield* exchangeAppToken(platform);
  return true;
}

const impersonationFailure = (text: string) => [...signInFailure(text), clearCredentials()];

/** Ends the administrator's session on this device, whatever follows, and signs in with a member's application token. */
export function* impersonateLogin(platform: PlatformClient, { payload }: ImpersonateAction) {
  const isSwapped = yield* orFailure(swapMember(platform, payload), impersonationFailure);
  // Or the administrator's next sign-in would go by the member's device.
  if (!isSwapped) return yield* call(QvlDeviceInfo.useDefaultDeviceId);

  yield* put(LoginSlice.actions.success());
  yield* put(setLoggedIn());
  yield* getFeatureFlagBlocking();
}
