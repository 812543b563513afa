import { redirectTo } from '../actions';

export const navigateToImportContactsScreen = () => redirectTo('ONBOARDING_IMPORT_CONTACTS_SCREEN');
