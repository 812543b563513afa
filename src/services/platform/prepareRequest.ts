import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { getReadableVersion } from '@/core/flavour';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device/device';
import type { HeaderValues, HttpRequest } from '../http/createHttpClient';

/** Who is asking: the session, else the device with the older token. A header without a value isn't sent. */
function credentials(state: RootState, given: HeaderValues): HeaderValues {
  const sessionToken = CurrentUserSelectors.sessionToken(state);
  if (sessionToken) {
    const uniqueDeviceId = given.uniqueDeviceId ?? QvlDeviceInfo.getChosenDeviceId();
    return { 'x-session-token': sessionToken, appToken: undefined, appVanity: undefined, uniqueDeviceId };
  }

  const uniqueDeviceId = QvlDeviceInfo.getUniqueDeviceId();
  const appToken = CurrentUserSelectors.appToken(state);
  const appVanity = CurrentUserSelectors.userVanity(state);
  const bringsItsOwn = given.appToken || given.appVanity;
  return !bringsItsOwn && appToken && appVanity ? { uniqueDeviceId, appToken, appVanity } : { uniqueDeviceId };
}

/** Reads address, language and credentials anew for each request, so that a change holds from the next one on. */
export function prepareRequest(request: HttpRequest) {
  const state = storeAccess.getState();
  const application = { appVersion: getReadableVersion(), appOrigin: device.system };

  request.baseURL ??= DevConfigSelectors.apiUrl(state);
  request.params = { ...request.params, ...application };
  request.headers = {
    ...request.headers,
    ...application,
    Authorization: DevConfigSelectors.authorizationHeader(state),
    'Accept-Language': i18n.language,
    ...credentials(state, request.headers),
  };
}
