import { cookieStore } from './cookieStore';
import { webData } from './webData';

interface ClearableStore {
  clear(): Promise<void>;
}

const activeHolds = new Set<symbol>();
/** What the last to let go has to empty. */
const storesToClear = new Set<ClearableStore>();

async function clearOnceReleased(store: ClearableStore) {
  if (activeHolds.size > 0) return void storesToClear.add(store);
  storesToClear.delete(store);
  await store.clear();
}

/** Empties the device's cookie store whoever holds it: for a sign-out, after which no session may live on. */
export function clearCookiesAnyway() {
  storesToClear.delete(cookieStore);
  return cookieStore.clear();
}

/** Empties the store, or, while something holds it, resolves at once and leaves that to the last release. */
export const clearCookies = () => clearOnceReleased(cookieStore);

/** The same for all else that pages keep, at a sign-out: one that is still open could write it again. */
export const clearWebData = () => clearOnceReleased(webData);

/**
 * Keeps the cookies for a page or a request that needs its session. Gives the release, which resolves once
 * a clearing that was put off is done, and never fails.
 */
export function holdCookies() {
  const hold = Symbol();
  activeHolds.add(hold);

  return async function release() {
    // A page that replaces another takes its hold in the same turn as that one lets go.
    await Promise.resolve();
    activeHolds.delete(hold);
    await Promise.all(
      [...storesToClear].map((store) => clearOnceReleased(store).catch(() => storesToClear.add(store))),
    );
  };
}
