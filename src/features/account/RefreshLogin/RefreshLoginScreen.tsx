import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { LoginSelectors, LoginSlice } from '@/domain/account/store/LoginSlice';
import { navigateToPasswordRecoveryScreen } from '@/navigation/destinations/authentication';
import { clearCookies } from '@/platform/web/cookies';
import { LoginView } from '../LoginView/LoginView';
import { useDeviceMethods } from '../LoginView/useDeviceMethods';
import { useCancelSignInOnClose } from '../useCancelSignInOnClose';
import { t } from './texts';

const { actions } = LoginSlice;

/** A change of the settings waits behind this screen, and closes it once the member has signed in afresh. */
export default function RefreshLoginScreen() {
  const dispatch = useDispatch();
  const currentUserEmail = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.email ?? '');
  const method = useTypedSelector(CurrentUserSelectors.authenticationMethod);
  const methodFetching = useTypedSelector(LoginSelectors.methodFetching);

  const loginAction = (email: string, password: string) => dispatch(actions.requestRefresh({ email, password }));
  const deviceMethods = useDeviceMethods(loginAction);
  useCancelSignInOnClose(LoginSelectors.statusType);

  async function recoverPassword() {
    await clearCookies();
    dispatch(navigateToPasswordRecoveryScreen());
  }

  return (
    <LoginView
      {...deviceMethods}
      title={t('title')}
      currentUserEmail={currentUserEmail}
      onlyShowMethod={method}
      methodFetching={methodFetching}
      loginAction={loginAction}
      appleLoginAction={() => dispatch(actions.requestRefreshAppleSignIn())}
      facebookLoginAction={() => dispatch(actions.requestRefreshFacebookSignIn())}
      googleLoginAction={() => dispatch(actions.requestRefreshGoogleSignIn())}
      onPressForgottenPassword={recoverPassword}
    />
  );
}
