import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { ClassifiedStats } from '../model/ClassifiedStats';

type StatsByUuid = Record<string, ClassifiedStats>;

interface Stats {
  statsByClassifiedUuid: StatsByUuid;
  statusType: StatusType;
  error?: Problem;
}

const initialState: Stats = { statsByClassifiedUuid: {}, statusType: 'IDLE' };
const { pending, resolved, rejected } = request<Stats>({ clearedBy: ['PENDING'] });

/** The statistics of each ad, gathered page after page. */
export const ProClassifiedsStatsSlice = createSlice({
  name: 'ProClassifiedsStatsSlice',
  initialState,
  reducers: {
    getProClassifiedsStatsRequest: pending<{ proProfileId: string; classifiedUuids: string[] }>(),
    getProClassifiedsStatsSuccess: resolved((state, { items }: { items: StatsByUuid }) => {
      state.statsByClassifiedUuid = { ...state.statsByClassifiedUuid, ...items };
    }),
    getProClassifiedsStatsFailure: rejected(),
  },
  selectors: { ...fieldsOf<Stats>()('statsByClassifiedUuid', 'error'), status: (state) => state.statusType },
});

export const ProClassifiedsStatsSelectors = ProClassifiedsStatsSlice.selectors;
