import { redirectTo, StackActions } from '../actions';
import { destination } from '../destination';

export const navigateToImportContactsScreen = () => redirectTo('ONBOARDING_IMPORT_CONTACTS_SCREEN');

export const navigateToPotentialSponsorsScreen = destination('ONBOARDING_POTENTIAL_SPONSORS_SCREEN');

export const navigateToContactsPermissionScreen = destination('ONBOARDING_CONTACTS_PERMISSION_SCREEN');

export const navigateToSearchMembersScreen = ({ replaceRoute }: { replaceRoute?: boolean } = {}) =>
  StackActions[replaceRoute ? 'replace' : 'push']({ routeName: 'ONBOARDING_SEARCH_MEMBERS_SCREEN' });
