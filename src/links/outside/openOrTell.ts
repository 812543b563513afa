import { checkAndOpenURL } from './checkAndOpenURL';
import { tellUnopened } from './tellUnopened';

/** For a link that a member has pressed: hands it to the system, or says in a toast that it can't be opened. */
export const openOrTell = (url: string) => checkAndOpenURL(url).catch(tellUnopened);
