type Kit = typeof import('@react-native-firebase/analytics');

/** In a build without Firebase keys the kit throws, at import or when asked for its instance. */
function connect() {
  try {
    const kit: Kit = require('@react-native-firebase/analytics');
    return { kit, analytics: kit.getAnalytics() };
  } catch {
    return null;
  }
}

let connection: ReturnType<typeof connect> | undefined;
const firebase = () => (connection === undefined ? (connection = connect()) : connection);

export const firebaseAnalytics = {
  logEvent(name: string, parameters?: Record<string, unknown>) {
    const found = firebase();
    found?.kit.logEvent(found.analytics, name, parameters);
  },
  logScreenView(screen: { screen_class: string; screen_name: string }) {
    const found = firebase();
    // Delivery is the kit's business, and nobody waits for it.
    found?.kit.logScreenView(found.analytics, screen).catch(() => {});
  },
};
