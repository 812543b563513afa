import type { Ad } from '@sandbox/ads/Ad';
import { seeded } from '@sandbox/kit/seeded';

const HOUR = 3_600_000;
const WEEK = 7 * 24 * HOUR;

/** The last order for each ad, by its uuid. The first push-up is made at once, the others a week apart. */
export const pushUpOrders = seeded(() => new Map<string, { periodicity: string; occurrences: number; at: number }>());

const toWire = (time: number) => new Date(time).toISOString().replace(/\.\d+Z/, '+00:00');

/** An ad waits an hour after its publication, and after each push-up. */
export function pushUpsOf({ uuid, displayDate }: Ad) {
  const { periodicity = 'manual', occurrences = 0, at } = pushUpOrders.get(uuid) ?? {};
  const nbMade = at ? Math.min(occurrences, 1 + Math.floor((Date.now() - at) / WEEK)) : 0;
  const last = at && at + (nbMade - 1) * WEEK;
  return {
    classifiedUuid: uuid,
    periodicity,
    occurrences,
    remainingOccurrences: occurrences - nbMade,
    plannedPushUpDate: last && nbMade < occurrences ? toWire(last + WEEK) : null,
    nextAllowedPushUpDate: toWire((last ?? Date.parse(displayDate)) + HOUR),
    lastPushUpDate: last ? toWire(last) : null,
  };
}
