/*
 * Collects ad statistics in one map that grows with each answered page, beside a list of the uuids
 * that failed and have not been asked for again. A request takes its uuids off that list, a
 * success merges its records in, and a failure puts its uuids on the list without removing figures
 * already held. Status and error are shared by all requests, so only the list tells which ads
 * failed.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { findEntry } from '@/core/entryIn';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ClassifiedStats } from '../model/ClassifiedStats';

type StatsByUuid = Record<string, ClassifiedStats>;
type AdKeys = { classifiedUuids: string[] };

interface Stats {
  statsByClassifiedUuid: StatsByUuid;
  /** Pages load side by side, and `statusType` tells only of the last one to end. */
  failedUuids: string[];
  statusType: StatusType;
  error?: Problem;
}

const initialState: Stats = { statsByClassifiedUuid: {}, failedUuids: [], statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Stats>({ clearedBy: ['PENDING'] });
const rejectStats = rejected<AdKeys & { error?: Problem }>(({ error }) => error);

/** The statistics of each ad, gathered page after page. */
export const ProClassifiedsStatsSlice = createSlice({
  name: 'ProClassifiedsStatsSlice',
  initialState,
  reducers: {
    getProClassifiedsStatsRequest: pending((state, { classifiedUuids }: AdKeys & { proProfileId: string }) => {
      // Strikes off only the ads being asked for again, so that failures from other pages stay
      // known.
      state.failedUuids = state.failedUuids.filter((uuid) => !classifiedUuids.includes(uuid));
    }),
    getProClassifiedsStatsSuccess: resolved((state, { items }: { items: StatsByUuid }) => {
      // Newer figures win over older ones for the same ad.
      state.statsByClassifiedUuid = { ...state.statsByClassifiedUuid, ...items };
    }),
    getProClassifiedsStatsFailure(state, action: Parameters<typeof rejectStats>[1]) {
      rejectStats(state, action);
      // The set keeps an ad that fails in two requests from being listed twice.
      state.failedUuids = [...new Set([...state.failedUuids, ...action.payload.classifiedUuids])];
    },
  },
  selectors: {
    ...fieldsOf<Stats>()('statsByClassifiedUuid', 'failedUuids', 'error'),
    status: (state) => state.statusType,
    stats: (state, uuid?: string) => findEntry(state.statsByClassifiedUuid, uuid),
  },
});

export const ProClassifiedsStatsSelectors = ProClassifiedsStatsSlice.selectors;
