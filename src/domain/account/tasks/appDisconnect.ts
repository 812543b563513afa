import { all, call, put, select, spawn } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { navigateToLoginScreen, redirectToLoginScreen } from '@/navigation/destinations/authentication';
import { clearMemberFiles } from '@/platform/files/clearMemberFiles';
import { clearCookiesAnyway, clearWebData } from '@/platform/web/cookies';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { signOutOfSignInKits } from '@/platform/signIn/signInKits';

/** The device's half of a sign-out. The platform isn't told. */
export function* appDisconnect() {
  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;

  yield* put(CurrentUserSlice.actions.logoutSuccess());
  // At once: the member's screens have nothing left to show. Those of the onboarding share the sign-in screen's stack.
  yield* put(isOnboarding ? redirectToLoginScreen({ hasBackButton: false }) : navigateToLoginScreen());

  errorReporting.setUser(null);
  // Nobody waits for it: the member's pages may still be closing, and a web view may hang.
  yield* spawn(attempt, clearWebData);
  yield* all([call(signOutOfSignInKits), call(clearCookiesAnyway), call(clearMemberFiles)]);
}
