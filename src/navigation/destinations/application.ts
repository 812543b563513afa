import { NavigationActions, StackActions } from '../actions';
import { destination } from '../destination';
import { PendingMember } from '../guards';

export const navigateToSecuritySettingsScreen = destination('SECURITY_SETTINGS_SCREEN');

export const navigateToAbout = destination('ABOUT_SCREEN');

export const navigateToDevConfig = destination('DEV_CONFIG');

export const navigateToNoConnectionScreen = destination('NO_CONNECTION_SCREEN');

export const navigateToMandatoryUpdateScreen = destination('MANDATORY_UPDATE_SCREEN');

/** The profile tab. */
export const navigateToUserSettingsAction = destination('SETTINGS', { guard: PendingMember });

/** Closes every screen and pop-up: the main tabs start afresh. */
export const redirectToMainStackFlow = () =>
  StackActions.reset({
    index: 0,
    key: 'ModalFlow',
    actions: [NavigationActions.navigate({ routeName: 'MAIN_STACK_FLOW', key: 'MainStackFlow' })],
  });
