import { isDeepEqual } from '@/core/isDeepEqual';
import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { secureStore } from '@/platform/storage/secureStore';
import { migrateLocalStorage } from './migrateLocalStorage';
import { persistedRows } from './persistedRows';
import { SNAPSHOT_VERSION } from './upgrade';

export const STATE_STORAGE_KEY = 'QVL/AppState';
export const REDUCER_VERSION_STORAGE_KEY = 'QVL/ReducerVersion';

const secretKeys = Object.keys(persistedRows).filter((key) => persistedRows[key].isSecret);
const secretEntryName = (key: string) => `snapshot.${key}`;

let lastChange = Promise.resolve();
/** The last start couldn't read the device, which may well hold a session for the next one. */
let isSnapshotUnread = false;

/** Never fails. Changes run one after the other, so that a slow one can't bury a newer one. */
function runInTurn(change: () => Promise<unknown>, failure: string) {
  lastChange = lastChange.then(change).then(
    () => {},
    (error) => logger.error(failure, error),
  );
  return lastChange;
}

async function writeSecrets(snapshot: Snapshot) {
  for (const key of secretKeys) {
    const value = snapshot[key];
    await (typeof value === 'string'
      ? secureStore.set(secretEntryName(key), value)
      : secureStore.remove(secretEntryName(key)));
  }
}

function writeText(snapshot: Snapshot) {
  const plainValues: Snapshot = { _version: SNAPSHOT_VERSION, ...snapshot };
  for (const key of secretKeys) delete plainValues[key];
  return keyValueStore.set(STATE_STORAGE_KEY, JSON.stringify(plainValues));
}

/** The text is written whatever the secure store does: a token that outlives a logout then finds no member. */
export async function saveSnapshot(snapshot: Snapshot) {
  if (isSnapshotUnread) return;
  await runInTurn(
    () => writeSecrets(snapshot).finally(() => writeText(snapshot)),
    'Error persisting application state',
  );
}

/** Once someone signs in or out, what couldn't be read is of the past: saving starts, with this snapshot. */
export async function replaceUnreadSnapshot(snapshot: Snapshot) {
  if (!isSnapshotUnread) return;
  isSnapshotUnread = false;
  await saveSnapshot(snapshot);
}

export const clearSnapshot = () =>
  runInTurn(async () => {
    await keyValueStore.remove(STATE_STORAGE_KEY);
    await keyValueStore.remove(REDUCER_VERSION_STORAGE_KEY);
    for (const key of secretKeys) await secureStore.remove(secretEntryName(key));
  }, 'Error clearing persisted application state');

function parseRecord(text: string | null) {
  try {
    const parsed: unknown = JSON.parse(text ?? '');
    return isRecord(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}

async function readSecrets(): Promise<Snapshot> {
  const entries = await Promise.all(secretKeys.map(async (key) => [key, await secureStore.get(secretEntryName(key))]));
  return Object.fromEntries(entries.filter(([, value]) => value !== null));
}

async function readSnapshot() {
  const [text, reducerVersion] = await Promise.all(
    [STATE_STORAGE_KEY, REDUCER_VERSION_STORAGE_KEY].map((key) => keyValueStore.get(key)),
  );
  const stored = parseRecord(text);
  const migrated = await migrateLocalStorage(stored, reducerVersion, persistedRows);
  // The keychain outlives an uninstallation: without their snapshot, secrets are those of an earlier one.
  const snapshot = { ...(stored && (await readSecrets())), ...migrated };

  const isUpToDate =
    reducerVersion === null && isDeepEqual(stored, migrated) && !secretKeys.some((key) => key in migrated);
  if (!isUpToDate) {
    await runInTurn(async () => {
      // The secrets first: an old text may be the only other place that holds them.
      await writeSecrets(snapshot);
      await writeText(snapshot);
      await keyValueStore.remove(REDUCER_VERSION_STORAGE_KEY);
    }, 'Error persisting application state');
  }
  return snapshot;
}

/** The stored values in their current form, with their secrets; nothing when a store of the device fails. */
export async function getSnapshotFromStorage(): Promise<Snapshot | undefined> {
  const snapshot = await readSnapshot().catch(
    (error) => void logger.error('Error reading persisted application state', error),
  );
  isSnapshotUnread = !snapshot;
  return snapshot;
}
