import { checkAndOpenURL } from './checkAndOpenURL';
import { tellLinkNotOpened } from './tellLinkNotOpened';

/** For a link that a member has pressed: hands it to the system, or says in a toast that it can't be opened. */
export const openOrTell = (url: string) => checkAndOpenURL(url).catch(tellLinkNotOpened);
