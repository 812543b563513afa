/*
 * Decides from an ad's booster record, its two statuses and the current time what may be offered
 * for it. `boostStatusOf` tries the time and occurrence checks in a fixed order and yields a
 * single status, which `getIsNotBoostable` narrows to the blocking ones. The clock is read at each
 * call, so a result holds only for that moment and nothing here refreshes it.
 */
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedModerationStatus } from '@/domain/classified/model/statuses/ClassifiedModerationStatus';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import type { ClassifiedBoosterStatus } from './ClassifiedBoosterStatus';

export const ProBoosterHistoryStatus = {
  LOADING: 'loading',
  BOOSTABLE: 'boostable',
  RECENTLY_CREATED: 'recently_created',
  RECENTLY_BOOSTED: 'recently_boosted',
  CURRENTLY_BOOSTED: 'currently_boosted',
} as const;
export type ProBoosterHistoryStatus = (typeof ProBoosterHistoryStatus)[keyof typeof ProBoosterHistoryStatus];

export type NotBoostableStatus = Exclude<ProBoosterHistoryStatus, 'loading' | 'boostable'>;

const { LOADING, BOOSTABLE, RECENTLY_CREATED, RECENTLY_BOOSTED, CURRENTLY_BOOSTED } = ProBoosterHistoryStatus;
const HOUR = 3_600_000;

/** Boosters are spent in vain on an ad that nobody finds, so none is offered, nor sold, for one. */
export const isOnline = (ad?: Pick<Classified, 'publicationStatus' | 'moderationStatus'>) =>
  ad?.publicationStatus === ClassifiedPublicationStatus.PUBLISHED &&
  ad.moderationStatus !== ClassifiedModerationStatus.REJECTED;

/** Soon online, as far as anyone knows. The publication of a refused ad is pending too. */
export const awaitsModeration = (ad: Pick<Classified, 'publicationStatus' | 'moderationStatus'>) =>
  ad.publicationStatus === ClassifiedPublicationStatus.PENDING &&
  ad.moderationStatus !== ClassifiedModerationStatus.REJECTED;

/**
 * The hour is inclusive: a push-up 3,600 seconds old still counts, one 3,601 seconds old does not.
 * A date that cannot be parsed gives NaN, which compares as false.
 */
export const getHasBeenRecentlyBoosted = (record?: ClassifiedBoosterStatus) =>
  !!record?.lastPushUpDate && Date.parse(record.lastPushUpDate) >= Date.now() - HOUR;

/**
 * The next allowed date tells of a creation only while there has been no push-up; once there is a
 * last one, this date is ignored.
 */
export const getHasBeenRecentlyCreated = (record?: Partial<ClassifiedBoosterStatus>) =>
  !!record?.nextAllowedPushUpDate && !record.lastPushUpDate && Date.parse(record.nextAllowedPushUpDate) > Date.now();

const getIsCurrentlyBoosted = (record?: ClassifiedBoosterStatus) => (record?.remainingOccurrences ?? 0) > 0;

/**
 * A plan alone is enough here, though `boostStatusOf` ignores it: a record with nothing but a
 * planned date is boosted and boostable at once.
 */
export const getIsBoosted = (record?: ClassifiedBoosterStatus) =>
  getHasBeenRecentlyBoosted(record) || !!record?.plannedPushUpDate;

/**
 * The order settles overlaps: an ad pushed up 30 minutes ago with 2 occurrences left is recently
 * boosted, not currently boosted.
 */
export function boostStatusOf(record?: ClassifiedBoosterStatus): ProBoosterHistoryStatus {
  if (!record) return LOADING;
  if (getHasBeenRecentlyBoosted(record)) return RECENTLY_BOOSTED;
  if (getHasBeenRecentlyCreated(record)) return RECENTLY_CREATED;
  return getIsCurrentlyBoosted(record) ? CURRENTLY_BOOSTED : BOOSTABLE;
}

/**
 * False does not mean boostable, since a status still loading is excluded too.
 */
export const getIsNotBoostable = (status: ProBoosterHistoryStatus): status is NotBoostableStatus =>
  status === RECENTLY_CREATED || status === RECENTLY_BOOSTED || status === CURRENTLY_BOOSTED;

/** How far off a planned push-up is: in whole days from two days on, in whole hours from two hours on. */
export function delayUntil(plannedDate: string) {
  // Truncated, not rounded: 71 hours off gives 2 days, and 1 hour 59 minutes gives a count of 1
  // under `soon`. A date already past also falls under `soon`, with a count of zero or less.
  const hours = Math.trunc((Date.parse(plannedDate) - Date.now()) / HOUR);
  if (hours >= 48) return { unit: 'days', count: Math.trunc(hours / 24) } as const;
  return { unit: hours > 1 ? 'hours' : 'soon', count: hours } as const;
}
