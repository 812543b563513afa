import { checkAndOpenURL } from './checkAndOpenURL';
import { dismissSafariView } from './dismissSafariView';
import { openCustomTab } from './openCustomTab';

/** The ways out of the application as one record. */
export const urlOpener = { checkAndOpenURL, openCustomTab, dismissSafariView };
