import Constants from 'expo-constants';
import { v4 as uuid } from 'uuid';
import type * as phone from './device';

const ID_KEY = 'device/id';
const TABLET_WIDTH = 600;
const { userAgent } = navigator;

export const device: typeof phone.device = {
  // The service only knows phones. A browser plays an Android one, or an iPhone when its user agent says so.
  system: /iPhone|iPad/.test(userAgent) ? 'ios' : 'android',
  systemVersion: /(?:Android|OS) (\d+)/.exec(userAgent)?.[1] ?? '0',
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= TABLET_WIDTH,
  appVersion: Constants.expoConfig?.version ?? '',
  buildNumber: '1',
  getUniqueId() {
    const id = localStorage.getItem(ID_KEY) ?? uuid();
    localStorage.setItem(ID_KEY, id);
    return id;
  },
  getLocale: () => navigator.language.replace('-', '_'),
};
