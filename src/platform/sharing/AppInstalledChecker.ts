import { Linking } from 'react-native';
import Share from 'react-native-share';
import { device } from '../device/device';
import sharingApps from './sharingApps.json';

export type SharingApp = keyof typeof sharingApps;

export const AppInstalledChecker = {
  async isAppInstalled(name: SharingApp): Promise<boolean> {
    const app = sharingApps[name];
    if (device.system === 'ios') return Linking.canOpenURL(`${app.scheme}://`);
    return (await Share.isPackageInstalled(app.package)).isInstalled;
  },
};
