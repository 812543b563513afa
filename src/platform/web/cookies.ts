import { cookieStore } from './cookieStore';

const holds = new Set<symbol>();
let isClearingOwed = false;

/** Empties the device's cookie store whoever holds it: for a sign-out, after which no session may live on. */
export function clearCookiesAnyway() {
  isClearingOwed = false;
  return cookieStore.clear();
}

/** Empties the store, or, while something holds it, resolves at once and leaves that to the last release. */
export async function clearCookies() {
  if (holds.size === 0) await clearCookiesAnyway();
  else isClearingOwed = true;
}

/**
 * Keeps the cookies for a page or a request that needs its session. Gives the release, which resolves once
 * a clearing that was put off is done, and never fails.
 */
export function holdCookies() {
  const hold = Symbol();
  holds.add(hold);

  return async function release() {
    // A page that replaces another takes its hold in the same turn as that one lets go.
    await Promise.resolve();
    holds.delete(hold);
    if (isClearingOwed) await clearCookies().catch(() => (isClearingOwed = true));
  };
}
