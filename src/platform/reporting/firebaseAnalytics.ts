import { TurboModuleRegistry } from 'react-native';
import { onceStarted } from './onceStarted';

type Kit = typeof import('@react-native-firebase/analytics');

function connect() {
  // Without its native half the kit throws at import, and Metro reports that as fatal before any `catch` sees it.
  if (!TurboModuleRegistry.get('NativeRNFBTurboApp')) return null;
  const kit: Kit = require('@react-native-firebase/analytics');
  try {
    return { kit, analytics: kit.getAnalytics() };
  } catch {
    // A build without Firebase keys has no instance.
    return null;
  }
}

let storedConnection: ReturnType<typeof connect> | undefined;
const getConnection = () => (storedConnection === undefined ? (storedConnection = connect()) : storedConnection);

export const firebaseAnalytics = {
  logEvent(name: string, parameters?: Record<string, unknown>) {
    onceStarted(() => {
      const connection = getConnection();
      connection?.kit.logEvent(connection.analytics, name, parameters);
    });
  },
  logScreenView(screen: { screen_class: string; screen_name: string }) {
    onceStarted(() => {
      const connection = getConnection();
      // Delivery is the kit's business, and nobody waits for it.
      connection?.kit.logScreenView(connection.analytics, screen).catch(() => {});
    });
  },
};
