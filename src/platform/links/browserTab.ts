import { dismissBrowser, getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { device } from '../device/device';

export interface BrowserTabOptions {
  /** Android: the address bar hides while the page scrolls. */
  enableUrlBarHiding?: boolean;
  /** Android: the tab closes when its page leads back into the application. */
  forceCloseOnRedirection?: boolean;
  /** iOS. */
  readerMode?: boolean;
}

// iOS answers only once its view is closed again, but refuses at once.
const REFUSED_WITHIN_MS = 500;

/** With none named, Android hands the addresses of our own site straight back to this application. */
async function getBrowserPackage() {
  if (device.system !== 'android') return undefined;
  return (await getCustomTabsSupportingBrowsersAsync().catch(() => undefined))?.preferredBrowserPackage;
}

/** A page of the web over the application: a custom tab on Android, a Safari view on iOS. */
export const browserTab = {
  /** Ends when the tab shows, and fails when it can't. */
  async open(url: string, { enableUrlBarHiding, forceCloseOnRedirection, readerMode }: BrowserTabOptions = {}) {
    const browserPackage = await getBrowserPackage();
    const opening = openBrowserAsync(url, {
      browserPackage,
      enableBarCollapsing: !!enableUrlBarHiding,
      // In the application's own task, the tab is cleared away when the application comes back to the front.
      createTask: !forceCloseOnRedirection,
      readerMode: !!readerMode,
    });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const noRefusal = new Promise<undefined>((end) => (timer = setTimeout(() => end(undefined), REFUSED_WITHIN_MS)));
    const result = await Promise.race([opening, noRefusal]).finally(() => clearTimeout(timer));
    if (result?.type === 'locked') throw new Error('Another browser tab is opening');
  },
  /** Only iOS can. */
  async dismiss() {
    try {
      await dismissBrowser();
    } catch {
      // None was open.
    }
  },
};
