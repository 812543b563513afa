import CookieManager from '@preeternal/react-native-cookie-manager';

export const cookieStore = {
  /** Android has one store; iOS has one for requests and one for web views, and both are emptied. */
  async clear() {
    await CookieManager.clearAllStores();
  },
  /** Android writes new cookies through only now and then. */
  async flush() {
    await CookieManager.flush();
  },
};
