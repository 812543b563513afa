import { canOpenURL, openURL } from 'expo-linking';

/** Hands an address to whichever application claims it: the browser, the mail, the phone. */
export const systemLinks = {
  canOpen: (url: string) => canOpenURL(url),
  /** Fails when none does. */
  async open(url: string) {
    await openURL(url);
  },
};
