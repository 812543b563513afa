import { Linking } from 'react-native';

/** The addresses with which the system opens the running application. Yields the way to stop listening. */
export function onIncomingUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** The address with which the system started the application. */
export const getLaunchUrl = async () => (await Linking.getInitialURL()) ?? undefined;
