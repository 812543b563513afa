import { config } from '@/core/environment/config';
import { QvlDeviceInfo } from '@/core/environment/QvlDeviceInfo';
import { getReadableBuildEnvironment } from '@/core/flavour';
import { logger } from '@/core/logger';
import { buildSettings } from '@/platform/settings/buildSettings';
import { device } from '@/platform/device/device';
import { analytics } from './analytics';
import type { AnalyticsConfig } from './AnalyticsClient';

/** Opens a new analytics session: at start-up, after each sign-in and after each logout. */
export function init({ userId, abTests }: Pick<AnalyticsConfig, 'userId' | 'abTests'>) {
  try {
    analytics.init({
      // The build's own environment, whichever one the developer configuration has chosen.
      apiURL: new URL('/events', config.defaultEnv.qvl.api_url).href,
      appFlavor: getReadableBuildEnvironment(),
      userId,
      clientVersion: device.appVersion,
      deviceType: device.isTablet ? 'tablet' : 'smartphone',
      deviceId: QvlDeviceInfo.getUniqueDeviceId(),
      sessionStart: Date.now(),
      platform: 'app',
      os: device.system,
      osVersion: device.systemVersion,
      abTests,
    });
    analytics.setEnabled(buildSettings.ANALYTICS_ENABLED === 'true');
  } catch (error) {
    logger.warn('Failed to init aws analytics', error);
  }
}
