import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { SessionStateSelectors } from '@/core/session/SessionStateSlice';
import { storeAccess } from '@/core/storeAccess';
import type { HttpRequest } from './createHttpClient';

/** Has the session looked into when a service takes its member for a stranger. A sign-in sees to its own. */
export function checkRefusedSession(
  { status, duration = 0 }: ApiResponse,
  { baseURL = '', url = '', headers }: HttpRequest,
) {
  if (status !== 401) return;
  const state = storeAccess.getState();
  const { appToken, isLoggedIn, isOnboarded, sessionToken } = CurrentUserSelectors;
  // A newcomer only counts as signed in once the onboarding ends, and a start already asks for them.
  const isInUse = isLoggedIn(state) || (isOnboarded(state) === false && SessionStateSelectors.isReady(state));
  const [storedToken, sentToken] = sessionToken(state)
    ? [sessionToken(state), headers['x-session-token']]
    : [appToken(state), headers.appToken];
  if (!isInUse || !storedToken || sentToken !== storedToken) return;
  storeAccess.dispatch(CurrentUserSlice.actions.checkSession({ url: baseURL + url, sentAt: Date.now() - duration }));
}
