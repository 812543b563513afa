import { isIos } from '@/core/flavour';
import { browserTab } from '@/platform/links/browserTab';
import { checkAndOpenURL } from './checkAndOpenURL';
import { dismissSafariView } from './dismissSafariView';
import { isSafeToOpen } from './isSafeToOpen';

const IOS_OPTIONS = { readerMode: true };
const ANDROID_OPTIONS = { enableUrlBarHiding: true, forceCloseOnRedirection: true };

/** Shows an address in a browser tab over the application; where that fails, hands it to the system. */
export async function openCustomTab(url: string) {
  // Android's tab would pass any scheme on to the application that claims it.
  if (!isSafeToOpen(url)) throw new Error(`URL not supported: ${url}`);
  try {
    await dismissSafariView();
    await browserTab.open(url, isIos() ? IOS_OPTIONS : ANDROID_OPTIONS);
  } catch {
    await checkAndOpenURL(url);
  }
}
