import { call, put, select, spawn } from 'typed-redux-saga';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { disownPushToken } from '@/domain/notifications/tasks/push/formerToken';
import type { PlatformClient } from '@/services/platform/platformClient';
import { apiT } from '@/services/texts';
import { appDisconnect } from './appDisconnect';

const { actions } = CurrentUserSlice;

function* tellPlatform(platform: PlatformClient) {
  if (!(yield* select(CurrentUserSelectors.hasCredentials))) return;
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const appVanity = yield* select(CurrentUserSelectors.userVanity);

  const form = new FormData();
  form.append('uniqueDeviceId', QvlDeviceInfo.getUniqueDeviceId());
  form.append('appToken', appToken ?? '');
  form.append('appVanity', appVanity ?? '');
  const isTold = platform.logout({ appToken, appVanity }, form).then(({ ok }) => ok);
  yield* call(disownPushToken, isTold);
}

export function* logout(platform: PlatformClient, { payload }: ReturnType<typeof actions.logoutRequest>) {
  try {
    // An impersonation may have replaced the id.
    yield* call(QvlDeviceInfo.useDefaultDeviceId);
    // Sent while the credentials are still there, but not awaited: by its answer someone else may have signed in.
    if (payload?.logoutAPI === false) yield* spawn(disownPushToken);
    else yield* spawn(tellPlatform, platform);
    // Its `logoutSuccess` clears the credentials. Nothing may follow: it ends when the sign-in kits please.
    yield* appDisconnect();
  } catch (error) {
    yield* put(actions.logoutFailure({ statusText: apiT('errors.default') }));
    throw error;
  }
}
