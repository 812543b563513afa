import { destination } from '../destination';

export const navigateToSecuritySettingsScreen = destination('SECURITY_SETTINGS_SCREEN');

export const navigateToAbout = destination('ABOUT_SCREEN');

export const navigateToDevConfig = destination('DEV_CONFIG');

export const navigateToNoConnectionScreen = destination('NO_CONNECTION_SCREEN');

export const navigateToMandatoryUpdateScreen = destination('MANDATORY_UPDATE_SCREEN');
