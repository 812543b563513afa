import CookieManager from '@preeternal/react-native-cookie-manager';

const LONGEST_WAIT_MS = 3000;

export const cookieStore = {
  /**
   * Android has one store; iOS has one for requests and one for web views, and both are emptied, in this order. At times
   * the second's process never answers: nobody waits for it for good.
   */
  async clear() {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const longestWait = new Promise((end) => (timer = setTimeout(end, LONGEST_WAIT_MS)));
    await Promise.race([CookieManager.clearAllStores(), longestWait]).finally(() => clearTimeout(timer));
  },
  /** Android writes new cookies through only now and then. */
  async flush() {
    await CookieManager.flush();
  },
};
