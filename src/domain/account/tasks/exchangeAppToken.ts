import { select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { PlatformClient } from '@/services/platform/platformClient';

const { setAppToken, setSessionToken } = CurrentUserSlice.actions;

/** Swaps the older application token for a session. Without one, the member just goes on with what they have. */
export function* exchangeAppToken(platform: PlatformClient) {
  if (!(yield* select(CurrentUserSelectors.appToken))) return;
  yield* ask(() => platform.getSessionToken(), {
    success: ({ accountsSessionToken: sessionToken }) =>
      sessionToken ? [setSessionToken({ sessionToken }), setAppToken()] : [],
    failure: () => [],
  });
}
