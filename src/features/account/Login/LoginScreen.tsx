import type { PayloadAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { CREDENTIALS_LEAKED } from '@/domain/account/model/CREDENTIALS_LEAKED';
import { methodTypeOf, trackedProviderOf, type SignInMethod } from '@/domain/account/model/SignInMethod';
import { loginT } from '@/domain/account/model/texts';
import { LoginSelectors, LoginSlice } from '@/domain/account/store/LoginSlice';
import { SIGN_IN_TOAST } from '@/domain/account/tasks/signIn/signInFailure';
import { navigateToPasswordRecoveryScreen, navigateToSignupConvention } from '@/navigation/destinations/authentication';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { clearCookies } from '@/platform/web/cookies';
import { withdrawFailure } from '@/services/answers/askAndTell';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { LoginView } from '../LoginView/LoginView';
import { useDeviceMethods } from '../LoginView/useDeviceMethods';
import { useCancelSignInOnClose } from '../useCancelSignInOnClose';

const { request, requestAppleSignIn, requestFacebookSignIn, requestGoogleSignIn } = LoginSlice.actions;

export default function LoginScreen() {
  const dispatch = useDispatch();
  const hasBackButton = useNavigationParam('LOGIN', 'hasBackButton');
  const currentUserEmail = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email ?? '');
  const methodType = useTypedSelector(LoginSelectors.methodType);
  const methodFetching = useTypedSelector(LoginSelectors.methodFetching);
  const error = useTypedSelector(LoginSelectors.error);
  const isLeaked = error === CREDENTIALS_LEAKED;

  function attempt(action: PayloadAction<SignInMethod>) {
    trackQvlEvent('login attempted', { provider: trackedProviderOf(methodTypeOf(action.payload)) });
    dispatch(action);
  }

  async function recoverPassword(email: string) {
    await clearCookies();
    dispatch(navigateToPasswordRecoveryScreen({ email }));
  }

  const loginAction = (email: string, password: string) => attempt(request({ email, password }));
  const deviceMethods = useDeviceMethods(loginAction);

  useCancelSignInOnClose(LoginSelectors.statusType);
  useEffect(() => () => void dispatch(withdrawFailure(SIGN_IN_TOAST)), [dispatch]);
  useUpdate(() => {
    if (!error) return;
    const reason = isLeaked ? 'leaked credentials' : undefined;
    trackQvlEvent('login failed', { provider: trackedProviderOf(methodType), reason });
  }, [error]);

  return (
    <LoginView
      {...deviceMethods}
      title={loginT('title')}
      hasBackButton={hasBackButton}
      currentUserEmail={currentUserEmail}
      methodFetching={methodFetching}
      showLeakedCredentialsCard={isLeaked}
      loginAction={loginAction}
      appleLoginAction={() => attempt(requestAppleSignIn())}
      facebookLoginAction={() => attempt(requestFacebookSignIn())}
      googleLoginAction={() => attempt(requestGoogleSignIn())}
      onPressForgottenPassword={recoverPassword}
      onPressSignup={() => dispatch(navigateToSignupConvention())}
    />
  );
}
