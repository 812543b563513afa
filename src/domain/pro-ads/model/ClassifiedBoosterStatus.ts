const ProBoosterPeriodicity = {
  MANUAL: 'manual',
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
} as const;
type ProBoosterPeriodicity = (typeof ProBoosterPeriodicity)[keyof typeof ProBoosterPeriodicity];

/** The push-ups of one ad. Dates are ISO texts. */
export interface ClassifiedBoosterStatus<NoDate = undefined> {
  classifiedUuid: string;
  periodicity: ProBoosterPeriodicity;
  occurrences: number;
  /** Planned, and still to come. */
  remainingOccurrences: number;
  plannedPushUpDate?: string | NoDate;
  /** No push-up may be asked for before it. */
  nextAllowedPushUpDate?: string | NoDate;
  lastPushUpDate?: string | NoDate;
}

type StatusResponse = ClassifiedBoosterStatus<null>;

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getClassifiedsBoostHistory: StatusResponse[];
  }
}

const normalizeClassifiedBoosterStatus = (record: StatusResponse): ClassifiedBoosterStatus => ({
  classifiedUuid: record.classifiedUuid,
  periodicity: record.periodicity,
  occurrences: record.occurrences,
  remainingOccurrences: record.remainingOccurrences,
  plannedPushUpDate: record.plannedPushUpDate || undefined,
  nextAllowedPushUpDate: record.nextAllowedPushUpDate || undefined,
  lastPushUpDate: record.lastPushUpDate || undefined,
});

export const normalizeClassifiedsBoosterStatusResponse = (records: StatusResponse[]) =>
  Object.fromEntries(records.map((record) => [record.classifiedUuid, normalizeClassifiedBoosterStatus(record)]));

/** `duration` is the number of push-ups, and so of boosters: one at once, or one a week. */
export interface PushUp {
  classifiedUuid: string;
  duration: number;
}

export const proPushUpToApiModel = ({ classifiedUuid, duration }: PushUp) => ({
  classifiedUuid,
  occurrences: duration,
  periodicity: duration === 1 ? ProBoosterPeriodicity.MANUAL : ProBoosterPeriodicity.WEEKLY,
});
