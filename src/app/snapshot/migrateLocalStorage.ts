import { logger } from '@/core/logger';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { legacyUnsafeUpgrade } from './legacyUnsafeUpgrade';
import { SNAPSHOT_VERSION, upgrade } from './upgrade';

/** The current form of what any version left on the device: its record and, up to version 39, its number. */
export async function migrateLocalStorage(
  stored: Snapshot | undefined,
  reducerVersion: string | null,
  rows: Parameters<typeof upgrade>[1],
) {
  const from = Number.parseInt(reducerVersion ?? '', 10);
  if (!stored || !from) return upgrade(stored ?? {}, rows);

  logger.info(`migrates from ${from} to ${SNAPSHOT_VERSION}`);
  return upgrade(await legacyUnsafeUpgrade(stored, from), rows);
}
