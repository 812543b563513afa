import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { getReadableVersion } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device/device';

/** What the microservices and the identity server are told with each request, as the store has it now. */
export function getCommonHeaders(): Record<string, string> {
  const state = storeAccess.getState();
  const authorization = DevConfigSelectors.authorizationHeader(state);
  const sessionToken = CurrentUserSelectors.sessionToken(state);
  return {
    appVersion: getReadableVersion(),
    appOrigin: device.system,
    'Accept-Language': i18n.language,
    ...(authorization && { Authorization: authorization }),
    ...(sessionToken && { 'x-session-token': sessionToken }),
  };
}
