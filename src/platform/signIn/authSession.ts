import { getCustomTabsSupportingBrowsersAsync, openAuthSessionAsync } from 'expo-web-browser';

/** A page on which someone signs in elsewhere, shown over the application until it leads back into it. */
export const authSession = {
  /** Gives the first address that begins with `returnTo`, or nothing when the page was closed before. */
  async open(url: string, returnTo: string, options: { browserPackage?: string } = {}) {
    const result = await openAuthSessionAsync(url, returnTo, options);
    return result.type === 'success' ? result.url : undefined;
  },
  /** Android: the packages of the browsers that can show such a page. */
  async getBrowsers(): Promise<{ defaultBrowserPackage?: string; servicePackages: string[] }> {
    return getCustomTabsSupportingBrowsersAsync();
  },
};
