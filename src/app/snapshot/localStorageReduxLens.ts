import type { Lens } from '@/core/persistence/lens';
import { persistedRows } from './persistedRows';

/** The persisted values that live in a slice, each with its key in the snapshot. */
export const localStorageReduxLens = Object.entries(persistedRows).filter(
  (entry): entry is [string, Lens] => 'slice' in entry[1],
);
