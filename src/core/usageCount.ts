import { entryIn } from './entryIn';

/** By key, the entries of a cache. A count above 0 is the screens that use one; below, how long ago it was released. */
type Counted = Record<string, { refCount?: number }>;

export function addUsage(entries: Counted, key: string) {
  const entry = entryIn(entries, key);
  entry.refCount = Math.max(entry.refCount ?? 0, 0) + 1;
}

/** Ends one use of an entry and ages all that are unused: they go at the `cacheSize`th release after their own. */
export function releaseUsage(entries: Counted, released: string, cacheSize: number) {
  for (const [key, entry] of Object.entries(entries)) {
    const count = entry.refCount ?? 0;
    entry.refCount = count <= 0 || key === released ? count - 1 : count;
    if (entry.refCount <= -cacheSize) delete entries[key];
  }
}
