import type * as phone from './connectivity';

const EVENTS = ['online', 'offline'];

export const onConnectivity: typeof phone.onConnectivity = (listener) => {
  const tell = () => listener(navigator.onLine);
  EVENTS.forEach((name) => window.addEventListener(name, tell));
  tell();
  return () => EVENTS.forEach((name) => window.removeEventListener(name, tell));
};
