import { put, select, spawn } from 'typed-redux-saga';
import type { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { markAppAsReadyAction, SessionStateSelectors } from '@/core/session/SessionStateSlice';
import { handleLanguage } from '@/i18n/handleLanguage';
import { device } from '@/platform/device/device';
import { initAnalyticsSaga } from '@/tracking/initAnalyticsSaga';

/** A feature with something of its own to stop binds its worker to `logoutSuccess` too. */
export function* afterLogout({ payload }: ReturnType<typeof CurrentUserSlice.actions.logoutSuccess>) {
  yield* spawn(initAnalyticsSaga);
  yield* handleLanguage(device.getLocale());
  // A start that was waiting for the network ends here, or the device would keep the session and save no later one.
  if (!payload?.isStarting && !(yield* select(SessionStateSelectors.isReady))) yield* put(markAppAsReadyAction());
}
