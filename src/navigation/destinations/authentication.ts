import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { NavigationActions, StackActions } from '../actions';
import type { RouteParams } from '../RouteParams';

declare module '../RouteParams' {
  interface RouteParams {
    LOGIN: { hasBackButton?: boolean };
    PENDING_MEMBER: { vanity?: string };
  }
}

export const navigateToAuthentificationLandingAction = () =>
  NavigationActions.navigate({ routeName: 'AUTHENTICATION_LANDING' });

export const navigateToLoginScreen = ({ hasBackButton }: RouteParams['LOGIN'] = {}) =>
  NavigationActions.navigate({ routeName: 'LOGIN', params: { hasBackButton } });

export const redirectToLoginScreen = (params?: RouteParams['LOGIN']) =>
  StackActions.reset({ index: 0, actions: [navigateToLoginScreen(params)] });

export const navigateToPendingMemberAction = () =>
  NavigationActions.navigate({
    routeName: 'PENDING_MEMBER',
    params: { vanity: CurrentUserSelectors.userVanity(storeAccess.getState()), transition: 'SLIDE_FROM_BOTTOM' },
  });
