import type * as phone from './connectivity';

const EVENTS = ['online', 'offline'];

export const onConnectivity: typeof phone.onConnectivity = (listener) => {
  const reportStatus = () => listener(navigator.onLine);
  EVENTS.forEach((name) => window.addEventListener(name, reportStatus));
  reportStatus();
  return () => EVENTS.forEach((name) => window.removeEventListener(name, reportStatus));
};
