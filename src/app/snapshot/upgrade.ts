import { logger } from '@/core/logger';
import type { Schema } from '@/core/persistence/is';
import type { Snapshot } from '@/core/persistence/PersistentSlice';

type Migration = (stored: Snapshot) => Snapshot;

const migrateToV41: Migration = ({ radioQVLOnboardingState, ...kept }) => kept;
const migrateToV42: Migration = (stored) => ({ ...stored, pushNotificationsTokenPushed: false });
const migrateToV43: Migration = (stored) => ({ ...stored, discountModal2024SummerViewed: false });

/** By the version they lead to. A new key needs none: only a value that changes its form or its meaning does. */
const migrations = { 41: migrateToV41, 42: migrateToV42, 43: migrateToV43 };

export const SNAPSHOT_VERSION = Math.max(...Object.keys(migrations).map(Number));

type Rows = Record<string, { schema: Schema }>;

/** The values that have a row, as its schema reads them. A wrong value costs only its own key. */
function stripAllInvalidKeys(stored: Snapshot, rows: Rows) {
  const valid: Snapshot = {};
  for (const [key, { schema }] of Object.entries(rows)) {
    try {
      if (stored[key] !== undefined) valid[key] = schema(stored[key]);
    } catch {
      logger.warn(`The stored value of "${key}" was dropped`);
    }
  }
  return valid;
}

/** Brings a flat record of any version to the current one, with nothing in it that could harm a slice. */
export function upgrade(stored: Snapshot, rows: Rows): Snapshot {
  const from = Number(stored._version ?? 0);
  if (Number.isNaN(from) || from > SNAPSHOT_VERSION) {
    // A later version of the application wrote it, and may come back for the keys that we don't know.
    const unknownEntries = Object.entries(stored).filter(([key]) => !Object.hasOwn(rows, key));
    return { ...Object.fromEntries(unknownEntries), ...stripAllInvalidKeys(stored, rows) };
  }

  const migrated = Object.entries(migrations)
    .filter(([version]) => from < Number(version))
    .reduce((snapshot, [, migrate]) => migrate(snapshot), stored);
  return { _version: SNAPSHOT_VERSION, ...stripAllInvalidKeys(migrated, rows) };
}
