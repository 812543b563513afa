/*
 * Keeps two counters for each member, created with their defaults when first asked for.
 */
import { seeded } from '@sandbox/kit/seeded';
import type { Member } from '@sandbox/members/Member';

export const NEWCOMERS_A_MONTH = 2;
export const MAX_MOTIVATED_REQUESTS = 5;

export interface Quota {
  newcomersThisMonth: number;
  requestsLeft: number;
}

const quotas = seeded(() => new Map<string, Quota>());

/** To be changed in place. */
export function quotaOf({ uuid }: Member) {
  const quota = quotas.get(uuid) ?? { newcomersThisMonth: 0, requestsLeft: MAX_MOTIVATED_REQUESTS };
  // The default has to be stored too, or a change made by the caller would be lost.
  quotas.set(uuid, quota);
  return quota;
}
