import { by, every, first, latest, latestFor, outlivingLogout } from '@/core/bindings';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearUsedCopies } from '@/platform/files/clearMemberFiles';
import { AuthenticationSettingsSlice } from './store/AuthenticationSettingsSlice';
import { AuthenticationVerificationSlice } from './store/AuthenticationVerificationSlice';
import { EmailVerificationSlice } from './store/EmailVerificationSlice';
import { GoogleConnectSlice } from './store/GoogleConnectSlice';
import { LoginSlice } from './store/LoginSlice';
import { OauthAppleSlice } from './store/OauthAppleSlice';
import { OauthFacebookSlice } from './store/OauthFacebookSlice';
import { OnboardingSlice } from './store/OnboardingSlice';
import { PasswordRecoverySlice } from './store/PasswordRecoverySlice';
import { SignupSlice } from './store/SignupSlice';
import { TotpSlice } from './store/TotpSlice';
import { UserLookupSlice } from './store/UserLookupSlice';
import { checkSession } from './tasks/checkSession';
import { logout } from './tasks/logout';
import { onCurrentUserUpdated } from './tasks/onCurrentUserUpdated';
import { connectGoogle, oAuthLink } from './tasks/providers/contactSources';
import { passwordRecovery } from './tasks/recovery/passwordRecovery';
import { setCurrentUserAction } from './tasks/setCurrentUserAction';
import { setPlatform } from './tasks/setPlatform';
import { getAuthenticationSettings } from './tasks/settings/getAuthenticationSettings';
import { addEmail, changePassword, deleteEmail, linkOIDC, unlinkOIDC } from './tasks/settings/settingsChanges';
import { impersonateLogin } from './tasks/signIn/impersonateLogin';
import { kratosLogin } from './tasks/signIn/kratosLogin';
import { refreshLogin } from './tasks/signIn/refreshLogin';
import { checkUserAlreadyExist, oAuthSignup, signup } from './tasks/signUp/signup';
import {
  isEmailVerified,
  requestEmailVerification,
  resendVerificationEmail,
} from './tasks/verification/accountAddress';
import { requestVerification } from './tasks/verification/requestVerification';

const { logoutRequest, reconnectRequest, setProfile, updateProfile } = CurrentUserSlice.actions;
const login = LoginSlice.actions;
const settings = AuthenticationSettingsSlice.actions;

// One row for all methods: an attempt by one replaces an attempt by another, or both would write a session.
const signIns = [login.request, login.requestAppleSignIn, login.requestFacebookSignIn, login.requestGoogleSignIn];
const refreshes = [
  login.requestRefresh,
  login.requestRefreshAppleSignIn,
  login.requestRefreshFacebookSignIn,
  login.requestRefreshGoogleSignIn,
];

export const account = feature({
  slices: [
    LoginSlice,
    TotpSlice,
    UserLookupSlice,
    SignupSlice,
    OnboardingSlice,
    OauthAppleSlice,
    OauthFacebookSlice,
    GoogleConnectSlice,
    EmailVerificationSlice,
    PasswordRecoverySlice,
    AuthenticationSettingsSlice,
    AuthenticationVerificationSlice,
  ],
  bindings: [
    latest(signIns, kratosLogin, 'platform', 'identity'),
    latest(refreshes, refreshLogin, 'identity'),
    outlivingLogout(latest(login.requestImpersonateLogin, impersonateLogin, 'platform')),
    latest(reconnectRequest, setCurrentUserAction, 'platform'),
    outlivingLogout(latest(logoutRequest, logout, 'platform')),
    first(CurrentUserSlice.actions.checkSession, checkSession, 'platform'),
    latest(DevConfigSlice.actions.setPlatform, setPlatform),
    every([setProfile, updateProfile], onCurrentUserUpdated),

    latest(UserLookupSlice.actions.checkUserEmail, checkUserAlreadyExist, 'platform'),
    latest(SignupSlice.actions.request, signup, 'platform', 'identity'),
    latest(OauthAppleSlice.actions.requestSignup, oAuthSignup, 'platform'),
    latest(OauthFacebookSlice.actions.requestConnect, oAuthLink, 'platform'),
    latest(GoogleConnectSlice.actions.request, connectGoogle, 'platform'),
    latest(PasswordRecoverySlice.actions.passwordRecoveryRequest, passwordRecovery, 'platform', 'identity'),

    latest(CurrentUserSlice.actions.requestIsEmailVerified, isEmailVerified, 'platform'),
    latest(CurrentUserSlice.actions.requestEmailVerification, requestEmailVerification, 'platform'),
    latest(EmailVerificationSlice.actions.requestResendVerificationEmail, resendVerificationEmail, 'platform'),
    latestFor(AuthenticationVerificationSlice.actions.request, by('email'), requestVerification, 'identity'),

    latest(settings.getSettingsRequest, getAuthenticationSettings, 'identity'),
    latest(settings.addEmailRequest, addEmail, 'identity'),
    latest(settings.deleteEmailRequest, deleteEmail, 'identity'),
    latest(settings.changePasswordRequest, changePassword, 'identity'),
    latest(settings.linkOIDCRequest, linkOIDC, 'identity'),
    latest(settings.unlinkOIDCRequest, unlinkOIDC, 'identity'),
  ],
  // At each start, as few members ever sign out.
  afterFirstScreen: () => void clearUsedCopies(),
});
