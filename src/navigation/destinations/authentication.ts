import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { NavigationActions, redirectTo, StackActions } from '../actions';
import { destination } from '../destination';
import type { RouteParams } from '../RouteParams';

declare module '../RouteParams' {
  interface RouteParams {
    LOGIN: { hasBackButton?: boolean };
    PASSWORD_RECOVERY_SCREEN: { email?: string };
    PASSWORD_RECOVERY_CODE_SCREEN: { email: string };
    PENDING_MEMBER: { vanity?: string };
  }
}

export const navigateToAuthentificationLandingAction = () =>
  NavigationActions.navigate({ routeName: 'AUTHENTICATION_LANDING' });

export const redirectToLandingAction = () => redirectTo('AUTHENTICATION_LANDING');

export const navigateToLoginScreen = ({ hasBackButton }: RouteParams['LOGIN'] = {}) =>
  NavigationActions.navigate({ routeName: 'LOGIN', params: { hasBackButton } });

export const redirectToLoginScreen = (params?: RouteParams['LOGIN']) =>
  StackActions.reset({ index: 0, actions: [navigateToLoginScreen(params)] });

export const navigateToLoginTotpScreen = destination('LOGIN_TOTP');

export const navigateToPasswordRecoveryScreen = destination('PASSWORD_RECOVERY_SCREEN', {
  params: ({ email }: RouteParams['PASSWORD_RECOVERY_SCREEN'] = {}) => ({ email }),
});

export const navigateToPasswordRecoveryCodeScreen = destination('PASSWORD_RECOVERY_CODE_SCREEN', { params: 'asGiven' });

export const navigateToLostEmailAccessScreen = destination('LOST_EMAIL_ACCESS_SCREEN');

export const navigateToSignupConvention = destination('SIGNUP_CONVENTION');

/** The rules are accepted: nothing leads back to them. */
export const navigateToSignupEmail = () => redirectTo('SIGNUP_EMAIL');

export const navigateToSignupFullname = destination('SIGNUP_FULLNAME');

export const navigateToSignupBirthdate = destination('SIGNUP_BIRTHDATE');

export const navigateToPendingMemberAction = () =>
  NavigationActions.navigate({
    routeName: 'PENDING_MEMBER',
    params: { vanity: CurrentUserSelectors.userVanity(storeAccess.getState()), transition: 'SLIDE_FROM_BOTTOM' },
  });
