import type { AuthenticationMethod } from '@/core/member/CurrentUserSlice';
import { destination } from '../destination';
import type { RouteParams } from '../RouteParams';

declare module '../RouteParams' {
  interface RouteParams {
    EDIT_EMAIL_SCREEN: { email?: string };
    PASSWORD_SETTINGS_SCREEN: { hideBackButton?: boolean };
    OIDC_SETTINGS_SCREEN: { provider: Exclude<AuthenticationMethod, 'password'> };
  }
}

export const navigateToEmailsSettingsScreen = destination('EMAILS_SETTINGS_SCREEN');

export const navigateToEditEmailScreen = destination('EDIT_EMAIL_SCREEN', { params: (email?: string) => ({ email }) });

/** In both flows: a recovery ends on it before the member is signed in. */
export const navigateToPasswordSettingsScreen = destination('PASSWORD_SETTINGS_SCREEN', {
  params: ({ hideBackButton }: RouteParams['PASSWORD_SETTINGS_SCREEN'] = {}) => ({ hideBackButton }),
});

export const navigateToOIDCSettingsScreen = destination('OIDC_SETTINGS_SCREEN', { params: 'asGiven' });

export const navigateToDeleteAccountScreen = destination('DELETE_ACCOUNT_SCREEN');

export const navigateToRefreshLoginScreen = destination('REFRESH_LOGIN_SCREEN');
