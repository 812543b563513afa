import { all, call, put, select, spawn } from 'typed-redux-saga';
import { attempt } from '@/core/attempt';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { disownPushToken } from '@/domain/notifications/tasks/push/formerToken';
import { navigateToLoginScreen, redirectToLoginScreen } from '@/navigation/destinations/authentication';
import { clearMemberFiles } from '@/platform/files/clearMemberFiles';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { signOutOfSignInKits } from '@/platform/signIn/signInKits';
import { clearCookiesAnyway, clearWebData } from '@/platform/web/cookies';
import { forgetOpenPages } from './signIn/getSessionTokenFromOIDCProvider';

const { logoutSuccess } = CurrentUserSlice.actions;

/** All that is left of the member outside the store. */
function* clearDevice() {
  errorReporting.setUser(null);
  forgetOpenPages();
  // Nobody waits for it: the member's pages may still be closing, and a web view may hang.
  yield* spawn(attempt, clearWebData);
  yield* all([call(signOutOfSignInKits), call(clearCookiesAnyway), call(clearMemberFiles)]);
}

/** The device's half of a sign-out. The platform isn't told. */
export function* appDisconnect() {
  const isOnboarding = (yield* select(CurrentUserSelectors.isOnboarded)) === false;

  yield* put(logoutSuccess());
  // At once: the member's screens have nothing left to show. Those of the onboarding share the sign-in screen's stack.
  yield* put(isOnboarding ? redirectToLoginScreen({ hasBackButton: false }) : navigateToLoginScreen());

  yield* clearDevice();
}

/** The same for a session that was refused at the start, or the next member would find the former one's things. */
export function* disconnectAtStart() {
  yield* call(QvlDeviceInfo.useDefaultDeviceId);
  yield* put(logoutSuccess({ isStarting: true }));
  yield* spawn(attempt, disownPushToken);
  yield* spawn(attempt, clearDevice);
}
