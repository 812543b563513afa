import { buildSettings } from '@/platform/settings/buildSettings';
import { device } from '@/platform/device/device';

export const isIos = () => device.system === 'ios';
export const isAndroid = () => device.system === 'android';
export const isInternalFlavor = () => buildSettings.APP_FLAVOR === 'internal';
export const isDevEnv = () => !!buildSettings.DEV_ENV && buildSettings.DEV_ENV !== 'false';
export const isDebugBuild = () => __DEV__;
export const isReleaseBuild = () => !__DEV__;

/** "production" for the builds in the stores, and for no other. */
export function getReadableBuildEnvironment() {
  if (isDebugBuild()) return 'development';
  return isInternalFlavor() ? 'internal' : 'production';
}

/** Version and build number, as the service reads them: "1.2.3.45". */
export const getReadableVersion = () => `${device.appVersion}.${device.buildNumber}`;

/** The version as people read it: "1.2.3 (45)", with the kind of build unless it is from a store. */
export function getLongAppVersion() {
  const environment = getReadableBuildEnvironment();
  return `${device.appVersion} (${device.buildNumber})${environment === 'production' ? '' : ` ${environment}`}`;
}
