import { v4 as newUuid } from 'uuid';
import { config } from '@/core/environment/config';
import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { keyValueStore } from '@/platform/storage/keyValueStore';

/** Nothing vouches for these values, hence "unsafe": a step that trips over one is skipped. */
type Values = Record<string, any>;

const FLAT_VERSION = 40;
const RENAMED_WRAPPER_VERSION = 30;

/** What each version changed in the values, oldest first. */
const upgradeSteps: Record<number, (values: Values) => Values | Promise<Values>> = {
  async 16(values) {
    await keyValueStore.set('recent_searches', '[]');
    return values;
  },
  24: ({ homeFilters, ...others }) => (homeFilters?.location?.coordinate ? { ...others, homeFilters } : others),
  28: (values) => ({ ...values, notificationCenter: [] }),
  31(values) {
    const match = Object.entries(config.envByName).find(([, { qvl }]) => qvl.url === values.devConfigPlatformUrl);
    return match && values.devConfigPlatformUrl && !values.devConfigEnvName
      ? { ...values, devConfigEnvName: match[0] }
      : values;
  },
  34: ({ homeFilters, ...others }) => ({
    ...others,
    homeFilters: homeFilters && { ...homeFilters, radius: homeFilters.radius?.value },
  }),
  36(values) {
    const { location, radius } = values.homeFilters ?? {};
    return location ? { ...values, homeFilters: { location: { locationValue: location, radius } } } : values;
  },
  38: ({ recentSearchHistory, ...others }) => ({
    ...others,
    recentSearchHistory: recentSearchHistory?.map(({ search, uuid }: Values) => ({ search, uuid: uuid || newUuid() })),
  }),
};

/** Up to version 39 the values sat in a wrapper, and their version was stored apart. This gives the flat form. */
export async function legacyUnsafeUpgrade(stored: Snapshot, from: number): Promise<Snapshot> {
  // A record with a version inside is flat already: the start that rewrote it ended before the old key was removed.
  if (from >= FLAT_VERSION || '_version' in stored) return stored;

  const wrapper = stored[from < RENAMED_WRAPPER_VERSION ? 'persistant' : 'Persistent'];
  let values: Values = isRecord(wrapper) ? wrapper : {};
  for (const [version, step] of Object.entries(upgradeSteps)) {
    try {
      if (from < Number(version)) values = await step(values);
    } catch (error) {
      logger.error(`The snapshot's step to version ${version} failed`, error);
    }
  }
  return { ...values, _version: FLAT_VERSION };
}
