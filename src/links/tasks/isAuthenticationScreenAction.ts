import type { Action } from '@reduxjs/toolkit';
import { isNavigationAction } from '@/navigation/actions';
import { NavigationService, NAVIGATOR_NAME } from '@/navigation/NavigationService';

/** True for the screens that a visitor may open: those of the sign-in flow, and the public web view. */
export const isAuthenticationScreenAction = (action: Action) =>
  isNavigationAction(action) &&
  'routeName' in action &&
  NavigationService.isScreenInNavigator(NAVIGATOR_NAME.AUTHENTICATION, action.routeName);
