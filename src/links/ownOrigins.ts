import { config } from '@/core/environment/config';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { storeAccess } from '@/core/storeAccess';
import { buildSettings } from '@/platform/settings/buildSettings';
import { originOf } from './originOf';

const TOP_LEVEL_DOMAIN = /\.(fr|com)$/;

/** Each of the service's hosts answers in ".fr" and in ".com". */
const inBothDomains = (addresses: string[]) =>
  addresses
    .flatMap((address) => originOf(address.trim()) ?? [])
    .flatMap((origin) => ['.fr', '.com'].map((domain) => origin.replace(TOP_LEVEL_DOMAIN, domain)));

export const ownOrigins = {
  /** The web site of every environment, and the one that a developer has pointed the application at. */
  sites: () => [
    ...inBothDomains(Object.values(config.envByName).map(({ qvl }) => qvl.url)),
    originOf(DevConfigSelectors.platformUrl(storeAccess.getState())),
  ],
  /** Where members sign in on the web. */
  accounts: () => inBothDomains(buildSettings.ACCOUNTS_URLS?.split(',') ?? []),
};
