/*
 * Asks a member who is already signed in to prove it again, by password, by provider or by the
 * device's biometrics. It feeds the shared login view from the store and answers with the refresh
 * variants of the login requests. By default only the method of the last sign-in is offered.
 * Closing the screen cancels a sign-in still under way.
 */
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { CREDENTIALS_LEAKED } from '@/domain/account/model/CREDENTIALS_LEAKED';
import { isSameAddress } from '@/domain/account/model/isSameAddress';
import { AuthenticationSettingsSelectors } from '@/domain/account/store/AuthenticationSettingsSlice';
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
  const furtherAddresses = useTypedSelector(AuthenticationSettingsSelectors.emailsList);
  const method = useTypedSelector(CurrentUserSelectors.authenticationMethod);
  // Only an explicit false counts as disconnected. While the settings are unread, or say nothing
  // of the provider, the sign-in method stays the only one offered.
  const settings = useTypedSelector(AuthenticationSettingsSelectors.settings);
  // A provider that was disconnected since the sign-in would be refused.
  const isUnlinked = method && method !== 'password' && settings?.oidc?.[method]?.linked === false;
  // Undefined lifts the restriction: a member who signed in with Google and has since unlinked it
  // sees the other ways too, password included.
  const onlyMethod = isUnlinked ? undefined : method;
  const methodFetching = useTypedSelector(LoginSelectors.methodFetching);
  const isLeaked = useTypedSelector(LoginSelectors.error) === CREDENTIALS_LEAKED;

  const loginAction = (email: string, password: string) => dispatch(actions.requestRefresh({ email, password }));
  // Credentials stored on the device are accepted only for one of the member's own addresses, the
  // main one or a further one. Otherwise a finger could sign in another member who uses the same
  // device.
  const deviceMethods = useDeviceMethods(loginAction, (address) =>
    [currentUserEmail, ...furtherAddresses].some((ownAddress) => isSameAddress(address, ownAddress)),
  );
  useCancelSignInOnClose(LoginSelectors.statusType);

  // The cookies are cleared before the recovery opens, and the wait keeps that order; if clearing
  // failed, the navigation would not happen.
  async function recoverPassword() {
    await clearCookies();
    dispatch(navigateToPasswordRecoveryScreen());
  }

  return (
    <LoginView
      {...deviceMethods}
      title={t('title')}
      currentUserEmail={currentUserEmail}
      onlyShowMethod={onlyMethod}
      methodFetching={methodFetching}
      showLeakedCredentialsCard={isLeaked}
      // No address is typed then, and the member's record may bring a new one after the form has opened.
      loginAction={onlyMethod ? (_, password) => loginAction(currentUserEmail, password) : loginAction}
      appleLoginAction={() => dispatch(actions.requestRefreshAppleSignIn())}
      facebookLoginAction={() => dispatch(actions.requestRefreshFacebookSignIn())}
      googleLoginAction={() => dispatch(actions.requestRefreshGoogleSignIn())}
      onPressForgottenPassword={recoverPassword}
    />
  );
}
