import { feature } from '@/core/feature';

export const accountFeature = feature({
  screens: {
    AUTHENTICATION_LANDING: () => import('./AuthenticationLanding/AuthenticationLandingScreen'),
    LOGIN: () => import('./Login/LoginScreen'),
    LOGIN_TOTP: () => import('./LoginTotp/LoginScreenTotp'),
    SIGNUP_CONVENTION: () => import('./SignupConvention/SignupConventionScreen'),
    SIGNUP_EMAIL: () => import('./SignupEmail/SignupEmailScreen'),
    SIGNUP_FULLNAME: () => import('./SignupFullName/SignUpFullNameScreen'),
    SIGNUP_BIRTHDATE: () => import('./SignupBirthDate/SignupBirthDateScreen'),
    PASSWORD_RECOVERY_SCREEN: () => import('./PasswordRecovery/PasswordRecoveryScreen'),
    PASSWORD_RECOVERY_CODE_SCREEN: () => import('./PasswordRecoveryCode/PasswordRecoveryCodeScreen'),
    LOST_EMAIL_ACCESS_SCREEN: () => import('./LostEmailAccess/LostEmailAccessScreen'),
    SECURITY_SETTINGS_SCREEN: () => import('./SecuritySettings/SecuritySettingsScreen'),
    OIDC_SETTINGS_SCREEN: () => import('./OIDCSettings/OIDCSettingsScreen'),
    EMAILS_SETTINGS_SCREEN: () => import('./EmailsSettings/EmailsSettingsScreen'),
    EDIT_EMAIL_SCREEN: () => import('./EditEmail/EditEmailScreen'),
    PASSWORD_SETTINGS_SCREEN: () => import('./PasswordSettings/PasswordSettingsScreen'),
    REFRESH_LOGIN_SCREEN: () => import('./RefreshLogin/RefreshLoginScreen'),
    DELETE_ACCOUNT_SCREEN: () => import('./DeleteAccount/DeleteAccountScreen'),
    IMPERSONATE_USER: () => import('./Impersonate/ImpersonateWebView'),
  },
  hosts: { SIGNUP_FLOW: () => import('./SignupFlow/SignupFlowScreen') },
});
