import { isDevEnv, isInternalFlavor, isIos } from '@/core/flavour';
import { logger } from '@/core/logger';
import { parseUrl } from '@/core/parseUrl';
import { device } from '@/platform/device/device';
import { getLaunchUrl } from '@/platform/links/incomingUrls';
import type { AppConfig } from '@/services/platform/generalEndpoints';
import type { PlatformClient } from '@/services/platform/platformClient';
import { isVersionBelow } from './isVersionBelow';

export type UpdateType = 'no_update' | 'optional_update' | 'required_update';

const MOCK_LINK = 'qvl://mocks/minAppVersion';

/** For testers only: otherwise anybody's link could lock the application, or spare it a required update. */
async function getMockedAppConfigFromDeeplink(): Promise<AppConfig | undefined> {
  const link = isInternalFlavor() || isDevEnv() ? await getLaunchUrl() : undefined;
  if (!link?.startsWith(MOCK_LINK)) return undefined;

  const [suggested, required] = ['suggested', 'required'].map((name) => parseUrl(link)?.searchParams.getAll(name));
  if (suggested?.length !== 1 || required?.length !== 1) return undefined;
  const version = { 'suggested-min': suggested[0], min: required[0] };
  logger.info('The launch link sets the minimum versions', version);
  return { iOS: { version }, android: { version } };
}

/** What the service asks of the running version. */
export async function fetchUpdateType(platform: PlatformClient): Promise<UpdateType> {
  const answer = await platform.getAppConfig();
  if (!answer.ok) return 'no_update';

  const config = { ...answer.data, ...(await getMockedAppConfigFromDeeplink()) };
  const { min, 'suggested-min': suggested } = config[isIos() ? 'iOS' : 'android']?.version ?? {};
  if (min && isVersionBelow(device.appVersion, min)) return 'required_update';
  return suggested && isVersionBelow(device.appVersion, suggested) ? 'optional_update' : 'no_update';
}
