import type * as phone from './AppInstalledChecker';
import { playedPhone } from '../playedPhone';

export const AppInstalledChecker: typeof phone.AppInstalledChecker = {
  isAppInstalled: async (name) => !!playedPhone().installedApps?.includes(name),
};
