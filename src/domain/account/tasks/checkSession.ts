import { call, put, select } from 'typed-redux-saga';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { PlatformClient } from '@/services/platform/platformClient';

const { checkSession: request, logoutRequest } = CurrentUserSlice.actions;

let checkedAt = 0;

/**
 * A request came back as a stranger's. Either that service alone refuses the member, or their session has ended, and
 * every screen would go on failing. Requests that left before the last look are answered by it.
 */
export function* checkSession(platform: PlatformClient, { payload: { sentAt } }: ReturnType<typeof request>) {
  if (sentAt <= checkedAt) return;
  const appToken = yield* select(CurrentUserSelectors.appToken);
  const vanity = (yield* select(CurrentUserSelectors.userVanity)) ?? '';

  const { problem } = yield* call(() => platform.getUser({ appToken, appVanity: vanity }, { vanity }));
  checkedAt = Date.now();
  if (problem === 'CLIENT_ERROR') yield* put(logoutRequest({ logoutAPI: false }));
}
