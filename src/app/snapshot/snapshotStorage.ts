import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import type { Snapshot } from '@/core/persistence/PersistentSlice';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { localStorageReduxLens } from './localStorageReduxLens';

export const STATE_STORAGE_KEY = 'QVL/AppState';
const SNAPSHOT_VERSION = 43;

const secretKeys = Object.keys(localStorageReduxLens).filter((key) => localStorageReduxLens[key].isSecret);
const entryOf = (key: string) => `snapshot.${key}`;

/** The stored values with their secrets. A text that can't be read, or a store that fails, counts as none. */
export async function getSnapshotFromStorage(): Promise<Snapshot | undefined> {
  try {
    const snapshot: unknown = JSON.parse((await keyValueStore.get(STATE_STORAGE_KEY)) ?? 'null');
    if (!isRecord(snapshot)) return undefined;
    await Promise.all(
      secretKeys.map(async (key) => {
        snapshot[key] = (await secureStore.get(entryOf(key))) ?? snapshot[key];
      }),
    );
    return snapshot;
  } catch (error) {
    logger.error('Error reading persisted application state', error);
    return undefined;
  }
}

async function write(snapshot: Snapshot) {
  const inTheClear: Snapshot = { _version: SNAPSHOT_VERSION, ...snapshot };
  for (const key of secretKeys) {
    const value = snapshot[key];
    delete inTheClear[key];
    await (typeof value === 'string' ? secureStore.set(entryOf(key), value) : secureStore.remove(entryOf(key)));
  }
  await keyValueStore.set(STATE_STORAGE_KEY, JSON.stringify(inTheClear));
}

let lastSave = Promise.resolve();

/** Never fails. Saves run one after the other, so that a slow one can't bury a newer one. */
export function saveSnapshot(snapshot: Snapshot) {
  lastSave = lastSave
    .then(() => write(snapshot))
    .catch((error) => logger.error('Error persisting application state', error));
  return lastSave;
}
